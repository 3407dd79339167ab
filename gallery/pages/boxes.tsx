/*
 * Shows KsContainer first as a still box and then as a touch area with different borders, with one
 * TouchableOpacityWrapper at the end. The touch areas spread the same base props, so what differs
 * between neighbours is the border setting named in the label. No press handler is passed; the
 * page is for looking at the focused and unfocused states.
 */
import { KsContainer, Text, TouchableOpacityWrapper } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/**
 * Spread first into each touch area, so a prop written after it wins. The const assertion keeps
 * the token names as literals; as plain strings they would no longer fit props that accept just
 * certain names.
 */
const box = { enableTouch: true, backgroundColorToken: 'primary', radiusToken: 'md', padding: ['md'] } as const;
// A token that the theme lacks draws nothing, so each ring shows in the themes that have its gradients.
const rings = [
  { focusBorderGradient: 'gradients7', borderGradient: 'gradients10' },
  { focusBorderGradient: 'heroCardBorderGradient', borderGradient: 'premiumGradient' },
] as const;

/** Boxes and touch areas. On television the arrow keys go through them. */
export default function BoxesPage() {
  // The rings are drawn twice, without and with focusTransitionAnimation, so two rings give four
  // boxes to compare in pairs. Both passes use borderGradient as the key, which works because each
  // map makes a list of its own; within the list of rings that value has to stay unique.
  return (
    <Page>
      <Section title="Boxes">
        <Row>
          <Labelled label="colour">
            <KsContainer backgroundColorToken="primary" radiusToken={['md', 'zero']} padding={['md', 'xl']}>
              <Text>Box</Text>
            </KsContainer>
          </Labelled>
          <Labelled label="gradient">
            <KsContainer backgroundGradient="payGoldGradient" radiusToken="full" padding={['md', 'xl']}>
              <Text textColorToken="text9">Box</Text>
            </KsContainer>
          </Labelled>
        </Row>
      </Section>
      <Section title="Touch areas">
        <Row>
          <Labelled label="focus border">
            <KsContainer {...box} borderWidthToken="sm">
              <Text>Press</Text>
            </KsContainer>
          </Labelled>
          <Labelled label="own border colours">
            <KsContainer
              {...box}
              borderWidthToken="sm"
              showDefaultBorder
              borderColorToken="highlight2"
              focusedBorderColorToken="highlight1"
              focusedBackgroundColorToken="secondary"
            >
              <Text>Press</Text>
            </KsContainer>
          </Labelled>
          {rings.map((ring) => (
            <Labelled key={ring.borderGradient} label={`ring ${ring.borderGradient}`}>
              <KsContainer {...box} {...ring} borderWidthToken="md" showDefaultBorder>
                <Text>Press</Text>
              </KsContainer>
            </Labelled>
          ))}
          {rings.map((ring) => (
            <Labelled key={ring.borderGradient} label={`fading ring ${ring.borderGradient}`}>
              <KsContainer {...box} {...ring} borderWidthToken="md" showDefaultBorder focusTransitionAnimation>
                <Text>Press</Text>
              </KsContainer>
            </Labelled>
          ))}
          <Labelled label="touchable">
            <TouchableOpacityWrapper cornerRadius={6} marginAroundCard="sm">
              <Text>Press</Text>
            </TouchableOpacityWrapper>
          </Labelled>
        </Row>
      </Section>
    </Page>
  );
}
