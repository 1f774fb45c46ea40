/** Passwords, one-time codes and tokens of every kind: `password`, `otp`, `gaToken`, `X-Access-Token` … */
const secret = /(password|otp|token)$/i;

const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  (Object.getPrototypeOf(value) === Object.prototype || Object.getPrototypeOf(value) === null);

/** A copy of the value without passwords, codes and tokens, for logs, analytics and advertisers. */
export function withoutSecrets<Value>(value: Value): Value;
export function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => withoutSecrets(item));
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !secret.test(name))
      .map(([name, member]) => [name, withoutSecrets(member)]),
  );
}
