/*
 * Checks the pictures in two ways: by calling `drawPicture` directly, and by fetching WebP images
 * from services that are started once for all tests here. The looks come from the catalogue, one
 * per motif, so the drawing tests run over real scenes. Whether a name is written is judged by
 * drawing the same subject with two titles.
 */
import sharp from 'sharp';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { catalogue } from '../catalogue';
import { type RunningServices, startServices } from '../server';
import { drawPicture } from './picture';
import { scenes } from './scenes';

let services: RunningServices;
beforeAll(async () => {
  services = await startServices({ quiet: true });
});
afterAll(() => services.close());

const picture = async (path: string) => {
  const response = await fetch(`${services.url}/img/image/${path}`);
  // sharp decodes only when metadata or pixels are asked for, so a 404 whose body is no image can
  // still give its status.
  return { status: response.status, image: sharp(Buffer.from(await response.arrayBuffer())) };
};

const looks = new Map(
  [...catalogue.titles, ...catalogue.collections].flatMap(({ look }) => (look ? [[look.motif, look] as const] : [])),
);

// The next test goes through looks, so a scene that no look uses would slip past it unnoticed.
it('has a title for every scene', () => {
  expect(Object.keys(scenes).filter((motif) => !looks.has(motif as keyof typeof scenes))).toEqual([]);
});

it.each([...looks.values()])('draws $motif in every format and always the same', (look) => {
  const subject = { id: 'x', title: 'One v Two', look, kind: 'title', face: 'tall' } as const;
  for (const [width, height] of [
    [640, 360],
    [200, 300],
    [300, 300],
    [900, 300],
    [180, 320],
  ]) {
    const drawn = drawPicture(subject, 0, { width, height });
    expect(drawn).toMatch(/^<svg .*<\/svg>$/s);
    // Failed arithmetic ends up as these words in the markup, which would still match the pattern
    // above.
    expect(drawn.match(/NaN|undefined|Infinity/)).toBeNull();
    expect(drawPicture(subject, 0, { width, height })).toBe(drawn);
  }
});

// The side that isn't given follows from the ratio, rounded: 120 wide at 16x9 is 67.5 high, and so
// 68. Of these kinds only 3 can be see-through, and collections keep a background even there.
it.each([
  ['harbour-lights/0-2x3?width=200', 200, 300, false],
  ['harbour-lights/2-16x9?height=90', 160, 90, false],
  ['harbour-lights-s1e2/0-16x9?width=120&ut=1', 120, 68, false],
  ['home-cosy/3-4x1?height=40', 160, 40, true],
  ['wexa-one/3-1x1?width=64', 64, 64, true],
  ['snowed-in/3-1x1?width=64', 64, 64, false],
  ['avatar-kite/0-1x1?width=48', 48, 48, false],
])('answers %s at the size asked for', async (path, width, height, seeThrough) => {
  const { image } = await picture(path);
  expect(await image.metadata()).toMatchObject({ format: 'webp', width, height });
  expect((await image.stats()).isOpaque).toBe(!seeThrough);
});

// The usual height of 300 makes a 16:9 picture 533 wide. The row with 900 makes it 1600, past the
// 1400 from which a poster counts as standing behind a page.
it.each([
  ['a clip', {}, 0, 16 / 9, false],
  ['a clip on a card without texts', {}, 1, 16 / 9, true],
  ['a film', { kind: 'title' }, 0, 2 / 3, true],
  ['a film, under texts', { kind: 'title' }, 2, 16 / 9, false],
  ['a film, behind a whole page', { kind: 'title' }, 0, 16 / 9, false, 900],
  ['a collection', { isCollection: true }, 0, 16 / 9, true],
  ['a collection, above its name', { isCollection: true }, 0, 1, false],
  ['a category, under its name', { isCollection: true, isWrittenOver: true }, 0, 16 / 9, false],
] as const)(
  'writes the name into a picture that nobody else names: %s',
  (_name, facts, kind, ratio, isWritten, height: number = 300) => {
    // Scenes receive the title too, so the comparison needs a first look whose scene doesn't draw
    // it.
    const [look] = looks.values();
    const draw = (title: string) =>
      drawPicture({ id: 'x', look, kind: 'scene', face: 'plain', ...facts, title }, kind, {
        width: height * ratio,
        height,
      });
    expect(draw('Morning') !== draw('Evening')).toBe(isWritten);
  },
);

// The title doubles as the maker, so both texts differ. The corner's 65 of 360 pixels are about
// 181 of the 1000 units, and pixels are compared because the markup differs anyway.
it('writes nothing where a card marks what has to be bought', async () => {
  const [look] = looks.values();
  const cornerOf = (title: string) => {
    const subject = { id: 'x', title, look, kind: 'title', face: 'glamour', maker: title, hasCorner: true } as const;
    const drawing = sharp(Buffer.from(drawPicture(subject, 0, { width: 640, height: 360 })));
    return drawing.extract({ left: 0, top: 0, width: 65, height: 65 }).raw().toBuffer();
  };
  expect(await cornerOf('The Rain Court Recital')).toEqual(await cornerOf('One Night Under Glass'));
});

it.each(['an-inventory-of-snow/0-16x9', 'nobody-knows-this/0-16x9'])('has no picture at %s', async (path) => {
  expect((await picture(path)).status).toBe(404);
});
