/*
 * Checks which addresses a record's picture is looked for at, and in what order. The stubbed fetch
 * notes an address and refuses it, so the main address is followed by the fallback and `asked`
 * ends up holding both. The table covers the kinds of record; the last two tests cover a reused
 * card and a growing one.
 */
import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import type { ResourceRecord } from '../../../api';
import { ImageType } from '../../../types';
import { utilsConfigure } from '../../../utils';
import { KsResourceImage, type KsResourceImageProps } from './KsResourceImage';

/** Every picture fails, so that each image tells its main address and its fallback. */
let asked: string[] = [];
const refuse = async (uri: string) => {
  // Strips the prefix that `utilsConfigure` sets up below, which keeps the expected addresses
  // short.
  asked.push(uri.replace('http://img/pictures/', ''));
  return new Response(null, { status: 404 });
};

beforeEach(() => {
  asked = [];
  vi.stubGlobal('fetch', refuse);
  utilsConfigure({ imageResizerEndpoint: 'http://img', imagePath: 'pictures' });
});
afterEach(() => void vi.unstubAllGlobals());

/**
 * Lets a case name just the fields that matter to it.
 */
const record = (fields: object) => fields as ResourceRecord;
/**
 * 1920 by 1080 is 16 to 9, the ratio that `image` asks for.
 */
const wide = { w: '1920', h: '1080', u: 'http://img/pictures/programme.jpg' };
/**
 * The given props come last, so a case can override any of these defaults.
 */
const image = (props: KsResourceImageProps) => (
  <KsResourceImage id="r" imageAspectRatio="16x9" imageWidth={200} imageType={ImageType.Cover} {...props} />
);

// In these addresses a cover has the number 1 and a poster 0. When the main picture is already the
// poster, the fallback would be the same address, which KsImage doesn't try again; '#again' makes
// it differ.
it.each<[string, KsResourceImageProps, string[]]>([
  ['a film', { resource: record({ contentType: 'movie' }) }, ['r/1-16x9?width=200', 'r/0-16x9?width=200']],
  [
    'a film with nothing but a poster: a second try',
    { imageType: ImageType.Poster },
    ['r/0-16x9?width=200', 'r/0-16x9?width=200#again'],
  ],
  [
    'a channel: its own poster serves, whatever kind is asked for',
    { resource: record({ contentType: 'channel', channelId: 'ch' }), fallbackImageType: ImageType.Logo },
    ['r/1-16x9?width=200', 'ch/0-16x9?width=200'],
  ],
  [
    'an airing with a picture of its own',
    {
      resource: record({
        contentType: 'airing',
        programInfo: { channelId: 'ch', linkedIdentifier: 'film', externalImageAssets: [wide] },
      }),
    },
    ['programme.jpg', 'ch/0-16x9?width=200'],
  ],
  [
    'an airing of a film',
    { resource: record({ contentType: 'airing', programInfo: { linkedIdentifier: 'film' } }) },
    ['film/1-16x9?width=200', 'r/0-16x9?width=200'],
  ],
  ['a picture from elsewhere', { overrideImageSource: 'http://img/pictures/x' }, ['x', 'r/0-16x9?width=200']],
])('finds the pictures of %s', async (_, props, addresses) => {
  // The async `act` lets the refusal and the fallback request that follows it run before the list
  // is compared.
  await act(async () => void renderThemed(image(props)));
  expect(asked).toEqual(addresses);
});

it('falls back on the picture of the record that a reused card shows now', async () => {
  const { rerender } = renderThemed(image({ id: 'first' }));
  // Lets both requests of the first record finish, so that none of them lands in the emptied list.
  await act(async () => {});
  asked = [];
  await act(async () => rerender(image({ id: 'second' })));
  // Both addresses must carry the new id; a fallback kept from the first record would show up as
  // 'first/0-16x9?width=200'.
  expect(asked).toEqual(['second/1-16x9?width=200', 'second/0-16x9?width=200']);
});

it('keeps its address while it grows', async () => {
  const { rerender } = renderThemed(image({ id: 'grows', animateResize: true }));
  await act(async () => {});
  asked = [];
  // The width is part of the address, so following it from 200 to 300 would request the picture
  // again in the middle of the animation.
  await act(async () => rerender(image({ id: 'grows', animateResize: true, imageWidth: 300 })));
  expect(asked).toEqual([]);
});
