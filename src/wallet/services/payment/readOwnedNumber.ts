import { doGet } from '@/core/services/http';
import type { OwnedNumber } from './openPayments';

/** The number as the service has it now; undefined when it does not answer. */
export async function readOwnedNumber({ url, field }: OwnedNumber): Promise<number | undefined> {
  const { data } = await doGet(url);
  if (!data) return undefined;
  const found = field.split('.').reduce<unknown>((part, name) => Object(part)[name], data);
  return Number(found ?? 0);
}
