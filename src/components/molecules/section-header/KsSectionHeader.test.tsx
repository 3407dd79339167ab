/*
 * Checks the header through its rendered output: where presses lead, when the link is left out and
 * when a sponsor's logo appears. Containers are built from raw fields by a helper, so the header
 * receives its data in the form that the library produces.
 */
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../../test/containers';
import { renderThemed, themeOf } from '../../../../test/themed';
import { utilsConfigure } from '../../../utils';
import { KsSectionHeader } from './KsSectionHeader';

// The resizer's address is shared configuration and would otherwise carry over from the logo cases
// into the next test.
afterEach(() => utilsConfigure({ imageResizerEndpoint: undefined }));
/**
 * The second resource, after "a", serves as the record that opens the full list.
 */
const seeAll = containerOf(['a'], undefined, { i: [{ count: 9 }] }).resources[1];

it('opens the full list from title and link, if there is one', () => {
  const onPressSeeAll = vi.fn();
  // Builds the same header with or without that record, so a rerender changes just this one
  // property.
  const header = (withAll: boolean) => (
    <KsSectionHeader title="Films" seeAllResourceData={withAll ? seeAll : undefined} onPressSeeAll={onPressSeeAll} />
  );
  const { rerender } = renderThemed(header(false));
  fireEvent.click(screen.getByText('Films'));
  expect(onPressSeeAll).not.toHaveBeenCalled();
  rerender(header(true));
  fireEvent.click(screen.getByText('Films'));
  fireEvent.click(screen.getByTestId('icon:ic_chevron_right'));
  // Two entries for the two later clicks, on title and icon. The click made before the record was
  // there has added none.
  expect(onPressSeeAll.mock.calls).toEqual([[seeAll], [seeAll]]);
});

// The record is present, but this theme's header shows neither text nor icon for the link.
it('has no link that nobody can see', async () => {
  renderThemed(<KsSectionHeader title="Films" seeAllResourceData={seeAll} />, { theme: await themeOf('zirvo') });
  expect(screen.queryByRole('link')).toBeNull();
});

// The rows differ in decoration and end date alone. The years lie far enough from the present for
// the real clock to be used.
it.each([
  ['a running sponsorship', ['logo_with_text'], '2999-01-01', 1],
  ['one that has ended', ['logo_with_text'], '2020-01-01', 0],
  ['a rail without the decoration', [], '2999-01-01', 0],
] as const)('shows the logo of %s', (_, con_dcr, ed_dt, logos) => {
  utilsConfigure({ imageResizerEndpoint: 'https://pictures', imagePath: 'image' });
  const spr = { enable: true, ia: ['3-4x1'], ed_dt };
  const { id, sponsoredData, contentDecorators } = containerOf(['a'], undefined, { spr, con_dcr: [...con_dcr] });
  renderThemed(
    <KsSectionHeader
      title="Films"
      containerId={id}
      containerSponsor={sponsoredData}
      containerDecors={contentDecorators}
    />,
  );
  // The query returns an empty list when nothing matches, so the same line serves the rows that
  // expect no logo.
  expect(screen.queryAllByTestId('ResourceImage')).toHaveLength(logos);
});
