/*
 * Supplies the shared drawing elements from `react-native-svg`. The `Drawing` type checks each
 * component against the common props, and taking the object apart turns them into named exports.
 */
import * as native from 'react-native-svg';
import type { Drawing } from './drawing';

const drawing: Drawing = {
  Svg: native.Svg,
  G: native.G,
  Path: native.Path,
  Circle: native.Circle,
  Ellipse: native.Ellipse,
  Rect: native.Rect,
  Line: native.Line,
  SvgText: native.Text,
  Defs: native.Defs,
  LinearGradient: native.LinearGradient,
  RadialGradient: native.RadialGradient,
  Stop: native.Stop,
  ClipPath: native.ClipPath,
  Mask: native.Mask,
};

export const { Svg, G, Path, Circle, Ellipse, Rect, Line, SvgText } = drawing;
export const { Defs, LinearGradient, RadialGradient, Stop, ClipPath, Mask } = drawing;
