/*
 * Renders texts in a theme and compares the computed styles with exact values. The cases cover the
 * order in which looks win, the changes in focus, what a nested text inherits, and the fallback
 * size on a television.
 */
import { screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { renderThemed, themeOf } from '../../../test/themed';
import { Text } from './Text';

// The television case writes a query into the address. Without this reset it would still be there
// for whatever runs next.
afterEach(() => history.replaceState(null, '', '/'));

/** To be read once for each text: asked a second time, jsdom forgets the font. */
function styleOf(text: string) {
  const { color, fontFamily, fontSize, fontWeight, lineHeight, textAlign, textTransform } = getComputedStyle(
    screen.getByText(text),
  );
  return { color, fontFamily, fontSize, fontWeight, lineHeight, textAlign, textTransform };
}

it('takes its looks from tokens, then from its own properties, then from its style', () => {
  renderThemed(
    <>
      <Text typographyToken="body.medium" textColorToken="highlight1">
        by token
      </Text>
      <Text typographyToken="body.medium" textSizeToken="xxxl" lineHeight={50} fontWeight="700" textAlign="right">
        by property
      </Text>
      <Text textColorToken="highlight1" textTransformStyle="uppercase" style={{ color: 'rgb(1, 2, 3)' }}>
        by style
      </Text>
    </>,
  );
  // Nothing but tokens here, so these are the values of `body.medium` and `highlight1` themselves.
  expect(styleOf('by token')).toMatchObject({
    color: 'rgb(245, 164, 60)',
    fontFamily: expect.stringContaining('BlackSans-CondensedMedium'),
    fontSize: '16px',
    fontWeight: '500',
    lineHeight: '20px',
  });
  // The same typography gives 16px, 500 and 20px above; each of the three gives way to a property.
  expect(styleOf('by property')).toMatchObject({
    fontSize: '30px',
    fontWeight: '700',
    lineHeight: '50px',
    textAlign: 'right',
  });
  // The token would give rgb(245, 164, 60), but `style` comes last in the list and wins.
  expect(styleOf('by style')).toMatchObject({ color: 'rgb(1, 2, 3)', textTransform: 'uppercase' });
});

it('changes colour and typography while focused', () => {
  const looks = {
    typographyToken: 'body.medium',
    focusedTypographyToken: 'display.medium',
    textColorToken: 'highlight1',
    focusedTextColor: 'text9',
  } as const;
  renderThemed(
    <>
      <Text {...looks} isFocused>
        colour
      </Text>
      <Text {...looks} isFocused supportsFocusedTypography>
        both
      </Text>
    </>,
  );
  // Being focused is enough for the new colour. The typography stays at 16px until
  // `supportsFocusedTypography` is set as well.
  expect(styleOf('colour')).toMatchObject({ color: 'rgb(0, 0, 0)', fontSize: '16px' });
  expect(styleOf('both')).toMatchObject({ color: 'rgb(0, 0, 0)', fontSize: '26px' });
});

it('leaves to an enclosing text what a nested one does not set', () => {
  renderThemed(
    <Text textColorToken="highlight1">
      outer <Text textSizeToken="xxl">inner</Text>
    </Text>,
  );
  // An empty inline colour shows that the nested text sets none itself, so the computed one below
  // must be inherited and not a default.
  expect(screen.getByText('inner').style.color).toBe('');
  expect(styleOf('inner').color).toBe('rgb(245, 164, 60)');
});

it('can be read on a television where the edition lacks the type style', async () => {
  history.replaceState(null, '', '/?device=tv&system=ios');
  renderThemed(<Text>Enter your first name.</Text>, {
    theme: await themeOf('wexa'),
    window: { width: 1920, height: 1080 },
  });
  const { fontFamily, fontSize } = styleOf('Enter your first name.');
  expect(fontFamily).toContain('BlackSans');
  // A lower bound, not an exact size, because the plain television size of 24 is scaled to the
  // window.
  expect(Number.parseFloat(fontSize)).toBeGreaterThanOrEqual(24);
});
