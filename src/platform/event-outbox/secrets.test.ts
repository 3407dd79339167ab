import { expect, it } from 'vitest';
import { withoutSecrets } from './secrets';

it.each([
  [
    'GET https://a.example/x?id=7&access_token=abc.def&page=2 failed',
    'GET https://a.example/x?id=7&access_token=&page=2 failed',
  ],
  ['{"refreshToken":"abc","errorCode":"4"}', '{"refreshToken":"","errorCode":"4"}'],
  ['{"inner":"{\\"ovatToken\\":\\"abc\\"}"}', '{"inner":"{\\"ovatToken\\":\\"\\"}"}'],
  ['Authorization: Bearer abc', 'Authorization: Bearer'],
  ['refused eyJhbGciOi.eyJzdWIi.c2ln here', 'refused  here'],
  ['[confirmOTP] Invalid token: expired', '[confirmOTP] Invalid token: expired'],
  ['https://a.example/?utm_source=mail', 'https://a.example/?utm_source=mail'],
])('%s', (text, expected) => {
  expect(withoutSecrets({ text, count: 0 })).toEqual({ text: expected, count: 0 });
});

it('looks into records, and lets nothing through that could never be sent', () => {
  const endless: Record<string, unknown> = {};
  endless.self = endless;
  const error = { code: 4, request: { headers: ['Bearer abc'], accessToken: 'abc' }, address: '/x?token=abc' };
  expect(withoutSecrets({ error, endless, apiKey: 'abc', none: undefined })).toEqual({
    error: { code: 4, request: { headers: ['Bearer'], accessToken: '' }, address: '/x?token=' },
    apiKey: '',
  });
});
