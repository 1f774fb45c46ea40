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

const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));

/** A picture is on its way from a form; the result brings the service's answer. */
async function send() {
  let arrive = (_reply: object) => {};
  const upload = jest.spyOn(commonsService, 'uploadSingleImage');
  upload.mockReturnValue(new Promise((resolve) => (arrive = resolve as typeof arrive)));
  jest.spyOn(filePicker, 'picture').mockResolvedValue('file://photo');
  const draw = (hasForm: boolean) => (
    <>
      {hasForm ? <Form /> : null}
      <BottomSheetHost />
    </>
  );
  const { rerender } = render(draw(true));
  for (const id of ['open', 'imageUploader.select', 'imageUploader.upload']) await press(id);
  const image = { imageId: 'i', imageCfUrl: 'https://i', imageS3Url: 's3://i' };
  const answer = (data: object | undefined = image) =>
    act(async () => arrive({ code: 200, status: 'success', data }));
  return { answer, leaveForm: () => rerender(draw(false)) };
}

beforeEach(() => {
  jest.clearAllMocks();
  drop.mockResolvedValue({} as ApiResponse);
});

test('a picture reaches its form, and closes its own dialog, not the next one', async () => {
  const first = await send();
  await press('imageUploader.close');
  await press('open');
  await first.answer();
  expect(setImage).toHaveBeenCalledWith(
    { mediaId: 'i', cfUrl: 'https://i', s3Url: 's3://i' },
    'file://photo',
  );
  expect(say.mock.calls).toEqual([['Upload Image: Added successfully', 'success']]);
  expect(screen.getByTestId('imageUploader.select')).toBeEnabled();
  screen.unmount();

  const second = await send();
  await second.answer();
  expect(say).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('imageUploader')).toBeNull();
});

test('a picture whose form is gone is kept by nobody, and its player hears that', async () => {
  const { answer, leaveForm } = await send();
  leaveForm();
  await answer();
  expect(setImage).not.toHaveBeenCalled();
  expect(drop).toHaveBeenCalledWith('i');
  expect(say.mock.calls).toEqual([[expect.stringMatching(/^Upload Image: Something/), 'error']]);
});
