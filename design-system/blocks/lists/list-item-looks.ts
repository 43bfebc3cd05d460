import type { ColorRole } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import type { TypographyName } from '../tokens/typography';

interface Look {
  titleTypography: TypographyName;
  titleLines: number;
  subtitleColor: ColorRole;
  gapBeforeTexts: number;
  gapBeforeSubtitle: number;
  gapBeforeRightItem: number;
  imageRadius: number;
}

export const listItemLooks = {
  food: {
    titleTypography: 'p3Regular',
    titleLines: 2,
    subtitleColor: 'textPrimary',
    gapBeforeTexts: DSGrid[16],
    gapBeforeSubtitle: DSGrid[4],
    gapBeforeRightItem: DSGrid[16],
    imageRadius: DSGrid[56],
  },
  community: {
    titleTypography: 'p2Regular',
    titleLines: 1,
    subtitleColor: 'textSecondary',
    gapBeforeTexts: DSGrid[12],
    gapBeforeSubtitle: DSGrid[2],
    gapBeforeRightItem: DSGrid[8],
    imageRadius: DSBorderRadius[8],
  },
} satisfies Record<string, Look>;

export type ListItemLook = keyof typeof listItemLooks;
