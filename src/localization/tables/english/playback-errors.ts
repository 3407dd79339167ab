/** Messages that many codes share, or one. Codes are looked up exactly, with case. */
const codesByMessage: [message: string, codes: string][] = [
  [
    "We're having a problem with your request. Please try again later.",
    `
    10104 10105 10106 41001 400201 400202 400203 400204 400205 400206 400207 400208 400209 40020A
    40020B 40020C 40020D 40020F 400210 400211 400214 400215 400216 400217 410201 410202 420201
    40020102 40020190 40020191 40020192 40050102 40050103 40050104 40050105 40050106 40050107
    40050108 40050109 40050110 40050111 40050112 40050114 40050115 40050116 40050120 40050161
    40050162 40050190 40050191 40050192 40060102 40060103 40060104 40060190 40060191 40060192
    40060202 40060203 40060290 40060291 40060292 40070102 40070103 40070104 40070105 40070190
    40070191 40070192 40080102 40080103 40080104 40080106 40080107 40080190 40080191 40080192
    40080202 40080203 40080290 40080291 40080292 40080302 40080303 40080390 40080391 40080392
    40080402 40080403 40080404 40080405 40080406 40080490 40080491 40080492 40080590 40080591
    40080592 40570190 40570191 40570192 40610101 40610102 40610103 40610104 40610190 40610191
    40610192 40790101`,
  ],
  [
    "We're having a problem with your request. Please log out and sign in again.",
    `
    10101 10102 10103 40020101 40050101 40050152 40050155 40060101 40060201 40070101 40080101
    40080201 40080301 40080401 40080501 40610180`,
  ],
  [
    'This content is not available in your location.',
    `
    40050140 40050141 40050142 40050146 40050151 40050163 40050170 40070120 40070121 40570101
    40570102 40570103`,
  ],
  ['An error occurred. We are working on it. Please try again later.', '20102 40501 131330 131334 131335 4325889'],
  [
    'Something is not working with our server. Wait a few minutes and try again.',
    '40050143 40050144 40050145 40070122 40570104 40570110',
  ],
  [
    "We're sorry but this content is currently not available for playback. Please try again later.",
    '40050121 40050122 40050123 40050124',
  ],
  ['Please check your internet connection and try again.', '65796 41020F 41020e 41020f'],
  ['This content requires a subscription to view.', '40050150 40050153 40050154'],
  ["It seems like you're offline. Please check your internet connection and try to reconnect.", '40020E 41020E'],
  [
    'This account is already watching this event on too many devices.\nStop another stream to continue watching here.',
    '40060105 40060305',
  ],
  ["We've detected that you're using a VPN. Please disconnect and try again.", '40050147'],
  ['An error occurred. We are working on it. Please try again later. ', '20105'],
  ['Content playback is not support on external devices. Please disconnect to continue viewing.', '400212'],
  ['There was an error connecting to Airplay. Please try again later.', '400213'],
  ['This browser is too old for films. Please update it; on an iPhone that takes iOS 17.1 or newer.', '400218'],
  ['This content is no longer available for playback', '40050113'],
  ["We're sorry but this content is not currently available to download.", '40050125'],
  ["We're sorry but this content is currently not available for playback.", '40050126'],
  ['This content is not available for the selected user profile', '40050156'],
  ['This content is not available in your location', '40050158'],
  ['Access denied! The subscription plan associated with this account is not valid in your region', '40050160'],
  ['You have exceed the maximum number of items in your watchlist.', '40080105'],
];

/**
 * Turns the list around, from codes by message to message by code, so that a lookup is a plain key
 * access. The row with '40020E 41020E' gives two entries with the same text. `trim` is needed for
 * the rows that start with a line break, which would otherwise yield an empty string as a first
 * code; splitting at runs of white space copes with their indentation. Codes stay strings, as some
 * contain letters and '41020E' and '41020e' have different messages. If a code were listed in two
 * rows, the later row would win without notice.
 */
const messagesByCode: Record<string, string> = Object.fromEntries(
  codesByMessage.flatMap(([message, codes]) =>
    codes
      .trim()
      .split(/\s+/)
      .map((code) => [code, message]),
  ),
);

/**
 * Named messages and codes share one level, so a code is read as 'playbackError.41020E'. `title`
 * is itself a text and can't hold others, which is why the titles for single codes are flat keys
 * with a dot inside, like 'title.40060105'. The codes are spread in last and would replace a named
 * message with the same key. A key that isn't listed, such as 'title.1', reads as empty and not as
 * `general`, so whoever shows the error has to pick the fallback. The service can replace the
 * message of one code and leave the others as they are.
 */
export const playbackError = {
  title: 'Oops!',
  generalTitle: 'Oops, something went wrong!',
  general: 'Oops! Something went wrong while trying to play content. Please try again later.',
  errorCode: 'ERROR CODE: {0}',
  eventEnd: 'Thank you for watching! This event has now ended.',
  'title.40060105': 'Stream limit reached for this event',
  'title.40060305': 'Stream limit reached for this event',
  chromecast: 'Something went wrong while trying to play on Chromecast. Please try again later.',
  general_error_msg: 'Oops! Something went wrong while trying to play content. Please try again later.',
  network: "It seems like you're offline. Please check your internet connection and try to reconnect.",
  nw: 'Connect to the Internet',
  player: 'Playback Error',
  player_wifi_error: 'Wi-Fi Not Found',
  wifi_only:
    'It looks like you’re not connected to Wi-Fi. Would you like to switch to mobile data to continue watching?',
  player_not_ready: "We're having a problem with your request. Please try again later.",
  slate_description: 'Live stream will be starting',
  slate_description_no_longer: 'This event is no longer available',
  slate_description_ended: 'This event has ended',
  internalPlayerError: "Could not find the content you're looking for. Please try again later.",
  ...messagesByCode,
};
