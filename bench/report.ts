/** The value that the given share of all values does not exceed. */
const quantile = (values: readonly number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.max(0, Math.ceil(values.length * share) - 1)] ?? NaN;

export const median = (values: readonly number[]) => quantile(values, 0.5);

/** 95 of 100 take no longer. */
export const nearlyAll = (values: readonly number[]) => quantile(values, 0.95);

type Row = {
  name: string;
  unit?: string;
  app: number;
  blank?: number;
  /** The highest figure that is good enough, or how many times the blank page's. */
  target: number | { timesBlank: number };
};

const show = (value: number) => value.toFixed(value < 20 && !Number.isInteger(value) ? 1 : 0);

function toCells({ name, unit = '', app, blank, target }: Row): string[] {
  const isRatio = typeof target === 'object';
  const limit = isRatio ? target.timesBlank * (blank ?? NaN) : target;
  const ratio = blank ? `${(app / blank).toFixed(2)} × blank` : '';
  return [
    name,
    unit,
    show(app),
    blank === undefined ? '' : show(blank),
    isRatio ? ratio : '',
    isRatio ? `${target.timesBlank} × blank` : show(target),
    app <= limit ? 'met' : 'MISSED',
  ];
}

const widths = [36, 4, 8, 8, 15, 15, 9];

export function printReport(rows: readonly Row[]): void {
  for (const cells of [['', '', 'app', 'blank', '', 'at most', ''], ...rows.map(toCells)]) {
    const line = cells.map((cell, at) =>
      at < 2 ? cell.padEnd(widths[at]) : cell.padStart(widths[at]),
    );
    console.log(line.join('').trimEnd());
  }
}
