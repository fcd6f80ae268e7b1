import { readPictureSize } from '#/platform/pictureFiles';

/** What goes out as it was chosen must open elsewhere, too. A cropper tells by itself what it can't open. */
export async function leaveOutUnreadable<Picture extends { uri: string }>(
  pictures: readonly Picture[],
  onUnreadable: () => void,
): Promise<Picture[]> {
  const readable: Picture[] = [];
  // One after the other: a large photo needs much memory.
  for (const picture of pictures) {
    await readPictureSize(picture.uri).then(
      () => readable.push(picture),
      () => {},
    );
  }
  if (readable.length < pictures.length) onUnreadable();
  return readable;
}
