import { Text } from '../../../components';
export const renderResourceMeta = (styleId: string, resource: any) => (
  <Text style={{ position: 'absolute', bottom: 20, left: 0, right: 0, textAlign: 'center' }}>
    {resource.getTitle?.()}
  </Text>
);
