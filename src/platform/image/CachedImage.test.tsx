import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CachedImage } from '.';

const HEADERS = { 'X-Device-Type': 'tvos' };
const fetched = vi.fn<typeof fetch>();
const answers = new Map<string, (reply: Response) => void>();
const settle = (uri: string, status = 200) =>
  act(async () => answers.get(uri)?.(new Response(status === 200 ? uri : null, { status })));
const shown = () => screen.queryByRole('img')?.getAttribute('src') ?? null;
const sourceOf = (uri: string) => ({ uri, headers: HEADERS, cache: 'immutable' as const });

beforeEach(() => {
  fetched.mockImplementation(
    (uri, init) =>
      new Promise((resolve, reject) => {
        answers.set(String(uri), resolve);
        init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  vi.stubGlobal('fetch', fetched);
  let made = 0;
  URL.createObjectURL = () => `blob:${++made}`;
  URL.revokeObjectURL = vi.fn();
});
afterEach(() => {
  vi.unstubAllGlobals();
  fetched.mockReset();
});

it('asks once for a picture that several views show, with its headers', async () => {
  const image = <CachedImage source={sourceOf('http://img/a')} accessibilityLabel="a" />;
  const { rerender } = render(
    <>
      {image}
      <CachedImage source={sourceOf('http://img/a')} />
    </>,
  );
  expect(fetched).toHaveBeenCalledOnce();
  expect(fetched.mock.calls[0][1]?.headers).toEqual(HEADERS);
  await settle('http://img/a');
  const url = shown();
  expect(url).toMatch(/^blob:/);
  rerender(<div />);
  rerender(image);
  expect(shown()).toBe(url); // at once, without a new request
  expect(fetched).toHaveBeenCalledOnce();
});

it('drops the old picture with its address, and ignores its late answer', async () => {
  const onLoad = vi.fn();
  const image = (uri: string) => <CachedImage source={sourceOf(uri)} accessibilityLabel="p" onLoad={onLoad} />;
  const { rerender } = render(image('http://img/one'));
  rerender(image('http://img/two'));
  expect(fetched.mock.calls[0][1]?.signal?.aborted).toBe(true);
  await settle('http://img/two');
  expect(shown()).toMatch(/^blob:/);
  rerender(image('http://img/three'));
  expect(shown()).toBeNull();
  await settle('http://img/three');
  fireEvent.load(screen.getByRole('img'));
  expect(onLoad).toHaveBeenCalledWith({ nativeEvent: { width: 0, height: 0 } });
});

it('reports a refused picture, and asks again when the next view wants it', async () => {
  const onError = vi.fn();
  render(<CachedImage source={sourceOf('http://img/gone')} onError={onError} />);
  await settle('http://img/gone', 404);
  expect(onError).toHaveBeenCalledOnce();
  render(<CachedImage source={sourceOf('http://img/gone')} />);
  expect(fetched).toHaveBeenCalledTimes(2);
});

it('asks at once for what is in sight, or comes there, and for the rest when that has arrived', async () => {
  type Report = (entries: object[]) => void;
  const looks: [report: Report, target: Element][] = [];
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(readonly report: Report) {}
      observe = (target: Element) => void looks.push([this.report, target]);
      unobserve() {}
    },
  );
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return new DOMRect(0, this.getAttribute('data-testid') === 'above' ? 0 : innerHeight, 100, 100);
  });
  const names = ['below', 'farther', 'above'];
  render(names.map((name) => <CachedImage key={name} source={sourceOf(`http://img/${name}`)} testID={name} />));
  const asked = () => fetched.mock.calls.map(([uri]) => String(uri).slice(11));
  expect(asked()).toEqual(['above']);
  const [report, target] = looks[0];
  report([{ isIntersecting: true, target }]);
  expect(asked()).toEqual(['above', 'below']);
  await settle('http://img/above');
  await settle('http://img/below');
  await vi.waitFor(() => expect(asked()).toEqual(['above', 'below', 'farther']), 5000);
});
