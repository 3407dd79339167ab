import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { PlainViewProps } from './types';

export type { PlainViewProps } from './types';

/** A box with a style, for what is drawn by the dozen. */
export const PlainView: ComponentType<PlainViewProps> = View;
