import { useCallback, useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { DeviceType } from '../../../types';
import {
  aspectRatioFromString,
  getAspectRatioFromKey,
  getCardsAcross,
  getHeightLimit,
  getImageAspectRatio,
  useDimensionsStore,
} from '../../../utils';
import { type ScaledTheme, useTheme } from '../../theme';
import { calculateResourceWidth, getContentPadding, getUsableWidth } from './rail-measures';
import type { RailProps } from './types';
import type { RailLook } from './use-rail-look';

/** All rails leave room for the frame of a focused card, as the storefront's do. */
const getFrameGap = ({ spacings, templates }: ScaledTheme) =>
  spacings[templates.browse?.catalogTemplate1?.cardSpacing ?? 'sm'] ?? 0;

function getSeparator(theme: ScaledTheme, { data, resSeparatorWidth }: RailProps, look: RailLook): number {
  const token = look.cardStyle.resourceSeparatorWidth || resSeparatorWidth;
  const separator = (token && theme.spacings[token]) || theme.spacings.xxxs || 0;
  const hasFrames = look.preComputedStyle.hasFocusFrame && data.containerLayout !== 'banner';
  return hasFrames ? Math.max(separator, getFrameGap(theme)) : separator;
}

/** Banners that a low window keeps narrow stand in its middle. */
function useInsets({ data, listHorizontalPaddingOffset: insets }: RailProps, look: RailLook, width: number) {
  const highest = useDimensionsStore(({ dimensions }) => getHeightLimit(dimensions.height, 'banner'));
  if (!highest || !insets || data.containerLayout !== 'banner') return insets;
  const ratio =
    getAspectRatioFromKey(look.baseCardStyle.cardAspectRatio) ||
    aspectRatioFromString(getImageAspectRatio(data)?.split('-').at(-1));
  const [left = 0, right = 0] = insets;
  const side = Math.max(left, (width - highest * ratio) / 2);
  return [side, right && side];
}

/** The room of a rail and of its cards, 0 until it's known. Without a given width the rail measures itself. */
export function useRailMeasures(props: RailProps, look: RailLook, fadesNeighbours = false) {
  const { listWidth, enableSnapToInterval: snaps } = props;
  const { containerLayout } = props.data;
  const separator = getSeparator(useTheme(), props, look);
  const isTablet = useDimensionsStore((state) => state.deviceType === DeviceType.Tablet);

  const [measuredWidth, setMeasuredWidth] = useState(0);
  const measure = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A page that another one covers has no size. Its cards stay, or they'd take the focus when they come back.
    setMeasuredWidth((known) => layout.width || known);
  }, []);

  const outerWidth = listWidth || measuredWidth;
  const insets = useInsets(props, look, outerWidth);
  const cardsVisible = getCardsAcross(outerWidth, look.cardStyle.noOfCardsVisible ?? 1);
  const addsSeparator = fadesNeighbours && (!listWidth || isTablet);
  const width = outerWidth && getUsableWidth({ width: outerWidth, insets, containerLayout, separator, addsSeparator });
  const resourceWidth = calculateResourceWidth(width, cardsVisible, separator);

  const [left, right] = insets ?? [];
  const listHorizontalPaddingStyle = useMemo(
    () =>
      getContentPadding({
        insets: left === undefined ? undefined : [left, right ?? 0],
        containerLayout,
        separator,
        cardsVisible,
        resourceWidth,
        snaps,
      }),
    [left, right, containerLayout, separator, cardsVisible, resourceWidth, snaps],
  );

  return {
    onContainerLayout: listWidth ? undefined : measure,
    width,
    cardsVisible,
    resourceWidth,
    resourceSeparatorWidth: separator,
    listHorizontalPaddingStyle,
  };
}
