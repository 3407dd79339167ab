import { type ComponentType, memo, useCallback, useEffect, useState } from 'react';
import type { ContainerRecord, ResourceRecord } from '../../api';
import type { RegisterRefreshContainer } from './containers-refresh';

export interface RefreshProps {
  refreshInterval?: number;
  refreshOnFocus?: boolean;
  registerRefreshContainer: RegisterRefreshContainer;
  data: ContainerRecord;
}

/** Makes a rail that shows what its refreshes bring, and nothing while they bring nothing. */
export function withRefreshableCarouselsHOC<Props extends { data: ContainerRecord }>(Component: ComponentType<Props>) {
  function RefreshableCarousel(props: Props & RefreshProps) {
    const { data, refreshInterval, refreshOnFocus, registerRefreshContainer } = props;
    // later containers of the page are older than what the refreshes have brought
    const [container, setContainer] = useState(data);
    const show = useCallback(
      (resources?: ResourceRecord[]) => setContainer((shown) => ({ ...shown, resources: resources ?? [] })),
      [],
    );
    useEffect(
      () => registerRefreshContainer(data, data.containerType, refreshInterval, refreshOnFocus, show),
      [registerRefreshContainer, data, refreshInterval, refreshOnFocus, show],
    );
    return container.resources?.length ? <Component {...props} data={container} /> : null;
  }
  return memo(RefreshableCarousel);
}
