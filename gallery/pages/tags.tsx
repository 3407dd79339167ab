/*
 * Draws a tag for each style key in the theme, then tags placed by position, with an icon, and
 * with a gradient. The cards and the gradient's frame are sized through the theme's scale, so they
 * change together with the device.
 */
import { View } from 'react-native';
import { KsTag, useTheme } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/**
 * Each pair gives xPosition and yPosition and, joined, the React key, so no pair may occur twice.
 * The const assertion keeps the literal types through the destructuring.
 */
const CORNERS = [
  ['left', 'top'],
  ['center', 'top'],
  ['right', 'top'],
  ['left', 'bottom'],
  ['right', 'bottom'],
] as const;

export default function TagsPage() {
  const { atoms, scale } = useTheme();
  // A tag that stands in a corner of its card needs a card around it.
  const card = { width: scale(160), height: scale(90), backgroundColor: '#6b7a90' };
  // In the styles row, flex-start keeps a tag at its own width; the default stretch would pull it
  // across the card. The gradient runs from x = 0 to x = 1 at constant y, so primary is at the
  // left edge and secondary at the right.
  return (
    <Page>
      <Section title="Styles">
        <Row>
          {Object.keys(atoms.tags ?? {}).map((styleKey) => (
            <Labelled key={styleKey} label={styleKey}>
              <View style={[card, { alignItems: 'flex-start' }]}>
                <KsTag styleKey={styleKey} text="New episode" />
              </View>
            </Labelled>
          ))}
        </Row>
      </Section>
      <Section title="Places, icon, gradient">
        <Row>
          <View style={card}>
            {CORNERS.map(([xPosition, yPosition]) => (
              <KsTag
                key={`${xPosition} ${yPosition}`}
                text="1 h"
                typography="label.small"
                position="absolute"
                xPosition={xPosition}
                yPosition={yPosition}
              />
            ))}
          </View>
          <KsTag text="Premium" typography="label.small" enableIcon iconName="premium_rating" iconSize="xs" />
          <KsTag iconOnly enableIcon iconName="premium_rating" iconSize="xs" />
          <View style={{ height: scale(40), width: scale(120) }}>
            <KsTag
              text="Gradient"
              typography="label.small"
              needLinearGradient
              radius={['sm', 'sm', 'sm', 'sm']}
              backgroundGradient={{
                colors: [{ c: 'primary' }, { c: 'secondary' }],
                start: { x: 0, y: 0 },
                end: { x: 1, y: 0 },
              }}
            />
          </View>
        </Row>
      </Section>
    </Page>
  );
}
