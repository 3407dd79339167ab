import { nativeModule } from '../native';

interface KeepAwake {
  activate(): void;
  deactivate(): void;
}
const native = () => nativeModule<KeepAwake>('KeepAwake');

/** Keeps the screen on until the answer is called. */
export const keepAwake = (): (() => void) => {
  native()?.activate();
  return () => native()?.deactivate();
};
