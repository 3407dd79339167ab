import type { ComponentType } from 'react';
import { Image, type ImageSourcePropType, View, type ViewProps, type ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import { type ColorToken, themedStyles } from '../../../components';
import { PageTitle } from '../PageTitle';
import { HeaderActions, useHeaderActionsWidth } from './HeaderActions';

export interface HeaderOptionsProps {
  title?: string;
  /** A picture in place of the title. */
  imageTitle?: ImageSourcePropType;
  titleAlign?: 'left' | 'center';
  /** May be animated, if `TitleView` can do that. */
  titleStyle?: AnimatedStyle<ViewStyle>;
  /** Holds the title. */
  TitleView?: ComponentType<ViewProps>;
  /** What stands before these options in the same bar; a centred title is centred over both. */
  leadingViewWidth?: number;
  showTrailingActions?: boolean;
  showAirPlay?: boolean;
  iconBackgroundColor?: ColorToken;
}

/** The title of a top bar, and its cast and search buttons. */
export function HeaderOptions({
  title,
  imageTitle,
  titleAlign = 'center',
  titleStyle,
  TitleView = View,
  leadingViewWidth = 0,
  showTrailingActions = true,
  showAirPlay = false,
  iconBackgroundColor,
}: HeaderOptionsProps) {
  const styles = useStyles();
  const actionsWidth = useHeaderActionsWidth();
  // a long title ends before it reaches what stands beside it
  const centred = {
    left: -leadingViewWidth,
    paddingHorizontal: Math.max(leadingViewWidth, showTrailingActions ? actionsWidth : 0),
  };
  return (
    <View style={styles.options}>
      <TitleView
        style={[titleAlign === 'center' ? [styles.centred, centred] : styles.leading, titleStyle as ViewStyle]}
      >
        {imageTitle ? (
          <Image source={imageTitle} accessibilityLabel={title} resizeMode="contain" style={styles.image} />
        ) : title ? (
          <PageTitle typographyToken="display.xSmall" textColorToken="highlight4" numberOfLines={1}>
            {title}
          </PageTitle>
        ) : null}
      </TitleView>
      {showTrailingActions && <HeaderActions showAirPlay={showAirPlay} backgroundColor={iconBackgroundColor} />}
    </View>
  );
}

const useStyles = themedStyles(({ scale, spacings }) => ({
  options: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  centred: { position: 'absolute', right: 0, alignItems: 'center', pointerEvents: 'none' },
  leading: { flex: 1, paddingHorizontal: spacings.xxs },
  image: { width: '100%', height: scale(24) },
}));
