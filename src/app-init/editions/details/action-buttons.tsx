// Which buttons the page of a title has, in every edition. What each of them does, the pages know themselves.
import { KsIcon } from '../../../components';
import type { ActionButtonsInput, DetailsButton, HandsetAction } from '../../../details';
import { getText } from '../../../localization';
import { UserType } from '../../../types';
import { getPrimaryButtonTextWexa, getPrimaryButtonTextZirvo, type Viewer } from './button-texts';
import { isSeriesLike } from './tabs';

/** On phones and tablets, beside the buttons that play the title. */
export const HANDSET_ACTIONS: readonly HandsetAction[] = ['add-to-watchlist', 'share', 'watch-trailer'];

/** On televisions. */
export type GetDetailsActionButtons = (input: ActionButtonsInput, viewer: Viewer) => DetailsButton[];

const zirvoIcons = (iconName: string) => ({
  icon: <KsIcon iconName={iconName} color="onPrimary" />,
  focusedIcon: <KsIcon iconName={iconName} color="primary3" />,
});

export const getDetailsActionButtonsZirvo: GetDetailsActionButtons = (input, viewer) => {
  const { resource, percent = 0, favStatus, isFreePreview } = input;
  const hasProgress = percent > 0;
  const hasTrailers = Boolean(resource.trailerIds?.length);
  const primary = getPrimaryButtonTextZirvo({ ...viewer, resource, showProgress: hasProgress, isFreePreview });
  const buttons: DetailsButton[] = [
    primary.action === 'subscribe'
      ? { ...primary, styleKey: 'primary2', showFocusBorder: true }
      : { ...primary, ...zirvoIcons('ic_play'), styleKey: 'primary3', showFocusBorder: false },
  ];
  if (hasTrailers || hasProgress) {
    buttons.push({
      text: getText(hasProgress ? 'common.startOverBtn' : 'common.trailerBtn'),
      action: hasProgress ? 'play-again' : 'watch-trailer',
      ...(hasTrailers ? undefined : zirvoIcons('ic_play_again')),
      styleKey: 'secondary',
    });
  }
  if (viewer.user.userType !== UserType.Anonymous) {
    const iconName = favStatus ? 'ic_tick' : 'ic_plus';
    buttons.push({
      text: '',
      action: 'add-to-watchlist',
      // A title on the list has a light button, as the one with the focus has.
      icon: <KsIcon iconName={iconName} color={favStatus ? 'background' : 'onPrimary'} />,
      focusedIcon: <KsIcon iconName={iconName} color="background" />,
      backgroundColorToken: favStatus ? 'onPrimary' : 'secondary7',
      styleKey: 'secondary',
      padding: ['zero', 'xxxs', 'zero', 'xxxs'],
    });
  }
  return buttons;
};

const WEXA_ICON = { width: 48, height: 48 };

const wexaIcons = (iconName: string, focusedIconName: string) => ({
  icon: <KsIcon iconName={iconName} color="tertiary" {...WEXA_ICON} />,
  focusedIcon: <KsIcon iconName={focusedIconName} color="onPrimary" {...WEXA_ICON} />,
});

export const getDetailsActionButtonsWexa: GetDetailsActionButtons = ({ resource, percent = 0, favStatus }) => {
  const play: DetailsButton = {
    ...getPrimaryButtonTextWexa({ resource, showProgress: percent > 0 }),
    icon: <KsIcon iconName="ic_inactive_play" {...WEXA_ICON} />,
    focusedIcon: <KsIcon iconName="ic_play" {...WEXA_ICON} />,
    styleKey: 'primary2',
    iconSpacing: 8,
    showFocusBorder: false,
  };
  const episodes: DetailsButton = {
    text: getText('details.episodesTrailers'),
    action: 'open-episodes',
    ...wexaIcons('ic_inactive_episodes', 'ic_episodes'),
    styleKey: 'primary2',
    iconSpacing: 8,
    showFocusBorder: false,
  };
  const recommendations: DetailsButton = {
    text: getText('details.youMightLike'),
    action: 'open-recommendations',
    ...wexaIcons('ic_inactive_similarShows', 'ic_similarShows'),
    styleKey: 'primary2',
    backgroundColorToken: 'transparent',
  };
  const tick = <KsIcon iconName="ic_tick" color="onPrimary" {...WEXA_ICON} />;
  const myList: DetailsButton = {
    text: getText('details.myList'),
    action: 'add-to-watchlist',
    ...(favStatus ? { icon: tick, focusedIcon: tick } : wexaIcons('ic_inactive_plus', 'ic_plus')),
    styleKey: 'primary2',
    backgroundColorToken: 'transparent',
  };
  return [play, ...(isSeriesLike(resource) ? [episodes] : []), recommendations, myList];
};
