import type { ResourceRecord } from '../../../api';
import { type ColorToken, KsIcon } from '../../../components';
import type { ActionButtonsInput, DetailsButton } from '../../../details';
import { getText } from '../../../localization';
import { device } from '../../../platform/device';
import { type UserState, UserType } from '../../../types';
import { isVotingAvailable } from '../../../utils';
import type { ButtonAction } from './button-texts';
import { isSeriesLike } from './tabs';

interface ActionButtonsContext {
  user: UserState;
  getPrimaryButtonText: (resource: ResourceRecord, showProgress: boolean, isFreePreview?: boolean) => ButtonAction;
  getSecondaryButtonText: (isVotingEnabled: boolean, showProgress: boolean) => ButtonAction;
}

export type GetDetailsActionButtons = (input: ActionButtonsInput, context: ActionButtonsContext) => DetailsButton[];

const icons = (iconName: string, color: ColorToken, focusedColor: ColorToken) => ({
  icon: <KsIcon iconName={iconName} color={color} />,
  focusedIcon: <KsIcon iconName={iconName} color={focusedColor} />,
});

export const getDetailsActionButtonsZirvo: GetDetailsActionButtons = (input, context) => {
  const { resource, percent = 0, favStatus, isFreePreview } = input;
  const hasProgress = percent > 0;
  const primary = context.getPrimaryButtonText(resource, hasProgress, isFreePreview);
  const isSubscribe = primary.action === 'subscribe';
  const canVote = !device.isTV && isVotingAvailable(resource);
  const hasTrailers = Boolean(resource.trailerIds?.length);
  const buttons: DetailsButton[] = [
    {
      ...primary,
      ...(isSubscribe ? undefined : icons('ic_play', 'onPrimary', 'primary3')),
      styleKey: isSubscribe ? 'primary2' : 'primary3',
      showFocusBorder: isSubscribe,
      iconSpacing: 0,
    },
  ];
  if (hasTrailers || canVote || hasProgress) {
    buttons.push({
      ...context.getSecondaryButtonText(canVote, hasProgress),
      ...(hasTrailers ? undefined : icons('ic_play_again', 'onPrimary', 'primary3')),
      styleKey: 'secondary',
      iconSpacing: 0,
    });
  }
  if (context.user.userType !== UserType.Anonymous) {
    buttons.push({
      text: '',
      action: 'add-to-watchlist',
      styleKey: 'secondary',
      // A title on the list has a light button, as the one with the focus has.
      icon: favStatus ? (
        <KsIcon iconName="ic_tick" color="background" />
      ) : (
        <KsIcon iconName="ic_plus" color="onPrimary" />
      ),
      focusedIcon: <KsIcon iconName={favStatus ? 'ic_tick' : 'ic_plus'} color="background" />,
      backgroundColorToken: favStatus ? 'onPrimary' : 'secondary7',
      padding: ['zero', 'xxxs', 'zero', 'xxxs'],
    });
  }
  return buttons;
};

const TV_ICON = { width: 48, height: 48 };

export const getDetailsActionButtonsWexa: GetDetailsActionButtons = (input, { getPrimaryButtonText }) => {
  const { resource, percent = 0, favStatus, isFreePreview } = input;
  const hasProgress = percent > 0;
  const primary = getPrimaryButtonText(resource, hasProgress, isFreePreview);
  const { isTV } = device;
  const size = isTV ? TV_ICON : { height: 20 };
  const hasEpisodes = isSeriesLike(resource);
  const showFocusBorder = primary.action === 'subscribe';
  const tvButton = { styleKey: 'primary2', backgroundColorToken: 'transparent' as ColorToken } as const;

  const play: DetailsButton = {
    ...primary,
    icon: <KsIcon iconName="ic_inactive_play" {...size} />,
    focusedIcon: <KsIcon iconName="ic_play" {...size} />,
    styleKey: isTV ? 'primary2' : 'primary',
    iconSpacing: 8,
    showFocusBorder,
  };
  const playAgain: DetailsButton = {
    ...primary,
    text: getText('details.playAgain'),
    icon: <KsIcon iconName="ic_play_again" {...size} />,
    styleKey: 'secondary',
    iconSpacing: 8,
  };
  const episodes: DetailsButton = {
    text: getText('details.episodesTrailers'),
    action: 'open-episodes',
    icon: <KsIcon iconName="ic_inactive_episodes" color="tertiary" {...size} />,
    focusedIcon: <KsIcon iconName="ic_episodes" color="onPrimary" {...size} />,
    styleKey: 'primary2',
    iconSpacing: 8,
    showFocusBorder,
  };
  const recommendations: DetailsButton = {
    text: getText('details.youMightLike'),
    action: 'open-recommendations',
    icon: <KsIcon iconName="ic_inactive_similarShows" color="tertiary" {...size} />,
    focusedIcon: <KsIcon iconName="ic_similarShows" color="onPrimary" {...size} />,
    ...tvButton,
  };
  const myList: DetailsButton = {
    text: getText('details.myList'),
    action: 'add-to-watchlist',
    icon: favStatus ? (
      <KsIcon iconName="ic_tick" color="onPrimary" {...(isTV && TV_ICON)} />
    ) : (
      <KsIcon iconName="ic_inactive_plus" color="tertiary" {...TV_ICON} />
    ),
    focusedIcon: favStatus ? (
      <KsIcon iconName="ic_tick" color="onPrimary" {...(isTV && TV_ICON)} />
    ) : (
      <KsIcon iconName="ic_plus" color="onPrimary" {...TV_ICON} />
    ),
    ...(isTV ? tvButton : { styleKey: 'secondary' }),
  };
  if (isTV) return [play, ...(hasEpisodes ? [episodes] : []), recommendations, myList];
  const share: DetailsButton = {
    text: getText('details.share'),
    action: 'share',
    icon: <KsIcon iconName="share" {...size} />,
    styleKey: 'secondary',
  };
  const trailer: DetailsButton = {
    text: getText('details.trailer'),
    action: 'watch-trailer',
    icon: <KsIcon iconName="trailer" {...size} />,
    styleKey: 'secondary',
  };
  return [play, ...(!hasEpisodes && hasProgress ? [playAgain] : []), myList, share, trailer];
};
