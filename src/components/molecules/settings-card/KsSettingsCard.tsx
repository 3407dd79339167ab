import type { ComponentType } from 'react';
import { KsSettingsCard1 } from './KsSettingsCard1';
import { KsSettingsCard2 } from './KsSettingsCard2';
import type { KsSettingsCardProps } from './types';

const settingsCardStyles: Readonly<Record<string, ComponentType<KsSettingsCardProps>>> = {
  settingsCard1: KsSettingsCard1,
  settingsCard2: KsSettingsCard2,
};

/** One row of a settings list, in the look that the style key names. */
export function KsSettingsCard(props: KsSettingsCardProps) {
  const Card = settingsCardStyles[props.styleKey ?? ''] ?? KsSettingsCard1;
  return <Card {...props} />;
}
