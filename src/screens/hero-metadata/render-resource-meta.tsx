/*
 * Chooses what is drawn over a hero's picture: the wide header with buttons for heroCardTemplate
 * on tablets, the card's overlay in every other case.
 */
import type { ContainerRecord, ResourceRecord } from '../../api';
import { isTabletDevice } from '../../app-theme';
import type { KsListProps } from '../../components';
import { HeaderMetadata } from './HeaderMetadata';
import { HeroCardOverlay } from './HeroCardOverlay';

const WIDE_HERO = 'heroCardTemplate';

/** What catalogs draw over the pictures of their heroes. */
export const renderResourceMetaData: NonNullable<KsListProps['renderResourceMeta']> = (
  styleId,
  card,
  _metaTop,
  container,
) => {
  // Both components call methods such as getCustomMsgForHero on it, so the list's cards must be
  // full records.
  const resource = card as unknown as ResourceRecord;
  return isTabletDevice() && styleId === WIDE_HERO ? (
    <HeaderMetadata resource={resource} container={container as ContainerRecord | undefined} />
  ) : (
    <HeroCardOverlay resource={resource} />
  );
};
