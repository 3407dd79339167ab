/*
 * Joins the state of useSentCode to the boxes for the code and a badge for the error. Typing goes
 * back through changeCode, which also clears the message. The page's own look is passed on to the
 * boxes.
 */
import { View } from 'react-native';
import { InputErrorBadge } from '../../application';
import { KsOtpInput, type KsOtpInputProps, useTheme } from '../../components';
import type { useSentCode } from './use-sent-code';

const CODE_LENGTH = 6;

interface Props extends Partial<KsOtpInputProps> {
  sentCode: ReturnType<typeof useSentCode>;
}

/** Takes a code that was sent, and tells below it what's wrong with it. Its colours are those of the page. */
export function SentCodeField({ sentCode, ...look }: Props) {
  const { scale, spacings } = useTheme();
  // Both start as "", which must not reset the boxes: that takes a resend, or a message together
  // with an empty code.
  const { errorMessage, otp } = sentCode;
  return (
    <View style={{ gap: spacings.msm }}>
      <KsOtpInput
        amountOfNumbers={CODE_LENGTH}
        isMultiInput
        isCenter
        keyboardType="numeric"
        width={scale(55)}
        height={scale(60)}
        borderRadius="sm"
        borderWidthToken="xxs"
        reset={sentCode.isResending || (errorMessage !== '' && otp === '')}
        attempt={sentCode.attempt}
        value={otp}
        onOtpChange={sentCode.changeCode}
        {...look}
        {...(errorMessage && WRONG)}
      />
      {errorMessage ? <InputErrorBadge errorMessage={errorMessage} /> : null}
    </View>
  );
}

/**
 * Spread last, so these borders win over the page's look. An empty message spreads nothing.
 */
const WRONG = { borderColor: 'highlight1', focusedBorderColor: 'highlight1', focusedBorderWidthToken: 'xxs' } as const;
