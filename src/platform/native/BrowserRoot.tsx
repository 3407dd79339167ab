import { AppRegistry } from 'react-native';

interface BrowserRootProps {
  /** The name under which the root component is registered. */
  name: string;
  /** What a native view would hand to the tree that it creates. */
  initialProps: object;
}

interface PageRegistry {
  getApplication(name: string, parameters: { initialProps: object }): { element: React.ReactElement };
}

/** How the browser's form of a native view hosts a registered root component, such as the cell of a native list. */
export const BrowserRoot = ({ name, initialProps }: BrowserRootProps) =>
  (AppRegistry as unknown as PageRegistry).getApplication(name, { initialProps }).element;
