import { View } from 'react-native';
import { KsButton, type KsButtonProps } from '../atoms/button/KsButton';
import { KsTextInput, type KsTextInputProps } from '../atoms/text-input/KsTextInput';
import { themedStyles } from '../theme';

export interface KsLoginFormProps {
  onPress?: () => void;
  onChangeEmail?: (email: string) => void;
  onChangePassword?: (password: string) => void;
  userTextInputProps?: KsTextInputProps;
  passwordTextInputProps?: KsTextInputProps;
  buttonProps?: KsButtonProps;
}

const useStyles = themedStyles((theme) => ({ form: { width: '100%', gap: theme.spacings.sm } }));

/** Fields for e-mail address and password with a button. What they do is up to whoever draws the form. */
export function KsLoginForm({
  onPress,
  onChangeEmail,
  onChangePassword,
  userTextInputProps,
  passwordTextInputProps,
  buttonProps,
}: KsLoginFormProps) {
  const styles = useStyles();
  return (
    <View style={styles.form}>
      <KsTextInput {...userTextInputProps} onChangeText={onChangeEmail} />
      {/* A field of several lines would show what is typed. */}
      <KsTextInput {...passwordTextInputProps} multiline={false} secureTextEntry onChangeText={onChangePassword} />
      <KsButton {...buttonProps} onPress={onPress} />
    </View>
  );
}
