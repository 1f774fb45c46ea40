import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  /** How it fills a frame of another shape. */
  resizeMode?: 'cover' | 'contain';
  /** Fills the picture's shape with one colour. */
  tintColor?: string;
  style?: StyleProp<ImageStyle>;
  onLoad?: () => void;
  role?: 'img';
  'aria-label'?: string;
  testID?: string;
}

/** Every picture that is no drawing and does not move by itself. */
export const Picture = (props: PictureProps): ReactNode => <Image {...props} />;
