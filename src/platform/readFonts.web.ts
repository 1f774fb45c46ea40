/**
 * The page knows the fonts by itself, from index.html, and fetches each part when a text first needs it.
 * This fetches the Latin letters of all before a later screen has to wait for them.
 */
export function readFonts(): void {
  for (const font of document.fonts) if (font.unicodeRange.startsWith('U+20-')) void font.load();
}
