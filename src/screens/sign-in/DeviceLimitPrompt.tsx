import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { BottomSheet, type BottomSheetHandle, ConfirmationModal } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { type DeviceManagementDetails, navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';

export interface DeviceLimitPromptHandle {
  present(devices: DeviceManagementDetails): void;
}

/** Tells a viewer whose account is full, and leads to the devices that could make room. */
export function DeviceLimitPrompt({ ref }: { ref?: Ref<DeviceLimitPromptHandle> }) {
  const text = useText();
  const { selectDeviceType } = useTheme();
  const [deviceDetails, setDeviceDetails] = useState<DeviceManagementDetails>();
  const [isShown, setIsShown] = useState(false);
  const sheet = useRef<BottomSheetHandle>(null);

  useImperativeHandle(ref, () => ({
    present: (devices) => {
      setDeviceDetails(devices);
      setIsShown(true);
      sheet.current?.present();
    },
  }));
  const close = () => {
    setIsShown(false);
    sheet.current?.dismiss();
  };
  const manageDevices = () => {
    close();
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('deviceManagement.manageDevices'), 'ManageDevices');
    navigationSDK.navigate('ManageDevices', { deviceDetails });
  };

  const question = {
    headline: text('deviceManagement.deviceManagementTitle'),
    subTitle: text('deviceManagement.deviceManagementMessage'),
    primaryButtonText: text('deviceManagement.manageDevices'),
    secondaryButtonText: text('deviceManagement.secondaryButtonText'),
    onPrimaryButtonPress: manageDevices,
    onSecondaryButtonPress: close,
  };
  return selectDeviceType({ Small: true }, false) ? (
    <BottomSheet {...question} ref={sheet} />
  ) : (
    <ConfirmationModal {...question} visible={isShown} onCancel={close} />
  );
}
