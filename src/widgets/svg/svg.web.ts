/*
 * Supplies the same drawing elements as plain SVG tags of the page, under the export names that
 * the phone's module has.
 */
import { createElement, type ComponentType } from 'react';
import { unstable_createElement } from 'react-native-web';
import type { Drawing } from './drawing';

/** The browser draws these by itself; going round the phone's library saves 11 kB of the start. */
const element = <Props extends object>(name: string): ComponentType<Props> => {
  // Props go on as they are: React itself writes `strokeWidth` as `stroke-width`.
  const Element = (props: Props) => createElement(name, props);
  Element.displayName = name;
  return Element;
};

const drawing: Drawing = {
  // The only element typed with a React Native `style` and a `testID`, which a plain
  // `createElement` would not translate.
  Svg: (props) => unstable_createElement('svg', props),
  G: element('g'),
  Path: element('path'),
  Circle: element('circle'),
  Ellipse: element('ellipse'),
  Rect: element('rect'),
  Line: element('line'),
  SvgText: element('text'),
  Defs: element('defs'),
  LinearGradient: element('linearGradient'),
  RadialGradient: element('radialGradient'),
  Stop: element('stop'),
  ClipPath: element('clipPath'),
  Mask: element('mask'),
};

export const { Svg, G, Path, Circle, Ellipse, Rect, Line, SvgText } = drawing;
export const { Defs, LinearGradient, RadialGradient, Stop, ClipPath, Mask } = drawing;
