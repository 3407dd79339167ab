import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { NATIVE_DRIVER } from '../../../../platform/animation';
import {
  getDisplayDurationFromRuntime,
  getLiveEventReplayDuration,
  isLiveEventInReplayWindow,
} from '../../../../utils';
import { Text } from '../../../atoms/Text';
import { KsTag } from '../../../atoms/tag/KsTag';
import { useTheme } from '../../../theme';
import type { CardRecord, ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getFooterStyle, plainTextStyle } from './footer-style';

const FADE_MS = 200;

const runtimeOf = (resource: CardRecord) =>
  (isLiveEventInReplayWindow(resource) && getLiveEventReplayDuration(resource)) || resource.runtime;

/** "2024 • 1h 45m • ": the last separator leads to the rating beside it. */
function getYearAndRuntime(resource: CardRecord, separator: string): string {
  const runtime = runtimeOf(resource);
  return [resource.releaseYear, runtime && getDisplayDurationFromRuntime(runtime)]
    .filter(Boolean)
    .map((part) => `${part}${separator}`)
    .join('');
}

function useFade(isShown: boolean): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isShown]);
  return opacity;
}

/** Facts and genres in the middle, on some cards only while they have the focus. */
export function KsResourceFooter4({ resource, footerTemplate, focused, showOnlyOnFocus }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { metaSeparator = ' • ', genreSeparator = ', ', ratingTagStyleKey } = style;
  const opacity = useFade(!showOnlyOnFocus || focused);
  const genres = [...(resource.getGenres?.() ?? []), ...(resource.getMoods?.() ?? [])];
  return (
    <Wrapper
      padding={style.padding}
      margin={style.margin}
      gap={style.gap}
      justifyContent="center"
      alignItems={style.alignItems}
      opacity={opacity}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }}>
        <Text {...style.metaStyle} textTransformStyle="uppercase">
          {getYearAndRuntime(resource, metaSeparator)}
        </Text>
        {resource.rating ? <KsTag styleKey={ratingTagStyleKey} text={resource.rating} /> : null}
      </View>
      <Text {...plainTextStyle(style.genreStyle)} textAlign="center">
        {genres.filter(Boolean).join(genreSeparator)}
      </Text>
    </Wrapper>
  );
}
