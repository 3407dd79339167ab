import type { ComponentType } from 'react';
import { KsProfileAvatar1 } from './KsProfileAvatar1';
import { KsProfileAvatar2 } from './KsProfileAvatar2';
import { KsProfileAvatar3 } from './KsProfileAvatar3';
import { KsProfileAvatar4 } from './KsProfileAvatar4';
import { KsProfileAvatar5 } from './KsProfileAvatar5';
import type { KsProfileAvatarProps } from './types';

const profileAvatarStyles: Readonly<Record<string, ComponentType<KsProfileAvatarProps>>> = {
  profileAvatarStyle1: KsProfileAvatar1,
  profileAvatarStyle2: KsProfileAvatar2,
  profileAvatarStyle3: KsProfileAvatar3,
  profileAvatarStyle4: KsProfileAvatar4,
  profileAvatarStyle5: KsProfileAvatar5,
};

/** A viewer's profile as a round picture with its name, in the look that the style key names. */
export function KsProfileAvatar(props: KsProfileAvatarProps) {
  const Avatar = profileAvatarStyles[props.styleKey ?? ''] ?? KsProfileAvatar1;
  return <Avatar {...props} />;
}
