/*
 * Builds a theme in which each overlay and each footer has a card template of its own, then draws
 * the same few samples with each of these templates. Footers come first, because the templates are
 * made from their keys. The layered theme then goes into a ThemeProvider, so the cards below find
 * the new templates by key, while the theme outside stays as it was.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { ThemeProvider, useTheme } from '../../src/components';
import { samples } from '../card-samples';
import { Page, Section } from '../layout';
import { SampleCard } from '../SampleCard';

/**
 * Names of records in the shared samples; a name that no sample has is passed over without an
 * error.
 */
const SHOWN = new Set(['half watched', 'episode', 'live', 'highlight', 'airing', 'very long title']);
const DECORATORS = ['duration_rail', 'progress_rail', 'replay_highlights_rail'];
const TITLE = { typographyToken: 'title.small', numberOfLines: 2 } as const;
const LINE = { typographyToken: 'body.medium', numberOfLines: 2 } as const;

/** Enough of a record for the footers that the edition has no use for. */
const PLAIN_FOOTER = {
  titleStyle: TITLE,
  metaStyle: LINE,
  descStyle: LINE,
  warnStyle: LINE,
  dateStyle: LINE,
  subtitleStyle: LINE,
  episodeMetaStyle: LINE,
  genreStyle: LINE,
  genreSeasonInfoStyle: LINE,
  metaWarningStyle: LINE,
} as const;

/** Every overlay of the edition, and every kind of footer, each under a card of its own. */
export default function CardLayersPage() {
  const theme = useTheme();
  const { cardOverlay = {}, cardFooter = {} } = theme.molecules;
  // Adds a plain record for each of resourceFooterStyle1 to resourceFooterStyle13 that no footer
  // of the edition uses. If the edition uses styles 1 and 4, the other eleven are added, keyed by
  // the style's own name. The comparison is by footerStyle and not by key, as several keys may
  // share a style.
  const footers = useMemo(() => {
    const used = new Set(Object.values(cardFooter).map(({ footerStyle }) => footerStyle as string));
    const numbers = Array.from({ length: 13 }, (_, index) => `resourceFooterStyle${index + 1}`);
    const plain = numbers.filter((footerStyle) => !used.has(footerStyle));
    return {
      ...cardFooter,
      ...Object.fromEntries(plain.map((footerStyle) => [footerStyle, { footerStyle, ...PLAIN_FOOTER }])),
    } as typeof cardFooter;
  }, [cardFooter]);
  // The templates differ in one layer alone, so a difference between two sections comes from that
  // layer. Footer cards come last: where an overlay and a footer share a key, the footer's card
  // replaces the overlay's.
  const layered = useMemo(() => {
    const template = { cardStyle: 'cardStyle1', borderRadius: 'sm' } as const;
    const overlayCards = Object.keys(cardOverlay).map((key) => [key, { ...template, cardOverlayTemplate: key }]);
    const footerCards = Object.keys(footers).map((key) => [key, { ...template, cardFooterTemplate: key }]);
    const cards = Object.fromEntries([...overlayCards, ...footerCards]);
    // Copies the theme and its molecules instead of writing into them, since other pages read the
    // same objects.
    return { ...theme, molecules: { ...theme.molecules, cards, cardFooter: footers } };
  }, [theme, cardOverlay, footers]);
  return (
    <ThemeProvider value={layered}>
      <Page>
        {Object.keys(layered.molecules.cards).map((key) => (
          <Section key={key} title={`${key} ${footers[key]?.footerStyle ?? cardOverlay[key]?.overlayStyle ?? ''}`}>
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
              {samples
                .filter(({ name }) => SHOWN.has(name))
                .map((sample, index) => (
                  <SampleCard
                    key={sample.name}
                    sample={sample}
                    template={key}
                    decorators={DECORATORS}
                    cardIndex={index}
                    isNowPlaying={sample.name === 'episode'}
                    isUpNext={sample.name === 'highlight'}
                  />
                ))}
            </View>
          </Section>
        ))}
      </Page>
    </ThemeProvider>
  );
}
