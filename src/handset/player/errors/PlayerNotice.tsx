import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { Text, themedStyles } from '../../../components';

interface Props {
  title: string;
  message: string;
  errorCode?: string;
  /** Buttons, side by side. */
  children?: ReactNode;
}

/** Covers the picture, and says why there's nothing to see. */
export function PlayerNotice({ title, message, errorCode, children }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.layer}>
      <View style={styles.texts}>
        <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center">
          {title}
        </Text>
        <Text typographyToken="headline.large" textSizeToken="msm" textColorToken="highlight4" textAlign="center">
          {message}
        </Text>
        {errorCode ? (
          <Text typographyToken="title.large" textColorToken="text5" textAlign="center">
            {errorCode.toUpperCase()}
          </Text>
        ) : null}
      </View>
      {children && (
        <View style={styles.actions}>
          {Children.map(children, (button) => button && <View style={styles.button}>{button}</View>)}
        </View>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacings }) => ({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 5,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.ml,
    backgroundColor: colors.background5,
  },
  texts: { width: '77%', gap: spacings.ml },
  actions: {
    width: '77%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacings.msm,
    paddingTop: spacings.sm,
  },
  button: { minWidth: '26.6%' },
}));

/** Looks of the buttons. They work while the player's controls are hidden, too. */
export const NOTICE_BUTTON = {
  variant: 'filled',
  typographyToken: 'title.large',
  textSizeToken: 'msm',
  letterSpacing: 0.9,
  fontWeight: '700',
  textTransformStyle: 'uppercase',
  overrideOnPress: true,
} as const;
