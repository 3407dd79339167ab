import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import type { KsEpgHandle } from '../../components';
import { setSelectedEpgDate, store } from '../../store';
import { isSameCalendarDay } from './guide-selection';

/** Leads the guide back to what's on now: for whoever returns to it, not for those who are just looking round. */
export function useGuideAtNow() {
  const guide = useRef<KsEpgHandle>(null);

  const showNow = useCallback(() => {
    const { epgDates, selectedDate } = store.getState().epg;
    const today = epgDates.find(({ endDate }) => isSameCalendarDay(endDate, Date.now()));
    const isShown = isSameCalendarDay(selectedDate.endDate, Date.now());
    // A day that's opened begins there by itself.
    if (today && !isShown) store.dispatch(setSelectedEpgDate(today));
    else guide.current?.scrollToCurrentTime();
  }, []);

  useEffect(() => {
    // A glance at the system's notices is no absence.
    let wasAway = false;
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) showNow();
      if (state !== 'inactive') wasAway = state === 'background';
    });
    return () => appState.remove();
  }, [showNow]);

  return { guide, showNow };
}
