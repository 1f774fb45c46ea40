import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { mediaFolder, picturesFolder } from './media';

export type UploadFolder = {
  save: (fileName: string, bytes: Buffer) => void;
  remove: (fileName: string) => void;
};

/** What players upload lies beside the saved world, or for a world without a file in a passing folder. */
export const openUploadFolder = (worldFile: string | null) => {
  const folder = worldFile
    ? resolve(dirname(worldFile), 'uploads')
    : mkdtempSync(join(tmpdir(), 'vornelle-uploads-'));
  mkdirSync(folder, { recursive: true });
  return {
    path: folder,
    uploads: {
      save: (fileName, bytes) => writeFileSync(join(folder, fileName), bytes),
      remove: (fileName) => rmSync(join(folder, fileName), { force: true }),
    } satisfies UploadFolder,
    close: () => {
      if (!worldFile) rmSync(folder, { recursive: true, force: true });
    },
  };
};

export const serveMedia = async (http: FastifyInstance, uploadsFolder: string) => {
  mkdirSync(picturesFolder, { recursive: true });
  const options = { decorateReply: false, index: false as const, maxAge: '1h' };
  await http.register(fastifyStatic, {
    root: uploadsFolder,
    prefix: '/media/uploads/',
    // What somebody else has uploaded is a picture or a sound, whatever a browser would read into it.
    setHeaders: (reply) => reply.setHeader('x-content-type-options', 'nosniff'),
    ...options,
  });
  await http.register(fastifyStatic, {
    root: [picturesFolder, mediaFolder],
    prefix: '/media/',
    ...options,
  });
};
