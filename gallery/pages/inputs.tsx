/*
 * Shows the code input and the text inputs in the styles the theme offers. Each code sample keeps
 * its own digits, whereas the page holds a single string for the email fields of all variants.
 * Password and error fields start from a default value and are not tied to that string.
 */
import { useState } from 'react';
import { KsOtpInput, KsTextInput, Text, useTheme } from '../../src/components';
import { Labelled, Page, Section } from '../layout';

/** Six boxes as the code screens have them. */
function CodeSample({ hasError = false }: { hasError?: boolean }) {
  const { scale } = useTheme();
  const [code, setCode] = useState('');
  // Used for both borderColor and filledBorderColor. With an error the focused colour is
  // highlight1 too and the focused width stays xxs, so focus brings no other border setting;
  // without one it goes from selection5 to whiteAlpha60 and from xxs to sm.
  const border = hasError ? 'highlight1' : 'selection5';
  return (
    <Labelled label={`code "${code}"`}>
      <KsOtpInput
        amountOfNumbers={6}
        isMultiInput
        enableAutoFocus={!hasError}
        value={code}
        onOtpChange={setCode}
        keyboardType="numeric"
        width={scale(55)}
        height={scale(60)}
        type="display.medium"
        color="highlight4"
        defaultBackgroundColor="backgroundAlpha10"
        borderRadius="sm"
        borderWidthToken="xxs"
        focusedBorderWidthToken={hasError ? 'xxs' : 'sm'}
        borderColor={border}
        filledBorderColor={border}
        focusedBorderColor={hasError ? 'highlight1' : 'whiteAlpha60'}
      />
    </Labelled>
  );
}

export default function InputsPage() {
  // The name unknown is appended to the theme's variants, so one section remains even when
  // textInputs is undefined.
  const { atoms } = useTheme();
  const [text, setText] = useState('');
  return (
    <Page>
      <Section title="One-time code">
        <CodeSample />
        <CodeSample hasError />
        <Labelled label="one field over the row, hidden">
          <KsOtpInput amountOfNumbers={4} enableAutoFocus={false} hideValues hidePlaceholder="✱" color="onPrimary" />
        </Labelled>
      </Section>
      {[...Object.keys(atoms.textInputs ?? {}), 'unknown'].map((variant) => (
        <Section key={variant} title={`Text input: ${variant}`}>
          <KsTextInput variant={variant} placeholder="Email" value={text} onChangeText={setText} />
          <KsTextInput variant={variant} label="Password" secureTextEntry defaultValue="secret" />
          <KsTextInput
            variant={variant}
            errorMessage="Wrong"
            defaultValue="With an error"
            left={<Text>‹</Text>}
            right={<Text>›</Text>}
          />
        </Section>
      ))}
    </Page>
  );
}
