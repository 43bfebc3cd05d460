import type { IconName } from '../icon/DSIcon';

export type ScoreConfidence = 'high' | 'medium' | 'low';

const icons: Record<string, IconName | undefined> = { high: 'Tier1', medium: 'Tier2', low: 'Tier3' };

export const getScoreConfidenceIconName = (confidence?: string | null) =>
  confidence ? icons[confidence] : undefined;
