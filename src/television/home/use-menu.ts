import { useMemo } from 'react';
import { getChildKind } from '../../application';
import { type DrawerMenuItem, useIcons } from '../../components';
import { useText } from '../../localization';
import { DefaultStorefrontBottomUrlName, useStorefrontTabs } from '../../screens';
import { useAppSelector } from '../../store';
import { getTabIcons, sameIcon } from './menu-icons';

/** An entry of the menu with the page that it opens. */
export interface MenuEntry extends DrawerMenuItem {
  id: string;
  /** A main tab, or a page above them. */
  route: 'HomeBottomNavigation' | 'Categories' | 'MyHub' | 'More' | 'Search';
  /** Of a storefront: what its page is asked for by. */
  tab?: string;
}

const { Categories, MyHub } = DefaultStorefrontBottomUrlName;

/** What the television's menu offers to the viewer. The home page comes second, where the focus begins. */
export function useMenu(): MenuEntry[] {
  const text = useText();
  const icons = useIcons();
  const tabs = useStorefrontTabs();
  const isChild = useAppSelector(({ user }) => !!getChildKind(user.selectedProfile));
  return useMemo(() => {
    const storefronts = tabs
      .filter(({ urlName }) => urlName !== MyHub && !(isChild && urlName === Categories))
      .map((tab): MenuEntry => {
        const name = tab.getTitle();
        const urlName = tab.urlName || name.toLowerCase();
        const isCategories = urlName === Categories;
        return {
          id: tab.id,
          name,
          icons: getTabIcons(urlName),
          route: isCategories ? 'Categories' : 'HomeBottomNavigation',
          tab: isCategories ? undefined : urlName,
        };
      });
    return [
      { id: 'Search', route: 'Search', name: text('home.search'), icons: sameIcon(icons.search) },
      ...storefronts,
      { id: 'MyHub', route: 'MyHub', name: text('home.myList'), icons: sameIcon(icons.ic_tick) },
      { id: 'More', route: 'More', name: text('home.more'), icons: sameIcon(icons.settings) },
    ];
  }, [text, icons, tabs, isChild]);
}
