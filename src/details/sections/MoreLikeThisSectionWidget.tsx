import { useMemo } from 'react';
import { View } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../api';
import { type CardStyle, KsList, useTheme, withoutCardProps } from '../../components';
import { adaptEpisodesList } from '../seasons/adapt-episodes-list';
import { openSimilar } from './open-similar';

interface Props {
  recommendations?: ResourceRecord[];
  mostPopularShows?: ResourceRecord[];
  /** Room for the closed menu. */
  drawerWidth?: number;
  moreLikeThisCardMap?: CardStyle;
  popularShowsCardMap?: CardStyle;
}

const CARDS_VISIBLE = 8;

const railOf = (id: string, title: string, cardStyle?: CardStyle, resources: ResourceRecord[] = []): ContainerRecord =>
  adaptEpisodesList(
    resources,
    { noOfCardsVisible: CARDS_VISIBLE, ...cardStyle },
    { id, getTitle: () => title, imageAspectRatio: '0-2x3', layout: 'regular' },
  );

/** Similar titles, and popular shows below them. */
export function MoreLikeThisSectionWidget(props: Props) {
  const { recommendations, mostPopularShows, moreLikeThisCardMap, popularShowsCardMap, drawerWidth = 0 } = props;
  const { spacings } = useTheme();
  const rails = useMemo(
    () => [
      railOf('1', '', moreLikeThisCardMap, recommendations),
      railOf('talk-shows', 'Talk Shows', popularShowsCardMap, mostPopularShows),
    ],
    [recommendations, mostPopularShows, moreLikeThisCardMap, popularShowsCardMap],
  );
  return (
    <View style={{ gap: spacings.md }}>
      {rails.map((rail) => (
        <KsList
          key={rail.id}
          data={rail}
          resSeparatorWidth="zero"
          listHorizontalPaddingOffset={[drawerWidth]}
          sectionHeaderContainerStyle={{ paddingLeft: drawerWidth }}
          onPressResource={(card) => openSimilar(withoutCardProps(card), rail)}
        />
      ))}
    </View>
  );
}
