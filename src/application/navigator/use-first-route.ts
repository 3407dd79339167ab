/*
 * Keeps the first route in state: undefined until the store offers a choice, then fixed, because
 * the effect returns early once a route is set. A choice that calls for the permission question is
 * settled asynchronously, and both ways end in `choose`.
 */
import { useEffect, useState } from 'react';
import type { RouteName } from '../../navigation';
import { hideSplash, useAppDispatch, useAppSelector } from '../../store';
import { ASK_PERMISSIONS, chooseFirstRoute, choosePermissionRoute } from './first-route';

/** Chooses the first route once the start has ended, and stays with it. */
export const useFirstRoute = (): RouteName | undefined => {
  const dispatch = useAppDispatch();
  const userType = useAppSelector(({ user }) => user.userType);
  const choice = useAppSelector(chooseFirstRoute);
  const [firstRoute, setFirstRoute] = useState<RouteName>();

  useEffect(() => {
    if (firstRoute || !choice) return;
    // The cleanup clears this flag, so an answer that belongs to an earlier choice or user type
    // can't set the route any more.
    let isWanted = true;
    const choose = (route: RouteName) => {
      if (!isWanted) return;
      setFirstRoute(route);
      // The message takes the splash away itself.
      if (route !== 'SystemMessage') dispatch(hideSplash());
    };
    if (choice === ASK_PERMISSIONS) void choosePermissionRoute(userType).then(choose);
    else choose(choice);
    return () => {
      isWanted = false;
    };
  }, [choice, firstRoute, userType, dispatch]);

  return firstRoute;
};
