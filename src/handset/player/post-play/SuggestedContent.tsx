/*
 * Shows a row of similar titles near the end of a record and after it. The query's pages are
 * turned into a rail for the list, and reaching the end of the row loads more. While there are
 * suggestions the player's own controls are switched off, since this layer brings its own back and
 * close buttons; with none, it draws nothing and leaves the controls alone.
 */
import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { type ResourceRecord, useMoreLikeThis } from '../../../api';
import {
  KsContainer,
  KsIconButton,
  KsList,
  themedStyles,
  useKsSafeAreaInsets,
  useTheme,
  withoutCardProps,
} from '../../../components';
import { adaptEpisodesList } from '../../../details';
import { useText } from '../../../localization';
import { playerStore } from '../../../player';
import { LayerBackButton } from '../../../screens';
import { useLayerStyles } from './layer-styles';

interface Props {
  /** The record that ends. */
  resource: ResourceRecord;
  /**
   * Makes the layer opaque and takes the close button away, as there's no picture left to return
   * to.
   */
  playbackEnded?: boolean;
  /**
   * Gets the plain record: what was added to it for the card is taken off first.
   */
  onSelectSuggestedContent: (resource: ResourceRecord) => void;
  onClose: () => void;
  onBackPress?: () => void;
}

/** Titles for whoever has liked what ends now: over the film at first, and in its place when it's over. */
export function SuggestedContent({
  resource,
  playbackEnded = false,
  onSelectSuggestedContent,
  onClose,
  onBackPress,
}: Props) {
  const text = useText();
  const { selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const layers = useLayerStyles();
  const styles = useStyles(insets.bottom);
  // An empty externalId falls back to id as well, because || skips empty strings.
  const { data, loadMore } = useMoreLikeThis({ id: resource.externalId || resource.id });
  const hasSuggestions = !!data?.length;

  // Without suggestions the film's own controls are the way on.
  useEffect(() => {
    // The dependency is a boolean, so another page of titles doesn't switch the controls off and
    // on. The cleanup gives them back when the layer goes or the suggestions vanish.
    if (!hasSuggestions) return;
    const { disablePlayerControlsToggle } = playerStore.getState();
    disablePlayerControlsToggle(true, false);
    return () => disablePlayerControlsToggle(false, false);
  }, [hasSuggestions]);

  const title = text('uiLibrary.recommendations');
  // At 5.2 a fifth of the sixth card stays in view.
  const cardsVisible = selectDeviceType({ Medium: 5.2, Large: 5.2 }, 4);
  // Built anew only when a page arrives, the number of visible cards changes or the title does, so
  // the list isn't given new data at each render.
  const rail = useMemo(
    () =>
      adaptEpisodesList(
        data,
        { cardTemplate: 'cardTemplate1', noOfCardsVisible: cardsVisible, resourceSeparatorWidth: 'msm' },
        {
          id: 'suggested-content',
          getTitle: () => title,
          layout: 'carousel',
          clickAction: 'detail',
          contentTag: 'regular',
        },
      ),
    [data, cardsVisible, title],
  );
  // Has to stay below the hooks, as React needs the same hooks in each render. It also covers the
  // time before the first answer.
  if (!hasSuggestions) return null;
  const side = spacings.msm ?? 0;
  return (
    <KsContainer backgroundGradient="episodePostPlayGradient" style={[layers.layer, playbackEnded && layers.opaque]}>
      <LayerBackButton onPress={onBackPress} />
      <View style={styles.bottom}>
        {!playbackEnded && (
          <View style={styles.close}>
            <KsIconButton
              iconName="ic_close"
              size="sm"
              padding={['xs']}
              accessibilityLabel={text('common.close')}
              onPress={onClose}
            />
          </View>
        )}
        <KsList
          data={rail}
          listHorizontalPaddingOffset={[insets.left + side, insets.right + side]}
          sectionHeaderContainerStyle={{ paddingLeft: insets.left + side }}
          onPressResource={(card) => onSelectSuggestedContent(withoutCardProps(card))}
          onEndReached={() => void loadMore()}
          onEndReachedThreshold={0.5}
        />
      </View>
    </KsContainer>
  );
}

const useStyles = themedStyles(({ spacings }, bottomInset: number) => ({
  bottom: { marginTop: 'auto', paddingBottom: bottomInset + (spacings.sm ?? 0) },
  close: { alignSelf: 'flex-end', marginRight: spacings.xs },
}));
