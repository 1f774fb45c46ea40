import { doGet } from '@/core/services/http';
import type { OwnedNumber } from './openPayments';

/** Down the names; of a list that they do not enter by its length or a place, all rows together. */
function find(part: unknown, names: readonly string[]): unknown {
  const [name, ...rest] = names;
  if (name === undefined) return part;
  if (Array.isArray(part) && !(name in part)) {
    return part.reduce<number>((sum, row) => sum + toNumber(find(row, names)), 0);
  }
  return find(Object(part)[name], rest);
}

const toNumber = (found: unknown) =>
  Number(found ?? 0) || (typeof found === 'string' && Date.parse(found)) || 0;

/** The number as the service has it now; undefined when it does not answer. */
export async function readOwnedNumber({ url, field }: OwnedNumber): Promise<number | undefined> {
  const { data } = await doGet(url);
  return data ? toNumber(find(data, field.split('.'))) : undefined;
}
