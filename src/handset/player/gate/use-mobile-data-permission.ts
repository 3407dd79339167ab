import { useEffect, useState } from 'react';
import { network } from '../../../platform/network';
import { store } from '../../../store';

/** Whether films may use the present connection; nothing until that's known. The viewer may allow it for this screen. */
export const useMobileDataPermission = () => {
  const [isAllowed, setIsAllowed] = useState(() =>
    store.getState().persistUtils.allowedCellularDataUsageForPlayback ? true : undefined,
  );
  useEffect(() => {
    if (isAllowed !== undefined) return;
    let isWanted = true;
    network.fetch().then(
      ({ type }) => isWanted && setIsAllowed(type !== 'cellular'),
      () => isWanted && setIsAllowed(true),
    );
    return () => {
      isWanted = false;
    };
  }, [isAllowed]);
  return { isAllowed, allow: () => setIsAllowed(true) };
};
