import { type ComponentProps, type ReactElement, useState } from 'react';
import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { getCurrentEdition } from '../../app-init';
import { getMarginStyle, KsButton, themedStyles } from '../../components';
import {
  type DetailsAction,
  DetailsSDKInstance,
  useDetailsStore,
  useFavorite,
  usePlaybackButtons,
} from '../../details';
import { useText } from '../../localization';
import { type ContainerIdName, navigationSDK } from '../../navigation';
import { FocusGuide } from '../../platform/focus';
import { isResourceEntitled, useAppSelector } from '../../store';
import { isEpisode, isSeries, isTitleToCome } from '../../utils';
import { SectionTabs } from './SectionTabs';

const WIDTH = 560;
/** As wide as buttons are high. */
const ICON_BUTTON_WIDTH = 48;

const getButtonsHook = () => getCurrentEdition().useDetailsActionButtons();

/** The sections that have a button of their own. */
const SECTIONS: Partial<Record<DetailsAction, string>> = {
  'open-episodes': 'EPISODES',
  'open-recommendations': 'RECOMMENDATIONS',
};

interface Props {
  resource: ResourceRecord;
  /** What is played: for a series one of its episodes. */
  playable: ResourceRecord;
  container?: ContainerIdName;
  lastSection?: ComponentProps<typeof SectionTabs>['last'];
  ref?: ComponentProps<typeof FocusGuide>['ref'];
}

/** What the edition offers to do with a title. */
export function ActionButtons({ resource, playable, container, lastSection, ref }: Props) {
  const translate = useText();
  const styles = useStyles();
  const [useDetailsActionButtons] = useState(getButtonsHook);
  const entitlements = useAppSelector(({ user }) => user.userEntitlements);
  const { isEntitled } = isResourceEntitled(resource, entitlements);
  const { getActionButtons } = useDetailsActionButtons({ getisContentEntitledValue: () => isEntitled });
  const profileId = useAppSelector(({ user }) => user.selectedProfileId);
  const favorite = useFavorite(resource.id, true, resource, profileId);
  const { progressOffset } = playable; // without one the player asks for it: the page may have failed to
  const { onPressPlay, onPlayFromStart } = usePlaybackButtons(playable, container, progressOffset);

  const openTab = (tabId: string) => () => useDetailsStore.getState().onOpenTab(tabId);
  const offerPass = () => navigationSDK.navigate('EventAccess', { resource });
  const play = isEntitled ? onPressPlay : offerPass;
  const actions: Record<DetailsAction, () => void> = {
    upgrade: offerPass,
    subscribe: offerPass,
    'free-preview': play,
    'start-watching': play,
    'continue-watching': play,
    'play-again': isEntitled ? onPlayFromStart : offerPass,
    'watch-trailer': () => DetailsSDKInstance.getPlayerController()?.onPlayTrailer(resource),
    'add-to-watchlist': () => void favorite.onPress(),
    'open-episodes': openTab('EPISODES'),
    'open-recommendations': openTab('RECOMMENDATIONS'),
  };
  const buttonsOf = (title: ResourceRecord) =>
    getActionButtons({
      resource: title,
      percent: progressOffset ? 1 : 0,
      favStatus: favorite.favStatus,
    });
  // A series that goes on with what is on the air has episodes all the same.
  const offered =
    isSeries(resource) && !isEpisode(playable)
      ? [...buttonsOf(playable).slice(0, 1), ...buttonsOf(resource).slice(1)]
      : buttonsOf(playable);
  // Until a title can be played, its first button only says so, and the focus passes it by.
  const isToCome = isEntitled && isTitleToCome(resource);
  const notice = { ...offered[0], text: translate('uiLibrary.comingSoon').toUpperCase(), icon: undefined };
  const buttons = isToCome ? [notice, ...offered.slice(1)] : offered;
  const firstInUse = isToCome ? 1 : 0;
  return (
    <FocusGuide ref={ref} autoFocus>
      <View style={styles.buttons}>
        {buttons.map(({ action, text, styleKey, icon, focusedIcon, ...look }, index) => (
          <FocusGuide
            // What a button says and does changes with what was watched, and it keeps the focus. Only My List may move.
            key={action === 'add-to-watchlist' ? action : index}
            ref={lastSection && SECTIONS[action] === lastSection.id ? lastSection.ref : undefined}
          >
            <KsButton
              text={text}
              accessibilityLabel={text || translate('details.myList')}
              styleKey={styleKey}
              icon={icon as ReactElement}
              focusedIcon={focusedIcon as ReactElement}
              iconSpacing={look.iconSpacing}
              showFocusBorder={look.showFocusBorder}
              backgroundColorToken={look.backgroundColorToken}
              padding={look.padding}
              justifyContent={text ? 'flex-start' : 'center'}
              width={text ? undefined : styles.round.width}
              disabled={index < firstInUse}
              focusable={index >= firstInUse}
              hasTVPreferredFocus={index === firstInUse}
              onPress={actions[action]}
            />
          </FocusGuide>
        ))}
      </View>
      <SectionTabs resource={resource} last={lastSection} />
    </FocusGuide>
  );
}

const useStyles = themedStyles((theme) => {
  const { scale, spacings, templates } = theme;
  const {
    flexDirection = 'column',
    gap = 'xxs',
    margin,
  } = templates.details?.actionButtonsContainer?.actionButtonsStyle ?? {};
  return {
    round: { width: scale(ICON_BUTTON_WIDTH) },
    buttons: {
      flexDirection,
      gap: spacings[gap],
      ...(flexDirection === 'column' && { width: scale(WIDTH) }),
      ...getMarginStyle(margin, theme),
    },
  };
});
