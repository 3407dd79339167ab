import { getText } from '../../localization';
import { device } from '../../platform/device';
import { ContactType, type ProfileRecord } from '../../types';

export interface ProfileFields {
  firstName: string;
  lastName: string;
  birthYear: string;
  gender: string;
}
export type ProfileField = keyof ProfileFields;

export interface FormChecks {
  /** The choice between the kinds of a child's profile, while it shows. */
  profileTypeValidation?: { isVisible: boolean; currentProfileType?: string };
  genderValidation?: { options: readonly { value: string }[] };
}

/** What the rules compare with. */
export interface ProfileRuleContext {
  /** The profile being edited; none for a new one. */
  profile?: Partial<ProfileRecord>;
  profiles: readonly ProfileRecord[];
}

const MAX_NAME_LENGTH = 40;
const MAX_AGE = 100;
const NAME = /^[A-Za-z\s\-'’]*$/;
const CHILDREN: readonly (string | undefined)[] = [ContactType.PRESCHOOL, ContactType.KIDS];

const comparable = (name = '') => name.trim().toLowerCase();

type Rule = (value: string, context: ProfileRuleContext) => string | false;

/** Some messages have a form of their own for televisions. */
const getMessage = (
  name:
    | 'firstName.emptyField'
    | 'firstName.errorString'
    | 'lastName.emptyField'
    | 'birthYear.emptyField'
    | 'gender.emptyField',
) => getText(`profile.editAttributeStrings.${name}${device.isTV ? 'Tv' : ''}`);

/** The rules of each field in their order. A broken one gives its message. */
const RULES: Record<ProfileField, readonly Rule[]> = {
  firstName: [
    (value) => !value.trim() && getMessage('firstName.emptyField'),
    (value) => value.length > MAX_NAME_LENGTH && getText('profile.editAttributeStrings.firstName.overFlow'),
    (value) => !NAME.test(value) && getText('profile.editAttributeStrings.firstName.allowedCharacters'),
    (value, { profile, profiles }) =>
      value.trim() !== '' &&
      NAME.test(value) &&
      profiles.some(
        ({ contactID, firstName }) => contactID !== profile?.contactID && comparable(firstName) === comparable(value),
      ) &&
      getMessage('firstName.errorString'),
  ],
  lastName: [
    (value) => value.length > MAX_NAME_LENGTH && getText('profile.editAttributeStrings.lastName.overFlow'),
    (value, { profile }) => Boolean(profile?.main) && !value.trim() && getMessage('lastName.emptyField'),
    (value) => !NAME.test(value) && getText('profile.editAttributeStrings.lastName.allowedCharacters'),
  ],
  birthYear: [
    (value) => !value && getMessage('birthYear.emptyField'),
    (value) => {
      const max = new Date().getFullYear();
      const min = max - MAX_AGE;
      const year = Number.parseInt(value, 10);
      const isInRange = year >= min && year <= max;
      return !isInRange && getText('profile.editAttributeStrings.birthYear.errorString', { min, max });
    },
    (value) => !value && getText('signup.birthYearRequired'),
  ],
  gender: [(value) => !value && getText('profile.editAttributeStrings.gender.errorString')],
};

/** The messages of all rules that a value breaks. What the profile has already is good, except its year of birth. */
export function getFieldErrors(field: ProfileField, value: string, context: ProfileRuleContext): string[] {
  if (field !== 'birthYear' && value && value === context.profile?.[field]) return [];
  return RULES[field].map((rule) => rule(value, context)).filter((message) => message !== false);
}

export type ProfileErrors = Partial<Record<ProfileField | 'profileType', string>>;

/** The last message of each field, as a save shows them. */
export function getFormErrors(
  fields: ProfileFields,
  context: ProfileRuleContext,
  { profileTypeValidation, genderValidation }: FormChecks = {},
): ProfileErrors {
  const errors: ProfileErrors = {};
  for (const field of Object.keys(RULES) as ProfileField[]) {
    const message = getFieldErrors(field, fields[field], context).at(-1);
    if (message !== undefined) errors[field] = message;
  }
  if (profileTypeValidation?.isVisible && !CHILDREN.includes(profileTypeValidation.currentProfileType)) {
    errors.profileType = getText('profile.editAttributeStrings.ageSelection.emptyField');
  }
  if (genderValidation && !genderValidation.options.some(({ value }) => value === fields.gender)) {
    errors.gender = getMessage('gender.emptyField');
  }
  return errors;
}
