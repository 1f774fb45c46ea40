/*
 * Saves one image and reports by snackbar: saved, not permitted or failed. A failed save is logged
 * and not thrown on, so the promise resolves then too and a caller cannot tell the outcomes apart.
 */
import { serverClock } from '@/core/kit/serverClock';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { pictureGallery } from '@/platform/pictureGallery';
import { textKeys, type TextKey } from '@/texts/textKeys';

/**
 * `permissionText` is for a gallery that answers false; a throw leads to the general error text
 * instead.
 */
type Texts = { permissionText: TextKey; successText: TextKey };

/** Saves a picture from the net to the player's gallery, and tells them how that went. */
export async function saveImageToGallery(
  address: string,
  fileNamePrefix: string,
  { permissionText, successText }: Texts,
): Promise<void> {
  // Translated at each call, so the permission dialog speaks the language current at that time.
  const rationale = {
    title: translationFn(textKeys.storagePermissionRequired),
    message: translationFn(textKeys.storagePermissionRequiredMessage),
    buttonNeutral: translationFn(textKeys.askMeLater),
    buttonNegative: translationFn(textKeys.cancel),
    buttonPositive: translationFn(textKeys.ok),
  };
  try {
    // The time keeps the names of later saves apart: `ticket` at 1700000000000 gives
    // `ticket_1700000000000.jpg`.
    const fileName = `${fileNamePrefix}_${serverClock.now()}.jpg`;
    const isSaved = await pictureGallery.save(address, fileName, rationale);
    snackbarRef.showSnackbar(
      translationFn(isSaved ? successText : permissionText),
      isSaved ? 'success' : 'default',
    );
  } catch (error) {
    logger.error('Error saving image:', error);
    snackbarRef.showSnackbar(translationFn(textKeys.somethingWentWrongPleaseTryAgain), 'error');
  }
}
