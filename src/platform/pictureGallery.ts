import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

async function maySave(rationale: Rationale): Promise<boolean> {
  if (Platform.OS === 'ios') {
    const { requestPermissionsAsync } = await import('expo-media-library');
    return (await requestPermissionsAsync(true)).granted;
  }
  if (Number(Platform.Version) >= 30) return true;
  const permission = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  return (await PermissionsAndroid.request(permission, rationale)) === 'granted';
}

export const pictureGallery = {
  /**
   * Puts a picture from the net among the player's photos. False when the player does not allow it;
   * rejects when the picture cannot be fetched or saved. Only older Android phones ask.
   */
  async save(address: string, fileName: string, rationale: Rationale): Promise<boolean> {
    if (!(await maySave(rationale))) return false;
    const [{ File, Paths }, { Asset }] = await Promise.all([
      import('expo-file-system'),
      import('expo-media-library'),
    ]);
    const file = new File(Paths.cache, fileName);
    await File.downloadFileAsync(address, file, { idempotent: true });
    try {
      await Asset.create(file.uri);
    } finally {
      file.delete();
    }
    return true;
  },
};
