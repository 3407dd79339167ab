/*
 * Draws the theme's area backgrounds, its rail backgrounds and a collapsible text. The first two
 * sections take their keys from the theme's own records, so a style added to the theme turns up
 * here without a change to this page. The page keeps no state; what it shows follows from the
 * theme alone.
 */
import { View } from 'react-native';
import { KsAppBackground, KsCollapsibleText, KsContainerBackground, Text, useTheme } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/**
 * Has to stay longer than the two lines that numberOfLines allows, since a text that fits leaves
 * nothing to collapse.
 */
const STORY =
  'A night ferry leaves the harbour with nine passengers and one empty cabin. By the time the lighthouse is out of ' +
  'sight, somebody has knocked on its door, and somebody has answered. The captain keeps his course, the cook keeps ' +
  'count, and the sea keeps everything else. A story in six parts, told by those who got off at the other end, and ' +
  'by the one who did not.';

export default function BackgroundsPage() {
  // A theme may lack either record: the areas then show just "none", and the rails section stays
  // empty.
  const { atoms, scale } = useTheme();
  // "none" is put before the theme's keys by hand, so a theme with the keys a and b gives none, a,
  // b.
  return (
    <Page>
      <Section title="Areas">
        <Row>
          {['none', ...Object.keys(atoms.appBackground ?? {})].map((styleKey) => (
            <Labelled key={styleKey} label={styleKey}>
              <View style={{ width: scale(160), height: scale(90) }}>
                <KsAppBackground styleKey={styleKey}>
                  <Text typographyToken="label.medium">See all</Text>
                </KsAppBackground>
              </View>
            </Labelled>
          ))}
        </Row>
      </Section>
      <Section title="Rails">
        {Object.keys(atoms.containerStyle ?? {}).map((containerTemplate) => (
          <Labelled key={containerTemplate} label={containerTemplate}>
            <View style={{ backgroundColor: '#6b7a90' }}>
              <KsContainerBackground cardStyle={{ containerTemplate }}>
                <View style={{ height: scale(40), backgroundColor: '#33415c' }} />
              </KsContainerBackground>
            </View>
          </Labelled>
        ))}
      </Section>
      <Section title="Collapsible text">
        <KsCollapsibleText
          numberOfLines={2}
          typographyToken="body.medium"
          textColorToken="text1"
          moreButtonProps={{ text: 'More' }}
          lessButtonProps={{ text: 'Less' }}
        >
          {STORY}
        </KsCollapsibleText>
      </Section>
    </Page>
  );
}
