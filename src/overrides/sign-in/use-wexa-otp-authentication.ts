import { useState } from 'react';
import { createOneTimeCodes, type OneTimeCodeSettings } from '../../auth';
import { appController } from '../../controller';
import { getText } from '../../localization';

const settings: OneTimeCodeSettings = {
  codeLength: 6,
  texts: {
    emailNotValid: () => getText('login.otpEmailNotValid'),
    codeMissing: () => getText('login.otpCodeMissing'),
    codeNotValid: () => getText('login.otpCodeNotValid'),
    limitExceeded: () => getText('login.otpCodeLimitExceeded'),
    otherFailure: () => getText('login.otpDefaultErrorAlternative'),
  },
  textForServiceCode: (errorCode) => getText(`otpErrors.wexa.${errorCode}`),
};

/** The codes of this edition. What a screen has tried counts until it closes. */
export const useWexaOTPAuthentication = () =>
  useState(() => createOneTimeCodes(() => appController.umsController, settings))[0];
