import { type ComponentType, memo, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../../api';
import { useLocalizedTexts, useTheme } from '../../../components';
import { adaptEpisodesList } from '../../../details';
import type { NativePlayer } from '../../../platform/player';
import { type CardStyle, PlayerEvents } from '../../../types';
import { isSeries } from '../../../utils';
import { playerContext } from '../../context';
import { exitPlayer, sendToShell } from '../shell-events';
import { replay } from './replay';
import { type ExternalEventProps, useExternalEvent } from './use-external-event';
import { useStartAnother } from './use-start-another';

/** What the application's component for suggestions is given. */
export interface SuggestedNextProps {
  visible: boolean;
  recommendations?: ContainerRecord;
  /** The component says whether it can be seen. */
  setShowSuggestedNext: (isShown: boolean) => void;
  onPressReplay: () => void;
  onPressResource: (resource: ResourceRecord) => void;
  didFinishPlayback: boolean;
  exitPlayer: () => void;
}

interface Props extends ExternalEventProps {
  recommendations?: ResourceRecord[];
  player?: NativePlayer;
  SuggestedNextComponent?: ComponentType<SuggestedNextProps>;
  aspectRatio?: string;
}

function useSuggestedRail(resources: ResourceRecord[] = [], aspectRatio?: string): ContainerRecord | undefined {
  const { cardStyle } = useTheme().organisms.suggestedNext ?? {};
  const { getString } = useLocalizedTexts();
  return useMemo(() => {
    if (!cardStyle || !aspectRatio) return undefined;
    return adaptEpisodesList(resources, { hasFocusBorder: true, ...cardStyle } as CardStyle, {
      id: '1',
      getTitle: () => getString('uiLibrary', 'recommendations'),
      imageAspectRatio: aspectRatio,
      layout: 'regular',
    });
  }, [cardStyle, aspectRatio, resources, getString]);
}

/** Suggests what to watch after a film. */
export const SuggestedNextWidget = memo(function SuggestedNextWidget(props: Props) {
  const { recommendations, player, SuggestedNextComponent, aspectRatio } = props;
  const { organisms, colors } = useTheme();
  const [showSuggestedNext, setShowSuggestedNext] = useState(true);
  const [visible, setVisible] = useState(true);
  const [didFinishPlayback, setDidFinishPlayback] = useState(false);
  const rail = useSuggestedRail(recommendations, aspectRatio);
  const startAnother = useStartAnother(player);

  useExternalEvent(props, {
    [PlayerEvents.REMOTE_BACK_PRESS]: () => (showSuggestedNext ? setVisible(false) : exitPlayer()),
    // Whoever has said no before is offered the film once more, in another view.
    [PlayerEvents.PLAYBACK_ENDED]: () => setDidFinishPlayback(showSuggestedNext),
  });
  // After the end there's nothing below it that could be seen.
  useEffect(() => {
    if (!showSuggestedNext && !didFinishPlayback) sendToShell(PlayerEvents.DISMISS_OVERLAY);
  }, [showSuggestedNext, didFinishPlayback]);

  const playSuggestion = (resource: ResourceRecord) =>
    void startAnother(() => {
      if (isSeries(resource)) {
        playerContext.config?.browseController?.onResourcePress({
          resource,
          container: rail,
          shouldSetFocusedResource: true,
          replace: true,
        });
      } else playerContext.config?.playerController?.onPlayResource(resource, 'up-next');
    });

  const { backgroundColor } = organisms.playerReplay ?? {};
  return (
    <View style={[styles.area, didFinishPlayback && backgroundColor && { backgroundColor: colors[backgroundColor] }]}>
      {SuggestedNextComponent && (
        <SuggestedNextComponent
          visible={visible}
          recommendations={rail}
          setShowSuggestedNext={setShowSuggestedNext}
          onPressReplay={() => replay(startAnother)}
          onPressResource={playSuggestion}
          didFinishPlayback={didFinishPlayback}
          exitPlayer={exitPlayer}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ area: { width: '100%', height: '100%' } });
