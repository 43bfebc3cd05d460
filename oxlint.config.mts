import { defineConfig, type OxlintOverride } from 'oxlint';

// A layer may import from the layers before it in this list, but not from those after it.
const layers = [
  'platform',
  'translations',
  'utils',
  'domain',
  'store/slices',
  'analytics',
  'notifications',
  'services',
  'store',
  'shared',
  'modules',
  'developer',
  'navigation',
];

const filesOf = (layer: string) => (layer === 'store' ? 'src/store/*' : `src/${layer}/**`);
const aliasesOf = (layer: string) => (layer === 'store' ? ['~/store/*'] : [`~/${layer}/**`]);

// Layers with one folder per feature. Relative imports must stay within the feature's folder.
const layersOfFolders = ['platform', 'services', 'shared', 'modules'];
const depths = [0, 1, 2, 3];

interface ForbiddenPath {
  name: string;
  importNames: string[];
  message: string;
}

/**
 * Returns the import rules for the files in `folder`. `depth` is the number of folders between these files
 * and the folder of their layer or feature. Relative imports must stay within that folder.
 */
function restrictedImports(
  forbidden: string[],
  folder: string,
  depth: number,
  paths: ForbiddenPath[] = [],
): OxlintOverride {
  return {
    files: [`${folder}/*.{ts,tsx}`],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            { name: 'react-native', importNames: ['Text'], message: 'Use DSText.' },
            {
              name: 'react-native',
              importNames: ['Pressable'],
              message: 'Use Touchable of design-system/base.',
            },
            {
              name: 'react-native',
              importNames: ['Alert'],
              message: 'Browsers don’t have it. Use ~/platform/dialogs.',
            },
            {
              name: 'react-native',
              importNames: ['InteractionManager'],
              message: 'It can stall. Use ~/platform/deferred-work.',
            },
            ...paths,
          ],
          patterns: [
            { group: forbidden, message: 'Imports go one way: see docs/architecture.md.' },
            {
              group: ['design-system/themed/**', '!design-system/themed/theme/**'],
              message: 'Screens can’t use this folder yet: see design-system/index.ts.',
            },
            {
              group: [`${'../'.repeat(depth + 1)}**`],
              message: 'Import files outside your own folder by ~/…',
            },
          ],
        },
      ],
    },
  };
}

const overrides = layers.flatMap((layer, place) => {
  const forbidden = layers.slice(place + 1).flatMap(aliasesOf);
  if (layer === 'modules') forbidden.push('~/modules/**');
  const ownFolder = filesOf(layer).replace(/\/\*+$/, '') + (layersOfFolders.includes(layer) ? '/*' : '');
  return (layer === 'store' ? [0] : depths).map((depth) =>
    restrictedImports(
      forbidden.length > 0 ? forbidden : ['~/nothing-comes-later'],
      ownFolder + '/*'.repeat(depth),
      depth,
    ),
  );
});

// When code continues after a wait, the member may be editing another meal or recipe. A plain `dispatch`
// would then change the wrong one.
const message = 'Use the `dispatch` of ~/shared/in-edit/in-edit: see docs/data.md.';
const plainDispatch: ForbiddenPath[] = [
  { name: '~/store/store', importNames: ['useAppDispatch'], message },
  { name: 'react-redux', importNames: ['useDispatch', 'useStore'], message },
];
const editors = [
  { folder: 'src/modules/meal-logging', depth: 0 },
  { folder: 'src/modules/core-loop/confirm', depth: 1 },
  { folder: 'src/modules/recipes/editor', depth: 1 },
].flatMap(({ folder, depth }) =>
  depths.map((below) =>
    restrictedImports(
      ['~/developer/**', '~/navigation/**', '~/modules/**'],
      folder + '/*'.repeat(below),
      depth + below,
      plainDispatch,
    ),
  ),
);

// In the backend, too, a folder may only import from those before it. The folders before `identity` can't
// import code that handles requests.
const backendLayers = ['tables', 'rules', 'kept', 'samples', 'identity', 'records', 'controls', 'routes'];
const servingRequests = ['own-entry', 'page', 'request', 'spelling'].map((name) => `**/${name}.ts`);
const backend = backendLayers.map((layer, place): OxlintOverride => {
  const later = backendLayers.slice(place + 1).map((name) => `**/${name}/**`);
  const group = place < backendLayers.indexOf('identity') ? [...later, ...servingRequests] : later;
  const message = 'Imports go one way: see docs/backend.md.';
  return {
    files: [`backend/${layer}/**`],
    excludeFiles: ['**/*.test.ts'],
    rules: { 'no-restricted-imports': ['error', { patterns: [{ group, message }] }] },
  };
});

const designSystem: OxlintOverride = {
  files: ['design-system/**'],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        patterns: [
          {
            group: [
              ...layers.filter((layer) => layer !== 'domain').flatMap(aliasesOf),
              // Exceptions: animated components need these modules, and can't all get them as props.
              '!~/platform/reduced-motion/**',
              '!~/platform/deferred-work',
            ],
            message:
              'The design system can only import rules from ~/domain. Pass it texts and settings as props.',
          },
        ],
      },
    ],
  },
};

/**
 * Forbids methods that the compiler and all browsers know, but the JavaScript engine of phones doesn't.
 * There, calling one fails.
 */
const unknownToPhones: OxlintOverride = {
  files: ['src/**/*.{ts,tsx}', 'design-system/**/*.{ts,tsx}'],
  excludeFiles: ['**/*.test.*', '**/*.web.*'],
  rules: {
    'no-restricted-properties': [
      'error',
      ...['toSorted', 'groupBy', 'fromAsync', 'isSubsetOf'].map((property) => ({
        property,
        message: 'Phones don’t have this method.',
      })),
    ],
  },
};

export default defineConfig({
  plugins: ['typescript', 'unicorn', 'oxc', 'import', 'react'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': ['error', { ignoreTypes: true }],
    'react/exhaustive-deps': 'error',
    'react/rules-of-hooks': 'error',
    'typescript/no-explicit-any': 'error',
    'no-console': 'error',
    'no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
  },
  overrides: [
    ...overrides,
    ...editors,
    designSystem,
    ...backend,
    unknownToPhones,
    { files: ['backend/**', 'scripts/**', 'e2e/**', 'test/**', 'bench/**'], rules: { 'no-console': 'off' } },
  ],
  ignorePatterns: ['dist*/**', 'android/**', 'node_modules/**', 'public/barcode-reader/zxing-reader.js'],
});
