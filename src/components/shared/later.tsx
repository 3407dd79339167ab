import { type ComponentType, lazy, Suspense } from 'react';

const Nothing = () => null;

/** A component whose code is fetched when it's first drawn. Until then, and if it can't be had, its place is empty. */
export function later<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  const Component = lazy(async () => ({ default: (await load().catch(() => Nothing)) as ComponentType<object> }));
  return (props) => (
    <Suspense fallback={null}>
      <Component {...props} />
    </Suspense>
  );
}
