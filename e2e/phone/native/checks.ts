import { complain } from './host';

/** Native code takes plain data: numbers that are numbers, and no functions inside of records. */
export function checkValue(value: unknown, place: string, isInside = false): void {
  if (typeof value === 'number' && !Number.isFinite(value)) complain(`${place} is ${value}`);
  if (typeof value === 'bigint' || typeof value === 'symbol') complain(`${place}: ${typeof value}`);
  if (typeof value === 'function' && isInside) complain(`${place} is a function`);
  if (typeof value !== 'object' || !value) return;
  const isPlain = Object.getPrototypeOf(value) === Object.prototype || Array.isArray(value);
  if (!isPlain) return;
  Object.entries(value).forEach(([key, member]) => checkValue(member, `${place}.${key}`, true));
}

const lengths = new RegExp(
  `^(${[
    '(min|max)?(width|height)',
    'top|left|right|bottom|start|end|inset\\w*',
    '(margin|padding)\\w*',
    'border\\w*(Width|Radius)',
    '(row|column)?gap',
    'flexBasis|fontSize|lineHeight|letterSpacing|opacity|elevation|zIndex',
  ].join('|')})$`,
  'i',
);
const isLength = (text: string) => /^(-?[\d.]+%|auto)$/.test(text);

/** A view's properties as React hands them over. */
export function checkProps(view: string, props: Record<string, unknown>, parent = ''): void {
  const place = `${view} ${String(props.testID ?? props.text ?? '')}`;
  checkValue(props, place);
  // Drawings measure in texts.
  const texts = /^RNSVG/.test(view)
    ? []
    : Object.entries(props).filter(([name]) => lengths.test(name));
  texts.forEach(([name, value]) => {
    if (typeof value === 'string' && !isLength(value)) complain(`${place}: ${name} is "${value}"`);
  });
  if (view === 'RCTRawText' && !parent.endsWith('Text')) complain(`${place}: outside of a text`);
}
