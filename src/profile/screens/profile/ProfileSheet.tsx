import { useState } from 'react';
import type { Media } from '@/core/services/records/common';
import { BottomSheet } from '@/widgets/BottomSheet';
import type { BottomSheetRef } from '@/widgets/useBottomSheetRef';
import { ImageUploader } from '../../parts/ImageUploader';
import type { Achievement } from '../../rules/achievements';
import { AvatarSelectionUI } from './AvatarSelectionUI';
import { LevelDialog } from './LevelDialog';

export type SheetRequest = { kind: 'photo' } | { kind: 'achievement'; achievement: Achievement };

type Props = {
  sheetRef: BottomSheetRef;
  request: SheetRequest;
  /** Not the player's picture yet. */
  uploaded?: Media;
  setUploaded: (uploaded?: Media) => void;
};

/** What rises over the profile: another picture, or the levels of an achievement. */
export function ProfileSheet({ sheetRef, request, uploaded, setUploaded }: Props) {
  const [isUploaderOpen, setIsUploaderOpen] = useState(false);
  return (
    <>
      <BottomSheet bottomSheetRef={sheetRef}>
        {request.kind === 'photo' ? (
          <AvatarSelectionUI
            uploaded={uploaded}
            setUploaded={setUploaded}
            onUploadPress={() => setIsUploaderOpen(true)}
            onSaved={sheetRef.close}
          />
        ) : (
          <LevelDialog achievement={request.achievement} />
        )}
      </BottomSheet>
      <ImageUploader
        modalVisible={isUploaderOpen}
        onModalStateChange={setIsUploaderOpen}
        setImageAfterUpload={setUploaded}
      />
    </>
  );
}
