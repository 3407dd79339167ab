/*
 * Derives the tablet's tab bars and programme guide from the handset organisms, checking both the
 * differences and the combined result.
 */
import type { OrganismStyles } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { organisms as handsetOrganisms } from '../wexa-handset/organisms';
import type { Names } from './tokens';

/**
 * The handset guide uses radius xxs, a key the tablet scale lacks, so those places get rad4 here.
 * The time scale and refresh interval are not listed and come from the handset. So does the 85:64
 * channel card ratio: at the tablet height of 70, such a card is about 93 wide.
 */
export const organisms = withDifferences(handsetOrganisms, {
  bottomTabBar: {
    padding: ['zero', 'xxxs', 'xxxs', 'xxxs'],
    tabItemPadding: ['xxs', 'zero', 'sm', 'zero'],
    iconSize: 'sm',
  },
  topTabs: {
    defaultTabConfig: { padding: ['msm', 'space40', 'md', 'space40'], justify: 'center', gap: 'size2' },
    myHubTabConfig: { justify: 'center', gap: 'size2' },
  },
  epg: {
    height: 70,
    horizontalGap: 'xxs',
    verticalGap: 'xxs',
    channelsStripeStyle: {
      channelCardStyle: { borderRadius: 'rad4' },
      selectedChannelIndicatorStyle: { borderRadius: 'rad4', width: 'msm' },
    },
    programStripeStyle: {
      programCardStyle: {
        borderRadius: 'rad4',
        liveProgramIconSize: 'xs',
        padding: ['xxs', 'sm', 'xxs', 'sm'],
        titleTextSizeToken: 'xxs',
        timeTextSizeToken: 'xxxs',
      },
      headerCardStyle: {
        borderRadius: 'rad4',
        typography: 'title.xSmall',
        padding: ['xxxs', 'space10', 'xxxs', 'space10'],
      },
    },
  },
} as const satisfies Differences<OrganismStyles<Names>>) satisfies OrganismStyles<Names>;
