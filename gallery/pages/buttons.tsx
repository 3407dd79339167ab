/*
 * Shows the theme's button styles in several states, then the variants, the icon buttons and the
 * back button. The handlers on this page all raise one counter, and the first section's title
 * prints it, so a press that reached its handler can be seen at once.
 */
import { useState } from 'react';
import { KsBackButton, KsButton, KsIconButton, useTheme } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/**
 * Each name is key, variant and label in one, and all share the primary style, so the variant
 * alone makes the difference.
 */
const VARIANTS = ['filled', 'outlined', 'text', 'elevated'] as const;

export default function ButtonsPage() {
  const { atoms } = useTheme();
  const [presses, setPresses] = useState(0);
  // Counts from the latest value and not from the one of this render, so two quick presses add
  // two.
  const press = () => setPresses((count) => count + 1);
  // The disabled button gets the handler as well: pressing it should leave the count alone. The
  // focused one has its look forced by isFocused and takes no touch.
  return (
    <Page>
      <Section title={`Styles · pressed ${presses} times`}>
        {Object.keys(atoms.buttons ?? {}).map((styleKey) => (
          <Labelled key={styleKey} label={styleKey}>
            <Row>
              <KsButton styleKey={styleKey} text="Watch now" onPress={press} />
              <KsButton styleKey={styleKey} text="Play" libIconName="play" onPress={press} />
              <KsButton styleKey={styleKey} text="Focused" isFocused enableTouch={false} />
              <KsButton styleKey={styleKey} text="Disabled" disabled onPress={press} />
            </Row>
          </Labelled>
        ))}
      </Section>
      <Section title="Variants">
        <Row>
          {VARIANTS.map((variant) => (
            <KsButton key={variant} styleKey="primary" variant={variant} text={variant} onPress={press} />
          ))}
        </Row>
      </Section>
      <Section title="Icon buttons">
        <Row>
          <KsIconButton iconName="search" color="highlight4" onPress={press} />
          <KsIconButton iconName="share" size="sm" color="highlight4" onPress={press} />
          <KsIconButton
            iconName="ic_plus"
            size={18}
            color="highlight4"
            backgroundColor="primary"
            padding="xs"
            borderRadius="full"
            onPress={press}
          />
          <KsIconButton iconName="no-such-icon" onPress={press} />
        </Row>
      </Section>
      <Section title="Back">
        <KsBackButton />
      </Section>
    </Page>
  );
}
