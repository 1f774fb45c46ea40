/** Whether a record or a list holds anything: an empty one in place of a thing means that there is none. */
export const isFilled = <Value>(value: Value | undefined): value is Value & object =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;
