import { logger } from '@/core/services/logger';
import { shrinkPicture } from '@/platform/shrinkPicture';

/**
 * The longest side of a player's photo, of its thumbnail and of a picture in a quiz, in pixels: each is sharp
 * where it is shown.
 */
export const PHOTO = 640;
export const THUMBNAIL = 192;
export const QUIZ_PICTURE = 1280;

/** A camera's picture has megabytes, and everybody who sees it would load them. */
export const shrinkPhoto = (address: string, longestSide: number): Promise<string> =>
  shrinkPicture(address, longestSide).catch((error) => {
    logger.error('Failed to make a photo smaller', error);
    return address;
  });
