import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppBackground, AppBar, getColumn, LoadingSpinner, PageTitle, useAppIsReady } from '../../application';
import { KsLinearGradients, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { device } from '../../platform/device';
import { useCustomWindowDimensions } from '../../utils';

interface Props {
  title?: string;
  description?: string;
  children?: ReactNode;
  /** The buttons. They stay in view on phones and in wide windows, and follow the page elsewhere. */
  footer?: ReactNode;
  /** Just above the buttons. */
  footerTop?: ReactNode;
  hideGradient?: boolean;
  isLoading?: boolean;
  hideBackButton?: boolean;
}

const EDGES = ['top', 'left', 'right'] as const;

/** The page on which a new viewer tells what they like. */
export function OnboardingLayout({
  title,
  description,
  children,
  footer,
  footerTop,
  hideGradient = false,
  isLoading = false,
  hideBackButton = false,
}: Props) {
  const { selectDeviceType } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const isPhone = selectDeviceType({ Small: true }, false);
  const { width, height } = useCustomWindowDimensions();
  const isWide = device.fillsWindow && width > height;
  useAppIsReady();

  const page = (
    <View style={styles.fill}>
      <View style={[styles.page, isLoading && styles.veiled]}>
        <View style={styles.texts}>
          {title ? (
            <PageTitle
              typographyToken={isPhone ? 'display.small' : 'display.large'}
              textColorToken="highlight4"
              textAlign="center"
            >
              {title}
            </PageTitle>
          ) : null}
          <Text
            typographyToken="body.medium"
            textColorToken="highlight4"
            textSizeToken={isPhone ? undefined : 'xs'}
            textAlign="center"
          >
            {description}
          </Text>
        </View>
        {children}
      </View>
      <LoadingSpinner isLoading={isLoading} backgroundColor="transparent" />
    </View>
  );
  const strip = <View style={[styles.strip, { height: insets.bottom }]} />;
  if (!isPhone) {
    const buttons = (
      <View style={[styles.column, isWide && styles.fixed]}>
        <View style={styles.footerTop}>{footerTop}</View>
        <View style={styles.footer}>{footer}</View>
      </View>
    );
    return (
      <AppBackground edges={EDGES}>
        <AppBar canGoBackOverride={!hideBackButton} />
        <ScrollView
          style={isWide && styles.followed}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.scrollingPage}
        >
          {page}
          {!isWide && buttons}
        </ScrollView>
        {isWide && buttons}
        {strip}
      </AppBackground>
    );
  }
  return (
    <AppBackground edges={EDGES}>
      <AppBar canGoBackOverride={!hideBackButton} />
      {page}
      <View style={styles.band}>
        {!hideGradient && (
          <KsLinearGradients gradientToken="onboardingBottomBackgroundGradient" style={styles.gradient} />
        )}
        <View style={styles.footerTop}>{footerTop}</View>
        <View style={[styles.footer, { marginBottom: insets.bottom }]}>{footer}</View>
      </View>
      {strip}
    </AppBackground>
  );
}

const useStyles = themedStyles(({ colors, scale, selectDeviceType, spacings }) => {
  const isPhone = selectDeviceType({ Small: true }, false);
  const fill: ViewStyle = { flex: isPhone ? 1 : undefined };
  const wide = (width: ViewStyle['width']): ViewStyle => (isPhone ? {} : { width, alignSelf: 'center' });
  return {
    fill,
    page: { ...fill, paddingTop: spacings.msm, gap: spacings.ml },
    // The buttons come right after a page that ends in sight.
    followed: { flexGrow: 0 },
    scrollingPage: { paddingHorizontal: '9%', paddingBottom: spacings.xxl },
    veiled: { opacity: 0.15 },
    texts: { gap: spacings.xs, paddingHorizontal: spacings.msm },
    // The grid shows through and takes the touches beside the buttons.
    band: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      minHeight: '25%',
      justifyContent: 'flex-end',
      pointerEvents: 'box-none',
    },
    column: getColumn(scale),
    // Titles that are cut off there come no nearer.
    fixed: { paddingTop: spacings.xs },
    gradient: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    footerTop: { ...wide('50%'), pointerEvents: 'none' },
    footer: { ...wide('60%'), gap: spacings.sm, padding: spacings.msm },
    strip: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      backgroundColor: colors.background,
      opacity: 0.8,
      pointerEvents: 'none',
    },
  };
});
