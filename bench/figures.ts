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

export const isMissed = ({ value, goal = Infinity }: Figure) => !(value <= goal);

const show = (value: number) => (Number.isInteger(value) ? String(value) : value.toFixed(value < 20 ? 2 : 0));

export function printFigures(title: string, figures: Figure[]) {
  console.log(`\n${title}`);
  for (const figure of figures) {
    const { name, value, goal, unit, parts } = figure;
    const measured = unit === 'ms' ? `${value.toFixed(0)} ms` : show(value);
    const notes = [
      goal === undefined ? '' : `at most ${goal}`,
      parts ? `(${parts.map(show).join(' to ')})` : '',
      isMissed(figure) ? 'TOO HIGH' : '',
    ];
    console.log(`  ${name.padEnd(36)}${measured.padStart(8)}   ${notes.filter(Boolean).join('  ')}`);
  }
}
