/**
 * Writes all font files: `assets/fonts/NAME.ttf` for the phone, `public/fonts/NAME.woff2` and
 * `public/fonts/fonts.css` for the browser. Run it after changing the table: node assets/fonts/build-fonts.mts
 */
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';
import { decompress } from 'wawoff2';

import { fontNames, type FontName } from '../../design-system/fonts.ts';

const cuts: Record<FontName, { family: 'newsreader' | 'hanken-grotesk'; cut: string }> = {
  'Nantes-Book': { family: 'newsreader', cut: '400-normal' },
  'Nantes-BookItalic': { family: 'newsreader', cut: '400-italic' },
  'LotaGrotesqueAlt1-Light': { family: 'hanken-grotesk', cut: '400-normal' },
  'LotaGrotesqueAlt1-LightIt': { family: 'hanken-grotesk', cut: '400-italic' },
  'LotaGrotesqueAlt1-Regular': { family: 'hanken-grotesk', cut: '500-normal' },
  'LotaGrotesqueAlt1-RegularIt': { family: 'hanken-grotesk', cut: '500-italic' },
  'LotaGrotesqueAlt1-SemiBold': { family: 'hanken-grotesk', cut: '700-normal' },
  'LotaGrotesqueAlt1-SemiBoldIt': { family: 'hanken-grotesk', cut: '700-italic' },
};

const root = join(import.meta.dirname, '../..');

const faces: string[] = [];
for (const name of fontNames) {
  const { family, cut } = cuts[name];
  const source = join(root, `node_modules/@fontsource/${family}/files/${family}-latin-${cut}.woff2`);
  copyFileSync(source, join(root, `public/fonts/${name}.woff2`));
  writeFileSync(join(root, `assets/fonts/${name}.ttf`), await decompress(readFileSync(source)));
  faces.push(
    `@font-face { font-family: '${name}'; src: url('${name}.woff2') format('woff2'); font-display: swap }\n`,
  );
}

// For browsers without emoji. Browsers that have their own never load these files.
const emojiPackage = join(root, 'node_modules/@infolektuell/noto-color-emoji');
const installed = ['Apple Color Emoji', 'Segoe UI Emoji', 'Noto Color Emoji'].map(
  (name) => `local('${name}')`,
);
const packageFaces = readFileSync(join(emojiPackage, 'index.css'), 'utf8');
// The emoji font also contains digits and arrows. They should look like the other text, so they are left out.
const isEmoji = (range: string) => {
  const [first = ''] = range.replace('U+', '').split('-');
  return /\p{Emoji_Presentation}|\u200d|\ufe0f/u.test(String.fromCodePoint(Number.parseInt(first, 16)));
};
for (const [, file, ranges = ''] of packageFaces.matchAll(
  /files\/(\d+\.woff2)[^}]*unicode-range: ([^;]+);/g,
)) {
  copyFileSync(join(emojiPackage, `files/${file}`), join(root, `public/fonts/Emoji-${file}`));
  const range = ranges.split(', ').filter(isEmoji).join(', ');
  const sources = [...installed, `url('Emoji-${file}') format('woff2')`].join(', ');
  faces.push(
    `@font-face { font-family: 'Emoji'; src: ${sources}; font-display: swap; unicode-range: ${range} }\n`,
  );
}

for (const family of ['newsreader', 'hanken-grotesk']) {
  copyFileSync(
    join(root, `node_modules/@fontsource/${family}/LICENSE`),
    join(root, `assets/fonts/LICENCE-${family}.txt`),
  );
}

copyFileSync(join(emojiPackage, 'LICENSE'), join(root, 'assets/fonts/LICENCE-noto-color-emoji.txt'));

const styles = join(root, 'public/fonts/fonts.css');
const content = [
  '/* Written by assets/fonts/build-fonts.mts. */\n',
  '/* Weight and slant come from the file alone. */\nhtml { font-synthesis: none }\n',
  ...faces,
].join('\n');
writeFileSync(styles, await format(content, { ...(await resolveConfig(styles)), filepath: styles }));
