import type { Services } from './context';
import type { Handler, Routes } from './http/router';
import { stringTables } from './strings/tables';

const AVATARS = ['anchor', 'comet', 'fern', 'kite', 'lantern', 'otter', 'pebble', 'wave'];

const TAG_COLORS = {
  new: { backgroundColor: '#E11D48', textColor: '#FFFFFF' },
  exclusive: { backgroundColor: '#7C3AED', textColor: '#FFFFFF' },
  'live now': { backgroundColor: '#DC2626', textColor: '#FFFFFF' },
  default: { backgroundColor: '#F4F4F5', textColor: '#18181B' },
};

/** Longer than any screen, as such pages are. */
const SECTIONS = [
  ['Who this is for', 'Everybody who watches with us, and everybody who sits beside them on the sofa.'],
  ['Your account', 'One account holds up to five profiles. Each has a name, a picture and a list of its own.'],
  ['Your devices', 'Films play on five devices. Sign one out to make room for the next, whenever you like.'],
  ['Children', 'Profiles for children show what suits their age. A PIN keeps the rest behind a door.'],
  ['Passes', 'Some events need a pass. It belongs to the account, and every profile can use it.'],
  ['What we keep', 'We remember where you stopped a film, so that you can go on there on another device.'],
  ['What we never do', 'We sell nothing that we know about you, and we read no messages.'],
  ['When something fails', 'Wait a moment and try again. If it stays that way, tell us what you saw and when.'],
  ['How to reach us', 'Write to us at any hour. People answer, and most of them have seen the film.'],
  ['Changes to this page', 'We say so here before anything changes, and leave the old text below for a year.'],
];

const heading = (name: string) => name.replace(/[^a-z0-9]+/gi, ' ').trim() || 'welcome';

const webPage: Handler = ({ params }) => ({
  headers: { 'Content-Type': 'text/html; charset=utf-8' },
  body: `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>WEXA</title><body style="font:18px sans-serif;max-width:40em;margin:3em auto;padding:0 1em">
<h1>${heading(Object.values(params).join(' '))}</h1><p>This page of the web site stands in for the real one.</p>
${SECTIONS.map(([title, text]) => `<h2>${title}</h2><p>${text}</p>`).join('\n')}</body></html>`,
});

/** Small files beside the services, and the web site that the application links to. */
export const pageRoutes = ({ url }: Services): Routes => ({
  'GET /strings/:file': ({ params }) => {
    const table = stringTables[params.file.replace(/\.json$/, '')];
    return table ? { body: table } : { status: 404, body: { message: 'No texts in this language' } };
  },
  'GET /tags.json': () => ({ body: TAG_COLORS }),
  'GET /avatars.json': () => ({
    body: { icons: AVATARS.map((id) => ({ id, src: `${url}/img/image/avatar-${id}/0-1x1?width=240` })) },
  }),
  'GET /web': webPage,
  'GET /web/:page': webPage,
  'GET /web/:kind/:name': webPage,
});
