import type { ResourceRecord } from '../../api';
import { useSingleRun } from '../../application';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { handleCohort } from './liked-titles';

/** The end of the onboarding, whichever screen it's left from: what the viewer likes is kept, then the profiles show. */
export function useOnboardingCohort(navigation: { isFocused(): boolean }) {
  const { isRunning, run } = useSingleRun();
  const finish = (resources: readonly ResourceRecord[], buttonText: string, beforehand?: () => Promise<unknown>) =>
    run(async () => {
      await beforehand?.();
      await handleCohort(resources);
      // The viewer may have gone back meanwhile.
      if (!navigation.isFocused()) return;
      segmentAnalyticsHelper().onNavigationLinkClickFromRoute(buttonText, 'ProfileSelection');
      navigationSDK.reset([{ name: 'ProfileSelection' }]);
    });
  return { isLoading: isRunning, finish };
}
