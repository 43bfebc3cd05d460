import { settings } from '~/platform/settings';

export const BRISTOL_POOP_TYPE_ICON_NAMES = [
  'BristolPoopType1',
  'BristolPoopType2',
  'BristolPoopType3',
  'BristolPoopType4',
  'BristolPoopType5',
  'BristolPoopType6',
  'BristolPoopType7',
] as const;
type BristolPoopType = (typeof BRISTOL_POOP_TYPE_ICON_NAMES)[number];

const FIRST_UPLOAD = 1725092986;

/** URLs of pictures of the seven types on the Bristol stool scale. */
export const BRISTOL_POOP_TYPE_URIS = Object.fromEntries(
  BRISTOL_POOP_TYPE_ICON_NAMES.map((name, index) => [
    name,
    `${settings.cmsHost}/assets/10000/${FIRST_UPLOAD + index}-bristol_poop_${index + 1}.svg`,
  ]),
) as Record<BristolPoopType, string>;

export const isBristolPoopType = (name: string): name is BristolPoopType => name in BRISTOL_POOP_TYPE_URIS;
