import { doGet, saysHowItStands } from '@/core/services/http';
import type { OwnedNumber } from './openPayments';

type Join = (one: number, other: number) => number;

const add: Join = (one, other) => one + other;

/** Down the names; of a list that they do not enter by its length or a place, all rows together. */
function find(part: unknown, names: readonly string[], join: Join): unknown {
  const [name, ...rest] = names;
  if (name === undefined) return part;
  if (Array.isArray(part) && !(name in part)) {
    return part.reduce<number>((all, row) => join(all, toNumber(find(row, names, join))), 0);
  }
  return find(Object(part)[name], rest, join);
}

const toNumber = (found: unknown) =>
  Number(found ?? 0) || (typeof found === 'string' && Date.parse(found)) || 0;

/** The number as the service has it now, of several dates the last; undefined when it does not answer. */
export async function readOwnedNumber({
  url,
  field,
  isDate,
}: OwnedNumber): Promise<number | undefined> {
  const reply = await doGet(url);
  if (!saysHowItStands(reply)) return undefined;
  return toNumber(find(reply.data, field.split('.'), isDate ? Math.max : add));
}
