import { nativeModule } from '../native';

const native = () => nativeModule('KeepAwake');

/** Keeps the screen on until the answer is called. */
export const keepAwake = (): (() => void) => {
  native()?.activate();
  return () => native()?.deactivate();
};
