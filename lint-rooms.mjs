// The rooms of src/, from the ground up. A room imports only rooms of its own line or of the lines above, and only
// through their index.ts, types as well. Used by oxlint (see .oxlintrc.json).
import { basename, dirname, relative, resolve, sep } from 'node:path';

const LINES = [
  ['types'],
  ['platform'],
  ['utils'],
  ['store'],
  ['analytics', 'segments-analytics'],
  ['localization'],
  ['api'],
  ['components'],
  ['app-theme'],
  ['navigation'],
  ['browse', 'details', 'personalization', 'live', 'player', 'auth', 'profile', 'search'],
  ['controller'],
  ['overrides'],
  ['app-init'],
  ['application'],
  ['screens'],
  ['handset'],
  ['television'],
];
// Who changes a page of one kind of device changes none of the other's: what they share is in 'screens'.
const APART = new Set(['handset', 'television']);
const level = new Map(LINES.flatMap((rooms, line) => rooms.map((room) => [room, line])));
// Rooms that are made of separate facilities: each of their folders has an index.ts of its own.
const DIVIDED = new Set(['platform', 'app-theme']);

const roomPath = (file) => {
  const parts = relative(resolve('src'), file).split(sep);
  return level.has(parts[0]) ? parts : null;
};

const boundaries = {
  create(context) {
    const from = roomPath(context.filename);
    if (!from) return {};
    const check = (node, source) => {
      if (typeof source !== 'string' || !source.startsWith('.')) return;
      const to = roomPath(resolve(dirname(context.filename), source));
      if (!to || to[0] === from[0]) return;
      if (level.get(to[0]) > level.get(from[0])) {
        context.report({ node, message: `'${from[0]}' may not import the later room '${to[0]}'.` });
        return;
      }
      if (APART.has(from[0]) && APART.has(to[0])) {
        context.report({ node, message: `'${from[0]}' and '${to[0]}' know nothing of each other.` });
        return;
      }
      const inner = to.slice(1).filter((part) => part !== 'index');
      if (inner.length > (DIVIDED.has(to[0]) ? 1 : 0)) {
        context.report({ node, message: `Import '${to[0]}' through its index.ts.` });
      }
    };
    return {
      ImportDeclaration: (node) => check(node, node.source.value),
      ExportNamedDeclaration: (node) => check(node, node.source?.value),
      ExportAllDeclaration: (node) => check(node, node.source.value),
      ImportExpression: (node) => check(node, node.source.value),
      TSImportType: (node) => check(node, node.source.value),
    };
  },
};

const isFunction = (node) => /Function/.test(node.type);
const isInFunction = (node) => !!node && (isFunction(node) || isInFunction(node.parent));

/** A device runs a module when one of its names is first read: what it registers then may have been asked for already. */
const registrations = {
  create(context) {
    if (!roomPath(context.filename) || /^register\b|\.test\./.test(basename(context.filename))) return {};
    return {
      CallExpression(node) {
        const { name } = node.callee.property ?? node.callee;
        if (!/^register[A-Z]/.test(name) || isInFunction(node)) return;
        context.report({ node, message: 'Register it in a register.ts, which runs at the start.' });
      },
    };
  },
};

export default { meta: { name: 'rooms' }, rules: { boundaries, registrations } };
