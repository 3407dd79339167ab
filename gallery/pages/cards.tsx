/*
 * Draws all the samples in each of three fixed templates, with the same decorators throughout.
 */
import { useTheme } from '../../src/components';
import { samples } from '../card-samples';
import { Page, Row, Section } from '../layout';
import { SampleCard } from '../SampleCard';

/**
 * Templates that the current theme lacks are filtered out below, so a theme with just the first
 * shows one section.
 */
const TEMPLATES = ['cardTemplate1', 'cardDecoratorStyle1', 'liveAiringCardTemplate'];
/**
 * Passed with every sample, whether or not its record has anything for them to show.
 */
const DECORATORS = ['duration_rail', 'progress_rail', 'replay_highlights_rail'];

/** Every kind of record in the cards of the common rails. */
export default function CardsPage() {
  const { molecules } = useTheme();
  return (
    <Page>
      {TEMPLATES.filter((template) => molecules.cards?.[template]).map((template) => (
        <Section key={template} title={template}>
          <Row>
            {samples.map((sample) => (
              <SampleCard key={sample.name} sample={sample} template={template} decorators={DECORATORS} />
            ))}
          </Row>
        </Section>
      ))}
    </Page>
  );
}
