/**
 * Copies through the browser, whose refusal rejects the returned promise.
 */
export const clipboard = {
  copy: (text: string): Promise<void> => navigator.clipboard.writeText(text),
};
