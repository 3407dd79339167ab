import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { type GradientToken, themedStyles, useTheme } from '../../../components';
import { DescriptionWidget, HeroCard } from '../../../details';
import { withoutSelection } from '../../../platform/attention';
import { device } from '../../../platform/device';
import { AspectRatio, ImageType } from '../../../types';

/** Whether the hero is drawn for a window wider than a phone's. */
export const useIsWide = () => useTheme().selectDeviceType({ Medium: true, Large: true }, false);

interface HeroFrameProps {
  resource: ResourceRecord;
  overlayGradientToken: GradientToken;
  imageType?: ImageType;
  /** Stands on the lower edge of the picture. */
  title: ReactNode;
  titleStyle?: StyleProp<ViewStyle>;
  /** Below the picture. */
  children: ReactNode;
}

/** What the heroes of titles, collections and competitions have in common: the picture with its title, and room below. */
export function HeroFrame({
  resource,
  overlayGradientToken,
  imageType = ImageType.Banner,
  title,
  titleStyle,
  children,
}: HeroFrameProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  const ratio = device.isTV ? AspectRatio._21by9 : isWide ? AspectRatio._16by9 : AspectRatio._1by1;
  return (
    <View style={styles.header}>
      <View style={withoutSelection}>
        <HeroCard
          resource={resource}
          heroAspectRatio={ratio}
          overlayGradientToken={overlayGradientToken}
          imageType={imageType}
        />
        <View style={[styles.title, titleStyle]}>{title}</View>
      </View>
      {children}
    </View>
  );
}

interface HeroDescriptionProps {
  resource: ResourceRecord;
  textAlign: 'left' | 'center';
}

/** What a collection or competition is about, in full. */
export function HeroDescription({ resource, textAlign }: HeroDescriptionProps) {
  return (
    <DescriptionWidget
      resource={resource}
      readMore={false}
      showFullDescription
      typography="title.xLarge"
      textColor="highlight4"
      textStyle={{ textAlign, lineHeight: useIsWide() ? 22 : 19 }}
    />
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }) => ({
  header: { marginBottom: selectDeviceType({ Small: spacings.md }, spacings.space40) },
  title: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 2 },
}));
