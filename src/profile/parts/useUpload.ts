import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import type { ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';

type Options<Uploaded> = {
  /** Of the dialog, for a player who has closed it before the file was there. */
  title: TextKey;
  send: (address: string) => Promise<ApiResponse<Uploaded>>;
  /** Puts the file into the form from which the dialog was opened. */
  onUploaded: (uploaded: Uploaded) => void;
  isFormGone: () => boolean;
  /** Tells the service that nobody needs the file any more. */
  drop?: (uploaded: Uploaded) => void;
  close: () => void;
};

/** Sends a file from a dialog, which the player may close meanwhile: it reaches the form all the same. */
export function useUpload<Uploaded>(options: Options<Uploaded>) {
  const { title, send, onUploaded, isFormGone, drop, close } = options;
  const { isOver } = useLifetime();
  return useOneAtATime(async (address: string) => {
    const reply = await send(address);
    const { data } = reply;
    const name = isOver() ? `${translationFn(title)}: ` : '';
    if (data && !isFormGone()) {
      onUploaded(data);
      if (!name) return close();
      return snackbarRef.showSnackbar(name + translationFn(textKeys.addedSuccessfully), 'success');
    }
    if (data) drop?.(data);
    const reason = !data && reply.message;
    tellFailure(reply, name + (reason || translationFn(textKeys.somethingWentWrongPleaseTryAgain)));
  });
}
