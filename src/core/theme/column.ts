/** The widest that a page's content becomes: on a large screen it stays a column. */
export const WIDEST = 560;

export const column = { width: '100%', maxWidth: WIDEST, alignSelf: 'center' } as const;
