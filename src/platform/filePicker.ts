/** The address of a file that the player picks, or null when they pick none. */
export const filePicker = {
  async picture(): Promise<string | null> {
    const { launchImageLibraryAsync } = await import('expo-image-picker');
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
    return assets?.[0]?.uri ?? null;
  },

  async audio(): Promise<string | null> {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { assets } = await getDocumentAsync({ type: 'audio/mpeg' });
    return assets?.[0]?.uri ?? null;
  },
};
