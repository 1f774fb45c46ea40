/*
 * Describes the SVG elements that both the phone's and the browser's drawing have to supply, so
 * that a picture is written once. `Paint` holds what shapes and groups share, `Gradient` what both
 * gradients share, and `Drawing` ties them to components. It is types alone and leaves nothing at
 * run time.
 */
import type { JSXElementConstructor, ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Measure = number | string;

/**
 * Left out, `fill` is black and `stroke` is none, as SVG has it.
 */
type Paint = {
  id?: string;
  fill?: string;
  fillOpacity?: number;
  /**
   * With `evenodd` an outline inside another cuts a hole whichever way it is drawn; with `nonzero`
   * it has to run the opposite way.
   */
  fillRule?: 'nonzero' | 'evenodd';
  stroke?: string;
  strokeWidth?: number;
  strokeOpacity?: number;
  strokeLinecap?: 'butt' | 'round' | 'square';
  strokeLinejoin?: 'miter' | 'round' | 'bevel';
  strokeDasharray?: string;
  /**
   * Shifts where the dashes begin. A circle of radius 10 is about 62.8 round: with one dash of
   * that length, an offset of 31.4 leaves half of it drawn.
   */
  strokeDashoffset?: number;
  opacity?: number;
  transform?: string;
  /**
   * Names a `ClipPath` by its id, as `url(#id)`; `mask` and a gradient in `fill` work the same
   * way.
   */
  clipPath?: string;
  mask?: string;
};

type Gradient = {
  id: string;
  /**
   * By default coordinates are fractions of the painted shape, 0 to 1; `userSpaceOnUse` takes
   * those of the drawing.
   */
  gradientUnits?: 'userSpaceOnUse' | 'objectBoundingBox';
  gradientTransform?: string;
  /** Stops, at least two. */
  children: ReactElement[];
};

/** The elements that the app draws with, the same on phones and in the browser. */
export type Drawing = {
  Svg: JSXElementConstructor<{
    width?: Measure;
    height?: Measure;
    /**
     * `0 0 24 24` at a width and height of 48 draws each unit twice as large.
     */
    viewBox?: string;
    preserveAspectRatio?: string;
    style?: StyleProp<ViewStyle>;
    testID?: string;
    children?: ReactNode;
  }>;
  G: JSXElementConstructor<Paint & { children?: ReactNode }>;
  Path: JSXElementConstructor<Paint & { d: string }>;
  Circle: JSXElementConstructor<Paint & { cx: Measure; cy: Measure; r: Measure }>;
  Ellipse: JSXElementConstructor<Paint & { cx: Measure; cy: Measure; rx: Measure; ry: Measure }>;
  Rect: JSXElementConstructor<
    Paint & {
      x?: Measure;
      y?: Measure;
      width: Measure;
      height: Measure;
      /**
       * Given alone, one radius counts for both directions.
       */
      rx?: Measure;
      ry?: Measure;
    }
  >;
  Line: JSXElementConstructor<Paint & { x1: Measure; y1: Measure; x2: Measure; y2: Measure }>;
  /** Always name the font family: a browser falls back to a serif font. */
  SvgText: JSXElementConstructor<
    Paint & {
      x?: Measure;
      y?: Measure;
      fontFamily: string;
      fontSize: number;
      /**
       * Which part of the text stands at `x`; `y` is its baseline.
       */
      textAnchor?: 'start' | 'middle' | 'end';
      children: ReactNode;
    }
  >;
  Defs: JSXElementConstructor<{ children: ReactNode }>;
  /** Ids count for the whole page in a browser: make them with `useId()`. */
  LinearGradient: JSXElementConstructor<
    Gradient & { x1?: Measure; y1?: Measure; x2?: Measure; y2?: Measure }
  >;
  RadialGradient: JSXElementConstructor<Gradient & { cx?: Measure; cy?: Measure; r?: Measure }>;
  Stop: JSXElementConstructor<{ offset?: Measure; stopColor: string; stopOpacity?: number }>;
  ClipPath: JSXElementConstructor<{ id: string; children: ReactNode }>;
  /**
   * Light parts of the children show what is masked, black ones hide it; a `ClipPath` goes by
   * outlines alone.
   */
  Mask: JSXElementConstructor<{ id: string; children: ReactNode }>;
};
