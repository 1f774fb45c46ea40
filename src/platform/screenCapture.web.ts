/** No browser lets a page forbid it. */
export const screenCapture = {
  forbid(): void {},
  allow(): void {},
};
