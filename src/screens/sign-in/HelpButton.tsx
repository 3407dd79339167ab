import type { ComponentProps } from 'react';
import { openHelpDesk } from '../../application';
import { Text, themedStyles } from '../../components';
import { useText } from '../../localization';
import { Pressable } from '../../platform/focus';

export const UnderlinedText = ({ style, ...text }: ComponentProps<typeof Text>) => (
  <Text {...text} style={[useStyles().underlined, style]} />
);

/** Opens the help pages for signing in and up. */
export function HelpButton() {
  const text = useText();
  const styles = useStyles();
  return (
    <Pressable accessibilityRole="link" style={styles.link} hitSlop={styles.reach} onPress={openHelpDesk}>
      <UnderlinedText typographyToken="body.medium" textColorToken="primaryLight1">
        {text('login.helpWexaHandset')}
      </UnderlinedText>
    </Pressable>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  underlined: { textDecorationLine: 'underline', textDecorationStyle: 'solid', textAlign: 'center' },
  link: { alignSelf: 'center' },
  reach: { top: spacings.xs, bottom: spacings.xs, left: spacings.xs, right: spacings.xs },
}));
