import type { ProgramLevel } from '~/domain/programs/program-levels';
import type { PlaybackDataType } from '~/domain/programs/program-types';
import type { PlaybackMeasure } from '~/services/reflections/endpoints';

/** A measure, such as the diet score, and how it has changed. */
export interface PlaybackItem {
  title: string;
  delta: number;
  deltaDirection: PlaybackMeasure['target_direction'];
  /** If true, shows the direction of the change instead of the numbers. */
  shouldShowTrend: boolean;
  startValue: number | null;
  endValue: number | null;
}

/** Members only know the numbers of the diet score. For other measures, only the direction is shown. */
const showsTrend = (type: PlaybackDataType) => type !== 'DIET_SCORE';

/** Returns the measures in `wanted`, in the same order. Skips those without data. */
export const generatePlaybackComponentProps = (
  measures: PlaybackMeasure[] = [],
  wanted: ProgramLevel['playback'] = [],
): PlaybackItem[] =>
  wanted.flatMap(({ title, internalId }) => {
    const measure = measures.find(({ type }) => type === internalId);
    if (!measure || measure.delta == null) return [];
    return {
      title,
      delta: measure.delta,
      deltaDirection: measure.target_direction,
      shouldShowTrend: showsTrend(internalId),
      startValue: measure.start_value,
      endValue: measure.end_value,
    };
  });

export type PlaybackChangeType = 'improvement' | 'neutral' | 'decline';

/** A change of a single point counts as neutral. */
export function getChangeType(
  delta: number,
  deltaDirection: PlaybackItem['deltaDirection'],
): PlaybackChangeType {
  if (Math.abs(delta) <= 1) return 'neutral';
  return delta > 0 === (deltaDirection === 'INCREASE') ? 'improvement' : 'decline';
}
