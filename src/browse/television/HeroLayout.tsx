/*
 * Draws the hero's banners and moves the focus between them, an invisible strip above and the
 * rails below. The page calls toggleHeroCardVisibility when the focused area changes: for another
 * area the hero fades out at once, and for its own it comes back in steps, first the opacity, then
 * isVisible and the focus. Pending steps share one list of timers, so a new change cancels the old
 * one. A banner's focus is reported to the page immediately, but reaches the store only after it
 * has rested.
 */
import { type Ref, useCallback, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../api';
import {
  type GradientToken,
  getMarginStyle,
  type HeroHandle,
  KsHero,
  useIsScreenCurrent,
  useLatest,
  useTheme,
} from '../../components';
import { MovingView } from '../../platform/animation';
import { ownFocusLook, Pressable, useFocusWithin } from '../../platform/focus';
import {
  resetFocusedResource,
  setFocusedResource,
  setIsBannerActive,
  startAppListening,
  useAppDispatch,
  useAppSelector,
} from '../../store';
import { debounce } from '../../utils';
import type { FocusArea, HeroRecord, RenderResourceMeta, TvPressHandler } from './types';
import { useIsFocusFree } from './use-free-focus';

const FADE_MS = 300;
/** When the page reports the hero's focus, and when the strip above the hero has it. */
const SHOW_MS = 100;
const STRIP_SHOW_MS = 300;
/**
 * Earlier than the hero counts as visible, so the first try may come too soon. passFocus goes on
 * trying, at about 150, 250 and 350 ms, until the strip loses the focus.
 */
const STRIP_FOCUS_MS = 150;
const PASS_AGAIN_MS = 100;
const FOCUS_REST_MS = 300;

export interface HeroLayoutHandle {
  toggleHeroCardVisibility: (area: FocusArea) => void;
}

export interface HeroLayoutProps {
  /** The banners. Without them nothing is drawn. */
  previewContainer?: ContainerRecord;
  /** Goes along with a press. */
  container?: ContainerRecord;
  heroStyle?: string;
  imagePreviewWidthFraction?: number;
  showHeroResourcePreview?: boolean;
  leftPadding?: number;
  overlayGradientToken?: GradientToken;
  renderResourceMeta?: RenderResourceMeta;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  /** Half the height of the invisible strip above the hero. */
  focusTriggerOffset?: number;
  onFocus?: (resource: HeroRecord, containerIndex: number | undefined, area: 'hero-card') => void;
  onPress?: TvPressHandler;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<HeroLayoutHandle>;
}

/** The hero of a television's page. It makes room while the focus is on the rails below. */
export function HeroLayout({
  previewContainer,
  container,
  heroStyle = 'heroStyle1',
  imagePreviewWidthFraction = 0.6,
  showHeroResourcePreview = true,
  autoPlay = false,
  focusTriggerOffset = 0,
  onFocus,
  onPress,
  onLayout,
  style,
  ref,
  ...hero
}: HeroLayoutProps) {
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const isScreenCurrent = useIsScreenCurrent();
  const isBannerActive = useAppSelector(({ playerPreview }) => playerPreview.isBannerActive);
  const heroRef = useRef<HeroHandle>(null);
  // A ref, because the delayed callback below must read the value of its own moment, not that of a
  // render.
  const hasFocus = useRef(false);

  // Drives the opacity and aria-hidden, and turns true at the start of a return; isVisible follows
  // after the delay.
  const [isShown, setIsShown] = useState(true);
  /** False until it has come back as a whole. */
  const [isVisible, setIsVisible] = useState(true);
  // Lets the handle and the callbacks read current values without being rebuilt when props change.
  const latest = useLatest({ isVisible, onFocus, onPress, container });

  /** A mouse may have taken the focus to the rails, whose edge shows below the banners. */
  const [isLeft, setIsLeft] = useState(false);
  const within = useFocusWithin(
    () => setIsLeft(false),
    () => setIsLeft(true),
  );

  const isFree = useIsFocusFree();
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const stop = useCallback(() => {
    for (const timer of timers.current) clearTimeout(timer);
    timers.current = [];
  }, []);
  const isStripFocused = useRef(false);
  /** From the strip to the banners, as soon as they're there. */
  const passFocus = useCallback(function pass() {
    // The strip's blur ends the loop: a timer that's still waiting runs once more and stops here.
    if (!isStripFocused.current) return;
    heroRef.current?.requestTVFocus();
    timers.current.push(setTimeout(pass, PASS_AGAIN_MS));
  }, []);
  const show = useCallback(
    (showMs: number, focusMs: number, takeFocus: () => void) => {
      // Earlier timers must go first, or an old one could still move the focus after the page has
      // moved on.
      stop();
      setIsShown(true);
      timers.current = [setTimeout(() => setIsVisible(true), showMs), setTimeout(takeFocus, focusMs)];
    },
    [stop],
  );

  const publish = useMemo(
    () =>
      debounce((resource: HeroRecord) => {
        // A quick pass over several banners publishes just the last one. With
        // showHeroResourcePreview off, the focused record is cleared instead.
        dispatch(showHeroResourcePreview ? setFocusedResource(resource as ResourceRecord) : resetFocusedResource());
      }, FOCUS_REST_MS),
    [dispatch, showHeroResourcePreview],
  );
  // Runs on unmount and also when publish is rebuilt, so no waiting call goes out with the old
  // setting.
  useEffect(() => publish.cancel, [publish]);
  useEffect(() => stop, [stop]);
  useEffect(
    () =>
      startAppListening({
        actionCreator: setIsBannerActive,
        effect: ({ payload }) => heroRef.current?.hidePreviewImage?.(payload),
      }),
    [],
  );

  useImperativeHandle(
    ref,
    () => ({
      toggleHeroCardVisibility: (area) => {
        if (area === 'hero-card') {
          // A hero that's already back needs nothing, and its timers aren't started again.
          if (latest.current.isVisible) return;
          show(SHOW_MS, SHOW_MS, () => {
            // A banner that got the focus by itself set hasFocus before its report led here, so
            // the focus isn't asked for a second time.
            if (!hasFocus.current && isFree()) heroRef.current?.requestTVFocus();
          });
          return;
        }
        stop();
        publish.cancel(); // what the rails focus counts now
        setIsShown(false);
        setIsVisible(false);
        // Cleared so that the next return to the hero can ask for the focus again.
        hasFocus.current = false;
      },
    }),
    [latest, show, stop, publish, isFree],
  );

  const focus = useCallback(
    (resource: HeroRecord, containerIndex?: number) => {
      hasFocus.current = true;
      publish(resource);
      latest.current.onFocus?.(resource, containerIndex, 'hero-card');
    },
    [publish, latest],
  );
  const press = useCallback(
    (resource: HeroRecord) =>
      latest.current.onPress?.({ resource: resource as ResourceRecord, container: latest.current.container }),
    [latest],
  );

  // Only after all hooks, whose number and order must be the same in every render.
  if (!previewContainer) return null;
  return (
    <View style={[styles.wrapper, getMarginStyle(theme.organisms.heroLayout?.margin, theme), style]}>
      <Pressable
        {...ownFocusLook}
        onFocus={() => {
          isStripFocused.current = true;
          if (isVisible) passFocus();
          else show(STRIP_SHOW_MS, STRIP_FOCUS_MS, passFocus);
        }}
        onBlur={() => {
          isStripFocused.current = false;
        }}
        style={[styles.strip, { top: -focusTriggerOffset, height: 2 * focusTriggerOffset || 1 }]}
      />
      <MovingView
        {...within}
        onLayout={onLayout}
        aria-hidden={!isShown}
        style={{ opacity: isShown ? 1 : 0, transitionProperty: 'opacity', transitionDuration: FADE_MS }}
      >
        <KsHero
          {...hero}
          ref={heroRef}
          heroStyle={heroStyle}
          heroContainer={previewContainer}
          imagePreviewWidthFraction={imagePreviewWidthFraction}
          isHeroVisible={isVisible}
          autoPlay={autoPlay && isScreenCurrent && isVisible && !isLeft}
          isPreviewBannerActive={isBannerActive}
          onFocus={focus}
          onPressResource={press}
        />
      </MovingView>
    </View>
  );
}

/**
 * The strip's top and height come from focusTriggerOffset: 20 gives a top of -20 and a height of
 * 40, half above the hero's upper edge and half below it. Zero gives a height of 1, so there's
 * still an area to focus.
 */
const styles = StyleSheet.create({
  wrapper: { marginLeft: 0 },
  strip: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
});
