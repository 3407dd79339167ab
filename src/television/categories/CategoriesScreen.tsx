import { useMemo } from 'react';
import { SEE_ALL_ID } from '../../api';
import { type TvCategory, TvOsCategoriesScreen } from '../../browse';
import { appController } from '../../controller';
import {
  DefaultStorefrontBottomUrlName,
  type StorefrontTab,
  useStorefrontPages,
  useStorefrontTabs,
} from '../../screens';
import type { ResourceRecord } from '../../types';
import { PagePlaceholder } from '../PagePlaceholder';

const openCategory = ({ resource }: TvCategory) => {
  if (resource) appController.getBrowseController().onResourcePress({ resource });
};

const toCategory = (resource: ResourceRecord): TvCategory => ({
  id: resource.id,
  title: resource.getTitle?.(),
  caption: resource.getDescription?.(),
  resource,
});

/** The categories of the storefront, one below the other. */
export function CategoriesScreen() {
  const tabs = useStorefrontTabs();
  const tab = tabs.find(({ urlName }) => urlName === DefaultStorefrontBottomUrlName.Categories);
  if (tab) return <Categories tab={tab} />;
  return tabs.length > 0 ? <TvOsCategoriesScreen data={[]} /> : <PagePlaceholder />;
}

function Categories({ tab }: { tab: StorefrontTab }) {
  const { containers, isFirstPageLoading } = useStorefrontPages(tab);
  const categories = useMemo(() => {
    const records = containers.flatMap(({ resources }) => resources).filter(({ id }) => id !== SEE_ALL_ID);
    return [...new Map(records.map((record) => [record.id, toCategory(record)])).values()];
  }, [containers]);
  return isFirstPageLoading ? <PagePlaceholder /> : <TvOsCategoriesScreen data={categories} onPress={openCategory} />;
}
