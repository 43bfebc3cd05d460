/**
 * Lays down every font file: `assets/fonts/NAME.ttf` for the phone, `public/fonts/NAME.woff2` and
 * `public/fonts/fonts.css` for the browser. Run it after changing the table: node assets/fonts/build-fonts.mts
 */
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { convert } from 'fontverter';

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
  writeFileSync(join(root, `assets/fonts/${name}.ttf`), await convert(readFileSync(source), 'truetype'));
  faces.push(
    `@font-face {\n  font-family: '${name}';\n  src: url('${name}.woff2') format('woff2');\n  font-display: swap;\n}\n`,
  );
}

for (const family of ['newsreader', 'hanken-grotesk']) {
  copyFileSync(
    join(root, `node_modules/@fontsource/${family}/LICENSE`),
    join(root, `assets/fonts/LICENCE-${family}.txt`),
  );
}

writeFileSync(
  join(root, 'public/fonts/fonts.css'),
  [
    '/* Written by assets/fonts/build-fonts.mts. */\n',
    '/* Weight and slant come from the file alone. */\nhtml {\n  font-synthesis: none;\n}\n',
    ...faces,
  ].join('\n'),
);
