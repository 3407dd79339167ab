import type { TokenNames } from '../components/theme';
import type { Names as Brel } from './brel/tokens';
import type { Names as Vy } from './vy/tokens';
import type { Names as WexaHandset } from './wexa-handset/tokens';
import type { Names as WexaTablet } from './wexa-tablet/tokens';
import type { Names as WexaTelevision } from './wexa-tv/tokens';
import type { Names as Zirvo } from './zirvo/tokens';

type SomeSet = Brel | Vy | WexaHandset | WexaTablet | WexaTelevision | Zirvo;

/** Every token name that at least one theme set has. */
export type AnyNames = { [Kind in keyof TokenNames]: SomeSet[Kind] };
