/*
 * Reads the file behind the address, such as a picker's blob address, into a named Blob.
 */
import type { UploadFile } from './fileUpload';

export const fileUpload = {
  async append(form: FormData, field: string, { address, type, name }: UploadFile): Promise<void> {
    const bytes = await (await fetch(address)).arrayBuffer();
    form.append(field, new Blob([bytes], { type }), name);
  },
};
