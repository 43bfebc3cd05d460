/** Something measured, with the most that it may be. */
export interface Figure {
  name: string;
  value: number;
  /** None where it is only good to know. */
  goal?: number;
  unit?: 'ms';
  /** What a ratio was made of. */
  parts?: [own: number, least: number];
}

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

export function ratio(name: string, own: number, least: number, goal: number): Figure {
  return { name, value: own / least, goal, parts: [own, least] };
}

/** Goals in milliseconds grow with the machine's slowness; ratios have it in them already. */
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
