import type { IconMap } from '../../components';
import { toIconMap } from './drawing';
import { numerals } from './numerals';
import { codeBoxes } from './own-glyphs';

const activation = toIconMap({ activation_code_placeholder: { path: codeBoxes, color: '#FFFFFF' } });

/** What the rankings and the television's activation screen ask for. The icons are the same on every device so far. */
export const getDeviceSpecificIcons = (): IconMap => ({ ...numerals, ...activation });
