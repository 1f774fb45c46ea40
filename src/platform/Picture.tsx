import { useState, type ReactNode } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  /** Stands in for a picture without an address, or one that cannot be had. */
  fallback?: ImageSourcePropType;
  /** How it fills a frame of another shape. */
  resizeMode?: 'cover' | 'contain';
  /** Fills the picture's shape with one colour. */
  tintColor?: string;
  style?: StyleProp<ImageStyle>;
  /** With the picture's own size. */
  onLoad?: (size: { width: number; height: number }) => void;
  role?: 'img';
  'aria-label'?: string;
  testID?: string;
}

/** Every picture that is no drawing and does not move by itself. */
export function Picture({ source, fallback, onLoad, ...props }: PictureProps): ReactNode {
  const [broken, setBroken] = useState<string>();
  const address = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const isMissing = typeof source === 'object' && (!address || address === broken);
  return (
    <Image
      {...props}
      source={isMissing && fallback ? fallback : source}
      onError={() => setBroken(address)}
      onLoad={onLoad && (({ nativeEvent }) => onLoad(nativeEvent.source))}
    />
  );
}
