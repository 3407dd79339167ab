import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, PageTitle } from '../../application';
import { KsIcon, themedStyles, useTheme } from '../../components';

const SHOWN_MS = 3000;

/** Confirms that something is done, for a moment that nobody can cut short, and then hands over to `onwardFlow`. */
export function ProfileSuccess({ route, navigation }: ScreenProps<'Success'>) {
  const { message, onwardFlow } = route.params;
  const { scale } = useTheme();
  const styles = useStyles();
  const [isOver, setIsOver] = useState(false);
  usePreventRemove(!isOver, () => undefined);

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: isOver });
  }, [navigation, isOver]);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isOver) onwardFlow?.();
  }, [isOver, onwardFlow]);

  return (
    <AppBackground style={styles.page}>
      <View style={styles.circle}>
        <KsIcon iconName="success" width={scale(42)} height={scale(42)} />
      </View>
      <PageTitle typographyToken="display.small" textColorToken="highlight4" textAlign="center">
        {message}
      </PageTitle>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ colors, scale, spacings }) => ({
  page: { alignItems: 'center', justifyContent: 'center', gap: scale(24), paddingHorizontal: spacings.msm },
  circle: {
    width: scale(120),
    height: scale(120),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(60),
    borderWidth: 4,
    borderColor: colors.primary,
  },
}));
