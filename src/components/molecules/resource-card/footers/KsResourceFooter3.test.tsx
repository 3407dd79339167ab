import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { cardRecord } from '../../../../../test/card-records';
import { renderThemed } from '../../../../../test/themed';
import { KsResourceFooter3 } from './KsResourceFooter3';

it.each([
  ['event', 'Cup: Semi - A v B'],
  ['liveevent', 'Cup: Semi - A v B'],
  ['sportshow', 'Cup'],
  ['movie', 'Cup'],
])('%s is called "%s"', (cty, title) => {
  const record = cardRecord({ cty }, { title: 'Cup', stage: 'Semi', description: 'A v B' });
  renderThemed(<KsResourceFooter3 resource={record} focused={false} />);
  expect(screen.getByLabelText(title).textContent).toBe(title);
});
