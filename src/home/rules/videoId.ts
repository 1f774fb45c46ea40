/** An id that the configuration names becomes part of an address: whatever else it may hold is none. */
export const readVideoId = (text: string) => (/^[\w-]+$/.test(text) ? text : '');
