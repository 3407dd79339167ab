import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppBackground, ColumnScrollView, PageTitle, useSingleRun } from '../../application';
import { KsButton, KsSvg, Text, themedStyles, useTheme } from '../../components';

interface Props {
  Icon: ReactNode;
  title: string;
  desc: string;
  buttonText: string;
  /** Asks, which may take seconds. */
  onPress: () => Promise<void>;
}

/** Says what a permission is good for, before the system asks for it. */
export function PermissionMessageView({ Icon, title, desc, buttonText, onPress }: Props) {
  const { scale } = useTheme();
  const styles = useStyles();
  const { isRunning, run } = useSingleRun();
  return (
    <AppBackground variant="image">
      <ColumnScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <KsSvg svgName="logo_sm" width={scale(80)} height={scale(25)} />
        <View style={styles.message}>
          {Icon}
          <PageTitle typographyToken="display.small" textColorToken="highlight4" textAlign="center">
            {title}
          </PageTitle>
          <Text typographyToken="title.xLarge" textSizeToken="sm" textColorToken="highlight4" textAlign="center">
            {desc}
          </Text>
          <View style={[styles.button, isRunning && styles.busy]}>
            <KsButton
              styleKey="primary"
              radiusToken="md"
              typographyToken="body.xLarge"
              textSizeToken="msm"
              letterSpacing={0.9}
              textTransformStyle="uppercase"
              textColorToken="highlight4"
              text={buttonText}
              aria-busy={isRunning}
              onPress={() => run(onPress)}
            />
          </View>
        </View>
      </ColumnScrollView>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ colors, radius, selectDeviceType, spacings }) => ({
  page: { flexGrow: 1, alignItems: 'center', padding: spacings.md },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.ml,
    paddingVertical: spacings.ml,
    width: selectDeviceType({ Small: '100%', Medium: '80%', Large: '80%' }, '75%'),
  },
  button: {
    width: selectDeviceType({ Small: '100%' }, '60%'),
    marginTop: spacings.msm,
    borderRadius: radius.md,
    backgroundColor: colors.primary,
  },
  busy: { opacity: 0.5 },
}));
