import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Pictures that others look at on phones. */
const SCALE = 3;

/** Browsers call a picture ready while its fonts are still on their way, and draw it without letters. */
const FONTS_ARRIVE_WITHIN = 100;

/**
 * The browser itself draws the picture: from an SVG that holds a copy of the view with its styles,
 * pictures and fonts, because such a file can read nothing of the page.
 */
export async function captureView(
  view: RefObject<ComponentRef<typeof View> | null>,
  _fileName: string,
): Promise<string> {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('There is nothing to capture');
  const { offsetWidth: width, offsetHeight: height } = element;
  const markup = new XMLSerializer().serializeToString(await copyOf(element));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <style>${await readFonts()}</style>
    <foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`;
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await picture.decode();
  await new Promise((goOn) => setTimeout(goOn, FONTS_ARRIVE_WITHIN));
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: width * SCALE, height: height * SCALE });
  const pen = canvas.getContext('2d');
  pen?.scale(SCALE, SCALE);
  pen?.drawImage(picture, 0, 0, width, height);
  return canvas.toDataURL('image/png');
}

async function copyOf(element: HTMLElement) {
  const copy = element.cloneNode(true) as HTMLElement;
  const all = (root: HTMLElement) => [root, ...root.querySelectorAll<HTMLElement>('*')];
  const copies = all(copy);
  const dress = async (original: HTMLElement, at: number) => {
    const styles = getComputedStyle(original);
    const rules = [...styles].map((name) => `${name}: ${styles.getPropertyValue(name)}`);
    copies[at].setAttribute('style', await withContents(rules.join('; ')));
  };
  await Promise.all(all(element).map(dress));
  const hold = async (picture: HTMLImageElement) => {
    picture.src = await readContent(picture.src);
  };
  await Promise.all([...copy.querySelectorAll('img')].map(hold));
  return copy;
}

async function readFonts() {
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]);
  const fonts = rules.filter((rule) => rule instanceof CSSFontFaceRule);
  return (await Promise.all(fonts.map(({ cssText }) => withContents(cssText)))).join('\n');
}

/** Puts what the addresses lead to in their place; those of the view's own parts stay. */
async function withContents(css: string) {
  const addresses = [...css.matchAll(/url\("([^#"][^"]*)"\)/g)].map(([, address]) => address);
  const contents = await Promise.all(addresses.map(readContent));
  return addresses.reduce((text, address, at) => text.replace(address, contents[at]), css);
}

async function readContent(address: string): Promise<string> {
  const content = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = reject;
    reader.readAsDataURL(content);
  });
}
