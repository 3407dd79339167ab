/*
 * Shows the fields with which a viewer types: form fields, a PIN with its keyboard and, on
 * television, the profile cards. The name is held by the page and shared by its text fields, so
 * typing in one changes the others. The PIN has state of its own in a separate component, so its
 * key presses don't redraw the form.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KsPinBoxes, KsPinKeyboard, KsProfileAttributeCard, useTheme } from '../../src/components';
import { device } from '../../src/platform/device';
import { Labelled, Page, Row, Section } from '../layout';

const PRESS_CARDS = ['profileAttributeCard1', 'profileAttributeCard2', 'profileAttributeCard6'];
/**
 * Kept apart from the press cards because these take typed text and so need a value, a change
 * handler and a size.
 */
const ENTRY_CARDS = ['profileAttributeCard3', 'profileAttributeCard5'];

function Pin() {
  const { scale } = useTheme();
  // Starts half filled, so that full and empty boxes show side by side. Both rows read this one
  // value, plain and with secureCode.
  const [pin, setPin] = useState('12');
  // The key "d" removes the last digit, and on an empty PIN it changes nothing. Other keys are
  // appended and the result is cut to four: "12" and "7" give "127", while "1234" and "5" stay
  // "1234". That 4 has to match maxLength of the boxes.
  return (
    <Section title="PIN">
      <Row>
        <KsPinBoxes maxLength={4} code={pin} />
        <KsPinBoxes maxLength={4} code={pin} secureCode />
      </Row>
      <View style={{ height: scale(300) }}>
        <KsPinKeyboard
          width={scale(80)}
          height={scale(60)}
          gap={scale(10)}
          onEnterPin={({ value }) =>
            setPin((before) => (value === 'd' ? before.slice(0, -1) : (before + value).slice(0, 4)))
          }
        />
      </View>
    </Section>
  );
}

export default function EntryPage() {
  // Nine letters, one short of the maxCharacters of 10 on the television cards.
  const [name, setName] = useState('Katharina');
  // The first field is drawn without and with an error; the error text is its key, and "right"
  // stands in where there is none.
  return (
    <Page>
      <Section title="Form fields">
        {[undefined, 'Enter your name'].map((error) => (
          <KsProfileAttributeCard
            key={error ?? 'right'}
            styleKey="profileAttributeCard4"
            title="First name"
            placeholder="Your first name"
            value={name}
            onChangeText={setName}
            error={error}
          />
        ))}
        <KsProfileAttributeCard styleKey="profileAttributeCard4" mode="button" title="Year of birth" value="1984" />
      </Section>
      <Pin />
      {device.isTV && (
        <Section title="Television cards">
          <Row>
            {PRESS_CARDS.map((styleKey) => (
              <Labelled key={styleKey} label={styleKey}>
                <KsProfileAttributeCard
                  styleKey={styleKey}
                  title="Age group"
                  subtitle="Adult"
                  caption="Sees everything"
                  icon="edit"
                />
              </Labelled>
            ))}
            {ENTRY_CARDS.map((styleKey) => (
              <Labelled key={styleKey} label={styleKey}>
                <KsProfileAttributeCard
                  styleKey={styleKey}
                  title="First name"
                  value={name}
                  onTextChange={setName}
                  error="Too long"
                  icon="edit"
                  width={670}
                  height={120}
                  maxCharacters={10}
                />
              </Labelled>
            ))}
          </Row>
        </Section>
      )}
    </Page>
  );
}
