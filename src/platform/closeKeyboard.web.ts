/** In a browser the focus moves into what has opened, and back afterwards. */
export const closeKeyboard = (): void => undefined;
