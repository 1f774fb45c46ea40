/*
 * Lets a player choose a sound or record one, listen to it, and send it off for upload. The outer
 * component mounts the popup only while it is visible, so the chosen file and the recorder start
 * afresh at each opening. Inside, one of three views is shown: the two starting buttons, the
 * picked file, or the recorder. The picked and the recorded sound both end in the same player and
 * upload button, which pass an address to one upload function. Its answer is turned into a Media
 * record for the owner, and the popup gets closed through the owner as well.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { logger } from '@/core/services/logger';
import type { Media } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { commonsService } from '@/identity/services/commonsService';
import { filePicker } from '@/platform/filePicker';
import { UploadPopup } from '@/profile/parts/UploadPopup';
import { useFilePlace, useUpload, type ClaimPlace } from '@/profile/parts/useUpload';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { Icon } from '@/widgets/Icon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useRecorder, type Recording } from './useRecorder';

type Props = {
  modalVisible: boolean;
  /**
   * The popup calls this with false only; opening it is up to the owner.
   */
  onModalStateChange: (isVisible: boolean) => void;
  setAudioAfterUpload: (audio: Media) => void;
};

/** Takes a sound to the service: one from the library, or one that is recorded here. */
export function AudioUploader({ modalVisible, ...props }: Props) {
  // This hook runs in the part that stays mounted while the popup is closed, so what it keeps
  // outlasts a closing. Inside Uploader it would start anew with each opening.
  const claimPlace = useFilePlace();
  return modalVisible ? <Uploader {...props} claimPlace={claimPlace} /> : null;
}

type UploaderProps = Omit<Props, 'modalVisible'> & { claimPlace: ClaimPlace };

function Uploader({ onModalStateChange, setAudioAfterUpload, claimPlace }: UploaderProps) {
  const { translationFn } = useCustomTranslation();
  const { recording, start, stop, reset } = useRecorder();
  // The open recorder goes before a picked file when the view is chosen.
  const [isRecorderOpen, setIsRecorderOpen] = useState(false);
  // Address of the file from the library. While undefined, the two starting buttons show; once set
  // it can be replaced but is not emptied until the popup unmounts.
  const [picked, setPicked] = useState<string>();

  const close = () => onModalStateChange(false);

  const [pickAudio] = useOneAtATime(async () => {
    try {
      // Whoever closes the library keeps what was picked before.
      setPicked((await filePicker.audio()) ?? picked);
    } catch (error) {
      // A failed pick is logged and goes no further: picked keeps its value, so the popup stays on
      // the view it had.
      logger.logAPI('ERROR ::: found in AudioUploader in pickAudio method', error);
    }
  });

  const [upload, isUploading] = useUpload({
    title: textKeys.uploadAudio,
    claimPlace,
    send: commonsService.uploadSingleAudio,
    // The answer has field names of its own for audio, so they are mapped here to the Media shape
    // that the rest of the draft uses.
    onUploaded: ({ audioId, audioCfUrl, audios3Url }) =>
      setAudioAfterUpload({ mediaId: audioId, cfUrl: audioCfUrl, s3Url: audios3Url }),
    close,
  });

  // Both views spread these props, so a picked and a recorded sound take the same way to the
  // service and share one busy state.
  const sendable = { isUploading, onUpload: (address: string) => void upload(address) };
  return (
    <UploadPopup
      testID="audioUploader"
      title={translationFn(isRecorderOpen ? textKeys.recordAudio : textKeys.uploadAudio)}
      isBusy={isUploading}
      onBack={
        isRecorderOpen
          ? () => {
              // The recorder's state belongs to Uploader, which stays mounted when the recorder
              // view goes. Hiding the view would therefore not drop the recording; it has to be
              // reset as well.
              void reset();
              setIsRecorderOpen(false);
            }
          : undefined
      }
      onClose={close}
    >
      {isRecorderOpen ? (
        <Recorder
          {...sendable}
          recording={recording}
          onStart={() => void start()}
          onStop={() => void stop()}
        />
      ) : picked ? (
        <Sound
          {...sendable}
          address={picked}
          otherTitle={translationFn(textKeys.changeAudio)}
          onOther={() => void pickAudio()}
        />
      ) : (
        <>
          <PrimaryButton
            testID="audioUploader.pick"
            title={translationFn(textKeys.pickAudioFromLibrary)}
            onPress={() => void pickAudio()}
          />
          <PrimaryButton
            testID="audioUploader.recorder"
            look="outlined"
            icon="mic"
            title={translationFn(textKeys.recordAudio)}
            onPress={() => setIsRecorderOpen(true)}
          />
        </>
      )}
    </UploadPopup>
  );
}

type SendProps = { isUploading: boolean; onUpload: (address: string) => void };
type SoundProps = SendProps & { address: string; otherTitle: string; onOther: () => void };

/** Plays the sound that was chosen, to be uploaded or replaced. */
function Sound({ address, isUploading, onUpload, otherTitle, onOther }: SoundProps) {
  const { translationFn } = useCustomTranslation();
  // The address serves as the player's key, so a replaced sound mounts a new player instead of
  // going on with the state of the former one.
  return (
    <>
      <AudioPlayer key={address} id={`AudioUploader${address}`} path={address} />
      <PrimaryButton
        testID="audioUploader.upload"
        title={translationFn(textKeys.uploadAudio)}
        isBusy={isUploading}
        onPress={() => onUpload(address)}
      />
      <PrimaryButton
        testID="audioUploader.other"
        look="outlined"
        title={otherTitle}
        disabled={isUploading}
        onPress={onOther}
      />
    </>
  );
}

/**
 * Rounds down before padding, so 7.9 gives "07". Longer numbers are not cut: 100 stays "100".
 */
const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

type RecorderProps = SendProps & { recording: Recording; onStart: () => void; onStop: () => void };

/**
 * Offers one action at a time: record, then stop while running, then play, upload or record again
 * once there is an address. The stop button needs an empty address, because an address brings up
 * Sound in its place.
 */
function Recorder({ recording, onStart, onStop, ...send }: RecorderProps) {
  const colors = useColors();
  const styles = recorderStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { phase, milliseconds, address } = recording;
  // The running time is cut into minutes and seconds: 75,400 ms gives 1.25 minutes and 15.4
  // seconds, shown as "01:15". Minutes do not wrap into hours, so a full hour reads "60:00".
  const isRunning = phase === 'recording';
  return (
    <View style={styles.frame}>
      <View style={[styles.microphone, isRunning && styles.live]}>
        <Icon name="mic" size={36} color={colors.nonAdaptableLightText} />
      </View>
      <AppText style={[text.captionMedium, styles.note]}>
        {translationFn(textKeys.recordingNote)}
      </AppText>
      {isRunning ? (
        <AppText testID="audioUploader.time" role="timer" style={[text.headlineBold, styles.time]}>
          {`${twoDigits(milliseconds / 60_000)}:${twoDigits((milliseconds / 1000) % 60)}`}
        </AppText>
      ) : null}
      {address ? (
        <Sound
          {...send}
          address={address}
          otherTitle={translationFn(textKeys.recordAgain)}
          onOther={onStart}
        />
      ) : (
        <PrimaryButton
          testID={isRunning ? 'audioUploader.stop' : 'audioUploader.record'}
          title={translationFn(isRunning ? textKeys.stopRecording : textKeys.recordAudio)}
          onPress={isRunning ? onStop : onStart}
        />
      )}
    </View>
  );
}

/**
 * The live style comes after microphone in the style list and so overrides its background. Tabular
 * digits share one width, which keeps the time from shifting as it counts.
 */
const recorderStyles = stylesFor((colors) =>
  StyleSheet.create({
    frame: {
      gap: 14,
      padding: 16,
      borderRadius: 16,
      borderWidth: 1.5,
      borderStyle: 'dashed',
      borderColor: colors.separatorNonOpaque,
    },
    microphone: {
      alignSelf: 'center',
      padding: 16,
      borderRadius: 40,
      backgroundColor: colors.shadesBlueViolet,
    },
    live: { backgroundColor: colors.shadesRed },
    note: { textAlign: 'center' },
    time: { fontVariant: ['tabular-nums'], textAlign: 'center' },
  }),
);
