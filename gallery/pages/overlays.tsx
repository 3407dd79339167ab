/*
 * Opens the select component in each theme style and mode, then the bottom sheet styles and the
 * alerts. Style names come from the theme's molecules, with an extra unknown name for the select.
 * The selects are given no change handler here, while the alert is controlled by this page.
 */
import { useState } from 'react';
import { KsAlert, KsButton, KsSelect, useTheme } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/**
 * Index 1 carries the selection, so the entry with value 2, titled Season 2, starts out chosen.
 */
const SEASONS = Array.from({ length: 12 }, (_, index) => ({
  value: index + 1,
  displayTitle: `Season ${index + 1}`,
  isSelected: index === 1,
}));
const GENDERS = ['Male', 'Female', 'Diverse'].map((displayTitle) => ({ value: displayTitle, displayTitle }));
/**
 * The const assertion keeps the three literal types; as plain strings they would lose the link to
 * the modes KsSelect is given.
 */
const MODES = ['bottomsheet', 'floating', 'modal'] as const;

export default function OverlaysPage() {
  const { molecules } = useTheme();
  // Holds both which alert to show and whether one shows: undefined means none. KsAlert is mounted
  // only while a style is set, which is why its visible prop can be a constant true.
  const [alertStyle, setAlertStyle] = useState<string>();
  // Both buttons and onRequestClose end here, so each way out unmounts the alert.
  const closeAlert = () => setAlertStyle(undefined);
  return (
    <Page>
      {[...Object.keys(molecules.select ?? {}), 'unknown'].map((styleKey) => (
        <Section key={styleKey} title={`Select: ${styleKey}`}>
          <KsSelect styleKey={styleKey} options={GENDERS} placeholder="Your gender" title="Gender" />
          <Row>
            {MODES.map((mode) => (
              <Labelled key={mode} label={mode}>
                <KsSelect
                  styleKey={styleKey}
                  mode={mode}
                  options={SEASONS}
                  title="Seasons"
                  bottomSheetMaxHeightPercent={50}
                  enableOptionsContainerOffset
                />
              </Labelled>
            ))}
          </Row>
        </Section>
      ))}
      <Section title="Bottom sheets">
        {Object.keys(molecules.bottomSheet ?? {}).map((styleKey) => (
          <Labelled key={styleKey} label={styleKey}>
            <KsSelect mode="bottomsheet" bottomSheetStyleKey={styleKey} options={GENDERS} title="Gender" />
          </Labelled>
        ))}
      </Section>
      <Section title="Alerts">
        <Row>
          {Object.keys(molecules.alert ?? { none: {} }).map((styleKey) => (
            <KsButton key={styleKey} text={styleKey} onPress={() => setAlertStyle(styleKey)} />
          ))}
        </Row>
        {alertStyle && (
          <KsAlert
            alertStyle={alertStyle}
            modalProps={{ visible: true, onRequestClose: closeAlert }}
            headline="Leave the player?"
            supportingText="What you have watched stays remembered."
            secondaryButtonText="Stay"
            onSecondaryButtonPress={closeAlert}
            primaryButtonText="Leave"
            onPrimaryButtonPress={closeAlert}
          />
        )}
      </Section>
    </Page>
  );
}
