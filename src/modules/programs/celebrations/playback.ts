import type { ProgramLevel } from '~/domain/programs/program-levels';
import type { PlaybackDataType } from '~/domain/programs/program-types';
import type { PlaybackMeasure } from '~/services/reflections/endpoints';

/** One measure, and how it changed over the level. */
export interface PlaybackItem {
  title: string;
  delta: number;
  deltaDirection: PlaybackMeasure['target_direction'];
  /** Says where it went, in place of how far. */
  shouldShowTrend: boolean;
  startValue: number | null;
  endValue: number | null;
}

/** The score alone has numbers that members know. */
const showsTrend = (type: PlaybackDataType) => type !== 'DIET_SCORE';

/** What the level wants to play back, in its order, of what is known. */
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

/** A single point is no change. */
export function getChangeType(
  delta: number,
  deltaDirection: PlaybackItem['deltaDirection'],
): PlaybackChangeType {
  if (Math.abs(delta) <= 1) return 'neutral';
  return delta > 0 === (deltaDirection === 'INCREASE') ? 'improvement' : 'decline';
}
