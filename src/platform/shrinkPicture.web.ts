/**
 * Draws a picture onto a smaller canvas in the same proportions and returns an object URL of the
 * resulting JPEG. The given address comes back when the picture is already small enough or the
 * canvas yields nothing.
 */
export async function shrinkPicture(address: string, longestSide: number): Promise<string> {
  const whole = await createImageBitmap(await (await fetch(address)).blob());
  const scale = longestSide / Math.max(whole.width, whole.height);
  if (scale >= 1) return address;
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: whole.width * scale, height: whole.height * scale });
  // Read back because a canvas keeps whole numbers only: 1600 by 1001 with a longest side of 800
  // gives 800 by 500, not 500.5.
  const { width, height } = canvas;
  const pen = canvas.getContext('2d');
  if (!pen) return address;
  // A JPEG knows no transparency: it would be black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, width, height);
  pen.drawImage(whole, 0, 0, width, height);
  whole.close();
  const small = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', 0.8),
  );
  return small ? URL.createObjectURL(small) : address;
}
