import { DSBorderRadius, DSColorPalette, DSColors, DSImage } from 'design-system';

import { settings } from '~/platform/settings';

import type { MeasureType } from './advice-rules';

const { cream, lime, pink, purple } = DSColorPalette.decorative;

const score = { file: '1703084305-improve-kiv-score.png', backgroundColor: DSColors.surfaceSecondary };

const pictures: Record<MeasureType, { file: string; backgroundColor: string }> = {
  KIV_SCORE: score,
  DIET_SCORE: score,
  PLANT: { file: '1684511774-advice_plants.png', backgroundColor: purple[400] },
  UPF: { file: '1686645515-advice_upf.png', backgroundColor: cream[400] },
  FIBRE: { file: '1684511836-advice_fibre.png', backgroundColor: lime[300] },
  PROTEIN: { file: '1688560076-protein_widget.png', backgroundColor: cream[400] },
  LOWER_QUALITY_FAT: { file: '1695293068-advice-lower-quality-fats.png', backgroundColor: pink[200] },
  EATING_WINDOW: { file: '1699631833-advice-eating-window.png', backgroundColor: cream[400] },
};

/** The picture of a measure. */
export function AdviceImage({ type, side }: { type: MeasureType; side: number }) {
  const { file, backgroundColor } = pictures[type];
  return (
    <DSImage
      source={{ uri: `${settings.cmsHost}/assets/10000/${file}` }}
      style={{ backgroundColor, borderRadius: DSBorderRadius[8], height: side, width: side }}
    />
  );
}
