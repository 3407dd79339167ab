import type { ReactNode } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { KsImage, Text, themedStyles, useFadeIn, useTheme } from '../../components';
import { useAppSelector } from '../../store';
import { ImageType, type ResourceRecord } from '../../types';
import { AspectRatioUtil, getAspectRatioByImageType, useUtils } from '../../utils';
import type { FocusInfoViewProps } from './types';

const TITLE_IMAGE_HEIGHT = 180;
const TITLE_SIZE = 48;
const TITLE_LINE = 55;
/** A lettering brings room of its own. */
const TOP_PADDING = { image: 78, text: 157 };

export const useShownResource = ({ resource }: FocusInfoViewProps): Partial<ResourceRecord> | undefined => {
  const focused = useAppSelector(({ resources }) => resources.focusedResource);
  return resource ?? focused;
};

export const getCaption = (resource: Partial<ResourceRecord>, { captionMetadataAdapter }: FocusInfoViewProps) =>
  captionMetadataAdapter && resource.getCaptionMetadata?.('en', captionMetadataAdapter);

const titleRatioOf = (resource: Partial<ResourceRecord>) => getAspectRatioByImageType(resource, ImageType.Title);

interface FrameProps extends Pick<FocusInfoViewProps, 'style'> {
  resource: Partial<ResourceRecord>;
  width: ViewStyle['width'];
  gap?: number;
  children: ReactNode;
}

/** The texts about a record, which fade in together. */
export function FocusInfoFrame({ resource, width, gap, style, children }: FrameProps) {
  const { scale } = useTheme();
  const styles = useStyles();
  const fade = useFadeIn();
  const paddingTop = scale(titleRatioOf(resource) ? TOP_PADDING.image : TOP_PADDING.text);
  return (
    <Animated.View style={[styles.wrapper, { paddingTop }, style, fade]}>
      <View style={[styles.column, { width, gap }]}>{children}</View>
    </Animated.View>
  );
}

/** The record's lettering, or its title. */
export function FocusInfoTitle({ resource }: { resource: Partial<ResourceRecord> }) {
  const { scale, templates } = useTheme();
  const { imageURIPath } = useUtils();
  const ratio = titleRatioOf(resource);
  if (ratio) {
    const height = scale(TITLE_IMAGE_HEIGHT);
    const address = imageURIPath(resource.id, ratio, null, ImageType.Title, null, height, resource.updatedTime);
    return (
      <KsImage
        source={address}
        height={height}
        aspectRatio={AspectRatioUtil.fromString(ratio)}
        resizeMode="contain"
        altText={resource.getTitle?.()}
      />
    );
  }
  return (
    <Text
      typographyToken="title.xLarge"
      textColorToken="onPrimary"
      numberOfLines={2}
      textAlign="left"
      fontWeight="700"
      lineHeight={scale(TITLE_LINE)}
      style={{ fontSize: scale(TITLE_SIZE) }}
      {...templates.details?.titleText}
    >
      {resource.getTitle?.() ?? ''}
    </Text>
  );
}

/** What the record is about. */
export function FocusInfoDescription({ resource }: { resource: Partial<ResourceRecord> }) {
  const { templates } = useTheme();
  return (
    <Text
      typographyToken="body.medium"
      textColorToken="onPrimary"
      numberOfLines={3}
      {...templates.details?.descriptionText}
    >
      {resource.getDescription?.() ?? ''}
    </Text>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  wrapper: { paddingBottom: spacings.xl, zIndex: 1 },
  column: { flex: 1, alignItems: 'flex-start', paddingBottom: spacings.xl },
}));
