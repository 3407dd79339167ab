import { useEffect } from 'react';
import { hideSplash, setEnvironment, useAppDispatch } from '../../store';
import { envsMapping } from '../environments/environments';

const CUSTOMER_KEY = 'wexa';

/** Chooses edition and deployment when nothing is stored yet. This build has but one choice, so it shows nothing. */
export function CustomerSelector() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(hideSplash());
    dispatch(setEnvironment({ ...envsMapping[CUSTOMER_KEY].prod, customerKey: CUSTOMER_KEY }));
  }, [dispatch]);
  return null;
}
