/**
 * Writes the place and the error to the browser's console.
 */
export const crashReports = {
  record(error: unknown, where: string): void {
    // eslint-disable-next-line no-console
    console.error(where, error);
  },
};
