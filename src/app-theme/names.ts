import type { Names as Brel } from './brel/tokens';
import type { Names as Vy } from './vy/tokens';
import type { Names as WexaHandset } from './wexa-handset/tokens';
import type { Names as WexaTablet } from './wexa-tablet/tokens';
import type { Names as WexaTelevision } from './wexa-tv/tokens';
import type { Names as Zirvo } from './zirvo/tokens';

declare module '../types/theme-names' {
  interface ThemeSets {
    brel: Brel;
    vy: Vy;
    wexaHandset: WexaHandset;
    wexaTablet: WexaTablet;
    wexaTelevision: WexaTelevision;
    zirvo: Zirvo;
  }
}
