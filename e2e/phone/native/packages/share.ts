import { complain, isIOS, soon } from '../host';
import { keep } from '../keep';
import { constants, type PackageFake } from '../modules';
import { CACHE, hasFile } from './expo/files';

/** The file that the player has sent last. */
const sent = keep('share', { file: '' });

/** An iPhone takes several files at once. */
type Shared = { url?: string; urls?: string[] };

export const share: PackageFake = {
  modules: {
    RNShare: {
      ...constants({}),
      isBase64File: (address: string) => soon(address.startsWith('data:')),
      open({ url = '', urls: [file] = [url] }: Shared) {
        if (!hasFile(file)) complain(`There is no ${file} to share`);
        // The package's file provider names this folder alone.
        if (!isIOS && !file.startsWith(CACHE)) complain(`No other app can read ${file}`);
        sent.write({ file });
        return soon({ success: true, message: '' });
      },
    },
  },
};
