import { View } from 'react-native';

import { UPFClassification } from '~/domain/meal/upf-classification';

import {
  getIndicatorSizeConfig,
  PROCESSING_CLASSIFICATIONS_WITH_RISK,
  PROCESSING_RISK_SCORE_COLORS,
} from './processing-risk';
import { ProcessingRiskTriangleIndicator } from './ProcessingRiskTriangleIndicator';

interface Props {
  upfClassification: UPFClassification;
  /** If true, the indicator is a little larger. */
  isMeal?: boolean;
}

export function ProcessingRiskIndicator({ upfClassification, isMeal = false }: Props) {
  if (upfClassification === UPFClassification.NOT_AVAILABLE) return null;
  const color = PROCESSING_RISK_SCORE_COLORS[upfClassification];
  const size = getIndicatorSizeConfig(upfClassification, isMeal);
  return PROCESSING_CLASSIFICATIONS_WITH_RISK.includes(upfClassification) ? (
    <ProcessingRiskTriangleIndicator color={color} {...size} />
  ) : (
    <View style={[size, { backgroundColor: color, borderRadius: size.width / 2 }]} />
  );
}
