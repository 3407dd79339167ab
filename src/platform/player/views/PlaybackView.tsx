import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import type { PlaybackViewProps } from '../contract/handle';
import { closeSmallWindow } from '../engine/page-video';
import { playerByNumber } from '../players';

/** Shows the picture of one player; in the browser the view is an element of the page. */
export function PlaybackView({ playerID, zoomed = false, style, ...rest }: PlaybackViewProps & ViewProps) {
  const view = useRef<View>(null);
  // At once: a film that is out of the page for longer than a moment pauses.
  useLayoutEffect(() => playerByNumber(playerID)?.picture.showIn(view.current as unknown as HTMLElement), [playerID]);
  useLayoutEffect(() => playerByNumber(playerID)?.picture.zoom(zoomed), [playerID, zoomed]);
  useLayoutEffect(() => {
    const place = view.current as unknown as HTMLElement;
    return () => closeSmallWindow(place);
  }, []);
  return <View ref={view} {...rest} style={[{ overflow: 'hidden' }, style]} />;
}
