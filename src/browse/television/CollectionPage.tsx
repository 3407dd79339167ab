/*
 * Frames a collection's content with a column on its left and layers over it. The column holds a
 * back button if the drawer has a width and the caller wants one, otherwise it's a spacer as wide
 * as the safe-area inset. Content is mounted only while there's data; until then the placeholder
 * shows, and an empty answer puts a text above it. The placeholder stays mounted and fades out
 * over the content once the data is there.
 */
import { type ComponentType, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GetCardStyle, ResourceRecord } from '../../api';
import {
  type ColorToken,
  type IconSizeToken,
  KsButton,
  KsIcon,
  Text,
  themedStyles,
  useDrawerStore,
  useKsSafeAreaInsets,
  useTheme,
} from '../../components';
import { useText } from '../../localization';
import { MovingView } from '../../platform/animation';
import { FocusGuide, ownFocusLook, Pressable } from '../../platform/focus';
import { useFocus } from '../../utils';

const PLACEHOLDER_FADE_MS = 800;
/**
 * Unscaled; the theme's scale is applied where it's used.
 */
const PLACEHOLDER_INSET = 16;

export interface BackButtonStyles {
  focusedBackgroundColorToken?: ColorToken;
  backgroundColorToken?: ColorToken;
  shouldRotateIcon?: boolean;
  iconName?: string;
  focusedIconName?: string;
  iconSize?: IconSizeToken;
}

/** What both kinds of collection pages are given. */
export interface CollectionPageProps {
  /** The collection, or the see-all entry of a rail. */
  resource: ResourceRecord;
  getCardStyle: GetCardStyle;
  /** Without it there's no back button. */
  onBackPress?: () => void;
  ShimmerPlaceholder?: ComponentType<{ isDrawerScreen: boolean }>;
  /**
   * Drawn inside the placeholder's layer, so it needs a ShimmerPlaceholder and fades away with it.
   */
  backgroundSvgImage?: ReactElement;
  /**
   * The first child of a row: unless it's positioned absolutely, it takes width from the content.
   */
  backgroundComponent?: ReactElement;
  defaultErrorText?: string;
}

interface Props extends Omit<CollectionPageProps, 'resource' | 'getCardStyle'> {
  /**
   * Going back to false unmounts the content at once, while the placeholder takes 800 ms to fade
   * in again.
   */
  hasData: boolean;
  /** The service has answered that there's nothing. What only failed is asked for again. */
  isEmpty: boolean;
  /**
   * Not enough alone: onBackPress must be given and the drawer's collapsed width be above zero.
   */
  hasBackButton: boolean;
  backButton: BackButtonStyles;
  /** Until then the back button leaves the focus to the cards. */
  isBackFocusable?: boolean;
  children: ReactNode;
}

/** A collection's page: its placeholder, the text when it's empty and the way back around whatever shows the content. */
export function CollectionPage(props: Props) {
  const { hasData, isEmpty, onBackPress, ShimmerPlaceholder, backgroundSvgImage, children } = props;
  const { scale } = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth) ?? 0;
  return (
    <View style={styles.page}>
      {props.backgroundComponent}
      {drawerWidth > 0 && onBackPress && props.hasBackButton ? (
        <BackButton
          width={drawerWidth}
          look={props.backButton}
          isFocusable={props.isBackFocusable}
          onPress={onBackPress}
        />
      ) : (
        <View style={{ width: insets.left }} />
      )}
      <View style={styles.container}>
        {hasData ? children : null}
        {isEmpty ? (
          <View style={styles.error}>
            <Text typographyToken="display.small" textColorToken="onPrimary">
              {props.defaultErrorText}
            </Text>
          </View>
        ) : null}
        {ShimmerPlaceholder && (
          <MovingView
            aria-hidden
            style={[
              styles.placeholder,
              {
                paddingLeft: scale(PLACEHOLDER_INSET),
                opacity: hasData ? 0 : 1,
                transitionProperty: 'opacity',
                transitionDuration: PLACEHOLDER_FADE_MS,
              },
            ]}
          >
            {backgroundSvgImage}
            <ShimmerPlaceholder isDrawerScreen={false} />
          </MovingView>
        )}
      </View>
    </View>
  );
}

interface BackButtonProps {
  width: number;
  look: BackButtonStyles;
  /**
   * When false the button is still drawn, but can't take the focus.
   */
  isFocusable?: boolean;
  onPress: () => void;
}

/**
 * The Pressable takes the focus and the press; the KsButton inside draws the state that it's told
 * through isFocused.
 */
function BackButton({ width, look, isFocusable = true, onPress }: BackButtonProps) {
  const text = useText();
  const { iconSizes } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  // focusedIconName falls back to iconName, which must be taken out before it. With only iconName
  // set, both states show the same icon.
  const { iconName, focusedIconName = iconName, iconSize = 'sm', shouldRotateIcon } = look;
  const button = (
    <KsButton
      enableTouch={false}
      handleFocusOwn
      isFocused={focused}
      padding="xs"
      radiusToken="full"
      focusedBackgroundColorToken={look.focusedBackgroundColorToken ?? 'primary'}
      backgroundColorToken={look.backgroundColorToken ?? 'transparent'}
      icon={
        <KsIcon
          iconName={focused ? focusedIconName : iconName}
          size={iconSizes[iconSize]}
          style={shouldRotateIcon && { transform: [{ rotate: '180deg' }] }}
        />
      }
    />
  );
  return (
    // As high as the page, so that it's found from every row.
    <FocusGuide autoFocus style={[styles.backColumn, { width, paddingLeft: insets.left }]}>
      <Pressable
        {...ownFocusLook}
        role="button"
        aria-label={text('names.back')}
        focusable={isFocusable}
        onFocus={onFocusHandle}
        onBlur={onBlurHandle}
        onPress={onPress}
      >
        {button}
      </Pressable>
    </FocusGuide>
  );
}

/**
 * The error text at 2 has to lie above the placeholder at 1 and bring its own background, since
 * without data the placeholder is still fully opaque. The placeholder lets pointer events through
 * because it stays over the content even after it has faded.
 */
const useStyles = themedStyles(({ colors }) => ({
  page: { flex: 1, flexDirection: 'row' },
  container: { flex: 1, position: 'relative' },
  error: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 2,
    backgroundColor: colors.background,
  },
  placeholder: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'none' },
  backColumn: { height: '100%', zIndex: 20, alignItems: 'flex-start', justifyContent: 'center' },
}));
