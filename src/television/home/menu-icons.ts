import type { DrawerIcons, IconDrawing } from '../../components';
import { categoriesIcons, homeIcons, tabIcons } from '../../screens';

type Icons = ReturnType<typeof tabIcons>;

const filmIcons = tabIcons({
  outline: 'M5 4.4H19A1 1 0 0 1 20 5.4V18.6A1 1 0 0 1 19 19.6H5A1 1 0 0 1 4 18.6V5.4A1 1 0 0 1 5 4.4Z',
  detail: 'M8.2 4.8V19.2M15.8 4.8V19.2M4.4 9.5H8M4.4 14.5H8M16 9.5H19.6M16 14.5H19.6',
});
const seriesIcons = tabIcons({
  outline:
    'M4.6 5.4H19.4A1 1 0 0 1 20.4 6.4V15.6A1 1 0 0 1 19.4 16.6H4.6A1 1 0 0 1 3.6 15.6V6.4A1 1 0 0 1 4.6 5.4ZM8 19.6H16',
});
const sportsIcons = tabIcons({
  outline: 'M12 3.6A8.4 8.4 0 1 0 12 20.4A8.4 8.4 0 1 0 12 3.6Z',
  detail: 'M3.8 12H20.2M12 3.8V20.2M6.4 6.2Q10.6 12 6.4 17.8M17.6 6.2Q13.4 12 17.6 17.8',
});
const newsIcons = tabIcons({
  outline: 'M4.4 4.6H16.6V17.6A2 2 0 0 0 18.6 19.6H6.4A2 2 0 0 1 4.4 17.6Z',
  detail: 'M7.4 8.2H13.6M7.4 12H13.6M7.4 15.8H11',
});
const kidsIcons = tabIcons({
  outline: 'M12 3.6A8.4 8.4 0 1 0 12 20.4A8.4 8.4 0 1 0 12 3.6Z',
  detail: 'M9 9.6V10M15 9.6V10M8.4 14Q12 17.4 15.6 14',
});

/** By a part of the tab's URL name. */
const TAB_ICONS: readonly (readonly [part: RegExp, icons: Icons])[] = [
  [/home/, homeIcons],
  [/movie|film/, filmIcons],
  [/series|show|tv/, seriesIcons],
  [/sport/, sportsIcons],
  [/news/, newsIcons],
  [/kid|child/, kidsIcons],
];

/** The service names no drawings for its tabs, and a closed menu shows nothing else. */
export function getTabIcons(urlName: string): DrawerIcons {
  const { defaultIcon, selectedIcon } = TAB_ICONS.find(([part]) => part.test(urlName))?.[1] ?? categoriesIcons;
  return { inactive: defaultIcon, active: selectedIcon, focused: selectedIcon };
}

export const sameIcon = (icon: IconDrawing | undefined): DrawerIcons => ({
  inactive: icon,
  active: icon,
  focused: icon,
});
