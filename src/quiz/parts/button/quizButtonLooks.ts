import type { Colors } from '@/core/theme/themes';
import type { ButtonLook } from '../../rules/quizAction';

/** Colours that a caller may set, each for the looks that leave it open. */
export type OwnColors = {
  /** In place of the fill of the plain looks: a quiz to register for at full price, or none. */
  defaultColor?: string;
  textColor?: string;
  /** In place of every fill. */
  gradientColors?: readonly string[];
};

type Look = { fill: (keyof Colors)[]; ink: keyof Colors };

const looks: Record<ButtonLook, Look> = {
  grey: { fill: ['fillPrimary'], ink: 'labelsSecondary' },
  green: { fill: ['shadesGreen'], ink: 'nonAdaptableLightText' },
  gold: { fill: ['shadesGoldenBrown', 'shadesDarkCoffee'], ink: 'nonAdaptableLightText' },
  violet: { fill: ['shadesViolet'], ink: 'nonAdaptableLightText' },
  plain: { fill: ['labelsLink'], ink: 'nonAdaptableLightText' },
  bare: { fill: [], ink: 'nonAdaptableLightText' },
};

export function getLookColors(look: ButtonLook, colors: Colors, own: OwnColors) {
  const isOpen = look === 'violet' || look === 'plain';
  const { fill, ink } = looks[look];
  const ownFill =
    own.gradientColors ?? (isOpen && own.defaultColor ? [own.defaultColor] : undefined);
  return {
    fill: ownFill ?? fill.map((name) => colors[name]),
    ink: (isOpen && own.textColor) || colors[ink],
  };
}
