import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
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
export const Picture = ({ onLoad, ...props }: PictureProps): ReactNode => (
  <Image {...props} onLoad={onLoad && (({ nativeEvent }) => onLoad(nativeEvent.source))} />
);
