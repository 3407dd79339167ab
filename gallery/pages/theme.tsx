/*
 * Renders the theme's typography, gradient and colour tokens by walking the keys of the current
 * theme, so the samples follow it without a list to maintain. Each sample is labelled with the
 * token it uses.
 */
import { StyleSheet, View } from 'react-native';
import {
  type ColorToken,
  type GradientToken,
  KsLinearGradients,
  Text,
  type TypographyToken,
  useTheme,
} from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/** The tokens of the theme as they look on this screen. */
export default function ThemePage() {
  const theme = useTheme();
  // Joins the two levels into dotted tokens: a size large in group body becomes body.large. A
  // theme without typography gives an empty list. The cast is needed because Object.keys returns
  // plain strings.
  const typographies = Object.entries(theme.typography ?? {}).flatMap(([group, sizes]) =>
    Object.keys(sizes).map((size) => `${group}.${size}` as TypographyToken),
  );
  return (
    <Page>
      <Section title="Typography">
        {typographies.map((token) => (
          <Text key={token} typographyToken={token}>
            {token} · Sphinx of black quartz, judge my vow
          </Text>
        ))}
        <Text typographyToken="body.large">தமிழ் · తెలుగు</Text>
      </Section>
      <Section title="Gradients">
        <Row>
          {(Object.keys(theme.gradients) as GradientToken[]).map((token) => (
            <Labelled key={token} label={token}>
              <View style={styles.chequered}>
                <KsLinearGradients gradientToken={token} style={styles.sample} />
              </View>
            </Labelled>
          ))}
        </Row>
      </Section>
      <Section title="Colours">
        <Row>
          {(Object.keys(theme.colors) as ColorToken[]).map((token) => (
            <Labelled key={token} label={token}>
              <View style={[styles.colour, { backgroundColor: theme.colors[token] }]} />
            </Labelled>
          ))}
        </Row>
      </Section>
    </Page>
  );
}

/**
 * The flat colour behind a gradient shows through where the gradient is transparent, and the
 * border outlines a swatch whose colour matches the page.
 */
const styles = StyleSheet.create({
  chequered: { backgroundColor: '#6b7a90' },
  sample: { width: 160, height: 90 },
  colour: { width: 72, height: 32, borderWidth: 1, borderColor: '#6b7a90' },
});
