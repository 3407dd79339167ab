/*
 * Checks the image helpers, from reading ratio texts and building resizer addresses to choosing a
 * rail's ratio and a sponsor's logo. Two things outlive a single test, the page address, whose
 * query decides the device, and the stored settings, so a hook sets both again before each test.
 * The address tests get their builder through the `useUtils` hook, while the sponsor tests pass in
 * a plain function and so don't depend on the settings.
 */
import { renderHook } from '@testing-library/react';
import { PixelRatio } from 'react-native';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AspectRatio, ImageType } from '../types';
import {
  aspectRatioAsString,
  aspectRatioFromString,
  calculateHeight,
  getAspectRatioFromKey,
  getAspectRatioOrientation,
  getContainerSponsorLogo,
  getCustomSponsorImage,
  getImageAspectRatio,
  imageResizerUri,
  imageTypeFromString,
  isAspectRatioSupportedByImageType,
  useUtils,
  utilsConfigure,
} from '.';

const open = (address: string) => history.replaceState(null, '', address);
beforeEach(() => {
  open('/?device=phone&system=android');
  // The endpoint ends in a slash on purpose: the addresses expected below have a single slash
  // there, which shows that trailing ones are dropped.
  utilsConfigure({ imageResizerEndpoint: 'http://img/', imagePath: 'image' });
});

describe('aspect ratios', () => {
  it('reads and writes ratio texts', () => {
    // Whatever isn't two numbers around an "x" reads as 1, and so does a key with its kind still
    // in front. "4x0" gives 1 too, not infinity.
    expect(['16x9', '', '16:9', '0-16x9', '4x0', 'x9'].map(aspectRatioFromString)).toEqual([16 / 9, 1, 1, 1, 1, 1]);
    // A number has to equal a known ratio exactly: 16 / 9 is 1.777…, so 1.78 finds no text.
    expect([AspectRatio._16by9, AspectRatio._2by3, 1.78].map(aspectRatioAsString)).toEqual(['16x9', '2x3', 'Unknown']);
    // A ratio added without its text fails here, because "Unknown" reads back as 1.
    for (const ratio of Object.values(AspectRatio))
      expect(aspectRatioFromString(aspectRatioAsString(ratio))).toBe(ratio);
  });

  it('reads colon texts, and refuses others', () => {
    // A missing ratio gives 0, but a text that is present and malformed throws.
    expect([getAspectRatioFromKey('21:9'), getAspectRatioFromKey(undefined)]).toEqual([21 / 9, 0]);
    for (const text of ['16x9', '16:', '0:9', '1:2:3', ''])
      expect(() => getAspectRatioFromKey(text)).toThrow('Invalid');
    // The second argument may be a colon text or a number; 1600 / (16 / 9) is 900 up to
    // floating-point error.
    expect(calculateHeight(1600, '16:9')).toBeCloseTo(900);
    expect(() => calculateHeight(-1, 1)).toThrow('non-negative');
    expect(() => calculateHeight(1, 0)).toThrow('positive');
  });

  it('tells the orientation of an image key', () => {
    // The kind in front is allowed here, unlike in `aspectRatioFromString`. Without a readable
    // ratio the answer is portrait.
    expect(['0-16x9', '2x3', '16', undefined].map(getAspectRatioOrientation)).toEqual([
      'landscape',
      'portrait',
      'portrait',
      'portrait',
    ]);
  });
});

describe('image addresses', () => {
  it('names the image, its size and its version', () => {
    const { imageURIPath } = renderHook(useUtils).result.current;
    // The slash in the id becomes %2F, so the id stays one path segment. Banner is kind 2, the
    // screen has one pixel to a point here, and 320.4 is rounded to 320.
    expect(imageURIPath('a/b', '16x9', 320.4, ImageType.Banner, null, null, '2027-01-01T00:00')).toBe(
      'http://img/image/a%2Fb/2-16x9?width=320&ut=2027-01-01T00%3A00',
    );
    // Without a kind the builder falls back to the poster, kind 0, so both ways give the same
    // address.
    expect(imageURIPath('a', '16x9', 320)).toBe(imageResizerUri('http://img', 'image', 'a', '16x9', 0, 320));
    expect(imageURIPath('', '16x9')).toBeUndefined();
  });

  it('asks for as many pixels as the screen has, up to three a point, unless another screen shows the image', () => {
    const pixelRatio = vi.spyOn(PixelRatio, 'get');
    const { imageURIPath } = renderHook(useUtils).result.current;
    // The builder reads the pixel ratio at each call, so one builder can serve all three screens.
    const widths = [1.5, 3, 4].map((ratio) => {
      pixelRatio.mockReturnValue(ratio);
      return imageURIPath('a', '1x1', 100, null, null, 40)?.split('?')[1];
    });
    // 100 by 40 points make 150 by 60 pixels at 1.5 and 300 by 120 at 3; a ratio of 4 is capped at
    // 3.
    expect(widths).toEqual(['width=150&height=60', 'width=300&height=120', 'width=300&height=120']);
    // The mocked ratio is still 4 here, yet the width stays 100, since this function takes pixels.
    expect(imageResizerUri('http://img', 'image', 'a', '1x1', 0, 100)).toContain('width=100');
    pixelRatio.mockRestore();
  });

  it('keeps the builder until the settings change', () => {
    const { result, rerender } = renderHook(useUtils);
    const { imageURIPath } = result.current;
    utilsConfigure({});
    rerender();
    expect(result.current.imageURIPath('a', '1x1')).toBe('http://img/image/a/0-1x1');
    // Separate callers share one function, so it can stand in a dependency list without causing
    // needless runs.
    expect(renderHook(useUtils).result.current.imageURIPath).toBe(result.current.imageURIPath);
    utilsConfigure({ imageResizerEndpoint: 'http://other' });
    rerender();
    expect(result.current.imageURIPath).not.toBe(imageURIPath);
  });
});

it('finds a record’s images by kind and ratio', () => {
  const resource = { supportedImageAspectRatios: ['0-16x9', '12-4x1'] };
  // A number is compared by value within the kind, a text by the exact key. That is why
  // "unreadable" doesn't match "0-1x1", although reading it as a ratio would give 1.
  expect([
    isAspectRatioSupportedByImageType(resource, ImageType.Title, 4),
    isAspectRatioSupportedByImageType(resource, ImageType.Poster, '16x9'),
    isAspectRatioSupportedByImageType(resource, ImageType.Cover, 4),
    isAspectRatioSupportedByImageType({ supportedImageAspectRatios: ['0-1x1'] }, ImageType.Poster, 'unreadable'),
    isAspectRatioSupportedByImageType(undefined, ImageType.Poster, '16x9'),
  ]).toEqual([true, true, false, false, false]);
  // "99" is a number but no kind, and "toString" is a name that objects merely inherit, so neither
  // may find anything.
  expect(['Banner', '2', '99', 'toString', ''].map(imageTypeFromString)).toEqual([
    2,
    2,
    undefined,
    undefined,
    undefined,
  ]);
});

it('picks a rail’s image ratio for the device', () => {
  const deviceSpecificRatios = [
    { deviceType: 'tv', aspectRatio: '0-16x9' },
    { deviceType: 'default', aspectRatio: '0-2x3' },
  ];
  const rail = { imageAspectRatio: '0-1x1', deviceSpecificRatios };
  // The phone has no entry of its own, so the "default" entry wins over the rail's general ratio.
  expect(getImageAspectRatio(rail)).toBe('0-2x3');
  expect(getImageAspectRatio({ imageAspectRatio: '0-1x1' })).toBe('0-1x1');
  // The device is looked up at each call, so changing the address in the middle of a test is
  // enough.
  open('/?device=tv&system=android');
  expect(getImageAspectRatio(rail)).toBe('0-16x9');
});

describe('sponsors', () => {
  // Returns only id and ratio, so the expected texts show which record and which image were
  // picked.
  const { imageURIPath } = { imageURIPath: (id: string | null | undefined, ratio: string) => `${id}/${ratio}` };
  const past = new Date(Date.now() - 1000);

  it('shows a rail’s logo while its sponsor stays', () => {
    const sponsor = { supportedImageAspectRatios: ['2-16x9', '3-3x1'] };
    // The 16x9 banner comes first in the list, yet the logo is picked: the kind decides, not the
    // position.
    expect(getContainerSponsorLogo('c', sponsor, imageURIPath, 50)).toEqual({ uri: 'c/3x1', aspectRatio: '3x1' });
    expect(getContainerSponsorLogo('c', { ...sponsor, endDate: past }, imageURIPath, 50)).toBeUndefined();
    // The builder above would answer "/3x1" for an empty id, so the refusal has to come from the
    // function under test.
    expect(getContainerSponsorLogo('', sponsor, imageURIPath, 50)).toBeUndefined();
  });

  it('shows a record’s sponsor on the devices that it’s meant for', () => {
    const tag = {
      id: 't',
      sponsorType: 'collection' as const,
      deviceTypes: ['tv' as const],
      supportedImageAspectRatios: ['3-3x1'],
      getSponsorTagName: () => '',
      production: '',
    };
    // Takes the viewer's device types and whatever differs from the tag above. The image belongs
    // to the record "r", not to the tag "t".
    const image = (devices: string[], changes = {}) =>
      getCustomSponsorImage(
        { id: 'r', customSponsorTags: [{ ...tag, ...changes }] },
        imageURIPath,
        50,
        'collection',
        devices,
        ImageType.Logo,
      )?.uri;
    expect([image(['tv']), image(['mobile']), image(['mobile'], { deviceTypes: ['all'] })]).toEqual([
      'r/3x1',
      undefined,
      'r/3x1',
    ]);
    // An end date that can't be read doesn't end the sponsorship.
    expect([image(['tv'], { sponsorEndDate: past }), image(['tv'], { sponsorEndDate: new Date('?') })]).toEqual([
      undefined,
      'r/3x1',
    ]);
  });
});
