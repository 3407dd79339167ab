import { type ReactNode, useEffect } from 'react';
import { LocalizedTextsProvider } from '../../components';
import { useAppInit, useNpawContentDimensions } from '../../controller';
import { reloadLocalization } from '../../localization';
import { navigationSDK } from '../../navigation';
import { tellSystemTexts } from '../../platform/system-texts';
import { useAppDispatch, useAppSelector, useAppTagColors, useFetchProfileAvatars } from '../../store';
import type { AppConfigureFailureReason, PolicyState } from '../../types';

interface Props {
  getPolicy: () => PolicyState;
  enableAnonymousSession: boolean;
  onAppInitFailure?: (reason: AppConfigureFailureReason, cause?: unknown) => void;
  children?: ReactNode;
}

/** Runs the rest of the start-up once the packages are ready, and shows the application when it has ended. */
export function KsUIAppInit({ getPolicy, enableAnonymousSession, onAppInitFailure, children }: Props) {
  const dispatch = useAppDispatch();
  const strings = useAppSelector(({ localization }) => localization.strings);
  const { isLoading } = useAppInit({
    audience: 'vantel-service',
    getPolicy,
    enableAnonymousSession,
    onAppInitFailure,
  });
  useNpawContentDimensions();
  // Here before the first screen is drawn, which then needn't be drawn again in the tags' colours.
  useAppTagColors();
  useFetchProfileAvatars();

  useEffect(() => {
    void dispatch(reloadLocalization());
  }, [dispatch]);
  useEffect(() => tellSystemTexts(strings.system ?? {}), [strings]);
  useEffect(() => {
    if (!isLoading) navigationSDK.markAppInitialized();
  }, [isLoading]);

  return isLoading ? null : <LocalizedTextsProvider localizedTexts={strings}>{children}</LocalizedTextsProvider>;
}
