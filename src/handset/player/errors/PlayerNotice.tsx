import { Children, type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { Text, themedStyles } from '../../../components';

interface Props {
  title: string;
  message: string;
  errorCode?: string;
  /** Buttons, side by side. */
  children?: ReactNode;
}

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** Covers the picture, and says why there's nothing to see. Where that is low, as above a guide, all of it is smaller. */
export function PlayerNotice({ title, message, errorCode, children }: Props) {
  const styles = useStyles();
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  const scale = room && height ? Math.min(room / height, 1) : 1;
  const buttons = Children.toArray(children);
  return (
    <View style={styles.layer} onLayout={(event) => setRoom(heightOf(event))}>
      <View style={[styles.notice, { transform: [{ scale }] }]} onLayout={(event) => setHeight(heightOf(event))}>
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
        {buttons.length > 0 && (
          <View style={styles.actions}>
            {Children.map(buttons, (button) => (
              <View style={styles.button}>{button}</View>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacings }) => ({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 5,
    justifyContent: 'center',
    backgroundColor: colors.background5,
  },
  notice: { alignItems: 'center', gap: spacings.ml, paddingVertical: spacings.sm },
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
