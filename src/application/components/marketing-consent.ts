import { appController } from '../../controller';

const MARKETING_EMAILS = 'marketingEmails';

export const PromotionResponseCode = Object.freeze({ ACCEPTED: 'accepted', REVOKED: 'revoked' } as const);

interface Consenting {
  privacyParams?: readonly { paramName: string; paramValue?: string }[];
}

/** Whether the viewer wants to hear of new things by e-mail, in the words of subscriber management. */
export const toMarketingConsent = (accepted: boolean) => ({
  paramName: MARKETING_EMAILS,
  paramValue: accepted ? PromotionResponseCode.ACCEPTED : PromotionResponseCode.REVOKED,
});

export const hasAcceptedMarketingEmails = (account?: Consenting | null): boolean =>
  account?.privacyParams?.find(({ paramName }) => paramName === MARKETING_EMAILS)?.paramValue ===
  PromotionResponseCode.ACCEPTED;

export const setContactTermsConditionsV1 = (accepted: boolean) =>
  appController.umsController.setContactTermsConditionsV1([toMarketingConsent(accepted)]);
