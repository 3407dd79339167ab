/*
 * Turns the details of a new viewer into the payload for confirming the sign-up. Some values are
 * copied, others are derived from the birth year, the gender and the cohort in the app's
 * configuration. The configuration is read from the store at the time of the call, not kept from
 * earlier.
 */
import { toMarketingConsent } from '../../application';
import type { ConfirmOtpPayload } from '../../navigation';
import { store } from '../../store';
import { AdditionalDataParamName } from '../../types';
import { calculateAgeSegment, calculateGenderSegment, getOnboardingCluster } from '../../utils';
import type { DetailsSignupFields } from './details-rules';

/** What the service makes the account of, once the viewer has confirmed the address. */
export function buildSignUpRecord(fields: DetailsSignupFields): ConfirmOtpPayload {
  // Nothing is checked here, so the year must already be digits: Number would make NaN of "19a8".
  const { name, lastName, gender, year, agreedToTerms, acceptedAdvertising } = fields;
  // Without a configuration both values are undefined, and the record is built all the same.
  const { umsDMAId, defaultCohortValue } = store.getState().appConfig.configs ?? {};
  const cohort = defaultCohortValue as string | undefined;
  return {
    firstName: name,
    lastName,
    gender,
    isTAndCAccepted: agreedToTerms,
    canCreateAccount: true,
    ageGroup: calculateAgeSegment(Number(year)),
    isPrivacyPoliciesAccepted: agreedToTerms,
    dmaId: umsDMAId,
    privacyParams: [toMarketingConsent(acceptedAdvertising)],
    contactParams: [
      { paramName: AdditionalDataParamName.YEAR_OF_BIRTH, paramValue: year },
      { paramName: AdditionalDataParamName.GENDER_SEGMENT, paramValue: calculateGenderSegment(gender) },
      { paramName: AdditionalDataParamName.CONTENT_CLUSTER, paramValue: cohort },
      { paramName: AdditionalDataParamName.ONBOARDING_CLUSTER, paramValue: getOnboardingCluster(cohort) },
    ],
  };
}
