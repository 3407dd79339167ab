import { useEffect } from 'react';
import { hideSplash, useAppDispatch } from '../../store';
import { chooseFirstDeployment } from './choose-deployment';

/**
 * Chooses edition and deployment when nothing is stored yet. This build has but one choice, so it shows nothing; a build
 * with several draws `CustomerTiles` in its place.
 */
export function CustomerSelector() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(hideSplash());
    chooseFirstDeployment();
  }, [dispatch]);
  return null;
}
