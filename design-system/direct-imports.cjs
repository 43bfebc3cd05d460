// An index costs a screen all that it names, though the screen draws but a part. This Babel plugin turns an
// import from the design system's index into one from the files that define the names, and does the same for
// the date library, which has a file for each function.
const EXPORTS = /export \{([^}]+)\} from '([^']+)'/g;

/** From each name that the index offers to its own name in its own file. */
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
        // A name that is new since the index was read is left to the index.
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
