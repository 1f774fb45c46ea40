import { logger } from '@/core/services/logger';
import { shrinkPicture } from '@/platform/shrinkPicture';

/** The longest side of a player's photo and of its thumbnail, in pixels: both are sharp where they are shown. */
export const PHOTO = 640;
export const THUMBNAIL = 192;

/** A camera's picture has megabytes, and everybody who sees the player would load them. */
export const shrinkPhoto = (address: string, longestSide: number): Promise<string> =>
  shrinkPicture(address, longestSide).catch((error) => {
    logger.error('Failed to make a photo smaller', error);
    return address;
  });
