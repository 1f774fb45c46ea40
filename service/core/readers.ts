import { invalidRequest } from './answers';
import type { By, Photo } from './records';

/** Turns a value that a client sent into one that the rules can trust, or ends the call. */
export type Reader<T> = (value: unknown, name: string) => T;
export type Shape = Record<string, Reader<unknown>>;
export type Read<S extends Shape> = { [K in keyof S]: ReturnType<S[K]> };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const readAll = <S extends Shape>(shape: S, sent: Record<string, unknown>): Read<S> =>
  Object.fromEntries(
    Object.entries(shape).map(([name, reader]) => [name, reader(sent[name], name)]),
  ) as Read<S>;

const matching =
  (pattern: RegExp): Reader<string> =>
  (value, name) => {
    const text = typeof value === 'number' ? String(value) : value;
    if (typeof text !== 'string' || !pattern.test(text)) throw invalidRequest(name);
    return text;
  };

/** Any text in which there is something to see, up to 2000 characters. Some letters have no shape. */
export const text = matching(/^(?=[^]*[^\s\p{Cc}\p{Cf}\p{DI}\u2800])[^]{1,2000}$/u);
export const id = matching(/^[0-9a-f]{24}$/);
export const email = matching(/^[^\s@]{1,100}@[^\s@]{1,100}\.[^\s@]{1,50}$/);
export const date = matching(/^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}(\.\d+)?Z$/);

/** An Indian mobile number. A leading 0 is only a way of dialling, so it goes. */
export const mobileNumber: Reader<string> = (value, name) =>
  matching(/^0?[6-9]\d{9}$/)(value, name).replace(/^0/, '');

const toNumber = (value: unknown) =>
  typeof value === 'string' && value.trim() !== '' ? Number(value) : value;

export const whole =
  (least: number, most: number): Reader<number> =>
  (value, name) => {
    const number = toNumber(value);
    if (typeof number !== 'number' || !Number.isInteger(number)) throw invalidRequest(name);
    if (number < least || number > most) throw invalidRequest(name);
    return number;
  };

/** Rupees, with at most two decimals. */
export const rupees: Reader<number> = (value, name) => {
  const number = toNumber(value);
  if (typeof number !== 'number' || !(number >= 0 && number < 1e9)) throw invalidRequest(name);
  if (Math.abs(number * 100 - Math.round(number * 100)) > 1e-6) throw invalidRequest(name);
  return number;
};

export const flag: Reader<boolean> = (value) => value === true || value === 'true';

export const oneOf =
  <T extends string>(...allowed: T[]): Reader<T> =>
  (value, name) => {
    const found = allowed.find((one) => one === value);
    if (found === undefined) throw invalidRequest(name);
    return found;
  };

export const optional =
  <T>(reader: Reader<T>): Reader<T | undefined> =>
  (value, name) =>
    value === undefined || value === null || value === '' ? undefined : reader(value, name);

export const withDefault =
  <T>(reader: Reader<T>, usual: T): Reader<T> =>
  (value, name) =>
    optional(reader)(value, name) ?? usual;

export const record =
  <S extends Shape>(shape: S): Reader<Read<S>> =>
  (value, name) => {
    if (!isRecord(value)) throw invalidRequest(name);
    return readAll(shape, value);
  };

export const list =
  <T>(reader: Reader<T>, most = 500): Reader<T[]> =>
  (value, name) => {
    if (!Array.isArray(value) || value.length > most) throw invalidRequest(name);
    return value.map((item) => reader(item, name));
  };

/** Taken as it comes, for values that the service only looks into or hands back. */
export const anything: Reader<unknown> = (value) => value;

export const by: Reader<By> = record({ userId: id, userName: text });
const textOrNothing: Reader<string> = (value) => (typeof value === 'string' ? value : '');
export const photo: Reader<Photo> = record({ imageId: textOrNothing, imageUrl: textOrNothing });
