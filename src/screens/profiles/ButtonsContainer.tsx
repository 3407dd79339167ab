import { View } from 'react-native';
import { SECONDARY_BUTTON } from '../../application';
import { KsButton, KsLinearGradients, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';

interface Props {
  onSave: () => void;
  onDelete?: () => void;
  showDelete: boolean;
  /** A new profile. */
  isOnboarding: boolean;
  isSaving?: boolean;
  /** Lets the form end softly below the buttons. */
  showGradient?: boolean;
  /** Scrolls with the form in place of standing below it. */
  isInsideScrollView?: boolean;
}

/** The ways out of a profile's form. */
export function ButtonsContainer({
  onSave,
  onDelete,
  showDelete,
  isOnboarding,
  isSaving = false,
  showGradient = true,
  isInsideScrollView = false,
}: Props) {
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const isPhone = selectDeviceType({ Small: true }, false);
  const below = isPhone ? (isInsideScrollView ? 0 : insets.bottom) : scale(60) + insets.bottom;
  const saveText = isOnboarding
    ? text('profile.avatarSelection.addProfile')
    : text('profile.edit.saveProfile') || text('profile.edit.title');
  const buttons = (
    <View style={[styles.buttons, { marginBottom: below }]}>
      <KsButton
        variant="filled"
        styleKey="primary"
        backgroundColorToken="primary"
        textSizeToken="sm"
        letterSpacing={0.9}
        textTransformStyle="uppercase"
        text={saveText}
        disabled={isSaving}
        onPress={onSave}
      />
      {showDelete ? (
        <KsButton
          variant="filled"
          styleKey={SECONDARY_BUTTON}
          textTransformStyle="uppercase"
          text={text('profile.edit.deleteTitle')}
          disabled={isSaving}
          onPress={onDelete}
        />
      ) : null}
    </View>
  );
  if (!showGradient) return buttons;
  return <KsLinearGradients gradientToken="profileBottomButtonsBackgroundGradient">{buttons}</KsLinearGradients>;
}

const useStyles = themedStyles(({ selectDeviceType, sizes, spacings }) => ({
  buttons: {
    width: '100%',
    gap: sizes.sm,
    paddingVertical: spacings.msm,
    paddingHorizontal: selectDeviceType({ Small: spacings.msm }, 0),
  },
}));
