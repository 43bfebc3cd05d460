/** A measured value, and the maximum that it should have. */
export interface Figure {
  name: string;
  value: number;
  /** Missing if the value is only for information. */
  goal?: number;
  unit?: 'ms';
  /** The two values from which a ratio was calculated. */
  parts?: [own: number, least: number];
}

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

export function ratio(name: string, own: number, least: number, goal: number): Figure {
  return { name, value: own / least, goal, parts: [own, least] };
}

/**
 * Returns the goal for this machine. A goal in milliseconds is higher on a slow machine. A ratio needs no
 * change, because both of its values are slower there.
 */
const goalFor = ({ goal = Infinity, unit }: Figure, slowness: number) =>
  unit === 'ms' ? goal * slowness : goal;

export const isMissed = (figure: Figure, slowness: number) => !(figure.value <= goalFor(figure, slowness));

const show = (value: number) => (Number.isInteger(value) ? String(value) : value.toFixed(value < 20 ? 2 : 0));

export function printFigures(title: string, figures: Figure[], slowness: number) {
  console.log(
    `\n${title}${slowness > 1 ? ` (the machine is ${slowness.toFixed(1)} times slower than a quiet one)` : ''}`,
  );
  for (const figure of figures) {
    const { name, value, goal, unit, parts } = figure;
    const measured = unit === 'ms' ? `${value.toFixed(0)} ms` : show(value);
    const notes = [
      goal === undefined ? '' : `at most ${goal}`,
      parts ? `(${parts.map(show).join(' to ')})` : '',
      isMissed(figure, slowness) ? 'TOO HIGH' : '',
    ];
    console.log(`  ${name.padEnd(36)}${measured.padStart(8)}   ${notes.filter(Boolean).join('  ')}`);
  }
}
