import { cloneElement, isValidElement, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  children: ReactElement<{ style?: StyleProp<ViewStyle> }>;
  shadowColor?: string;
  /** How far the shadow stands out to the right and below. */
  shadowSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** A card on a solid, offset copy of its own outline. Both lie within its room. */
export function ShadowCard({ children, shadowColor, shadowSize = 2, style }: Props) {
  if (!isValidElement(children)) {
    throw new Error(
      'ShadowCard only supports a single child. Please pass exactly one child component.',
    );
  }
  const { borderRadius } = StyleSheet.flatten(children.props.style) ?? {};
  const shadow: ViewStyle = {
    backgroundColor: shadowColor,
    paddingEnd: shadowSize,
    paddingBottom: shadowSize,
    marginTop: shadowSize,
    marginLeft: shadowSize,
    borderRadius: typeof borderRadius === 'number' ? borderRadius * 1.1 : 0,
  };
  return (
    <View style={[shadow, style]}>
      {cloneElement(children, {
        style: [children.props.style, { marginTop: -shadowSize, marginLeft: -shadowSize }],
      })}
    </View>
  );
}
