/*
 * Draws one section for each card template in the theme, with a few samples in each. The style of
 * the template decides which samples appear and how wide they are, so that full-width cards don't
 * flood the page. The theme is the one source of templates, and a theme without cards gives an
 * empty page.
 */
import { View } from 'react-native';
import { useTheme } from '../../src/components';
import { samples } from '../card-samples';
import { Page, Section } from '../layout';
import { SampleCard } from '../SampleCard';

/** Cards that fill the width of their rail. */
const WIDE = new Set(['cardStyle2', 'cardStyle3', 'cardStyle5', 'placeholderCardStyle1']);
/**
 * Four samples for ordinary cards, two for wide ones, which take a whole row each.
 */
const SHOWN = new Set(['free', 'premium', 'half watched', 'very long title']);
const SHOWN_WIDE = new Set(['free', 'premium']);

/** Every card template of the edition. */
export default function CardTemplatesPage() {
  const { molecules, spacings, selectDeviceType, scale } = useTheme();
  const wide = selectDeviceType({ Small: scale(360), Medium: scale(700) }, scale(1200));
  const rowWidth = selectDeviceType({ Small: scale(360), Medium: scale(500) }, scale(900));
  return (
    <Page>
      {Object.entries(molecules.cards ?? {}).map(([template, style]) => {
        // Goes by the style's cardStyle, not by the template's name; a style without one counts as
        // not wide.
        const isWide = WIDE.has(style.cardStyle ?? '');
        // Width is settled in order: a wide card gets the wide width, a card laid out as a row
        // gets rowWidth, and others get undefined. Fully rounded cards take a square picture. The
        // card index goes up in threes: 0, 3, 6, 9.
        return (
          <Section key={template} title={`${template} (${style.cardStyle})`}>
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
              {samples
                .filter(({ name }) => (isWide ? SHOWN_WIDE : SHOWN).has(name))
                .map((sample, index) => (
                  <SampleCard
                    key={sample.name}
                    sample={sample}
                    template={template}
                    cardIndex={index * 3}
                    interCardSpacing={style.interCardSpacing && spacings[style.interCardSpacing]}
                    imageAspectRatio={style.borderRadius === 'full' ? '1x1' : '16x9'}
                    resourceWidth={isWide ? wide : style.direction === 'row' ? rowWidth : undefined}
                  />
                ))}
            </View>
          </Section>
        );
      })}
    </Page>
  );
}
