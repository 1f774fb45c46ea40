/** The address of the picture made so small, in pixels; of the picture itself if it is no larger. */
export async function shrinkPicture(address: string, longestSide: number): Promise<string> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const reading = ImageManipulator.manipulate(address);
  const whole = await reading.renderAsync();
  const { width, height } = whole;
  if (Math.max(width, height) <= longestSide) {
    [reading, whole].forEach((part) => part.release());
    return address;
  }
  const shrinking = ImageManipulator.manipulate(whole);
  shrinking.resize(width > height ? { width: longestSide } : { height: longestSide });
  const small = await shrinking.renderAsync();
  // A drawing may be transparent. A JPEG knows no such thing: lines would be black on black.
  const format = /\.png$/i.test(address) ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await small.saveAsync({ format, compress: 0.8 });
  // A camera's picture takes some fifty megabytes while it is unpacked.
  [reading, whole, shrinking, small].forEach((part) => part.release());
  return uri;
}
