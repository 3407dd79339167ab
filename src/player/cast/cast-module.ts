import { nativeModule } from '../../platform/native';

/** Every name can be looked up by its number too. */
export enum CastState {
  NO_DEVICES_AVAILABLE = 0,
  NOT_CONNECTED = 1,
  CONNECTING = 2,
  CONNECTED = 3,
}

/** The application's own module for cast receivers. Not every edition of it has every operation. */
export const getCastModule = () => nativeModule('Cast');

export const isCastAvailable = (): boolean => !!getCastModule();

const requireCastModule = () => {
  const module = getCastModule();
  if (!module) throw new Error('Cast module not available');
  return module;
};
export const showCastDevicePicker = async (): Promise<void> => requireCastModule().showCastDevicePicker?.();
export const openCastController = async (): Promise<void> => requireCastModule().startCastControlActivity?.();

export const checkCastConnection = async (): Promise<boolean> => {
  try {
    return (await getCastModule()?.isConnected?.()) ?? false;
  } catch {
    return false;
  }
};
