import { expect, it, vi } from 'vitest';
import type { ProfileRecord } from '../../types';
import { buildProfileChange, withChange } from './profile-change';

const fields = { firstName: ' Mia ', lastName: '', birthYear: '2018', gender: 'Female' };
const mia = {
  contactID: 'mia',
  contactType: 'Kids',
  additionalAttributes: [
    { paramName: 'PG', paramValue: 'F' },
    { paramName: 'clusterCohort', paramValue: 'Cluster_4' },
    { paramName: 'nickname', paramValue: 'M' },
  ],
} as ProfileRecord;

it.each([
  ['Kids', true, 'T'],
  ['Kids', false, 'F'],
  ['PreSchool', true, 'F'],
  ['Regular', true, 'F'],
])('a profile of kind %s with guidance %s is sent with PG %s', (contactType, isPGAllowed, expected) => {
  const { additionalData } = buildProfileChange(mia, { fields, contactType, isPGAllowed });
  expect(additionalData.contactParams).toContainEqual({ paramName: 'PG', paramValue: expected });
});

it('keeps what a change does not mention', () => {
  vi.useFakeTimers({ now: new Date(2027, 0, 1) });
  const change = buildProfileChange(mia, { fields, contactType: 'Kids', isPGAllowed: true });
  vi.useRealTimers();
  expect(change).toMatchObject({ contactID: 'mia', firstName: 'Mia', ageGroup: 's3' });
  const attributes = Object.fromEntries(
    (withChange(mia, change).additionalAttributes ?? []).map(({ paramName, paramValue }) => [paramName, paramValue]),
  );
  expect(attributes).toMatchObject({ nickname: 'M', PG: 'T', clusterCohort: 'Cluster_4', genderSegment: 's2' });
});
