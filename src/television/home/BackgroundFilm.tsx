import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { create } from 'zustand';
import { VideoPreview } from '../../details';
import { setIsBannerActive, useAppDispatch, useAppSelector } from '../../store';
import { ActiveScreen } from '../../types';

const useHeroFocus = create(() => ({ isHeroFocused: true }));
/** Storefronts tell it whenever the focus goes from the hero to the rails, or back. */
export const noteHeroFocus = (isHeroFocused: boolean) => useHeroFocus.setState({ isHeroFocused });

/** The film behind the main pages. It goes on when the page of its title opens; heroes have pictures of their own. */
export function BackgroundFilm() {
  const isHeroFocused = useHeroFocus((state) => state.isHeroFocused);
  const activeScreen = useAppSelector((state) => state.playerPreview.activeScreen);
  const isInFront = useIsFocused();
  if (activeScreen === ActiveScreen.Home && isHeroFocused) return null;
  if (activeScreen === ActiveScreen.Details && !isInFront) return null;
  return <Film />;
}

function Film() {
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(setIsBannerActive(true)), [dispatch]);
  return <VideoPreview />;
}
