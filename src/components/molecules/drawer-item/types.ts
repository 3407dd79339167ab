import type { IconDrawing } from '../../theme';

/** How an item's icon looks. Without one for a state the item has none then. */
export interface DrawerIcons {
  focused?: IconDrawing;
  /** The item's page is shown. */
  active?: IconDrawing;
  inactive?: IconDrawing;
}

export interface DrawerMenuItem {
  /** The label, by which the drawer's store knows the item too. */
  name: string;
  id?: string;
  icons?: DrawerIcons;
}
