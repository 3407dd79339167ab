/** Endpoints with a rule of their own for the access token. */
export const NoHeaderAuthGroups = {
  LOGOUT_USER: 'logoutUser',
  GENRATE_DEVICE_ACTIVATE_CODE: 'generateDeviceActivationCode',
  CREATE_OTP: 'createOTP',
  CONFIRM_OTP: 'confirmOTP',
  REFRESH_TOKEN: 'refreshToken',
} as const;

const signInEndpoints: string[] = [
  NoHeaderAuthGroups.GENRATE_DEVICE_ACTIVATE_CODE,
  NoHeaderAuthGroups.CREATE_OTP,
  NoHeaderAuthGroups.CONFIRM_OTP,
];

/** A token left over from an earlier viewer must not travel with somebody else's sign-in. */
export const shouldSkipAuthHeaders = (endpointName: string, isNotSignedIn: boolean): boolean =>
  endpointName === NoHeaderAuthGroups.REFRESH_TOKEN || (isNotSignedIn && signInEndpoints.includes(endpointName));
