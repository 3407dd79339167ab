/*
 * Defines six shadow levels that grow in offset, blur and opacity together.
 */
import type { Shadow } from '../../components';

/**
 * The colour is black with its opacity in the last two hex digits: 1A is 26 of 255, about 0.1, and
 * 4D about 0.3.
 */
export const shadows = {
  level0: { xOffset: 0, yOffset: 0, blurRadius: 0, spreadRadius: 0, color: '#00000000' },
  level1: { xOffset: 0, yOffset: 1, blurRadius: 2, spreadRadius: 0, color: '#0000001A' },
  level2: { xOffset: 0, yOffset: 2, blurRadius: 4, spreadRadius: 0, color: '#00000026' },
  level3: { xOffset: 0, yOffset: 4, blurRadius: 6, spreadRadius: 0, color: '#00000033' },
  level4: { xOffset: 0, yOffset: 6, blurRadius: 10, spreadRadius: 0, color: '#00000040' },
  level5: { xOffset: 0, yOffset: 8, blurRadius: 14, spreadRadius: 0, color: '#0000004D' },
} as const satisfies Record<string, Shadow>;
