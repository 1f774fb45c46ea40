import { isIOS, soon } from '../../host';
import { addFile, CACHE } from './files';

interface Options {
  quality?: number;
  preferredAssetRepresentationMode?: string;
}

/** How such files begin. Phones take their photos as HEIC. */
const starts = { heic: '\0\0\0\x18ftypheic', jpeg: '\xff\xd8\xff\xe0' };

/** An iPhone converts what it is asked to, Android what it writes anew. */
const pickKind = ({ quality = 1, preferredAssetRepresentationMode: mode }: Options) =>
  (isIOS ? mode === 'compatible' : quality < 1) ? 'jpeg' : 'heic';

/** How long the player looks through the photos, in milliseconds. */
const LOOKING = 400;

export const imagePicker = {
  /** The player takes the first photo. */
  launchImageLibraryAsync(options: Options) {
    const uri = `${CACHE}/ImagePicker/photo.jpeg`;
    addFile(uri, starts[pickKind(options)]);
    const assets = [{ uri, type: 'image', width: 40, height: 30 }];
    return soon({ canceled: false, assets }, LOOKING);
  },
  /** Only Android closes an app while its player looks, and has kept nothing here. */
  getPendingResultAsync: isIOS ? undefined : () => soon(null),
};
