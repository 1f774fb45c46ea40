/*
 * Checks, on a mocked disk, that a broken download is not taken for a finished file and that
 * simultaneous callers share one download. The disk maps file names to contents, and the mocked
 * download writes there what a real one would leave behind.
 */
import { downloadedFile } from './downloadedFile';

/** What lies in the cache folder. */
const mockDisk = new Map<string, string>();
const mockDownload = jest.fn();

jest.mock('expo-file-system', () => {
  class File {
    readonly name: string;
    constructor(_folder: string, name: string) {
      this.name = name;
    }
    get exists() {
      return mockDisk.has(this.name);
    }
    get uri() {
      return `file:///cache/${this.name}`;
    }
    async move(to: File) {
      // The old name goes with the move, so nothing stays under `part-`.
      mockDisk.set(to.name, mockDisk.get(this.name) ?? '');
      mockDisk.delete(this.name);
    }
    static downloadFileAsync = (address: string, to: File) => mockDownload(address, to.name);
  }
  return { File, Paths: { cache: 'cache' } };
});

const film = 'https://films.example/flip.mp4?size=2';

test('a file counts as stored only when it came whole', async () => {
  mockDownload.mockImplementationOnce(async (_, name: string) => {
    // The half lies under the `part-` name, so the next call does not find it.
    mockDisk.set(name, 'half of');
    throw new Error('The connection was lost.');
  });
  await expect(downloadedFile(film)).rejects.toThrow();

  mockDownload.mockImplementation(async (_, name: string) => void mockDisk.set(name, 'whole'));
  // Two who want it at once share one download.
  const [address, same] = await Promise.all([downloadedFile(film), downloadedFile(film)]);
  expect(same).toBe(address);
  expect(mockDisk.get(address.replace('file:///cache/', ''))).toBe('whole');
  await downloadedFile(film);
  // The failed download and the shared one make two; the last call finds the file on the disk.
  expect(mockDownload).toHaveBeenCalledTimes(2);
});
