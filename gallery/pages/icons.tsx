/*
 * Draws one labelled sample for each key that useIcons and useSvgs return, so an entry added to
 * either record appears here without a change. Each icon is drawn twice at the same size, the
 * second time on white, because one that blends into one ground can still be seen on the other.
 */
import { View } from 'react-native';
import { KsIcon, KsSvg, useIcons, useSvgs } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/** Every icon and vector image of the edition, on a dark and on a light ground. */
export default function IconsPage() {
  return (
    <Page>
      <Section title="Icons">
        <Row>
          {Object.keys(useIcons()).map((name) => (
            <Labelled key={name} label={name}>
              <View style={{ flexDirection: 'row' }}>
                <KsIcon iconName={name} size={32} />
                <View style={{ backgroundColor: 'white' }}>
                  <KsIcon iconName={name} size={32} />
                </View>
              </View>
            </Labelled>
          ))}
        </Row>
      </Section>
      <Section title="Vector images">
        <Row>
          {Object.keys(useSvgs()).map((name) => (
            <Labelled key={name} label={name}>
              <KsSvg svgName={name} width={160} height={90} />
            </Labelled>
          ))}
        </Row>
      </Section>
    </Page>
  );
}
