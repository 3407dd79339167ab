/*
 * Chooses the body for the selected tab of a title's details. Both editions' functions take the
 * same input, compare selectedTabId and return null for an id they have no body for. The widgets
 * are wrapped by later around a dynamic import, so loading this module doesn't load them. Wexa
 * shows its recommendations in the episodes widget too, while zirvo has a widget for each of its
 * three tabs.
 */
import type { ComponentProps } from 'react';
import { later, type TextProps } from '../../../components';
import type { GetTabSection, TabSectionInput } from '../../../details';
import { getText } from '../../../localization';
import { isSeriesLike } from './tabs';

/**
 * The three wrappers import the same module, which is evaluated once however many of them are
 * drawn.
 */
const EpisodesSectionWidget = later(() => import('./section-widgets').then((file) => file.EpisodesSectionWidget));
const CastCrewSectionWidget = later(() => import('./section-widgets').then((file) => file.CastCrewSectionWidget));
const MoreLikeThisSectionWidget = later(() =>
  import('./section-widgets').then((file) => file.MoreLikeThisSectionWidget),
);

/**
 * hasEpisodesTab rests on the same test as getTabsList, so the widget and the row of tabs agree
 * about a title.
 */
const getEpisodesProps = (section: TabSectionInput): ComponentProps<typeof EpisodesSectionWidget> => ({
  episodesList: section.episodesList,
  seasonsList: section.seasonsList,
  selectedSeason: section.selectedSeason,
  drawerWidth: section.drawerWidth,
  hasAccessToPlayVideo: section.hasAccessToPlayVideo,
  getActions: section.getEpisodesAction,
  hasEpisodesTab: isSeriesLike(section.resource),
});

export const getTabSectionZirvo: GetTabSection = (section) => {
  const { selectedTabId, drawerWidth } = section;
  if (selectedTabId === 'EPISODES') return <EpisodesSectionWidget {...getEpisodesProps(section)} />;
  if (selectedTabId === 'CAST_CREW') {
    // Without a card style of its own the section passes an empty object, so cardStyle is never
    // undefined.
    const { naString, directorString, studioString, castAndCrewCard = {} } = section;
    const texts = { naString, directorString, studioString };
    return <CastCrewSectionWidget {...texts} cardStyle={castAndCrewCard} drawerWidth={drawerWidth} />;
  }
  if (selectedTabId === 'RECOMMENDATIONS') {
    return (
      <MoreLikeThisSectionWidget
        recommendations={section.recommendations}
        mostPopularShows={section.mostPopularShows}
        drawerWidth={drawerWidth}
        moreLikeThisCardMap={section.moreLikeThisCard}
        popularShowsCardMap={section.popularShowsCard}
      />
    );
  }
  return null;
};

const EPISODES_TITLE: TextProps = { typographyToken: 'title.xLarge', textColorToken: 'onPrimary', textAlign: 'center' };
const SIMILAR_TITLE: TextProps = { typographyToken: 'display.medium', textColorToken: 'onPrimary', textAlign: 'left' };

export const getTabSectionWexa: GetTabSection = (section) => {
  const { selectedTabId, resource } = section;
  // Shared by both wexa bodies. The recommendations put their own seasonsList after this spread,
  // because the later prop wins.
  const props = { ...getEpisodesProps(section), isTabbed: false, enableFocusOnFirstItem: true };
  const seriesTitle = resource.seriesInfo?.getSeriesTitle?.() ?? '';
  if (selectedTabId === 'EPISODES') {
    return <EpisodesSectionWidget {...props} titleProps={{ text: seriesTitle, textProps: EPISODES_TITLE }} />;
  }
  if (selectedTabId === 'RECOMMENDATIONS') {
    // seriesTitle is an empty string for a film, so || is needed here where ?? would keep the
    // blank. An episode of "Series" gives "People who watched Series also watched", a film its own
    // title.
    const title = seriesTitle || resource.getTitle();
    const text = `${getText('details.youMightLike1')} ${title} ${getText('details.youMightLike2')}`;
    return (
      <EpisodesSectionWidget
        {...props}
        seasonsList={[]}
        // Until they are known the section would show the episodes under this title.
        recommendations={section.recommendations ?? []}
        cardStyleMap={section.moreLikeThisCard}
        titleProps={{ text, textProps: SIMILAR_TITLE }}
      />
    );
  }
  return null;
};
