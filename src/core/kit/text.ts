type Values = Record<string, string | number | boolean | null | undefined>;

/** Fills `{name}` from the values; a placeholder without a value stays. */
export const formatString = (text: string, values: Values) =>
  text.replace(/\{(.*?)\}/gs, (placeholder, name: string) => {
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    return value === undefined || value === null ? placeholder : String(value);
  });

export const formatSingularPlural = (count: number, singular: string, plural: string) =>
  count <= 1 ? singular : plural;

export const sentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const sentenceTitleCase = (text: string | null | undefined) =>
  (text ?? '')
    .split(' ')
    .map((word) => sentenceCase(word.toLowerCase()))
    .join(' ');

export type TextRun<Style> = { text: string; style: Style | undefined };

/** The runs of a text with `<b>` and `</b>` in it, in order. */
export function parseBoldText<Style>(
  text: string,
  boldStyle?: Style,
  plainStyle?: Style,
): TextRun<Style>[] {
  const pieces = text.split(/(<\/?b>)/);
  return pieces.flatMap((piece, at) => {
    if (at % 2 === 1) return [];
    return [{ text: piece, style: pieces[at - 1] === '<b>' ? boldStyle : plainStyle }];
  });
}
