import { type ComponentProps, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { ResourceRecord } from '../api';
import { KsList, type KsListProps, themedStyles } from '../components';
import { useAppSelector } from '../store';
import { hexToRgba } from '../utils';
import { buildPersonalContainer, type PersonalRailRequest } from './personal-rails';
import { usePersonalizationStore } from './personalization-store';

const LONGEST_WAIT_MS = 5000;
const PLACES = ['a', 'b', 'c', 'd', 'e', 'f'].map((id) => ({ id })) as ResourceRecord[];

type CardProps = ComponentProps<NonNullable<KsListProps['CustomRenderItem']>>;

function EmptyCard({ resourceWidth, imageAspectRatio = '16x9' }: CardProps) {
  const [width, height] = imageAspectRatio.split('x').map(Number);
  return <View style={[useStyles().card, { width: resourceWidth, aspectRatio: width / height }]} />;
}

const useStyles = themedStyles(({ colors, radius }) => ({
  card: { borderRadius: radius.sm, backgroundColor: hexToRgba(colors.highlight4 ?? '#ffffff', 0.1) },
}));

/** Whether the selected profile's rails are on their way for the first time. */
function useIsAwaited(): boolean {
  const isAwaited = useAppSelector(({ user, personalization }) => {
    const profileId = user.selectedProfile?.contactID;
    return !!profileId && !personalization.data[profileId];
  });
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOverdue(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isAwaited && !isOverdue;
}

/** Keeps a personal rail's place until its records are there, so that the page below it doesn't jump. */
export function AwaitedRail({ tag, defaultContainer, ...rail }: PersonalRailRequest & Omit<KsListProps, 'data'>) {
  const containerProps = usePersonalizationStore((state) => state.containerProps);
  if (!useIsAwaited()) return null;
  const container = buildPersonalContainer({ tag, defaultContainer }, { resources: PLACES }, containerProps);
  return container ? (
    <View aria-hidden style={{ pointerEvents: 'none' }}>
      <KsList {...rail} data={container} CustomRenderItem={EmptyCard} />
    </View>
  ) : null;
}
