// The rooms of src/, from the ground up. A room imports only rooms of its own line or of the lines above, and only
// through their index.ts, types as well. Used by oxlint (see .oxlintrc.json).
import { existsSync, readFileSync } from 'node:fs';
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

const FILE_ENDINGS = ['.ts', '.tsx', '/index.ts', '/index.tsx'];
const findImported = (file, source) => {
  const path = resolve(dirname(file), source);
  return FILE_ENDINGS.map((ending) => path + ending).find(existsSync);
};

const importsOf = new Map();
const getImports = (file) => {
  if (!importsOf.has(file)) {
    const sources = readFileSync(file, 'utf8').matchAll(/\b(?:from |import |import\(\s*)'(\.[^']*)'/g);
    importsOf.set(file, [...sources].map(([, source]) => findImported(file, source)).filter(Boolean));
  }
  return importsOf.get(file);
};

/** The files that lead from one to another by what they import. */
const findWay = (from, to, seen = new Set()) => {
  if (from === to) return [to];
  if (seen.has(from)) return null;
  seen.add(from);
  for (const imported of getImports(from)) {
    const way = findWay(imported, to, seen);
    if (way) return [from, ...way];
  }
  return null;
};

/** What import/no-cycle doesn't see: a file that is fetched later and leads back here closes a circle as well. */
const circles = {
  create(context) {
    return {
      ImportExpression(node) {
        const { value } = node.source;
        const imported = typeof value === 'string' && value.startsWith('.') && findImported(context.filename, value);
        const way = imported && findWay(imported, context.filename);
        if (!way) return;
        const names = way.map((file) => relative('src', file)).join(' → ');
        context.report({ node, message: `It closes a circle of imports: ${names}.` });
      },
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

const hasWords = (node) => {
  if (node?.type === 'JSXExpressionContainer') return hasWords(node.expression);
  if (node?.type === 'ConditionalExpression') return hasWords(node.consequent) || hasWords(node.alternate);
  const texts = node?.type === 'TemplateLiteral' ? node.quasis.map(({ value }) => value.raw) : [node?.value];
  return texts.some((text) => typeof text === 'string' && /[a-z]/i.test(text));
};

/** What only a screen reader says is easily forgotten when texts are translated. */
const names = {
  create(context) {
    if (!roomPath(context.filename) || /\.test\./.test(basename(context.filename))) return {};
    return {
      JSXAttribute(node) {
        if (!/^(accessibilityLabel|aria-label|label)$/.test(node.name.name) || !hasWords(node.value)) return;
        context.report({ node, message: 'Take it from the tables of texts (src/localization/tables).' });
      },
    };
  },
};

export default { meta: { name: 'rooms' }, rules: { boundaries, circles, names, registrations } };
