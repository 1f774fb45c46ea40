/**
 * Opens the browser's file dialogue through an input that never joins the page, and resolves with
 * a blob address for the chosen file, or null on cancelling.
 */
const pick = (accept: string): Promise<string | null> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept });
    input.oncancel = () => resolve(null);
    input.onchange = () => {
      const file = input.files?.[0];
      resolve(file ? URL.createObjectURL(file) : null);
    };
    input.click();
  });

export const filePicker = {
  picture: (): Promise<string | null> => pick('image/*'),
  audio: (): Promise<string | null> => pick('audio/mpeg'),
};
