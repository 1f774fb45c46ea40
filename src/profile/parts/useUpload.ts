import { useCallback, useRef } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import type { ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** Begins an upload, and says afterwards whether its place still waits for it. */
export type ClaimPlace = () => () => 'free' | 'claimed anew' | 'gone';

/** One place for a file, for as long as it is drawn. Of several files that were sent for it, the last one counts. */
export function useFilePlace(): ClaimPlace {
  const { isOver } = useLifetime();
  const newest = useRef({});
  return useCallback(() => {
    const own = {};
    newest.current = own;
    return () => {
      if (isOver()) return 'gone';
      return newest.current === own ? 'free' : 'claimed anew';
    };
  }, [isOver]);
}

type Options<Uploaded> = {
  /** Of the dialog, for a player who has closed it before the file was there. */
  title: TextKey;
  claimPlace: ClaimPlace;
  send: (address: string) => Promise<ApiResponse<Uploaded>>;
  /** Puts the file into its place. */
  onUploaded: (uploaded: Uploaded) => void;
  /** Tells the service that nobody wants the file any more. */
  drop?: (uploaded: Uploaded) => void;
  close: () => void;
};

/** Sends a file from a dialog, which the player may close meanwhile: it reaches the form all the same. */
export function useUpload<Uploaded>(options: Options<Uploaded>) {
  const { title, claimPlace, send, onUploaded, drop, close } = options;
  const { isOver } = useLifetime();
  return useOneAtATime(async (address: string) => {
    const findPlace = claimPlace();
    const reply = await send(address);
    const { data } = reply;
    const name = isOver() ? `${translationFn(title)}: ` : '';
    const { addedSuccessfully, cancelled, somethingWentWrongPleaseTryAgain } = textKeys;
    if (!data) {
      const reason = reply.message || translationFn(somethingWentWrongPleaseTryAgain);
      return tellFailure(reply, name + reason);
    }
    const place = findPlace();
    if (place === 'free') {
      onUploaded(data);
      if (!name) return close();
      return snackbarRef.showSnackbar(name + translationFn(addedSuccessfully), 'success');
    }
    drop?.(data);
    if (place === 'gone') snackbarRef.showSnackbar(name + translationFn(cancelled));
  });
}
