import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';

// The bundler puts every module that two lazy screens share into one file, and the page loads that file at its start:
// the whole app, in the end. Here the file is cut into pieces, each of which comes with the first screen that needs it.

/** Where the bundler puts them. */
export const SCRIPTS = '_expo/static/js/web';

/** What a request costs, told in letters of code that could come in its place. */
const COST_OF_REQUEST = 20_000;

const isCommon = (name) => name.startsWith('__common');
export const isEntry = (name) => name.startsWith('index-');
const isLoadedFirst = (name) => name.startsWith('__');

/** The modules of a script by their ids. */
function readModules(path) {
  const modules = new Map();
  const __d = (factory, id, links) => modules.set(id, { factory, id, links });
  vm.runInNewContext(readFileSync(path, 'utf8'), { __d, __r: () => undefined });
  return modules;
}

/** What a module needs at once; what it imports later has files of its own. */
function linksOf({ links }) {
  const later = Object.keys(links?.paths ?? {}).map(Number);
  return Object.entries(links ?? {}).flatMap(([place, id]) =>
    place !== 'paths' && typeof id === 'number' && !later.includes(id) ? [id] : [],
  );
}

/** All common modules that these modules need, directly or through one another. */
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

/** Puts together what the same screens need, then the small pieces where it costs least. */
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

/** What some screens then load in vain, less the requests that others spare. */
function costOfJoining(one, other) {
  const both = one.names.intersection(other.names).size;
  const inVain = (one.names.size - both) * other.code.length + (other.names.size - both) * one.code.length;
  return inVain - both * COST_OF_REQUEST;
}

/** What a script is known by in the page, which should stay short: the start of the hash in its name. */
const idOf = (name) => /([^-]{8})[^-]*$/.exec(name)[1];

/** The page's loader, taught which pieces belong to which file. As a module it runs once the page shows. */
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
  // What the first file imports later has no file of its own when others share it, so it stays with the page.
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
