import { AnalyticsErrorType, KsAnalyticsInstance } from '../../analytics';
import type { APISDK, DeviceRemoval, UmsFailure, UmsReply } from '../../api';
import type { AppDispatch } from '../../store';
import { PlaybackErrorSeverityEnum, type ProfileRecord, type RootState } from '../../types';
import { withinTimeLimit } from '../../utils';
import { endSession } from '../session/end-session';
import * as evergent from './evergent/operations';
import { noAnswer } from './evergent/replies';
import type { ProfileCatalogConfig, UmsApplication, UmsContext, UmsResult } from './types';

/** A service that hangs keeps nobody signed in. */
const SIGN_OUT_TIME_LIMIT_MS = 5000;

/** The services that can manage subscribers, by the name under which an edition chooses one. */
const providers = { evergent };

export type UmsProvider = keyof typeof providers;

type Operations = typeof evergent;
type Operation<Name extends keyof Operations> = Operations[Name] extends (
  context: UmsContext,
  ...args: infer Args
) => infer Result
  ? (...args: Args) => Result
  : never;

/** What went wrong in a result, whether the operation says so or the service's own message. */
function failureOf(result: UmsResult): UmsFailure | undefined {
  if (result.errorCode) return result;
  const { failureMessage, responseCode, message } = (result.data ?? result) as UmsReply;
  if (failureMessage?.[0]?.errorCode) return failureMessage[0];
  return responseCode && responseCode !== '1' ? { errorCode: responseCode, errorMessage: message } : undefined;
}

/**
 * Everything that the application does with the viewer's account. The operations are bound, so that packages can be
 * given single ones, and a refusal is also reported to analytics.
 */
export class UmsController {
  private readonly operations: Operations;
  private readonly context: UmsContext;

  constructor(
    provider: UmsProvider,
    dispatch: AppDispatch,
    endpoints: Pick<APISDK, 'ev'>,
    getState: () => RootState,
    catalogConfig: ProfileCatalogConfig,
    setPlayerAuthType: UmsContext['setPlayerAuthType'],
    application: UmsApplication,
  ) {
    this.operations = providers[provider];
    this.context = { dispatch, endpoints, getState, catalogConfig, setPlayerAuthType, application };
  }

  private operation<Name extends keyof Operations>(name: Name) {
    const run = async (...args: unknown[]) => {
      const operation = this.operations[name] as (context: UmsContext, ...args: unknown[]) => Promise<UmsResult>;
      const result = await operation(this.context, ...args);
      const failure = failureOf(result);
      if (failure) {
        const { errorCode, errorMessage = '' } = failure;
        this.reportUmsError({ errorCode, errorMessage: `[${name}] ${errorMessage}` });
      }
      return result;
    };
    return run as Operation<Name>;
  }

  readonly searchAccountWithEmail = this.operation('searchAccountWithEmail');
  readonly createOTP = this.operation('createOTP');
  readonly confirmOTP = this.operation('confirmOTP');
  readonly loginWithEmail = this.operation('loginWithEmail');
  readonly signupWithEmail = this.operation('signupWithEmail');
  readonly requestActivationCode = this.operation('requestActivationCode');
  readonly setAuthenticatedSession = this.operation('setAuthenticatedSession');
  readonly getLoggedInUserOvatToken = this.operation('getLoggedInUserOvatToken');
  readonly getAccountProfiles = this.operation('getAccountProfiles');
  readonly createAccountProfile = this.operation('createAccountProfile');
  readonly updateAccountProfile = this.operation('updateAccountProfile');
  readonly deleteAccountProfile = this.operation('deleteAccountProfile');
  readonly verifyParentalPIN = this.operation('verifyParentalPIN');
  readonly getAccountDevices = this.operation('getAccountDevices');
  readonly removeDeviceForAccount = this.operation('removeDeviceForAccount');
  readonly anonymizeAccount = this.operation('anonymizeAccount');
  readonly setContactTermsConditionsV1 = this.operation('setContactTermsConditionsV1');
  private readonly selectProfile = this.operation('setProfile');
  private readonly signOut = this.operation('logout');

  /** Makes a profile the one that watches, and starts loading its storefront when there is none. */
  readonly setProfile = async (profile: ProfileRecord): Promise<UmsResult> => {
    const result = await this.selectProfile(profile);
    const { storefrontTabs, user } = this.context.getState();
    const isStillWatching = user.selectedProfile?.contactID === profile.contactID;
    if (isStillWatching && !storefrontTabs.storefrontId) this.context.application.getCatalogFacade().catch(() => {});
    return result;
  };

  /**
   * Signs the viewer out. Whatever the service answers, nobody is signed in on this device afterwards; without a call
   * to the service that's already so when this returns.
   */
  readonly logout = async (
    toStorefront = true,
    removeDevice = false,
    device?: DeviceRemoval,
    callServer = true,
  ): Promise<UmsResult> => {
    const { application } = this.context;
    let answer: UmsResult = {};
    if (callServer) {
      const request =
        removeDevice && device
          ? this.removeDeviceForAccount(device.serialNo, device.cpCustomerID, device.token)
          : this.signOut();
      answer = (await withinTimeLimit(request.catch(noAnswer), SIGN_OUT_TIME_LIMIT_MS)) ?? {};
    }
    void KsAnalyticsInstance.userSession.logout();
    endSession();
    if (toStorefront) {
      await application.setAnonmyousSession();
      await application.navigateToStorefront();
    }
    return answer;
  };

  readonly reportUmsError = ({ errorCode, errorMessage }: UmsFailure): void => {
    void KsAnalyticsInstance.reportEvent('ERROR', {
      errorType: AnalyticsErrorType.UMS_ERROR,
      errorSeverity: PlaybackErrorSeverityEnum.WARNING,
      errorCode,
      errorMessage,
    });
  };
}
