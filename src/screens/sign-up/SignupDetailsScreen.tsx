/*
 * Collects the details of a new viewer and hands them to the code screen. Values and errors live
 * in useDetailsSignupForm: change updates a field, leaving a text field validates that one, and
 * the button validates them all in a single run. A valid form travels on twice, as the record for
 * the account and as the raw fields from which this page can be filled again.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { KsAnalyticsInstance } from '../../analytics';
import type { ScreenProps } from '../../application';
import {
  Feedback,
  FormKeyboardTemplate,
  openHouseRules,
  openPrivacyPolicy,
  useFieldHeight,
  useSingleRun,
} from '../../application';
import { KsSelect, KsSwitch, Text, themedStyles } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { getGenderOptions } from '../../store';
import { withSecureScreen } from '../../utils';
import { UnderlinedText } from '../sign-in/HelpButton';
import { useFieldFocus } from '../sign-in/use-email-field';
import type { DetailsSignupField, DetailsSignupFields } from './details-rules';
import { FieldContainer, FieldLabel, FormField } from './FormField';
import { SignUpFooter } from './SignUpFooter';
import { buildSignUpRecord } from './sign-up-record';
import { useDetailsSignupForm } from './use-details-signup-form';

/** Asks a new viewer for what an account needs. It's made once the code that goes to the address has been confirmed. */
function SignupDetails({ route, navigation }: ScreenProps<'SignupDetails'>) {
  // A route without an address gives "", which also marks the field as untouched below.
  const givenEmail = route.params?.email?.trim() ?? '';
  const text = useText();
  const styles = useStyles();
  const fieldHeight = useFieldHeight();
  // The address stands after the spread, so the route's own one replaces whatever typed holds.
  const form = useDetailsSignupForm({ ...route.params?.typed, email: givenEmail });
  const { fields, errors } = form;
  const { isRunning, run } = useSingleRun();
  // Built once, at the first render, when the fields hold what typed brought back. A viewer who
  // returns finds the earlier gender selected; later choices don't rebuild the list.
  const [genders] = useState(() =>
    getGenderOptions().map(({ value, displayValue }) => ({
      value,
      displayTitle: displayValue,
      isSelected: value === fields.gender,
    })),
  );

  // Nobody is told that an address is missing before they have tried one.
  const isEmailTouched = useRef(givenEmail !== '');
  // There's no film of the start to wait for here, hence true. No ref for submitting is passed
  // either, so it's up to releaseField to stop a focus that is still pending.
  const { field: emailField, releaseField } = useFieldFocus(true);

  // The generic ties the type of the value to the field that is named. An old error goes as soon
  // as the value changes; the next verdict comes on blur or with the button.
  const change = <Field extends DetailsSignupField>(field: Field, value: DetailsSignupFields[Field]) => {
    form.resetErrorField(field);
    form.updateField(field, value);
  };

  const signUp = () =>
    run(async () => {
      // Comes before the wait, so the keyboard is gone during validation and a pending timer can't
      // open it again.
      releaseField();
      const { isValid } = await form.validateAllFields();
      // A link may have led elsewhere meanwhile.
      if (!isValid || !navigation.isFocused()) return;
      // Both reports stand after the check, so a refused or abandoned try isn't counted.
      segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('signup.button'), 'SignInOtpCode');
      void KsAnalyticsInstance.reportEvent('SIGN_UP');
      // The code screen confirms in the context of a sign-up because of isSignup, sends the record
      // along with the code, and keeps typed so that a reload can restore this page.
      navigationSDK.navigate('SignInOtpCode', {
        email: fields.email,
        confirmOtpPayload: buildSignUpRecord(fields),
        isSignup: true,
        typed: fields,
      });
    });

  // The form says name where the texts say firstName, hence two parameters. It's called as a
  // function and not used as a component: a component defined in here would be a new type at each
  // render, and React would mount the input anew and lose its focus.
  const nameField = (field: 'name' | 'lastName', key: 'firstName' | 'lastName') => (
    <FormField
      label={text(`signup.${key}.label`)}
      placeholder={text(`signup.${key}.placeholder`)}
      value={fields[field]}
      error={errors[field]}
      autoCapitalize="words"
      onChange={(value) => change(field, value)}
      onBlur={() => void form.validateField(field)}
    />
  );
  // The switch has no text of its own, so screen readers get the whole sentence that stands beside
  // it. The parts are joined without separators, so any spaces between them have to be in the
  // texts.
  const agreement = `${text('signup.agree')}${text('signup.terms')}${text('signup.and')}${text('signup.privacy')}`;
  return (
    <FormKeyboardTemplate
      isLoading={isRunning}
      edges={EDGES}
      title={text('signup.title')}
      footer={<SignUpFooter buttonText={text('signup.button')} onPress={signUp} />}
    >
      <FormField
        ref={emailField}
        label={text('login.emailLabelWexaHandset')}
        placeholder={text('login.emailInputPlaceholder')}
        value={fields.email}
        error={errors.email}
        keyboardType="email-address"
        autoComplete="off"
        textContentType="none"
        importantForAutofill="no"
        onChange={(value) => {
          isEmailTouched.current = true;
          change('email', value);
        }}
        onBlur={() => {
          // Clearing a typed address doesn't make the field untouched again, so leaving it empty
          // after typing does validate.
          if (isEmailTouched.current) void form.validateField('email', undefined, false);
        }}
      />
      {nameField('name', 'firstName')}
      {nameField('lastName', 'lastName')}
      <View style={styles.row}>
        <FormField
          containerStyle={styles.half}
          label={text('signup.birthYear.label')}
          placeholder={text('signup.birthYear.placeholder')}
          value={fields.year}
          error={errors.year}
          keyboardType="numeric"
          maxLength={4}
          onChange={(value) => change('year', value)}
          onBlur={() => void form.validateField('year')}
        />
        <FieldContainer containerStyle={styles.half}>
          <FieldLabel>{text('signup.gender.label')}</FieldLabel>
          <Feedback errorMessage={errors.gender}>
            <KsSelect
              options={genders}
              title={text('signup.gender.label')}
              placeholder={text('signup.gender.placeholder')}
              styleKey="selectStyle3"
              bottomSheetStyleKey="bottomSheetStyle1"
              scrollEnabled={false}
              borderColorToken={errors.gender ? 'selection4' : 'highlight4'}
              height={fieldHeight}
              borderWidth="sm"
              onOptionPress={(value) => change('gender', String(value))}
            />
          </Feedback>
        </FieldContainer>
      </View>
      <Feedback errorMessage={errors.agreedToTerms}>
        <View style={styles.line}>
          <Text style={styles.sentence} typographyToken="body.medium" textColorToken="highlight4">
            {text('signup.agree')}
            <UnderlinedText accessibilityRole="link" onPress={openHouseRules}>
              {text('signup.terms')}
            </UnderlinedText>
            {text('signup.and')}
            <UnderlinedText accessibilityRole="link" onPress={openPrivacyPolicy}>
              {text('signup.privacy')}
            </UnderlinedText>
          </Text>
          <KsSwitch
            value={fields.agreedToTerms}
            accessibilityLabel={agreement}
            onValueChange={(value) => change('agreedToTerms', value)}
          />
        </View>
      </Feedback>
      <View style={styles.line}>
        <Text style={styles.sentence} typographyToken="body.medium" textColorToken="highlight4">
          {text('signup.advertising')}
        </Text>
        <KsSwitch
          value={fields.acceptedAdvertising}
          accessibilityLabel={text('signup.advertising')}
          onValueChange={(value) => change('acceptedAdvertising', value)}
        />
      </View>
    </FormKeyboardTemplate>
  );
}

/**
 * Defined once outside the component, so the template gets the same array at each render.
 */
const EDGES = ['top', 'bottom'] as const;

/**
 * The two halves share the row equally, whatever they contain. A sentence takes the width that its
 * switch leaves and wraps there, instead of pushing the switch aside.
 */
const useStyles = themedStyles(({ spacings }) => ({
  row: { flexDirection: 'row', gap: spacings.msm },
  half: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacings.msm },
  sentence: { flex: 1 },
}));

export const SignupDetailsScreen = withSecureScreen(SignupDetails, { enabled: true });
