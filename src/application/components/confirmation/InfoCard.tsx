import { View } from 'react-native';
import { Text, themedStyles } from '../../../components';
import { useText } from '../../../localization';
import { useAlert } from '../use-alert';

interface Props {
  email: string;
  /** What to do when no message arrives, in other words than usual. */
  deleteOtpMsg?: string;
}

/** Says that a code was sent once more, and where to look for it. */
export function InfoCard({ email, deleteOtpMsg }: Props) {
  const text = useText();
  const message = `${text('login.otpCodeWexaEmailResend', { email: '' })}${email}`;
  return (
    <View style={useStyles().card}>
      <Text typographyToken="title.small" textColorToken="highlight4" textAlign="center" {...useAlert(message)}>
        {message}
      </Text>
      <Text typographyToken="body.medium" textColorToken="text6" textAlign="center">
        {deleteOtpMsg ?? text('login.otpCodeNotFound')}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ borders, colors, radius, spacings }) => ({
  card: {
    gap: spacings.xs,
    padding: spacings.msm,
    borderRadius: radius.lg,
    borderWidth: borders?.xxs,
    borderColor: colors.whiteAlpha20,
  },
}));
