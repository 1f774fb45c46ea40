import { isFilled } from './isFilled';

/** Its entries are counted, also those with nothing in them. */
const COUNTED = 'questionIdToResponseInfoObject';

const isThere = (value: unknown) =>
  typeof value !== 'object' || Array.isArray(value) || isFilled(value);

/**
 * The service may write null or an empty record for what it does not have. The app knows one word for that,
 * absent, so every answer passes here before anybody reads it. It changes the record itself, which is fresh
 * from the line. `name`: the member that the value stands under.
 */
export function withoutEmpties<Value>(value: Value, name?: string): Value {
  if (Array.isArray(value)) {
    return value.map((item) => withoutEmpties(item)).filter(isThere) as Value;
  }
  if (typeof value !== 'object' || value === null) return value;
  const record = value as Record<string, unknown>;
  for (const member in record) {
    record[member] = withoutEmpties(record[member], member);
    if (isThere(record[member])) continue;
    if (name === COUNTED) record[member] = {};
    else delete record[member];
  }
  return value;
}
