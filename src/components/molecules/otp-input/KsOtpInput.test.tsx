import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { renderThemed, themeOf } from '../../../../test/themed';
import { moduleEvents, registerNativeModule } from '../../../platform/native';
import { DeviceType } from '../../../types';
import { acceptedCharacters, characterPattern, codeInMessage } from './code-text';
import { KsOtpInput } from './KsOtpInput';

const fields = () => screen.getAllByRole<HTMLInputElement>('textbox');
const values = () => fields().map((field) => field.value);
const type = (index: number, value: string) => fireEvent.change(fields()[index], { target: { value } });
const backspace = (index: number) => fireEvent.keyDown(fields()[index], { key: 'Backspace' });
const onOtpChange = vi.fn();

beforeEach(() => {
  onOtpChange.mockClear();
  history.replaceState(null, '', '/');
});

describe('a field for every cell', () => {
  const sixCells = <KsOtpInput amountOfNumbers={6} isMultiInput onOtpChange={onOtpChange} />;

  it('moves on after a digit, back from an empty cell, and keeps a cell that gets something else', () => {
    renderThemed(sixCells);
    expect(document.activeElement).toBe(fields()[0]);
    type(0, '4');
    expect(document.activeElement).toBe(fields()[1]);
    type(1, 'x');
    expect(onOtpChange.mock.calls).toEqual([['4'], ['4']]);
    expect(document.activeElement).toBe(fields()[1]);
    backspace(1);
    expect(document.activeElement).toBe(fields()[0]);
    expect(values()).toEqual(['', '', '', '', '', '']);
    backspace(0);
    expect(document.activeElement).toBe(fields()[0]);
    type(3, '7');
    type(1, '2');
    expect(onOtpChange).toHaveBeenLastCalledWith('27');
  });

  it('moves on when a digit replaces its like, of which the field says nothing', async () => {
    renderThemed(sixCells);
    type(0, '4');
    act(() => fields()[0].focus());
    fireEvent.keyDown(fields()[0], { key: '4' });
    expect(document.activeElement).toBe(fields()[0]);
    await waitFor(() => expect(document.activeElement).toBe(fields()[1]));
  });

  it('sends a whole code with Enter, and keeps the keyboard until then', () => {
    const onSubmit = vi.fn();
    renderThemed(<KsOtpInput amountOfNumbers={2} isMultiInput onSubmit={onSubmit} />);
    const enter = () => fireEvent.keyDown(document.activeElement as Element, { key: 'Enter' });
    type(0, '4');
    enter();
    expect(onSubmit).not.toHaveBeenCalled();
    expect(document.activeElement).toBe(fields()[1]);
    type(1, '2');
    enter();
    expect(onSubmit).toHaveBeenCalledOnce();
  });

  it('takes a pasted code as a whole, and sends it with Enter', () => {
    const onSubmit = vi.fn();
    renderThemed(<KsOtpInput amountOfNumbers={6} isMultiInput onOtpChange={onOtpChange} onSubmit={onSubmit} />);
    type(0, '12345x');
    expect(onOtpChange).not.toHaveBeenCalled();
    type(0, ' 123 456');
    expect(values()).toEqual([...'123456']);
    expect(onOtpChange).toHaveBeenCalledExactlyOnceWith('123456');
    fireEvent.keyDown(document.activeElement as Element, { key: 'Enter' });
    expect(onSubmit).toHaveBeenCalledOnce();
    expect(fields()[0].getAttribute('autocomplete')).toBe('one-time-code');
  });

  it.each([
    ['over a selected digit', 0, '423456', '423456'],
    ['behind a digit', 0, '4123456', '123456'],
    ['before a digit', 0, '1234564', '123456'],
    ['behind the digits typed so far', 2, '123 456', '123456'],
    ['as a digit behind another', 1, '58', '48'],
    ['as a digit before another', 1, '85', '48'],
    ['as the same digit once more', 1, '55', '45'],
  ])('puts what comes %s in its place', (_, index, text, code) => {
    renderThemed(sixCells);
    type(0, '4');
    type(1, '5');
    type(index, text);
    expect(onOtpChange).toHaveBeenLastCalledWith(code);
    expect(values().join('')).toBe(code);
  });

  it('empties itself on reset without a report, ready to be typed into', () => {
    const { rerender } = renderThemed(sixCells);
    type(0, '123456');
    onOtpChange.mockClear();
    rerender(<KsOtpInput amountOfNumbers={6} isMultiInput onOtpChange={onOtpChange} reset />);
    expect(values().join('')).toBe('');
    expect(document.activeElement).toBe(fields()[0]);
    act(() => fields()[3].focus());
    act(() => fields()[3].blur());
    rerender(<KsOtpInput amountOfNumbers={6} isMultiInput onOtpChange={onOtpChange} reset attempt={1} />);
    expect(document.activeElement).toBe(fields()[0]);
    expect(onOtpChange).not.toHaveBeenCalled();
  });
});

it('shows what is typed into the one field over the row, hidden when asked', () => {
  renderThemed(<KsOtpInput amountOfNumbers={4} onOtpChange={onOtpChange} hideValues hidePlaceholder="•" />);
  type(0, '12a');
  expect(onOtpChange).toHaveBeenLastCalledWith('12');
  expect(screen.getAllByText('•')).toHaveLength(2);
});

it('fills in the code of a message, which Enter sends, until it closes', async () => {
  registerNativeModule('SmsCodeReader', () => ({ startListening: async () => undefined }));
  const onSubmit = vi.fn();
  const { unmount } = renderThemed(
    <KsOtpInput amountOfNumbers={4} isMultiInput onOtpChange={onOtpChange} onSubmit={onSubmit} />,
  );
  const receive = (message: string) =>
    act(async () => moduleEvents('SmsCodeReader').emit('SmsMessageReceived', { message }));
  await receive('No code in here: 123');
  expect(onOtpChange).not.toHaveBeenCalled();
  await receive('On 12/06/2031x: your code is 4711.');
  await waitFor(() => expect(onOtpChange).toHaveBeenCalled());
  fireEvent.keyDown(document.activeElement as Element, { key: 'Enter' });
  expect(onSubmit).toHaveBeenCalledOnce();
  unmount();
  onOtpChange.mockClear();
  await receive('4712');
  expect(onOtpChange).not.toHaveBeenCalled();
});

it('can be seen and read in a theme that lacks the colours of the form', async () => {
  const theme = await themeOf('zirvo', 'en', DeviceType.Tv);
  const look = { borderWidthToken: 'xxs', borderColor: 'selection5', defaultBackgroundColor: 'highlight4' } as const;
  renderThemed(<KsOtpInput amountOfNumbers={2} isMultiInput color="text9" {...look} />, { theme });
  const cellOf = (index: number) => getComputedStyle(fields()[index].parentElement as HTMLElement);
  expect(cellOf(1).backgroundColor).toBe('rgb(51, 51, 51)');
  expect(getComputedStyle(fields()[1]).color).toBe('rgb(255, 255, 255)');
  expect(cellOf(0).borderTopColor).not.toBe(cellOf(1).borderTopColor);
});

it.each(['vy', 'brel'])(
  'marks the cell that is typed into on phones of %s, whose theme has no borders of its own',
  async (edition) => {
    const theme = await themeOf(edition, 'en', DeviceType.Handset);
    renderThemed(<KsOtpInput amountOfNumbers={2} isMultiInput borderWidthToken="xxs" />, { theme });
    const cell = fields()[0].parentElement as HTMLElement;
    expect(Number.parseFloat(getComputedStyle(cell).borderTopWidth)).toBeGreaterThan(0);
  },
);

it("hands everything to the television's keyboard on Apple's television", async () => {
  history.replaceState(null, '', '/?device=tv&system=ios');
  renderThemed(<KsOtpInput amountOfNumbers={4} value="12" onOtpChange={onOtpChange} />);
  const field = await screen.findByRole<HTMLInputElement>('textbox');
  expect(field.value).toBe('12');
  fireEvent.change(field, { target: { value: '123' } });
  expect(onOtpChange).toHaveBeenCalledExactlyOnceWith('123');
});

it("shows nobody a PIN on Apple's television", async () => {
  history.replaceState(null, '', '/?device=tv&system=ios');
  const { container } = renderThemed(<KsOtpInput amountOfNumbers={4} value="12" hideValues hidePlaceholder="•" />);
  await waitFor(() => expect(container.querySelector('input')?.type).toBe('password'));
  expect(container.textContent).toBe('••');
});

it.each([
  ['Your code is 123456', 6, '123456'],
  ['2 of 3: 123456, valid until 10:45', 6, '123456'],
  ['Order 1234567', 6, undefined],
  ['654321', 6, '654321'],
  ['123 456 is your code', 6, '123456'],
  ['12/06/2031 123-456', 6, '123456'],
  ['2031-06-12 10:45: 123 456', 6, '123456'],
  ['From 12-06-31 on call 0800 123 456', 6, undefined],
  ['On 12/06/2031 at 12-06: 4711', 4, '4711'],
])('finds the code in "%s"', (message, length, code) => {
  expect(codeInMessage(message, /\d/, length)?.join('')).toBe(code);
});

it('filters every character alike, whatever the flags of the filter', () => {
  expect(acceptedCharacters('a1b2c3', characterPattern(/[a-z]/giy), 2)).toEqual(['a', 'b']);
});
