/*
 * Lists the theme's card templates, one section each, and draws the same few samples in every one
 * so that they can be compared. The width of a card follows from the template's style, while the
 * samples come from the shared list.
 */
import { useTheme } from '../../../components';
import { samples } from '../card-samples';
import { Page, Section } from '../layout';
import { SampleCard } from '../SampleCard';

/** Cards that fill the width of their rail. */
const WIDE = new Set(['cardStyle2', 'cardStyle3', 'cardStyle5', 'placeholderCardStyle1']);
/**
 * Matched against the names of the samples, so a sample renamed there drops out of this page
 * without an error.
 */
const SHOWN = new Set(['free', 'premium', 'half watched', 'very long title']);

/** Every card template of the edition. */
export default function CardTemplatesPage() {
  const { molecules, selectDeviceType, scale } = useTheme();
  const wide = selectDeviceType({ Small: scale(360), Medium: scale(700) }, scale(1600));
  // The wide styles are looked up first, so a wide card laid out as a row still gets the wide
  // width. Cards that are neither get undefined, and `SampleCard` picks its own.
  const rowWidth = selectDeviceType({ Small: scale(360), Medium: scale(500) }, scale(900));
  return (
    <Page>
      {Object.entries(molecules.cards ?? {}).map(([template, style]) => (
        <Section key={template} title={`${template} (${style.cardStyle})`}>
          {samples
            .filter(({ name }) => SHOWN.has(name))
            .map((sample) => (
              <SampleCard
                key={sample.name}
                sample={sample}
                template={template}
                resourceWidth={
                  WIDE.has(style.cardStyle ?? '') ? wide : style.direction === 'row' ? rowWidth : undefined
                }
              />
            ))}
        </Section>
      ))}
    </Page>
  );
}
