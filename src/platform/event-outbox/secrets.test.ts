import { expect, it } from 'vitest';
import { withoutAddresses, withoutSecrets } from './secrets';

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

it('leaves no e-mail address in a text', () => {
  const text = 'GET /user?email=ana.b%40mail.example&to=<ben@mail.example>: (@) no';
  expect(withoutAddresses(text)).toBe('GET /user?email=…&to=<…>: (@) no');
});

it.each(['token', '-eyJ', 'a@'])('is soon done with a text that repeats "%s" without end', (word) => {
  const text = word.repeat(50_000);
  expect(withoutSecrets({ text: withoutAddresses(text) }).text).toBeTypeOf('string');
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
