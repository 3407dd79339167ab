import { createElement, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDrawerStore, useTheme } from '../../components';
import { useAppSelector } from '../../store';
import { useOnLayoutState } from '../../utils';
import { useDetailsStore } from '../details-store';

const DEFAULT_WIDTH_FRACTION = 0.88;

/** The place of the film behind a television's pages, at their right. */
export function VideoPreview() {
  const { templates, spacings } = useTheme();
  const window = useWindowDimensions();
  const { size, onLayout } = useOnLayoutState();
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth) ?? 0;
  const fraction = useAppSelector((state) => state.playerPreview.previewWidthFraction);
  const resource = useAppSelector((state) => state.resources.selectedResource);
  const PreviewPlayer = useDetailsStore((state) => state.previewPlayerWidget);
  const [focusedResourceInfo] = useState(() => ({ current: null }));

  const isFullScreen = !!templates.details?.allowFullScreenPreview && fraction === 1;
  const beside = (size?.width ?? 0) * (fraction || DEFAULT_WIDTH_FRACTION);
  // As large as the picture of the title, and no larger: its shade ends with that.
  const width = isFullScreen ? Math.min(beside + drawerWidth, window.width) : beside;
  return (
    <View
      onLayout={onLayout}
      pointerEvents="none"
      style={{
        position: 'absolute',
        top: 0,
        right: 0,
        bottom: 0,
        width: isFullScreen ? window.width : window.width - (spacings.md ?? 0) - drawerWidth,
      }}
    >
      {PreviewPlayer &&
        createElement(PreviewPlayer, {
          resource,
          previewSize: size?.width ? { width, height: (width * 9) / 16 } : undefined,
          browseFocusedResourceInfoRef: focusedResourceInfo,
        })}
    </View>
  );
}
