// An import from an index file loads everything in the index. This Babel plugin replaces imports from the
// design system's index with imports from the files that define the names. It does the same for `date-fns`,
// which has one file per function.
const EXPORTS = /export \{([^}]+)\} from '([^']+)'/g;

/** Returns a map from each exported name to its original name and its file. */
function readIndex(index) {
  const sources = new Map();
  for (const [, names, file] of index.matchAll(EXPORTS)) {
    for (const entry of names.split(',').map((name) => name.trim())) {
      const [original, exported = original] = entry.split(' as ');
      sources.set(exported, { original, file: file.replace('./', 'design-system/') });
    }
  }
  return sources;
}

module.exports = function directImports({ types: t }, { index = '' }) {
  const sources = readIndex(index);

  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers, importKind } = path.node;
        if (source.value === 'date-fns') {
          path.replaceWithMultiple(
            specifiers.map((specifier) =>
              t.importDeclaration([specifier], t.stringLiteral(`date-fns/${specifier.imported.name}`)),
            ),
          );
          return;
        }
        if (source.value !== 'design-system') return;
        // If a name was added after the index was read, keeps the import as it is.
        if (!specifiers.every(({ imported }) => imported && sources.has(imported.name))) return;

        path.replaceWithMultiple(
          specifiers.map(({ local, imported }) => {
            const { original, file } = sources.get(imported.name);
            const specifier = t.importSpecifier(local, t.identifier(original));
            return { ...t.importDeclaration([specifier], t.stringLiteral(file)), importKind };
          }),
        );
      },
    },
  };
};
