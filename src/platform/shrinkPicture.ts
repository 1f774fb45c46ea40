/** The address of a JPEG of the picture that is no longer than this, in pixels; of the picture itself if it is none. */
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
  const { uri } = await small.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 });
  // A camera's picture takes some fifty megabytes while it is unpacked.
  [reading, whole, shrinking, small].forEach((part) => part.release());
  return uri;
}
