const FRAME = 1000 / 60;

/** The value that the given share of all values does not exceed. */
const quantile = (values: readonly number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.max(0, Math.ceil(values.length * share) - 1)] ?? NaN;

export const median = (values: readonly number[]) => quantile(values, 0.5);

/** 95 of 100 take no longer. */
export const inFrames = (times: readonly number[]) => quantile(times, 0.95) / FRAME;

type Row = {
  name: string;
  unit?: string;
  app: number;
  blank?: number;
  /** The highest figure that is good enough, or how many times the blank page's. */
  target: number | { timesBlank: number };
};

const number = (value: number | undefined) =>
  value === undefined ? '' : value.toFixed(value < 20 && !Number.isInteger(value) ? 1 : 0);

function toCells({ name, unit = '', app, blank, target }: Row): string[] {
  const isRatio = typeof target === 'object';
  const limit = isRatio ? target.timesBlank * (blank ?? NaN) : target;
  return [
    `${name}${unit && `, ${unit}`}`,
    number(app),
    number(blank),
    isRatio ? `${target.timesBlank} × blank` : `${target}`,
    app <= limit ? 'met' : blank ? `missed: ${(app / blank).toFixed(1)} × blank` : 'missed',
  ];
}

export function printReport(rows: readonly Row[]): void {
  const widths = [44, 8, 8, 14];
  const header = ['', 'app', 'blank', 'target', ''];
  for (const cells of [header, ...rows.map(toCells)]) {
    const [name, ...figures] = cells.map((cell, at) =>
      at === 0 ? cell.padEnd(widths[0]) : cell.padStart(widths[at] ?? 0),
    );
    console.log([name, ...figures.slice(0, -1)].join(''), '', figures.at(-1));
  }
}
