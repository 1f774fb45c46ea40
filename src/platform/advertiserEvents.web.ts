/** Adverts are measured on phones only. */
export const advertiserEvents = {
  enableTracking(): void {},
  log(_event: string, _parameters?: Record<string, unknown>): void {},
};
