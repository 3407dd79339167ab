import { registerScreens } from '../../application';

registerScreens({
  OnboardingContentPreferenceSelector: () =>
    import('./OnboardingContentPreferenceSelector').then((file) => file.OnboardingContentPreferenceSelector),
  OnboardingEmailContentPromotion: () =>
    import('./OnboardingEmailContentPromotion').then((file) => file.OnboardingEmailContentPromotion),
});
