/** The lines of a card under its banner, from its upper edge to its lower. */
const BODY = 195;

/** Rows of cards know their places without measuring, and keep them free until the cards are there. */
export function getCardSize(pageWidth: number) {
  const width = Math.round(pageWidth * 0.6);
  return { width, height: Math.round(width / 2) + BODY };
}
