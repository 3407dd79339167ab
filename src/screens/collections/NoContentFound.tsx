import { ErrorDisplayTemplate } from '../../application';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';

/** A collection without anything in it. */
export function NoContentFound() {
  const text = useText();
  return (
    <ErrorDisplayTemplate
      title={text('errorBoundaryComponent.noContentFound.title')}
      description={text('errorBoundaryComponent.noContentFound.description')}
      primaryButtonText={text('errorBoundaryComponent.noContentFound.primaryButtonText')}
      onPrimaryButtonPress={navigationSDK.goBack}
      showLogo={false}
      isTransparent
    />
  );
}
