import { useCallback, useState } from 'react';
import { useLatest } from '../../components';
import { type DetailsStore, useDetailsStore } from '../../details';
import { useFocusEffect } from '../../navigation';

type Section = Pick<DetailsStore, 'isEpisodesOpen' | 'selectedTabId'>;

const pick = ({ isEpisodesOpen, selectedTabId }: DetailsStore): Section => ({ isEpisodesOpen, selectedTabId });

/**
 * The section that lies over a title's page, such as its episodes. The store tells it of the page in front alone: one
 * that another page covers keeps its own, and the viewer comes back to it.
 */
export function useOpenSection(): Section {
  const [section, setSection] = useState<Section>(() => ({
    ...pick(useDetailsStore.getState()),
    isEpisodesOpen: false,
  }));
  const latest = useLatest(section);
  useFocusEffect(
    useCallback(() => {
      useDetailsStore.setState(latest.current);
      return useDetailsStore.subscribe((state) => setSection(pick(state)));
    }, [latest]),
  );
  return section;
}
