/*
 * Drives the image uploader inside a small form while the service's answer is held back until a
 * test releases it. That leaves the order of events free: a dialog can close, a second upload can
 * start or the form can go before the first answer comes. The outcome is read from three mocks
 * that the tests share: the form's callback, the snackbar and the service's delete call.
 */
import { useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import type { ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { commonsService } from '@/identity/services/commonsService';
import { filePicker } from '@/platform/filePicker';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { ImageUploader } from './ImageUploader';

jest.mock('../services/shrinkPhoto', () => ({ shrinkPhoto: async (address: string) => address }));

const say = jest.spyOn(snackbarRef, 'showSnackbar');
const drop = jest.spyOn(commonsService, 'deleteSingleUploadedImage');
const setImage = jest.fn();

function Form() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable testID="open" onPress={() => setIsOpen(true)} />
      <ImageUploader
        modalVisible={isOpen}
        onModalStateChange={setIsOpen}
        setImageAfterUpload={setImage}
        longestSide={640}
      />
    </>
  );
}

/**
 * The async act lets promises that are already settled, such as the picker's, run on before the
 * next press.
 */
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));

/** Lets the player send a picture; the result brings the service's answer. */
async function send() {
  // The promise's executor runs at once and puts the real resolve here. Each call of send has its
  // own variable, so two uploads can be answered in either order.
  let arrive = (_reply: object) => {};
  const upload = jest.spyOn(commonsService, 'uploadSingleImage');
  upload.mockReturnValue(new Promise((resolve) => (arrive = resolve as typeof arrive)));
  // One press after another: the select button is there once the dialog is open, and the upload
  // needs a picked picture.
  for (const id of ['open', 'imageUploader.select', 'imageUploader.upload']) await press(id);
  return (imageId: string) => {
    const data = { imageId, imageCfUrl: 'https://i', imageS3Url: 's3://i' };
    return act(async () => arrive({ code: 200, status: 'success', data }));
  };
}

/**
 * Leaving takes away the form alone; the sheet host stays mounted, as it would when a player
 * changes screens.
 */
function open() {
  const draw = (hasForm: boolean) => (
    <>
      {hasForm ? <Form /> : null}
      <BottomSheetHost />
    </>
  );
  const { rerender } = render(draw(true));
  return { leaveForm: () => rerender(draw(false)) };
}

// Clearing empties the call lists but keeps implementations, so the expected calls and counts are
// those of one test.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(filePicker, 'picture').mockResolvedValue('file://photo');
  drop.mockResolvedValue({} as ApiResponse);
});

const added = (mediaId: string) => [
  { mediaId, cfUrl: 'https://i', s3Url: 's3://i' },
  'file://photo',
];

// The first answer comes while a second dialog is open. That dialog must stay open and usable, so
// the news goes to the snackbar under the title of the closed one.
test('a picture reaches its form, and closes its own dialog, not the next one', async () => {
  open();
  const answer = await send();
  await press('imageUploader.close');
  await press('open');
  await answer('a');
  expect(setImage.mock.calls).toEqual([added('a')]);
  expect(say.mock.calls).toEqual([['Upload Image: Added successfully', 'success']]);
  expect(screen.getByTestId('imageUploader.select')).toBeEnabled();
  await press('imageUploader.close');

  // This time the dialog is still open when its answer comes: it closes without a word, and the
  // count of snackbars stays at 1.
  await (
    await send()
  )('b');
  expect(say).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('imageUploader')).toBeNull();
});

test('of two pictures for one place the one that was sent last stays', async () => {
  open();
  const answerFirst = await send();
  await press('imageUploader.close');
  await (
    await send()
  )('b');
  // The older upload answers last. Its place has been claimed by 'b', so 'a' is deleted at the
  // service and the player hears nothing.
  await answerFirst('a');
  expect(setImage.mock.calls).toEqual([added('b')]);
  expect(drop.mock.calls).toEqual([['a']]);
  expect(say).not.toHaveBeenCalled();
});

test('a picture whose form is gone is kept by nobody, and its player hears that', async () => {
  const { leaveForm } = open();
  const answer = await send();
  leaveForm();
  await answer('a');
  expect(setImage).not.toHaveBeenCalled();
  expect(drop.mock.calls).toEqual([['a']]);
  expect(say.mock.calls).toEqual([['Upload Image: Cancelled']]);
});
