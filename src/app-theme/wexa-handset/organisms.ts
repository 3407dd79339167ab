/*
 * Gives the handset styling for the bottom tab bar, the top tabs and the programme guide as one
 * nested constant. Most values are token names, mixed with plain numbers and ratio strings. The
 * const assertion keeps literal types, and satisfies checks them against OrganismStyles<Names>
 * without widening them. The tablet organisms start from this object, so a change here also
 * reaches the tablet wherever it sets no value of its own.
 */
import type { OrganismStyles } from '../../components';
import type { Names } from './tokens';

/**
 * Both tab text styles are label.medium, so a selected tab stands out by weight (700 against 500)
 * and colour. In the guide, pixelRatioPerMs times a duration gives a length: one 60000 ms refresh
 * comes to 5.4 and an hour to 324. The height of 64 matches the 85:64 channel card, which is then
 * 85 wide, while an image 115 wide at 16:9 is about 64.7 high. Change these figures together.
 */
export const organisms = {
  bottomTabBar: {
    padding: ['zero', 'xxs', 'xxxs', 'xxs'],
    tabItemPadding: ['xs', 'zero', 'sm', 'zero'],
    tabItemGap: 'xxxs',
    justify: 'space-around',
    defaultTextStyle: 'label.medium',
    selectedTextStyle: 'label.medium',
    selectedTextFontWeight: '700',
    defaultTextFontWeight: '500',
    defaultColor: 'text6',
    selectedColor: 'highlight4',
    backgroundColor: 'background',
    iconSize: 'md',
  },
  topTabs: {
    defaultTabConfig: {
      padding: ['xxs', 'msm', 'msm', 'msm'],
      justify: 'flex-start',
      gap: 'xxs',
      tabItemStyle: 'tabItemStyle1',
    },
    myHubTabConfig: { padding: ['zero'], justify: 'flex-start', gap: 'xxs', tabItemStyle: 'tabItemStyle1' },
  },
  epg: {
    pixelRatioPerMs: 0.00009,
    height: 64,
    horizontalGap: 'sm',
    verticalGap: 'sm',
    refreshTimeMs: 60000,
    channelsStripeStyle: {
      backgroundColor: 'transparent',
      showChannelLogo: true,
      channelCardStyle: {
        backgroundColor: 'selection2',
        borderRadius: 'xs',
        aspectRatio: '85:64',
        imageAspectRatio: '16:9',
        imageWidth: 115,
        padding: ['xs', 'sm', 'xs', 'sm'],
      },
      selectedChannelIndicatorStyle: { backgroundColor: 'primary', borderRadius: 'xxs', width: 'md' },
    },
    programStripeStyle: {
      backgroundColor: 'transparent',
      programCardStyle: {
        backgroundColor: 'selection2',
        activeBackgroundColor: 'surfaceTint',
        borderRadius: 'xxs',
        titleColor: 'highlight4',
        titleTypography: 'title.small',
        timeColor: 'selection3',
        timeTypography: 'title.xLarge',
        liveProgramIconSize: 'msm',
        padding: ['xs', 'msm', 'xs', 'msm'],
      },
      headerCardStyle: {
        backgroundColor: 'selection2',
        borderRadius: 'xxs',
        typography: 'title.xLarge',
        color: 'whiteAlpha80',
        padding: ['space6', 'sm', 'space6', 'sm'],
      },
      timeIndicatorStyle: { color: 'see_all_gradient_var4', width: 'xxs', headSize: 'xs' },
    },
  },
} as const satisfies OrganismStyles<Names>;
