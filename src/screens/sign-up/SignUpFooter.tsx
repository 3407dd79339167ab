/*
 * Puts the main button and the help button at the end of a sign-up page, which supplies the
 * button's text and action.
 */
import { View } from 'react-native';
import { KsButton, themedStyles } from '../../components';
import { HelpButton } from '../sign-in/HelpButton';

interface Props {
  buttonText: string;
  onPress: () => void;
}

/** How each page of the sign-up ends: the way on, and help. */
export const SignUpFooter = ({ buttonText, onPress }: Props) => (
  <View style={useStyles().footer}>
    <KsButton
      styleKey="primary"
      letterSpacing={0.9}
      textTransformStyle="uppercase"
      text={buttonText}
      onPress={onPress}
    />
    <HelpButton />
  </View>
);

/**
 * The general padding is 0 except on small devices. The bottom has its own value, which wins on
 * both.
 */
const useStyles = themedStyles(({ selectDeviceType, spacings }) => ({
  footer: {
    gap: spacings.msm,
    padding: selectDeviceType({ Small: spacings.msm }, 0),
    paddingBottom: spacings.ml,
  },
}));
