/*
 * Checks the props that RNCatalogView passes to its native view and the callbacks it makes when
 * that view reports an event. A stub registered under the native name draws nothing and keeps its
 * latest props in `host`, so a test draws first, then reads `host.data` or calls `host.onFocused`
 * and `host.onItemPress` as the native side would. Timers are faked, since a focus report is
 * answered after a delay.
 */
import { act } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../../test/containers';
import { renderThemed } from '../../../../test/themed';
import { type NativeCatalogRail, registerNativeView } from '../../../platform/native';
import { store } from '../../../store';
import { ContentDecoratorType } from '../../../types';
import { RNComponentsEvents, RNComponentsGlobalEventsType } from '../../events';
import { RNCatalogView, type RNCatalogViewProps } from './RNCatalogView';

type HostProps = {
  data: NativeCatalogRail[];
  onFocused: (event: object) => void;
  onItemPress: (event: object) => void;
};
let host: HostProps;
// Every render overwrites `host`, so after `draws` it holds the props of the last render.
registerNativeView('RNCatalogView', (props) => {
  host = props as unknown as HostProps;
  return null;
});

const draw = (element: ReactElement) => renderThemed(<Provider store={store}>{element}</Provider>);
const films = containerOf(['one', 'two'], undefined, { id: 'films' });
const draws = (props: RNCatalogViewProps) => draw(<RNCatalogView {...props} />);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('hands rails to the host as plain records, without banners and empty ones', () => {
  const sponsored = {
    ...films,
    id: 'sponsored',
    contentDecorators: [ContentDecoratorType.SponsoredRail],
    // The placeholder stands here twice because just the first one is replaced. With no first name
    // to put in, it becomes an empty text, which leaves two spaces in "For  and ~profile~".
    getTitle: () => 'For ~profile~ and ~profile~',
  };
  draws({ data: [{ ...films, layout: 'banner' }, { ...films, resources: [] }, sponsored], leftPadding: 115 });
  const [rail, ...others] = host.data;
  expect(others).toEqual([]);
  expect(rail).toMatchObject({
    id: 'sponsored',
    title: 'For  and ~profile~',
    leftPadding: 115,
    paddingTop: 0, // nobody pays for it
    isSponsored: false,
    resources: [
      { id: 'one', originalResource: { cty: 'movie' }, isEntitled: true, cardStyle: { hasFocusBorder: true } },
      { id: 'two' },
    ],
  });
  // `structuredClone` throws on functions, so this fails if a getter such as `getTitle` slips into
  // what the native side receives.
  expect(structuredClone(rail)).toEqual(rail);
});

it('answers the host with the records themselves, the same film in two rails told apart', () => {
  const unbind = RNComponentsEvents.on(RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS, (_, answer) =>
    answer({ isPremium: true, isEntitled: false }),
  );
  const [onResourcePress, onFocusedResourceCard] = [vi.fn(), vi.fn()];
  // Same films under another id: the film id alone can't tell which rail was meant, so the events
  // name the rail too.
  const again = { ...films, id: 'again' };
  draws({ data: [films, again], onResourcePress, onFocusedResourceCard });
  act(() => {
    // Three reports in a row, the last for a film the rail doesn't have. One call is expected, for
    // "two", the last that can be found.
    for (const id of ['one', 'two', 'gone']) {
      host.onFocused({ nativeEvent: { resource: { id }, containerIndex: 1, containerId: 'again' } });
    }
    vi.advanceTimersByTime(1);
  });
  expect(onFocusedResourceCard).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ id: 'two', isEntitled: false }),
    1,
    'catalog',
    again,
  );
  host.onItemPress({ nativeEvent: { sectionIndex: 0, movie: { id: 'one' }, section: { id: 'films' } } });
  expect(onResourcePress).toHaveBeenCalledExactlyOnceWith({
    resource: expect.objectContaining({ id: 'one', isEntitled: false }),
    container: films,
  });
  unbind();
});
