import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';

// The bundler puts every module that two lazy screens share into one file, and the page loads that file at its start:
// the whole app, in the end. Here the file is cut into pieces, each of which comes with the first screen that needs it.

const SCRIPTS = '_expo/static/js/web';

/** A piece smaller than this joins one that all its screens load anyway. */
const WORTH_A_REQUEST = 20_000;

const isCommon = (name) => name.startsWith('__common');
const isEntry = (name) => name.startsWith('index-');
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

const hashOf = (code) => createHash('md5').update(code).digest('hex');

const write = ({ factory, id, links }) => `__d(${factory},${id},${JSON.stringify(links)});`;

/** Puts together what the same screens need. Small pieces go to larger ones, or all into one. */
function cut(common, users) {
  const pieces = new Map();
  for (const module of common.values()) {
    const names = users.get(module.id) ?? [];
    if (names.length === 0) continue;
    const key = names.join();
    const piece = pieces.get(key) ?? { names: new Set(names), code: '' };
    piece.code += `${write(module)}\n`;
    pieces.set(key, piece);
  }
  const bySize = [...pieces.values()].sort((a, b) => b.code.length - a.code.length);
  const kept = bySize.filter(({ code }) => code.length >= WORTH_A_REQUEST);
  const crumbs = { names: new Set(), code: '' };
  for (const piece of bySize.slice(kept.length)) {
    const isWithin = ({ names }) => [...piece.names].every((name) => names.has(name));
    const host = kept.findLast(isWithin) ?? crumbs;
    host.code += piece.code;
    if (host === crumbs) crumbs.names = crumbs.names.union(piece.names);
  }
  return crumbs.code ? [...kept, crumbs] : kept;
}

/** The page's loader, taught which pieces belong to which file. */
const loader = (needs) => `<script>(() => {
  const needs = ${JSON.stringify(needs)};
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set: (own) => { load = own; },
    get: () => load && ((path) => Promise.all([path, ...(needs[path] ?? [])].map((one) => load(one))).then(([all]) => all)),
  });
})();</script>`;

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

  const needs = {};
  for (const { names: screens, code } of cut(common, users)) {
    const address = `/${SCRIPTS}/shared-${hashOf(code)}.js`;
    writeFileSync(join(folder, address), code);
    for (const name of screens) (needs[`/${SCRIPTS}/${name}`] ??= []).push(address);
  }

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const commonTag = new RegExp(`<script src="[^"]*${commonName}"[^>]*></script>`);
  if (!commonTag.test(html)) throw new Error(`The page doesn't load ${commonName}: has the bundler changed?`);
  let tags = loader(needs);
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
