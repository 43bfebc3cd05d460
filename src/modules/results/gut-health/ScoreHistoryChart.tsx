import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import { useGutTests } from '~/shared/results/use-testing-history';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';
import { getRoundedScore } from '~/utils/quantities';

import { monotonePath, type Point } from './monotone-path';

const HEIGHT = 250;
const MARGIN = { top: 32, left: 72, right: 64, bottom: 24 };
const LEVELS = [0, 25, 50, 75, 100];
/** Positions of the dots after the latest test, as fractions of the distance between two tests. */
const TRAILING_DOTS = [0.07, 0.13, 0.19, 0.25];
const ROOM_AFTER_LAST = 0.3;

/** A line chart with the gut scores of all tests, and a label on the test that is open. */
export function ScoreHistoryChart({ testingCycle }: { testingCycle: number }) {
  const tests = useGutTests();
  const selectedIndex = tests.findIndex(({ testing_cycle }) => testing_cycle === testingCycle);
  const [width, setWidth] = useState(0);

  const step = (width - MARGIN.left - MARGIN.right) / (tests.length - 1 + ROOM_AFTER_LAST);
  const xOf = (index: number) => MARGIN.left + index * step;
  const yOf = (score: number) => MARGIN.top + (1 - score / 100) * (HEIGHT - MARGIN.top - MARGIN.bottom);

  // With many tests, only some months are labelled, so that the labels don't overlap.
  const monthsApart = Math.max(1, Math.ceil(MONTH_WIDTH / step));
  const months = tests.map(({ tested_at }) => formatDateLocale(newDateWithArgs(tested_at), 'MMM yyyy'));
  // A test without a score keeps its month, but has no point.
  const points = tests.flatMap(({ results }, index) => {
    const score = results.microbiome?.score?.score;
    return score === undefined ? [] : [{ index, score, x: xOf(index), y: yOf(score) }];
  });
  const selected = points.find(({ index }) => index === selectedIndex);
  const last = points.at(-1);

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={points
        .map(({ index, score }) => `${months[index]}: ${getRoundedScore(score)}`)
        .join(', ')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.chart}
    >
      {width > 0 ? (
        <>
          <Svg width={width} height={HEIGHT} style={StyleSheet.absoluteFill} aria-hidden>
            {LEVELS.map((level) => (
              <Line
                key={level}
                x1={0}
                x2={width - MARGIN.right}
                y1={yOf(level)}
                y2={yOf(level)}
                stroke={DSColors.surfaceQuaternary}
                strokeLinecap="round"
              />
            ))}
            <ScoreLine points={points} bottom={yOf(0)} top={yOf(100)} />
            {last
              ? TRAILING_DOTS.map((way) => (
                  <Circle
                    key={way}
                    cx={xOf(last.index + way)}
                    cy={last.y}
                    r={3}
                    fill={getColor(last.score)}
                  />
                ))
              : null}
            {points.map(({ index, score, x, y }) =>
              index === selectedIndex ? (
                <Circle
                  key={index}
                  cx={x}
                  cy={y}
                  r={4}
                  fill="white"
                  stroke={getColor(score)}
                  strokeWidth={3}
                />
              ) : (
                <Circle
                  key={index}
                  cx={x}
                  cy={y}
                  r={5}
                  fill={getColor(score)}
                  stroke="white"
                  strokeWidth={2}
                />
              ),
            )}
          </Svg>
          {LEVELS.map((level) => (
            <DSText
              key={level}
              typography="p4Light"
              color="textTertiary"
              maxFontSizeMultiplier={1}
              style={[styles.label, { top: yOf(level) - LABEL_HEIGHT }]}
            >
              {level}
            </DSText>
          ))}
          {months.map((month, index) =>
            (index - selectedIndex) % monthsApart === 0 ? (
              <DSText
                key={index}
                typography="p4Light"
                color={index === selectedIndex ? 'textPrimary' : 'textTertiary'}
                textAlign="center"
                maxFontSizeMultiplier={1}
                style={[styles.label, styles.month, { left: xOf(index) - MONTH_WIDTH / 2 }]}
              >
                {month}
              </DSText>
            ) : null,
          )}
          {selected ? <CustomTooltipLabel {...selected} /> : null}
        </>
      ) : null}
    </View>
  );
}

interface ScoreLineProps {
  points: (Point & { score: number })[];
  bottom: number;
  top: number;
}

/** A line that has the colour of each score at the score's height. */
function ScoreLine({ points, bottom, top }: ScoreLineProps) {
  const stops = points.map(({ score }) => score).sort((one, other) => one - other);
  return (
    <>
      <Defs>
        <LinearGradient id={GRADIENT} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={bottom} y2={top}>
          {stops.map((score, index) => (
            <Stop key={index} offset={score / 100} stopColor={getColor(score)} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={monotonePath(points)} fill="none" stroke={`url(#${GRADIENT})`} strokeWidth={4} />
    </>
  );
}

const GRADIENT = 'gut-score-line';

function CustomTooltipLabel({ x, y, score }: Point & { score: number }) {
  const color = getColor(score);
  return (
    <View style={[styles.tooltip, { backgroundColor: color, left: x - TOOLTIP.width / 2, top: y - 50 }]}>
      <DSText typography="p3Light" maxFontSizeMultiplier={1}>
        <DSText typography="p3Regular" maxFontSizeMultiplier={1}>
          {`${getRoundedScore(score)} `}
        </DSText>
        {t(
          `results-playback.microbiome-report.bacteria-insights.rating-label.${calculateFeedbackType(score)}`,
        )}
      </DSText>
    </View>
  );
}

/** Returns the colour for the exact score. The label beside it uses the rounded score. */
export function getColor(score: number): string {
  if (score < 25) return DSColors.scoresBad;
  if (score < 50) return DSColors.scoresPoor;
  return score < 75 ? DSColors.scoresGood : DSColors.scoresExcellent;
}

const LABEL_HEIGHT = 14;
const MONTH_WIDTH = 72;
const TOOLTIP = { width: 105, height: 38 };

const styles = StyleSheet.create({
  chart: { height: HEIGHT },
  label: { fontSize: 10, lineHeight: 12, position: 'absolute' },
  month: { bottom: 0, width: MONTH_WIDTH },
  tooltip: {
    ...TOOLTIP,
    alignItems: 'center',
    borderRadius: DSBorderRadius[8],
    justifyContent: 'center',
    paddingHorizontal: DSGrid[12],
    position: 'absolute',
  },
});
