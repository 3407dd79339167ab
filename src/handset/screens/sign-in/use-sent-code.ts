import { useEffect, useRef, useState } from 'react';
import { OtpFailure } from '../../../auth';
import { useText } from '../../../localization';
import type { useWexaOTPAuthentication } from '../../../overrides';
import { store } from '../../../store';

const DEFAULT_NOTICE_MS = 120_000;
const noticePeriod = () => Number(store.getState().appConfig.configs?.resendOTPTimeout) || DEFAULT_NOTICE_MS;

const failures: readonly unknown[] = Object.values(OtpFailure);

/** Sends a code when the screen opens and again on demand. After that, a notice stands in the button's place for a while. */
export function useSentCode(email: string, createOTP: ReturnType<typeof useWexaOTPAuthentication>['createOTP']) {
  const text = useText();
  const [isResending, setIsResending] = useState(false);
  const [isNoticeShown, setIsNoticeShown] = useState(false);
  useEffect(() => {
    if (!isNoticeShown) return;
    const timer = setTimeout(() => setIsNoticeShown(false), noticePeriod());
    return () => clearTimeout(timer);
  }, [isNoticeShown]);

  const isSent = useRef(false);
  useEffect(() => {
    if (!email || isSent.current) return;
    isSent.current = true;
    void createOTP({ email, searchAccountLoopkup: false });
  }, [email, createOTP]);

  /** Answers why no code was sent, or "". */
  const resend = async (): Promise<string> => {
    setIsResending(true);
    const { success, error } = await createOTP({ email, searchAccountLoopkup: false });
    setIsResending(false);
    if (!success) return error && !failures.includes(error) ? error : text('login.otpDefaultErrorAlternative');
    setIsNoticeShown(true);
    return '';
  };
  return { isResending, isNoticeShown, resend };
}
