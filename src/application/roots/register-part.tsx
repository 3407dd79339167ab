import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { HostedPart } from './HostedPart';

/** Offers a component to the native views that draw parts of the application by name. Each stands in a tree of its own. */
export const registerPart = <Props extends object>(name: string, Part: ComponentType<Props>) =>
  AppRegistry.registerComponent(name, () => (props: Props) => (
    <HostedPart>
      <Part {...props} />
    </HostedPart>
  ));
