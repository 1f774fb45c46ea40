/** The id becomes part of an address: a text with other characters is not taken. */
export const readVideoId = (text: string) => (/^[\w-]+$/.test(text) ? text : '');
