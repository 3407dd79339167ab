import { type ComponentType, lazy, Suspense } from 'react';
import { FocusableElement } from '../focus/browser/views/FocusableElement';
import { FocusableGroup } from '../focus/browser/views/FocusableGroup';

/** Views that few pages have, loaded when one draws them. */
const loadedLater = (load: () => Promise<ComponentType<never>>): ComponentType<never> => {
  const View = lazy(async () => ({ default: (await load()) as unknown as ComponentType<object> }));
  return (props: object) => (
    <Suspense fallback={null}>
      <View {...props} />
    </Suspense>
  );
};

/** The browser's forms of the native views of the television build. */
const VIEWS: Record<string, ComponentType<never>> = {
  RNFocusableElement: FocusableElement,
  RNFocusableWrapperView: FocusableGroup,
  KsKeyboardTrigger: loadedLater(async () => (await import('../focus/browser/views/KeyboardTrigger')).KeyboardTrigger),
  KsKeyboardView: loadedLater(async () => (await import('../focus/browser/views/KeyboardView')).KeyboardView),
};
export const browserView = (name: string): ComponentType<never> | null =>
  Object.hasOwn(VIEWS, name) ? VIEWS[name] : null;
