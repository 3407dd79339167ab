/*
 * Checks what a card hands to its template and how it reacts to presses, focus and new props. A
 * stub passed as CardComponent records its props on each draw; the tests count those draws or read
 * the latest one, and send events to the nearest focusable element around the stub. Some tests
 * render with an extended copy of one shared theme. The recording mock is shared too, so it has to
 * be cleared after each test.
 */
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { cardRecord } from '../../../../test/card-records';
import { renderThemed, themeOf } from '../../../../test/themed';
import { device } from '../../../platform/device';
import { DeviceType } from '../../../types';
import { RNComponentsEvents } from '../../events';
import type { CardTemplate } from '../../theme';
import { KsResourceCard } from './KsResourceCard';
import type { CardTemplateProps, KsResourceCardProps } from './types';

const base = await themeOf('wexa');
const { spacings, borders = {} } = base;

/** The phone's theme with one more card template, "own". */
const themeWith = (own: CardTemplate) => ({
  ...base,
  molecules: { ...base.molecules, cards: { ...base.molecules.cards, own } },
});
/**
 * One object for all renders: memo compares cardStyle by identity, so a literal in each render
 * would count as a change.
 */
const OWN = { cardTemplate: 'own' };
const UNPAID = { isPremium: true, isEntitled: false };

const drawn = vi.fn<(card: CardTemplateProps) => void>();
function Template(card: CardTemplateProps) {
  drawn(card);
  return <i data-testid="template" />;
}
/**
 * Gives undefined if nothing was drawn since the mock was cleared, and the cast hides that, so
 * read it only after a render.
 */
const last = () => drawn.mock.lastCall?.[0] as CardTemplateProps;
/**
 * getByTestId throws when it finds two matches, so a test that renders a second card has to
 * unmount the first.
 */
const pressable = () => screen.getByTestId('template').closest('[tabindex="0"]') as HTMLElement;

// Draws left over from one test would spoil the counts of the next, and a lasting spy on
// device.isTV would turn later cards into television cards.
afterEach(() => {
  drawn.mockClear();
  vi.restoreAllMocks();
});

it('is drawn again for what shows, not for new but equal data', () => {
  const onPress = vi.fn();
  // Each call builds a new record, while onPress and cardStyle stay the same objects, so a redraw
  // can only come from a compared prop whose value differs.
  const card = (props: Partial<KsResourceCardProps> = {}) => (
    <KsResourceCard
      {...cardRecord({ ut: '1' })}
      cardStyle={OWN}
      resourceWidth={100}
      CardComponent={Template}
      preComputedPremiumStatus={UNPAID}
      onPress={onPress}
      {...props}
    />
  );
  const { rerender } = renderThemed(card());
  rerender(card());
  rerender(card({ isNowPlaying: true, cardIndex: 4 }));
  expect(drawn).toHaveBeenCalledOnce();
  rerender(card({ updatedTime: '2' }));
  expect(drawn).toHaveBeenCalledTimes(2);
});

it('asks who may watch only where its list has not, and reports the answer with a press', () => {
  const unbind = RNComponentsEvents.on('get_resource_entitlement_status', (_record, answer) => answer(UNPAID));
  const asked = vi.spyOn(RNComponentsEvents, 'emit');
  const onPress = vi.fn();
  // The record says isPremium false and the answer says true, which shows that the answer wins
  // over the record's own field.
  const card = { ...cardRecord(), cardStyle: OWN, CardComponent: Template, onPress, isPremium: false };
  const { unmount } = renderThemed(<KsResourceCard {...card} />);
  expect(asked).toHaveBeenCalledOnce();
  expect(last()).toMatchObject(UNPAID);
  fireEvent.click(screen.getByRole('link', { name: card.getTitle() }));
  expect(onPress).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ id: 'title', ...UNPAID }));
  unmount();

  renderThemed(<KsResourceCard {...card} preComputedPremiumStatus={{ isPremium: false, isEntitled: true }} />);
  expect(asked).toHaveBeenCalledOnce();
  expect(last()).toMatchObject({ isPremium: false, isEntitled: true });
  unbind();
});

it('divides the width of a row between picture and footer', () => {
  const row: CardTemplate = { direction: 'row', magnifyResourceCard: 0.34, magnifyResourceImage: 0.34 };
  const card = <KsResourceCard {...cardRecord()} cardStyle={OWN} resourceWidth={300} CardComponent={Template} />;
  // With false the card is a row even without focus: 300 * 0.34 gives 102 for both widths, up to
  // floating-point error.
  const { unmount } = renderThemed(card, { theme: themeWith({ ...row, changeCardDirectionOnFocus: false }) });
  expect(last()).toMatchObject({ resourceWidth: expect.closeTo(102), imageWidth: expect.closeTo(102) });
  unmount();
  // With true the card is a row only while focused. Unfocused it is a column: the card keeps the
  // full 300, and the picture loses the margin on both sides.
  renderThemed(card, { theme: themeWith({ ...row, changeCardDirectionOnFocus: true, marginAroundCard: 'sm' }) });
  expect(last()).toMatchObject({ resourceWidth: 300, imageWidth: 300 - 2 * spacings.sm });
});

it.each([
  ['a record to be bought', UNPAID, 'movie', true],
  ['a record already paid for', { isPremium: true, isEntitled: true }, 'movie', false],
  ['a free record', { isPremium: false, isEntitled: false }, 'movie', false],
  ['an excluded kind', UNPAID, 'competition', false],
])('premium corner of %s', (_, status, cty, isMarked) => {
  renderThemed(
    <KsResourceCard
      {...cardRecord({ cty })}
      cardStyle={{ cardTemplate: 'cardTemplate1' }}
      CardComponent={Template}
      preComputedPremiumStatus={status}
    />,
  );
  // The card mounts PremiumOverlay for the paid record too and passes isEntitled on, so there the
  // overlay itself leaves the icon out. For the free record and the excluded kind it isn't mounted
  // at all.
  expect(screen.queryByTestId('icon:ic_premium_logo') !== null).toBe(isMarked);
  // The border tells premium content apart, paid for or not.
  expect(getComputedStyle(pressable()).borderTopWidth).toBe(status.isPremium ? `${borders.xxs}px` : '0px');
});

it('is one stop for a keyboard, also with texts below it', () => {
  const card = { ...cardRecord(), cardStyle: OWN, onPress: vi.fn() };
  const theme = themeWith({ cardStyle: 'cardStyle1', cardFooterTemplate: 'defaultFooterTemplate' });
  renderThemed(<KsResourceCard {...card} />, { theme });
  expect(screen.getByText(card.getTitle())).toBeTruthy();
  expect(document.querySelectorAll('[tabindex="0"]')).toHaveLength(1);
});

it('follows the focus on television alone', () => {
  const onFocus = vi.fn();
  const card = <KsResourceCard {...cardRecord()} cardStyle={OWN} CardComponent={Template} onFocus={onFocus} />;
  const { unmount } = renderThemed(card);
  fireEvent.focus(pressable());
  expect(onFocus).not.toHaveBeenCalled();
  expect(last().isFocused).toBe(false);
  unmount();

  vi.spyOn(device, 'isTV', 'get').mockReturnValue(true);
  renderThemed(card);
  fireEvent.focus(pressable());
  expect(onFocus).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ id: 'title' }));
  expect(last().isFocused).toBe(true);
});

it("gives a premium card the frame of all others while it has a television's focus", async () => {
  // The look reads device.isTV while it is built and is then kept for the theme, so the mock has
  // to stand before the first render with this theme.
  vi.spyOn(device, 'isTV', 'get').mockReturnValue(true);
  const theme = await themeOf('wexa', undefined, DeviceType.Tv);
  const frameOf = (status: typeof UNPAID) => {
    const { unmount } = renderThemed(
      <KsResourceCard
        {...cardRecord()}
        cardStyle={{ cardTemplate: 'cardTemplate1', hasFocusBorder: true }}
        CardComponent={Template}
        preComputedPremiumStatus={status}
      />,
      { theme },
    );
    const atRest = getComputedStyle(pressable()).boxShadow;
    fireEvent.focus(pressable());
    const inFocus = getComputedStyle(pressable()).boxShadow;
    unmount();
    return { atRest, inFocus };
  };
  const [premium, plain] = [frameOf(UNPAID), frameOf({ isPremium: false, isEntitled: true })];
  expect(premium.inFocus).toBe(plain.inFocus);
  // Without this the comparison above would also pass if focus changed nothing on either card.
  expect(premium.inFocus).not.toBe(premium.atRest);
});

it('draws a record that has nothing but a name, in a template that the theme lacks', () => {
  // No width, status, handlers or known template: the card falls back to width 0 and an empty
  // style, and enableTouch false removes the keyboard stop.
  renderThemed(<KsResourceCard id="p1" getTitle={() => 'Ilse Marrow'} cardStyle={{ enableTouch: false }} />);
  expect(document.querySelector('[tabindex="0"]')).toBeNull();
});
