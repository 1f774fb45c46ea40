/*
 * Takes in pictures and sounds that players upload, and forgets a player's uploads and records. A
 * reader built by `file` checks size and content and yields the bytes with an ending; `keepUpload`
 * then stores the bytes under a new id and records the owner in `moment.world.accounts.uploads`.
 * That record ties the later steps together: `dropUpload` uses it to check the owner and to find
 * the stored file, and `forgetProfile` walks it to find whatever a player has left.
 */
import { here } from '../core/addresses';
import { invalidRequest } from '../core/answers';
import type { Moment } from '../core/area';
import { newId } from '../core/ids';
import type { Reader } from '../core/readers';
import type { Id } from '../core/records';

/**
 * `isIt` gets the whole file but looks only at its head, and has to answer false, not throw, when
 * the file is shorter than that.
 */
type Kind = { ending: string; isIt: (bytes: Buffer) => boolean };

/**
 * Latin-1 turns each byte into the one character of the same number, so '\xff' compares as the
 * byte 0xff and `start.length` is also a count of bytes. UTF-8 would break both. A file shorter
 * than the start gives a shorter string and so does not match.
 */
const startsWith = (bytes: Buffer, ...starts: string[]) =>
  starts.some((start) => bytes.toString('latin1', 0, start.length) === start);

const pictures: Kind[] = [
  { ending: 'jpg', isIt: (bytes) => startsWith(bytes, '\xff\xd8\xff') },
  { ending: 'png', isIt: (bytes) => startsWith(bytes, '\x89PNG\r\n\x1a\n') },
  {
    ending: 'webp',
    // RIFF is a container that WAV sound uses too, so its name alone is not enough. Bytes 4 to 7
    // hold a length that differs from file to file; the format is named in bytes 8 to 11.
    isIt: (bytes) => startsWith(bytes, 'RIFF') && bytes.toString('latin1', 8, 12) === 'WEBP',
  },
];

/**
 * The first kind that matches wins. For a bare MP3 frame the second byte needs its top three bits
 * set: 0xfb passes, while 0xd8, the second byte of a JPEG, is below 0xe0 and does not. In an MP4
 * container the first four bytes are a length, so 'ftyp' is looked for from byte 4.
 */
const sounds: Kind[] = [
  // Either tags come first, or the first frame: eleven bits that are set.
  { ending: 'mp3', isIt: (b) => startsWith(b, 'ID3') || (b[0] === 0xff && b[1] >= 0xe0) },
  // What phones and browsers record.
  { ending: 'm4a', isIt: (bytes) => bytes.toString('latin1', 4, 8) === 'ftyp' },
  { ending: 'webm', isIt: (bytes) => startsWith(bytes, '\x1a\x45\xdf\xa3') },
  { ending: 'ogg', isIt: (bytes) => startsWith(bytes, 'OggS') },
];

type ReceivedFile = { bytes: Buffer; ending: string };

/** What a file is, is read from its first bytes: its name and type are only what the client says. */
const file =
  (kinds: Kind[], mostBytes: number): Reader<ReceivedFile> =>
  (bytes, name) => {
    // Anything that is not a Buffer, a missing value included, is refused before its length is
    // read. A file of exactly `mostBytes` still passes.
    if (!Buffer.isBuffer(bytes) || bytes.length > mostBytes) throw invalidRequest(name);
    const kind = kinds.find(({ isIt }) => isIt(bytes));
    // An empty file ends here as well, since no kind matches without bytes.
    if (!kind) throw invalidRequest(name);
    // The ending comes from the kind that matched, so a PNG sent as "song.mp3" goes on as 'png'.
    return { bytes, ending: kind.ending };
  };

const megabyte = 2 ** 20;
/**
 * The limit comes to 10 × 1,048,576 = 10,485,760 bytes.
 */
export const pictureFile = file(pictures, 10 * megabyte);
export const soundFile = file(sounds, 20 * megabyte);

export const uploadAddress = (fileName: string) => here(`/media/uploads/${fileName}`);

/**
 * Expects a file that has come through `pictureFile` or `soundFile`; nothing is checked again
 * here.
 */
export const keepUpload = (moment: Moment, ownerId: Id, { bytes, ending }: ReceivedFile) => {
  const _id = newId(moment.random);
  // The stored name is made of the new id and the detected ending alone, so the client's own file
  // name never becomes part of a path.
  const fileName = `${_id}.${ending}`;
  // Saved before it is recorded: if `save` throws, no record is left that points to a file which
  // isn't there.
  moment.settings.uploads.save(fileName, bytes);
  moment.world.accounts.uploads.set(_id, { _id, ownerId, fileName });
  return { _id, address: uploadAddress(fileName) };
};

/**
 * Deletes an upload only for its owner. An unknown id and somebody else's upload both end in the
 * same silent return, so the caller can't tell them apart, and dropping twice does no harm.
 */
export const dropUpload = (moment: Moment, ownerId: Id, uploadId: Id) => {
  const { uploads } = moment.world.accounts;
  const upload = uploads.get(uploadId);
  // For an unknown id the left side is undefined, which equals no owner. Past this line `upload`
  // is therefore known to exist.
  if (upload?.ownerId !== ownerId) return;
  uploads.delete(uploadId);
  // `upload` still holds the file name although its record has just been deleted.
  moment.settings.uploads.remove(upload.fileName);
};

/**
 * Uploads go through `dropUpload`, so that the stored files disappear along with their records.
 * Progress and stats live only in maps keyed by player, and deleting a key that is absent does
 * nothing, so a player without either needs no special case.
 */
export const forgetProfile = (moment: Moment, { userId }: { userId: Id }) => {
  const { accounts, profile } = moment.world;
  // `dropUpload` deletes entries from the collection this loop is walking. A Map allows that: the
  // walk carries on with the entries that remain.
  for (const { _id, ownerId } of accounts.uploads.values()) {
    if (ownerId === userId) dropUpload(moment, userId, _id);
  }
  profile.progress.delete(userId);
  profile.stats.delete(userId);
};
