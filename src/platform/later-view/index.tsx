import { type ComponentType, lazy, type ReactNode, Suspense, useState } from 'react';

const Nothing = () => null;

/**
 * A view whose code is fetched when it's first drawn. Its place is empty until then, and if the code can't be had: a
 * view that's only an ornament mustn't take the application with it. The next one drawn tries again.
 */
export function laterView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): (props: Props) => ReactNode {
  const start = () =>
    lazy(async (): Promise<{ default: ComponentType<Props> }> => {
      try {
        return { default: await load() };
      } catch {
        current = start();
        return { default: Nothing };
      }
    });
  let current = start();

  return function LaterView(props: Props) {
    const [{ View }] = useState(() => ({ View: current as ComponentType<Props> }));
    return (
      <Suspense>
        <View {...props} />
      </Suspense>
    );
  };
}
