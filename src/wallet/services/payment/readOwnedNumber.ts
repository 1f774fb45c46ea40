import { doGet } from '@/core/services/http';
import type { OwnedNumber } from './openPayments';

/** The number as the service has it now, of a list the sum; undefined when it does not answer. */
export async function readOwnedNumber({ url, field }: OwnedNumber): Promise<number | undefined> {
  const { data } = await doGet<unknown>(url);
  if (!data) return undefined;
  const readIn = (record: unknown) =>
    Number(field.split('.').reduce((part, name) => Object(part)[name], record) ?? 0);
  return [data].flat().reduce<number>((sum, record) => sum + readIn(record), 0);
}
