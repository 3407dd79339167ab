import { useCallback } from 'react';
import { useLatest } from '../../components';
import { NavigationTarget } from '../../types';
import { browseConfig } from '../browse-config';
import { TvBrowseTemplate } from './TvBrowseTemplate';
import type { TvBrowseTemplateProps, TvPressHandler } from './types';

/** Stands for the viewer's own page among the banners. */
const MY_HUB_HERO = 'myHubHero';

/** A storefront on a television. The configured controller decides where its presses lead. */
export function TvHomeScreen(props: TvBrowseTemplateProps & { params?: object }) {
  const latest = useLatest(props.onResourcePress);
  const press = useCallback<TvPressHandler>(
    (details) => {
      const { resource, container } = details;
      const navigateTo = resource.id === MY_HUB_HERO ? NavigationTarget.Storefront : undefined;
      browseConfig.current?.browseController?.onResourcePress({ resource, container, navigateTo });
      latest.current?.(details);
    },
    [latest],
  );
  return <TvBrowseTemplate {...props} useFocusEffect={browseConfig.current?.useFocusEffect} onResourcePress={press} />;
}
