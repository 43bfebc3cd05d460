/**
 * Writes the icon data from `icon-table.mts`: node design-system/icons/build-icons.mts
 *
 * With `--sheet FILE`, also writes a page that shows every icon with its name.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import svgpath from 'svgpath';

import { DSColors } from '../blocks/tokens/colors.ts';
import { draw, type Drawing, type Shape } from './drawing.mts';
import type { IconDrawing, IconShape } from './icon-drawing.ts';
import { iconTable } from './icon-table.mts';

/** Icons of the first screens and the common controls. They are part of the app's first download. */
const firstNames = new Set(
  `Home Heart Steps ProfileSimple AppleSimple PlantsPerWeek GraphIncrease Community
  ArrowDownSmallCentreAligned ArrowUpSmallCentreAligned ArrowLeftSmallCentreAligned ArrowRightSmallCentreAligned
  ArrowRightSmallRightAligned BigArrowLeft BigArrowRight CloseSmall Tick TickThick Plus Minus Info Warning Search
  Camera Loading Ellipsis MenuVDotsCentre Bell GlassFood Email LockSquare Eye EyeOff GoogleLogo FlashFilled`.split(
    /\s+/,
  ),
);

/**
 * Icons that can be shown filled. Their `line` shapes never are. All other icons become a single path if
 * possible.
 */
const shownFilled = new Set(
  'Home Heart Steps ProfileSimple AppleSimple PlantsPerWeek GraphIncrease Community Star'.split(' '),
);

const fixedPaints: Partial<Record<Shape['paint'], Partial<IconShape>>> = {
  solid: { fill: 'currentColor', stroke: 'none', fillRule: 'evenodd' },
  badge: { fill: DSColors.secondaryBrandDefault, stroke: 'none' },
  white: { fill: DSColors.surfacePrimary, stroke: 'none' },
};

const compact = (path: string) =>
  svgpath(path).rel().round(2).toString().replace(/^m/, 'M').replace(/\b0\./g, '.');

/** Merges neighbouring shapes with the same paint. If a single plain path is left, returns only this path. */
function encode(name: string, drawing: Drawing): IconDrawing {
  const shapes: IconShape[] = [];
  // Draws lines last, so that a filled outline doesn't hide them.
  const ordered = shownFilled.has(name)
    ? drawing.toSorted((one, other) => Number(one.paint === 'line') - Number(other.paint === 'line'))
    : drawing;
  for (const { path, paint, width } of ordered) {
    const own = fixedPaints[paint] ?? {
      ...(paint === 'line' && (width || shownFilled.has(name)) ? { fill: 'none' } : {}),
      ...(width ? { strokeWidth: width } : {}),
    };
    const last = shapes.at(-1);
    const { d: lastPath = '', ...lastOwn } = last ?? {};
    if (last && JSON.stringify(lastOwn) === JSON.stringify(own)) last.d = lastPath + compact(path);
    else shapes.push({ d: compact(path), ...own });
  }
  const [only, ...others] = shapes;
  return only && others.length === 0 && Object.keys(only).length === 1 ? only.d : shapes;
}

const icons = Object.entries(iconTable).map(([name, source]) => [name, encode(name, draw(source))] as const);

const seen = new Map<string, string>();
for (const [name, drawing] of icons) {
  const data = JSON.stringify(drawing);
  const twin = seen.get(data);
  if (twin) throw new Error(`${name} is drawn like ${twin}`);
  seen.set(data, name);
}

const table = (isFirst: boolean) => {
  const entries = icons.filter(([name]) => firstNames.has(name) === isFirst);
  return `{\n${entries.map(([name, drawing]) => `  ${name}: ${literal(drawing)},\n`).join('')}}`;
};
const literal = (drawing: IconDrawing) =>
  JSON.stringify(drawing)
    .replace(/"(\w+)":/g, '$1:')
    .replaceAll('"', "'");

const heading =
  "// Written by build-icons.mts from icon-table.mts.\nimport type { IconDrawing } from './icon-drawing';\n";
writeFileSync(
  join(import.meta.dirname, 'first-icons.generated.ts'),
  `${heading}
export type IconName =
${icons.map(([name]) => `  | '${name}'`).join('\n')};

export const iconNames =
  '${icons.map(([name]) => name).join(' ')}'.split(' ') as IconName[];

export const firstIcons: Partial<Record<IconName, IconDrawing>> = ${table(true)};
`,
);
writeFileSync(
  join(import.meta.dirname, 'later-icons.generated.ts'),
  `${heading}import type { IconName } from './first-icons.generated';

export const laterIcons: Partial<Record<IconName, IconDrawing>> = ${table(false)};
`,
);

const sheetFile = process.argv[process.argv.indexOf('--sheet') + 1];
if (process.argv.includes('--sheet') && sheetFile) writeSheet(sheetFile);

function writeSheet(file: string) {
  const shapeMarkup = (shape: IconShape) =>
    `<path ${Object.entries(shape)
      .map(([key, value]) => `${key.replace(/[A-Z]/, (letter) => `-${letter.toLowerCase()}`)}="${value}"`)
      .join(' ')}/>`;
  const figures = icons.map(([name, drawing]) => {
    const shapes = typeof drawing === 'string' ? [{ d: drawing }] : drawing;
    return `<figure><svg viewBox="0 0 24 24">${shapes.map(shapeMarkup).join('')}</svg>${name}</figure>`;
  });
  writeFileSync(
    file,
    `<style>
      body { margin: 8px; font: 9px sans-serif }
      figure { display: inline-block; width: 74px; margin: 3px 1px; text-align: center; vertical-align: top; overflow-wrap: anywhere }
      svg { display: block; width: 48px; margin: 0 auto 2px; overflow: visible; fill: none; stroke: currentColor; stroke-width: 1.5; stroke-linecap: round; stroke-linejoin: round }
    </style>${figures.join('')}`,
  );
}
