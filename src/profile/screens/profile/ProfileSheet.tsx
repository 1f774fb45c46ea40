/*
 * Picks the content of the one bottom sheet from the request and keeps the uploader beside it, not
 * inside. An upload ends in the hold method of the picture object, and the avatar selection is
 * given that same object, so the new picture reaches it without a callback of its own.
 */
import { useState } from 'react';
import { BottomSheet } from '@/widgets/BottomSheet';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { ImageUploader } from '../../parts/ImageUploader';
import type { Achievement } from '../../rules/achievements';
import { PHOTO } from '../../services/shrinkPhoto';
import { AvatarSelectionUI } from './AvatarSelectionUI';
import { LevelDialog } from './LevelDialog';
import type { UploadedPicture } from './useUploadedPicture';

/**
 * The kind tells the two apart, so TypeScript lets the achievement be read just where there is
 * one.
 */
export type SheetRequest = { kind: 'photo' } | { kind: 'achievement'; achievement: Achievement };

type Props = {
  sheetRef: BottomSheetRef;
  request: SheetRequest;
  picture: UploadedPicture;
};

/** What rises over the profile: another picture, or the levels of an achievement. */
export function ProfileSheet({ sheetRef, request, picture }: Props) {
  // Set to true from the avatar selection; the uploader reports its own changes through the same
  // setter.
  const [isUploaderOpen, setIsUploaderOpen] = useState(false);
  return (
    <>
      <BottomSheet bottomSheetRef={sheetRef}>
        {request.kind === 'photo' ? (
          <AvatarSelectionUI
            picture={picture}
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
        longestSide={PHOTO}
        setImageAfterUpload={(media, address) => picture.hold({ ...media, address })}
      />
    </>
  );
}
