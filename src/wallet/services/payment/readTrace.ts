import { doGet } from '@/core/services/http';
import type { Trace } from './openPayments';

/** The figure as the service has it now; undefined when it does not answer. */
export async function readTrace({ url, field }: Trace): Promise<number | undefined> {
  const { data } = await doGet(url);
  const figure = field.split('.').reduce<unknown>((part, name) => Object(part)[name], data);
  return figure === undefined ? undefined : Number(figure);
}
