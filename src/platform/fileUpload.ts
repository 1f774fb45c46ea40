/** A file on the device, and what the service is to call it. */
export interface UploadFile {
  address: string;
  type: string;
  name: string;
}

export const fileUpload = {
  /** Adds the file to a multipart form. */
  async append(form: FormData, field: string, { address, type, name }: UploadFile): Promise<void> {
    const { File } = await import('expo-file-system');
    // `fetch` reads the bytes, XMLHttpRequest the address: the form serves both.
    const part = { uri: address, type, name, bytes: () => new File(address).bytes() };
    form.append(field, part as unknown as Blob);
  },
};
