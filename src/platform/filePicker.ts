import type { UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';

/**
 * Phones keep photos as HEIC, which the service does not take. An iPhone hands over a JPEG when it is
 * asked for one, an Android phone when it has to write the photo anew.
 */
const asJpeg = {
  preferredAssetRepresentationMode:
    'compatible' as UIImagePickerPreferredAssetRepresentationMode.Compatible,
  quality: 0.7,
};

/** The address of a file that the player picks, or null when they pick none. */
export const filePicker = {
  async picture(): Promise<string | null> {
    const { getPendingResultAsync, launchImageLibraryAsync } = await import('expo-image-picker');
    // Android may have closed the app while the player chose: the next press finds what they took.
    const waiting = await getPendingResultAsync();
    const { assets } =
      waiting && 'assets' in waiting
        ? waiting
        : await launchImageLibraryAsync({ mediaTypes: ['images'], ...asJpeg });
    return assets?.[0]?.uri ?? null;
  },

  async audio(): Promise<string | null> {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { assets } = await getDocumentAsync({ type: 'audio/mpeg' });
    return assets?.[0]?.uri ?? null;
  },
};
