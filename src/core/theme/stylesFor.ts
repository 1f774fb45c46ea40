import type { Colors } from './themes';

/** Builds a style sheet once per theme, however often it is asked for. */
export function stylesFor<Styles>(build: (colors: Colors) => Styles) {
  const sheets = new Map<Colors, Styles>();
  return (colors: Colors): Styles => {
    const styles = sheets.get(colors) ?? build(colors);
    sheets.set(colors, styles);
    return styles;
  };
}
