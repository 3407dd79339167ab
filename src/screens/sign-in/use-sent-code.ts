import { useEffect, useRef, useState } from 'react';
import { type ConfirmCodeResult, OtpFailure } from '../../auth';
import { useLatest } from '../../components';
import { useText } from '../../localization';
import type { useWexaOTPAuthentication } from '../../overrides';
import { store } from '../../store';

const DEFAULT_NOTICE_MS = 120_000;
const noticePeriod = () => Number(store.getState().appConfig.configs?.resendOTPTimeout) || DEFAULT_NOTICE_MS;

const failures: readonly unknown[] = Object.values(OtpFailure);

interface Options {
  email: string;
  createOTP: ReturnType<typeof useWexaOTPAuthentication>['createOTP'];
  /** Given where the code has been sent before a reload: when the notice ended then. */
  knownNoticeEnd?: number;
}

/**
 * The code that a viewer reads in an e-mail and types here. It's sent when the screen opens and again on demand; after
 * that, a notice stands in the button's place for a while.
 */
export function useSentCode({ email, createOTP, knownNoticeEnd }: Options) {
  const text = useText();
  const [otp, setOtp] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const changeCode = (code: string) => {
    setOtp(code);
    setErrorMessage('');
  };
  const [attempt, setAttempt] = useState(0);
  const beginAttempt = () => setAttempt((count) => count + 1);
  const refuseCode = ({ error = '', errorCode, accountDeviceDetails }: ConfirmCodeResult) => {
    setErrorMessage(error);
    if (!accountDeviceDetails) beginAttempt();
    // Another one is typed then. With the account's devices comes a right one, and without a reason nobody has judged it.
    if (errorCode && !accountDeviceDetails) setOtp('');
  };

  const [isResending, setIsResending] = useState(false);
  /** A time stamp, or 0 without a notice. */
  const [noticeEnd, setNoticeEnd] = useState(() =>
    knownNoticeEnd && knownNoticeEnd > Date.now() ? knownNoticeEnd : 0,
  );
  useEffect(() => {
    if (!noticeEnd) return;
    const timer = setTimeout(() => setNoticeEnd(0), noticeEnd - Date.now());
    return () => clearTimeout(timer);
  }, [noticeEnd]);

  const wasSent = knownNoticeEnd !== undefined;
  const [sentCodes, setSentCodes] = useState(wasSent ? 1 : 0);
  const [isRefused, setIsRefused] = useState(false);
  /** Answers why no code was sent, or "". */
  const send = useLatest(async (): Promise<string> => {
    const { success, error } = await createOTP({ email, searchAccountLoopkup: false });
    if (!success) return error && !failures.includes(error) ? error : text('login.otpDefaultErrorAlternative');
    setSentCodes((count) => count + 1);
    return '';
  });

  const isAsked = useRef(wasSent);
  const reportFailure = useLatest((reason: string) => {
    if (!reason || sentCodes > 0) return;
    setIsRefused(true);
    setErrorMessage(reason);
  });
  useEffect(() => {
    if (!email || isAsked.current) return;
    isAsked.current = true;
    void send.current().then((reason) => reportFailure.current(reason));
  }, [email, send, reportFailure]);

  /** Answers whether another code was sent. */
  const resend = async (): Promise<boolean> => {
    // The boxes empty themselves without a word.
    setOtp('');
    beginAttempt();
    setIsResending(true);
    const reason = await send.current();
    setIsResending(false);
    setErrorMessage(reason);
    if (!reason) setNoticeEnd(Date.now() + noticePeriod());
    return !reason;
  };
  const isMissing = isRefused && sentCodes === 0;
  return {
    otp,
    /** Counts how often the viewer is asked to type. */
    attempt,
    changeCode,
    errorMessage,
    setErrorMessage,
    /** Tells why a code that was confirmed has led nowhere. */
    refuseCode,
    /** Whether no code could be sent since the screen opened. */
    isMissing,
    isResending,
    isNoticeShown: noticeEnd > 0,
    /** For a reload, which doesn't send another code. */
    noticeEnd: isMissing ? undefined : noticeEnd,
    resend,
  };
}
