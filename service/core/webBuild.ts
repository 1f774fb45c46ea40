import { existsSync } from 'node:fs';
import { readdir, readFile, rename, stat, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

const encodings = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 11 } }),
  gz: (bytes: Buffer) => promisify(gzip)(bytes, { level: 9 }),
};

const isWorthIt = (name: string) => /\.(js|css|html|json|svg|ttf|wasm|lottie|ico)$/.test(name);

const isFresh = async (path: string, source: string) =>
  existsSync(path) && (await stat(path)).mtimeMs >= (await stat(source)).mtimeMs;

/**
 * Puts a compressed copy beside each file of the build, once. Several services may start on the same
 * build together, so a copy appears only when it is whole.
 */
const compressBuild = async (root: string) => {
  const entries = await readdir(root, { recursive: true, withFileTypes: true });
  const files = entries
    .filter((entry) => entry.isFile() && isWorthIt(entry.name))
    .map((entry) => join(entry.parentPath, entry.name));
  await Promise.all(
    files.flatMap((file) =>
      Object.entries(encodings).map(async ([ending, compress]) => {
        const copy = `${file}.${ending}`;
        if (await isFresh(copy, file)) return;
        const beside = `${copy}.${process.pid}`;
        await writeFile(beside, await compress(await readFile(file)));
        await rename(beside, copy);
      }),
    ),
  );
};

const aYear = 'public, max-age=31536000, immutable';
/** Expo puts a fingerprint of the content into these names, so what they hold never changes. */
const hasFingerprint = (path: string) => /[.-][0-9a-f]{16,}\.\w+(\.br|\.gz)?$/.test(path);

export const serveWebBuild = async (http: FastifyInstance, root: string) => {
  await compressBuild(root);
  await http.register(fastifyStatic, {
    root: resolve(root),
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => {
      reply.setHeader('cache-control', hasFingerprint(path) ? aYear : 'no-cache');
    },
  });
};
