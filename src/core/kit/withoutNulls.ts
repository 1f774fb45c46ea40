/**
 * The service may write null for what it does not have. The app knows one word for that, absent, so every
 * answer passes here before anybody reads it. It changes the record itself, which is fresh from the line.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    return value.filter((item) => item !== null).map(withoutNulls) as Value;
  }
  if (typeof value !== 'object' || value === null) return value;
  const record = value as Record<string, unknown>;
  for (const name in record) {
    if (record[name] === null) delete record[name];
    else record[name] = withoutNulls(record[name]);
  }
  return value;
}
