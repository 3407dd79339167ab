/*
 * Shows the parts that details pages are built from: the top bar, the tags and the loading
 * placeholders. All of it is fed with fixed values, so nothing is fetched and the placeholders
 * never give way to content. The theme supplies the spacings, radii and icon sizes, while the card
 * count and width come from the same helpers that the details components export.
 */
import { View } from 'react-native';
import {
  AudioDescTag,
  CCTag,
  ContentInfoTag,
  DetailsTopBar,
  detailsShimmerStyles,
  getCardWidthConfig,
  getGridShimmerCardsVisibleConfig,
  RatingTag,
  ShimmerText,
} from '../../src/application/components/details';
import { Shimmer, ShimmerBox } from '../../src/application/components/Shimmer';
import { useTheme } from '../../src/components';
import { Page, Row, Section } from '../layout';

/**
 * Tried once centred with the back button and once without it, the two cases in which a title too
 * long for the bar has different room.
 */
const LONG_TITLE = 'The Very Long Title of a Collection That Nobody Would Ever Read to Its End on a Phone';

export default function DetailsPage() {
  const { spacings, radius, iconSizes } = useTheme();
  // Taken out under capitalised names, because JSX reads a lower-case tag as a built-in element.
  const { LinearGradientContainer, DescriptionContainer } = detailsShimmerStyles;
  // Turns a count into a list to map over: a count of 3 gives 0, 1, 2. The numbers serve as keys,
  // which is enough here, as the boxes are alike and never change places.
  const cards = Array.from({ length: getGridShimmerCardsVisibleConfig() }, (_, index) => index);
  // The placeholders share one Shimmer around them instead of having one each. Inside it the cards
  // are spread over the row by space-between, so the gaps are whatever the card widths leave over.
  return (
    <Page>
      <Section title="Top bar">
        <DetailsTopBar title="Harbour Lights" backgroundColor="background3" />
        <DetailsTopBar title="Edit Profile" titleTextAlign="center" showTrailingActions={false} />
        <DetailsTopBar title="My List" titleTextAlign="center" iconBackgroundColor="backgroundAlpha30" showAirPlay />
        <DetailsTopBar title={LONG_TITLE} titleTextAlign="center" />
        <DetailsTopBar title={LONG_TITLE} showBack={false} />
      </Section>
      <Section title="Tags">
        <Row>
          <RatingTag rating="M" advisory="VLS" />
          <RatingTag rating="PG" advisory="C " addAdvisoryLead />
          <CCTag ccEnabled />
          <AudioDescTag audioDescription />
          <ContentInfoTag text="New Season" />
          <ContentInfoTag
            text="Live"
            style={{ backgroundColor: '#e4002b', radius: ['xs'] }}
            additionalTextStyles={{ color: 'white' }}
          />
        </Row>
      </Section>
      <Section title="Placeholders">
        <Shimmer style={{ gap: spacings.msm }}>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            {cards.map((card) => (
              <ShimmerBox
                key={card}
                style={{ width: getCardWidthConfig(), aspectRatio: 16 / 9, borderRadius: radius.sm }}
              />
            ))}
          </View>
          <LinearGradientContainer style={{ justifyContent: 'flex-end', padding: spacings.msm, gap: spacings.md }}>
            <ShimmerText width="50%" height={iconSizes.lg} borderRadius={spacings.xs} />
            <ShimmerText width="70%" height={iconSizes.xs} borderRadius={spacings.xs} />
          </LinearGradientContainer>
          <DescriptionContainer style={{ gap: spacings.sm }}>
            <ShimmerText />
            <ShimmerText width="80%" alignItems={false} />
          </DescriptionContainer>
        </Shimmer>
      </Section>
    </Page>
  );
}
