import { useEffect } from 'react';
import { hideSplash, useAppDispatch } from '../../store';
import { envsMapping } from '../environments/environments';
import { chooseDeployment } from './choose-deployment';

/**
 * Chooses edition and deployment when nothing is stored yet. This build has but one choice, so it shows nothing; a build
 * with several draws `CustomerTiles` in its place.
 */
export function CustomerSelector() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(hideSplash());
    chooseDeployment('wexa', envsMapping.wexa.prod);
  }, [dispatch]);
  return null;
}
