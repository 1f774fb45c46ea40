import { isIOS, soon } from '../host';
import type { PackageFake } from '../modules';
import { addFile } from './expo/files';

/** Android's folder for the app that other apps cannot read. It often has more room. */
const folder = isIOS ? '/tmp/ReactNative' : 'file:///storage/com.vornelle/cache';

export const viewShot: PackageFake = {
  modules: {
    RNViewShot: {
      captureRef(_view: number, { format }: { format: string }) {
        const address = `${folder}/picture.${format}`;
        addFile(address);
        return soon(address);
      },
    },
  },
};
