import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { themedStyles, useTheme } from '../../components';
import { device } from '../../platform/device';
import { AppBackground, type AppBackgroundProps } from './AppBackground';
import { AppBar } from './AppBar';
import { FormScrollView } from './FormScrollView';
import { LoadingSpinner } from './LoadingSpinner';
import { PageTitle } from './PageTitle';

interface Props extends Pick<AppBackgroundProps, 'edges' | 'isSafeArea'> {
  children?: ReactNode;
  isLoading?: boolean;
  enableAppBar?: boolean;
  title?: string;
  /** Stays below the scrolling content on phones; elsewhere it ends the column. */
  footer?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The layout of every screen on which something is typed. */
export function FormKeyboardTemplate({
  children,
  isLoading = false,
  enableAppBar = true,
  isSafeArea,
  title,
  footer,
  edges,
  contentContainerStyle,
}: Props) {
  const { iconSizes, selectDeviceType } = useTheme();
  const styles = useStyles();
  const isPhone = selectDeviceType({ Small: true }, false);
  const backIconSize = selectDeviceType({ Medium: iconSizes.xxs, Large: iconSizes.xxs }, iconSizes.sm);
  return (
    <AppBackground variant="image" isSafeArea={device.isTV || isSafeArea} edges={device.isTV ? undefined : edges}>
      {enableAppBar && <AppBar iconWidth={backIconSize} iconHeight={backIconSize} />}
      <LoadingSpinner isLoading={isLoading} />
      <FormScrollView style={styles.form} contentContainerStyle={styles.column} footer={isPhone && footer}>
        <View style={[styles.content, contentContainerStyle]}>
          {title ? (
            <PageTitle
              typographyToken="display.small"
              textColorToken="highlight4"
              textSizeToken="lg"
              textAlign="center"
            >
              {title}
            </PageTitle>
          ) : null}
          {children}
          {!isPhone && footer}
        </View>
      </FormScrollView>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }) => {
  // Android scrolls a list that has a padding of its own too little to reach its end.
  const column: ViewStyle = { width: '60%', alignSelf: 'center', paddingTop: '10%' };
  return {
    form: { flex: 1 },
    column: { flexGrow: 1, ...selectDeviceType<ViewStyle>({ Medium: column, Large: column }, {}) },
    content: {
      alignItems: 'stretch',
      justifyContent: 'flex-start',
      paddingHorizontal: spacings.msm,
      paddingTop: spacings.xl,
      gap: selectDeviceType({ Small: spacings.ml }, spacings.space40),
    },
  };
});
