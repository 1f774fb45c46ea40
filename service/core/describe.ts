/** An error for the log: where it happened, without names, numbers, tokens or codes of players. */
export const describe = (error: unknown) => {
  if (!(error instanceof Error)) return 'unknown error';
  const places = (error.stack ?? '').split('\n').filter((line) => /^\s+at /.test(line));
  const message = error.message
    .replace(/\S+@\S+/g, '…')
    .replace(/["'`][^"'`]{13,}["'`]/g, '…')
    .replace(/[0-9a-f]{8,}|\d{4,}/gi, '…');
  return [`${error.name}: ${message}`, ...places.slice(0, 8)].join('\n');
};
