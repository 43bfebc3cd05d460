import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';

// The bundler puts all modules that several lazy screens share into one file, which the page loads at its
// start. This file would contain most of the app. So this script cuts it into pieces, and each piece loads
// with the first screen that needs it.

/** The folder in which the bundler puts the scripts. */
export const SCRIPTS = '_expo/static/js/web';

/** The cost of a request, as the number of characters of code that could load instead. */
const COST_OF_REQUEST = 20_000;

const isCommon = (name) => name.startsWith('__common');
export const isEntry = (name) => name.startsWith('index-');
const isLoadedFirst = (name) => name.startsWith('__');

/** Returns the modules of a script, by id. */
function readModules(path) {
  const modules = new Map();
  const __d = (factory, id, links) => modules.set(id, { factory, id, links });
  vm.runInNewContext(readFileSync(path, 'utf8'), { __d, __r: () => undefined });
  return modules;
}

/**
 * Returns the ids of the modules that a module needs at once. Modules that it imports later have files of
 * their own.
 */
function linksOf({ links }) {
  const later = Object.keys(links?.paths ?? {}).map(Number);
  return Object.entries(links ?? {}).flatMap(([place, id]) =>
    place !== 'paths' && typeof id === 'number' && !later.includes(id) ? [id] : [],
  );
}

/** Returns the ids of all common modules that these modules need, directly or through other modules. */
function neededOf(modules, common) {
  const needed = new Set();
  const visit = (module) => {
    for (const id of linksOf(module)) {
      if (needed.has(id) || !common.has(id)) continue;
      needed.add(id);
      visit(common.get(id));
    }
  };
  modules.forEach(visit);
  return needed;
}

export const hashOf = (code) => createHash('md5').update(code).digest('hex');

const write = ({ factory, id, links }) => `__d(${factory},${id},${JSON.stringify(links)});`;

/**
 * Puts modules that the same screens need into one piece. Then merges small pieces into others where this
 * costs least.
 */
function cut(common, users) {
  const bySet = new Map();
  for (const module of common.values()) {
    const names = users.get(module.id) ?? [];
    if (names.length === 0) continue;
    const key = names.join();
    const piece = bySet.get(key) ?? { names: new Set(names), code: '' };
    piece.code += `${write(module)}\n`;
    bySet.set(key, piece);
  }

  const open = [...bySet.values()];
  const pieces = [];
  while (open.length > 0) {
    open.sort((a, b) => b.code.length - a.code.length);
    const smallest = open.pop();
    const [host] = open
      .map((piece) => ({ piece, cost: costOfJoining(piece, smallest) }))
      .sort((a, b) => a.cost - b.cost);
    if (!host || host.cost >= 0) {
      pieces.push(smallest);
      continue;
    }
    host.piece.names = host.piece.names.union(smallest.names);
    host.piece.code += smallest.code;
  }
  return pieces;
}

/**
 * Returns the cost of merging two pieces, in characters: the code that some screens load without needing it,
 * minus the requests that other screens save.
 */
function costOfJoining(one, other) {
  const both = one.names.intersection(other.names).size;
  const inVain = (one.names.size - both) * other.code.length + (other.names.size - both) * one.code.length;
  return inVain - both * COST_OF_REQUEST;
}

/**
 * Returns a short id for a script, to keep the page small: the first 8 characters of the hash in its name.
 */
const idOf = (name) => /([^-]{8})[^-]*$/.exec(name)[1];

/**
 * Returns a script for the page. It extends `__loadBundleAsync`, the bundler's function that loads the file of
 * a lazy `import()`: it then also loads the pieces of shared code that this file needs. As a module, the
 * script doesn't delay the page, because it runs after the HTML has been parsed.
 */
const loader = (pieces, needs) => `<script type="module">
  const pieces = ${JSON.stringify(pieces)};
  const needs = ${JSON.stringify(needs)};
  const idOf = ${idOf};
  const piecesOf = (path) => (needs[idOf(path)] ?? []).map((place) => '/${SCRIPTS}/shared-' + pieces[place] + '.js');
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set: (own) => { load = own; },
    get: () => load && ((path) => Promise.all([path, ...piecesOf(path)].map((one) => load(one))).then(([all]) => all)),
  });
</script>`;

export function shareCode(folder) {
  const scripts = join(folder, SCRIPTS);
  const names = readdirSync(scripts).filter((name) => name.endsWith('.js'));
  const commonName = names.find(isCommon);
  if (!commonName) return;

  const common = readModules(join(scripts, commonName));
  // The first file may import a shared module lazily, with `import()`. Such a module has no file of its own,
  // so it loads with the page.
  const kept = [...neededOf(readModules(join(scripts, names.find(isEntry))), common)].map((id) =>
    common.get(id),
  );
  kept.forEach(({ id }) => common.delete(id));

  const users = new Map();
  for (const name of names.filter((one) => !isEntry(one) && !isLoadedFirst(one))) {
    for (const id of neededOf(readModules(join(scripts, name)), common)) {
      users.set(id, [...(users.get(id) ?? []), name]);
    }
  }

  const pieces = [];
  const needs = {};
  for (const { names: screens, code } of cut(common, users)) {
    const hash = hashOf(code);
    writeFileSync(join(scripts, `shared-${hash}.js`), code);
    for (const name of screens) (needs[idOf(name)] ??= []).push(pieces.length);
    pieces.push(hash);
  }

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const commonTag = new RegExp(`<script src="[^"]*${commonName}"[^>]*></script>`);
  if (!commonTag.test(html)) throw new Error(`The page doesn't load ${commonName}: has the bundler changed?`);
  let tags = loader(pieces, needs);
  if (kept.length > 0) {
    const code = kept.map(write).join('\n');
    const name = `__kept-${hashOf(code)}.js`;
    writeFileSync(join(scripts, name), code);
    tags += `<script src="/${SCRIPTS}/${name}" defer></script>`;
  }
  writeFileSync(
    page,
    html.replace(commonTag, () => tags),
  );
  rmSync(join(scripts, commonName));
}
