import { useMemo, useState } from 'react';
import type { ResourceRecord } from '../../api';
import type { ScreenProps } from '../../application';
import { CardGridShimmer, hasAcceptedMarketingEmails } from '../../application';
import { KsButton, Text, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper, useDeviceText } from '../../overrides';
import { isMissing } from '../../store';
import { OnboardingGrid } from './OnboardingGrid';
import { OnboardingLayout } from './OnboardingLayout';
import { ChosenTitles, OnboardingResourceCard } from './OnboardingResourceCard';
import { useOnboardingCohort } from './use-onboarding-cohort';
import { useGetOnboardingContents } from './use-onboarding-contents';

const PLACEHOLDER_ROWS = 6;
const PROMOTED = 4;

/** Asks a new viewer for titles they like. */
export function OnboardingContentPreferenceSelector({
  route,
  navigation,
}: ScreenProps<'OnboardingContentPreferenceSelector'>) {
  const { userDetails } = route.params ?? {};
  const text = useText();
  const { processText } = useDeviceText();
  const { selectDeviceType, spacings } = useTheme();
  const { resources, error } = useGetOnboardingContents();
  const { isLoading, finish } = useOnboardingCohort(navigation);
  const [chosen, setChosen] = useState<readonly ResourceRecord[]>([]);
  const chosenIds = useMemo(() => chosen.map(({ id }) => id), [chosen]);
  const hasChosen = chosen.length > 0;
  const buttonText = text(hasChosen ? 'onboarding.continue' : 'onboarding.noThanks');

  const toggle = (resource: ResourceRecord) =>
    setChosen((current) => {
      const others = current.filter(({ id }) => id !== resource.id);
      return others.length < current.length ? others : [...current, resource];
    });
  const goOn = () => {
    const promoted = (hasChosen ? chosen : (resources ?? [])).slice(0, PROMOTED);
    if (hasAcceptedMarketingEmails(userDetails) || promoted.length === 0) return finish(chosen, buttonText);
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(buttonText, 'OnboardingEmailContentPromotion');
    navigationSDK.navigate('OnboardingEmailContentPromotion', { resources: promoted });
  };

  return (
    <OnboardingLayout
      hideBackButton
      isLoading={isLoading}
      title={text('onboarding.title', [userDetails?.firstName ?? ''])}
      description={processText(text('onboarding.description'))}
      footerTop={
        <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center" accessibilityRole="alert">
          {hasChosen ? text('onboarding.selected', [chosen.length]) : ' '}
        </Text>
      }
      footer={
        <KsButton
          styleKey="primary"
          letterSpacing={0.9}
          textTransformStyle="uppercase"
          text={buttonText}
          onPress={goOn}
        />
      }
    >
      {resources ? (
        <ChosenTitles value={chosenIds}>
          <OnboardingGrid
            phoneGaps={3.5}
            data={resources}
            CustomRenderItem={OnboardingResourceCard}
            onResourcePress={toggle}
          />
        </ChosenTitles>
      ) : (
        !isMissing(error) && (
          <CardGridShimmer rows={PLACEHOLDER_ROWS} side={selectDeviceType({ Small: spacings.msm }, 0)} />
        )
      )}
    </OnboardingLayout>
  );
}
