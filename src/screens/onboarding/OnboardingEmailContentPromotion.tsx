import type { ScreenProps } from '../../application';
import { SECONDARY_BUTTON, setContactTermsConditionsV1 } from '../../application';
import { KsButton } from '../../components';
import { useText } from '../../localization';
import { OnboardingGrid } from './OnboardingGrid';
import { OnboardingLayout } from './OnboardingLayout';
import { useOnboardingCohort } from './use-onboarding-cohort';

/** Asks once more whether a new viewer wants to hear of titles like these by e-mail. */
export function OnboardingEmailContentPromotion({ route, navigation }: ScreenProps<'OnboardingEmailContentPromotion'>) {
  const { resources = [] } = route.params ?? {};
  const text = useText();
  const { isLoading, finish } = useOnboardingCohort(navigation);
  // Whoever can't be asked again here can still agree in the settings.
  const consent = () => setContactTermsConditionsV1(true).catch(() => undefined);
  const button = { letterSpacing: 0.9, textTransformStyle: 'uppercase' } as const;
  return (
    <OnboardingLayout
      isLoading={isLoading}
      title={text('onboarding.neverMissOut')}
      description={text('onboarding.emailMeDescription')}
      footer={
        <>
          <KsButton
            {...button}
            styleKey="primary"
            text={text('onboarding.emailMe')}
            onPress={() => finish(resources, text('onboarding.emailMe'), consent)}
          />
          <KsButton
            {...button}
            styleKey={SECONDARY_BUTTON}
            text={text('onboarding.noThanks')}
            onPress={() => finish(resources, text('onboarding.noThanks'))}
          />
        </>
      }
    >
      <OnboardingGrid phoneGaps={4} data={resources} />
    </OnboardingLayout>
  );
}
