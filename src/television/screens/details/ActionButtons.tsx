import { type ComponentProps, type ReactElement, useState } from 'react';
import type { ResourceRecord } from '../../../api';
import { EnvironmentUtils } from '../../../app-init';
import { KsButton, useTheme } from '../../../components';
import {
  type DetailsAction,
  type UseDetailsActionButtons,
  useDetailsStore,
  useFavorite,
  usePlaybackButtons,
} from '../../../details';
import { type ContainerIdName, navigationSDK } from '../../../navigation';
import { FocusGuide } from '../../../platform/focus';
import { isResourceEntitled, store, useAppSelector } from '../../../store';

const WIDTH = 560;

const NO_BUTTONS: UseDetailsActionButtons = () => ({ getActionButtons: () => [] });
const getButtonsHook = () => {
  const edition = new EnvironmentUtils(store.getState().environment.customerKey ?? '');
  return edition.useDetailsActionButtons() ?? NO_BUTTONS;
};

interface Props {
  resource: ResourceRecord;
  /** What is played: for a series one of its episodes. */
  playable: ResourceRecord;
  container?: ContainerIdName;
  ref?: ComponentProps<typeof FocusGuide>['ref'];
}

/** What the edition offers to do with a title. */
export function ActionButtons({ resource, playable, container, ref }: Props) {
  const { scale, spacings } = useTheme();
  const [useDetailsActionButtons] = useState(getButtonsHook);
  const entitlements = useAppSelector(({ user }) => user.userEntitlements);
  const { isEntitled } = isResourceEntitled(resource, entitlements);
  const { getActionButtons } = useDetailsActionButtons({ getisContentEntitledValue: () => isEntitled });
  const profileId = useAppSelector(({ user }) => user.selectedProfileId);
  const favorite = useFavorite(resource.id, true, resource, profileId);
  const { progressOffset = 0 } = playable;
  // Whoever has set a PIN is asked for it before every title.
  const { onPressPlay, onPlayFromStart } = usePlaybackButtons(playable, container, progressOffset, true);

  const openTab = (tabId: string) => () => useDetailsStore.getState().onOpenTab(tabId);
  const offerPass = () => navigationSDK.navigate('EventAccess', { resource });
  const play = isEntitled ? onPressPlay : offerPass;
  const actions: Partial<Record<DetailsAction, () => void>> = {
    upgrade: offerPass,
    subscribe: offerPass,
    'free-preview': play,
    'start-watching': play,
    'continue-watching': play,
    'play-again': isEntitled ? onPlayFromStart : offerPass,
    'add-to-watchlist': () => void favorite.onPress(),
    'open-episodes': openTab('EPISODES'),
    'open-recommendations': openTab('RECOMMENDATIONS'),
  };
  const buttons = getActionButtons({
    resource: playable,
    percent: progressOffset > 0 ? 1 : 0,
    favStatus: favorite.favStatus,
  });
  return (
    <FocusGuide ref={ref} autoFocus style={{ width: scale(WIDTH), gap: spacings.xxs }}>
      {buttons.map(({ action, text, styleKey, icon, focusedIcon, ...look }, index) => (
        <KsButton
          key={`${action} ${text}`}
          text={text}
          styleKey={styleKey}
          icon={icon as ReactElement}
          focusedIcon={focusedIcon as ReactElement}
          iconSpacing={look.iconSpacing}
          showFocusBorder={look.showFocusBorder}
          backgroundColorToken={look.backgroundColorToken}
          padding={look.padding}
          justifyContent="flex-start"
          hasTVPreferredFocus={index === 0}
          onPress={actions[action]}
        />
      ))}
    </FocusGuide>
  );
}
