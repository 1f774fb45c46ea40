import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useIsFocused } from '@/core/navigation/useRoute';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { soundRecorder } from '@/platform/soundRecorder';
import { textKeys } from '@/texts/textKeys';

/** Milliseconds: a second less than the minute that is allowed. */
const LONGEST = 59_000;

export type Recording = {
  phase: 'idle' | 'recording' | 'recorded';
  milliseconds: number;
  /** Of the finished recording. */
  address?: string;
};

const idle: Recording = { phase: 'idle', milliseconds: 0 };

/** Words with which Android asks for the microphone. */
const getRationale = () => ({
  title: translationFn(textKeys.microphonePermission),
  message: translationFn(textKeys.microphoneNeeded),
  buttonNeutral: translationFn(textKeys.askForMicrophoneLater),
  buttonNegative: translationFn(textKeys.cancel),
  buttonPositive: translationFn(textKeys.ok),
});

/**
 * One recording from the microphone. It stops by itself, with the dialog that it is made in, and when another
 * screen comes, perhaps a quiz with sounds of its own.
 */
export function useRecorder() {
  const [recording, setRecording] = useState(idle);
  /** What the microphone does at this moment, also before the screen is drawn anew. */
  const state = useRef<'still' | 'starting' | 'running' | 'unwanted'>('still');

  function fall() {
    setRecording(idle);
    snackbarRef.showSnackbar(translationFn(textKeys.somethingWentWrong), 'error');
  }

  async function stop() {
    if (state.current === 'starting') state.current = 'unwanted';
    if (state.current !== 'running') return;
    state.current = 'still';
    try {
      const address = await soundRecorder.stop();
      setRecording(({ milliseconds }) => ({ phase: 'recorded', milliseconds, address }));
    } catch (error) {
      logger.logAPI('ERROR ::: found in AudioUploader in stopRecording:', error);
      fall();
    }
  }

  function follow(milliseconds: number) {
    if (state.current !== 'running') return;
    if (milliseconds >= LONGEST) void stop();
    else setRecording({ phase: 'recording', milliseconds });
  }

  async function start() {
    if (state.current !== 'still') return;
    state.current = 'starting';
    // The dialog may be closed while the player is asked, and while the microphone opens.
    const isWanted = () => state.current === 'starting';
    try {
      const isAllowed = await soundRecorder.requestPermission(getRationale());
      if (!isAllowed) snackbarRef.showSnackbar(translationFn(textKeys.permissionDenied), 'error');
      if (!isAllowed || !isWanted()) {
        state.current = 'still';
        return;
      }
      await soundRecorder.start(follow);
      const isOpenInVain = !isWanted();
      state.current = 'running';
      if (isOpenInVain) return await reset();
      setRecording({ phase: 'recording', milliseconds: 0 });
    } catch (error) {
      state.current = 'still';
      logger.logAPI('ERROR ::: found in AudioUploader in startRecording method:', error);
      fall();
    }
  }

  async function reset() {
    await stop();
    setRecording(idle);
  }

  const end = useStableCallback(stop);
  useEffect(() => () => void end(), [end]);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) void end();
  }, [end, isFocused]);

  return { recording, start, stop, reset };
}
