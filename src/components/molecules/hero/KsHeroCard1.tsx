import { useCallback, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { getAspectRatioFromKey } from '../../../utils';
import { useDrawerStore } from '../../shared/drawer-store';
import { type HeroCardStyle, useTheme } from '../../theme';
import { KsPreviewCarousel } from '../preview-carousel/KsPreviewCarousel';
import { KsTVResourceInfoView } from '../tv-resource-info/KsTVResourceInfoView';
import type { HeroHandle, KsHeroProps } from './types';

const NO_STYLE: HeroCardStyle = {};

/** A large picture of the focused record, with the strip of records over its lower edge. */
export function KsHeroCard1(props: KsHeroProps) {
  const { heroContainer, heroStyleKey = 'heroStyle1', leftPadding, onFocus, renderResourceMeta, ref } = props;
  const look = useTheme().molecules.heroCard?.[heroStyleKey] ?? NO_STYLE;
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth);
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [showsImage, setShowsImage] = useState(true);
  const [focused, setFocused] = useState<ResourceRecord>();

  const carousel = useRef<HeroHandle>(null);
  useImperativeHandle(
    ref,
    () => ({ requestTVFocus: () => carousel.current?.requestTVFocus(), hidePreviewImage: setShowsImage }),
    [],
  );
  const follow = useCallback(
    (resource: ResourceRecord, containerIndex: number) => {
      setFocused(resource);
      onFocus?.(resource, containerIndex);
    },
    [onFocus],
  );

  return (
    <View style={{ marginLeft: leftPadding ?? drawerWidth }}>
      <KsTVResourceInfoView
        resource={focused}
        overlayGradientToken={props.overlayGradientToken ?? look.overlayGradientToken}
        imagePreviewWidthFraction={props.imagePreviewWidthFraction ?? look.imageWidthFraction}
        aspectRatio={getAspectRatioFromKey(look.imageAspectRatio ?? '16:9')}
        overlayGradientWidthFraction={look.overlayGradientWidthFraction}
        context="hero-card"
        // Posters carry the title, which stands beside the picture.
        previewImageType="Banner"
        showPreviewImage={showsImage}
        onHeroLayout={setSize}
        style={styles.picture}
      />
      <View style={[{ justifyContent: 'flex-end' }, size]}>
        {focused ? renderResourceMeta?.('hero-card', focused) : null}
        <KsPreviewCarousel
          ref={carousel}
          container={heroContainer}
          carouselStyle={look}
          gradientProps="gradients7"
          onResourcePress={props.onPressResource}
          onResourceFocus={follow}
        />
      </View>
    </View>
  );
}

// Behind the texts and the strip, which give the hero its height.
const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, left: 0, right: 0 } });
