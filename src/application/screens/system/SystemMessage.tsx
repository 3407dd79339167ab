import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { EditionTheme } from '../../../app-theme';
import { navigationSDK } from '../../../navigation';
import { device } from '../../../platform/device';
import { exitApplication } from '../../../platform/exit';
import { hideSplash, store, useAppDispatch, useAppSelector } from '../../../store';
import { choosePermissionRoute, getLandingRoute } from '../../navigator/first-route';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';
import { LoneTexts, ScrollingTexts } from './ScrollingTexts';

/** A message of the service that comes before everything else. One that can't be dismissed leaves no way on. */
export function SystemMessage() {
  const dispatch = useAppDispatch();
  const {
    title = '',
    description = '',
    ctaList = [],
    isDismissible = false,
  } = useAppSelector(({ systemMessages }) => systemMessages);
  const isOpen = useRef(true);

  useEffect(() => {
    dispatch(hideSplash());
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, [dispatch]);
  useEffect(() => {
    if (device.system !== 'android' || !isDismissible) return;
    const backPresses = BackHandler.addEventListener('hardwareBackPress', () => {
      exitApplication?.();
      return true;
    });
    return () => backPresses.remove();
  }, [isDismissible]);

  const button = isDismissible ? ctaList[0]?.text : undefined;
  const moveOn = async () => {
    const { persistUtils, user } = store.getState();
    const route = persistUtils.isFirstLaunch
      ? await choosePermissionRoute(user.userType)
      : getLandingRoute(user.userType);
    if (isOpen.current) navigationSDK.reset([{ name: route }]);
  };

  return (
    <EditionTheme language="en">
      <ErrorDisplayTemplate
        title={title}
        description={description}
        primaryButtonText={button}
        onPrimaryButtonPress={moveOn}
        TextBox={button ? ScrollingTexts : LoneTexts}
      />
    </EditionTheme>
  );
}
