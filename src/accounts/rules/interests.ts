export const LONGEST_INTEREST = 40;

/** The service keeps all interests in one text. */
export const splitInterests = (interest: string | undefined) =>
  (interest ?? '').split(',').filter((tag) => tag.trim() !== '');

export const joinInterests = (tags: readonly string[]) => tags.join(',');

type Typed = { tags: readonly string[]; text: string };

/**
 * A comma or a new line ends a tag, wherever the cursor stood; the keyboard may put its own word in place of
 * what was typed, with a blank behind it. Pasted lists are not taken.
 */
export function typeInterest({ tags, text }: Typed, typed: string): Typed {
  const next = typed.replace('\n', ',');
  if (!next.includes(',')) return { tags, text: next.trimStart().slice(0, LONGEST_INTEREST) };
  const tag = next.replace(',', '').trim().slice(0, LONGEST_INTEREST);
  const isEnded = tag === text.trim() || /^[^,]*,\s*$/.test(next);
  return isEnded && tag ? { tags: [...tags, tag], text: '' } : { tags, text };
}
