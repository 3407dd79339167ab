import type { ResourceRecord } from '../../api';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { HubGrid } from './HubGrid';

interface Props {
  isLoading: boolean;
  contentData: readonly ResourceRecord[];
  /** Why the passes couldn't be had; they are asked for again. */
  error?: string;
}

/** What the account's passes open. */
export function MyPasses({ isLoading, contentData, error }: Props) {
  const text = useText();
  return (
    <HubGrid
      resources={contentData}
      isAwaited={isLoading || !!error}
      emptyListTitle={text('myHub.myPasses.emptyListTitle')}
      emptyListDescription={text('myHub.myPasses.emptyListDescription')}
      onPress={(resource) => appController.getBrowseController().onResourcePress({ resource, context: 'myPasses' })}
    />
  );
}
