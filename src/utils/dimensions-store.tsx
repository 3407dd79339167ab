import { type ReactNode, useEffect } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { create } from 'zustand';
import type { DeviceType } from '../types';
import { debounce } from './debounce';
import { getCurrentDeviceTypeSync, type WindowSize } from './device';

export interface DimensionsState {
  deviceType: DeviceType;
  dimensions: WindowSize;
  /** Reads the window into the store again. */
  initializeDimensions: () => void;
}

const readWindow = () => {
  const { width, height } = Dimensions.get('window');
  return { deviceType: getCurrentDeviceTypeSync({ width, height }), dimensions: { width, height } };
};

export const useDimensionsStore = create<DimensionsState>((set) => ({
  ...readWindow(),
  initializeDimensions: () => set(readWindow()),
}));

interface Props {
  debounceMs: number;
  /** Smaller changes of the window, in points, are left out. */
  changeThreshold: number;
  children?: ReactNode;
}

/** Keeps the dimension store current while it's shown. */
export const DimensionsListenerProvider = ({ debounceMs, changeThreshold, children }: Props) => {
  useEffect(() => {
    const update = () => {
      const { dimensions, initializeDimensions } = useDimensionsStore.getState();
      const { width, height } = Dimensions.get('window');
      const change = Math.max(Math.abs(width - dimensions.width), Math.abs(height - dimensions.height));
      if (change >= changeThreshold) initializeDimensions();
    };
    update();
    const updateLater = debounce(update, debounceMs);
    const subscription = Dimensions.addEventListener('change', updateLater);
    return () => {
      subscription.remove();
      updateLater.cancel();
    };
  }, [debounceMs, changeThreshold]);
  return children;
};

/** The window as it is now. */
export const useCustomWindowDimensions = (): WindowSize => useWindowDimensions();
