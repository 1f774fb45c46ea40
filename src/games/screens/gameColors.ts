/** The games are dark in both themes. */
export const BACKDROP = '#131F24';
export const HEADER = '#1E1E1E';
