import type { AudioMode } from 'expo-audio';

/** Sounds play although the phone is set to silent, beside what other apps play. */
export const soundMode = {
  playsInSilentMode: true,
  interruptionMode: 'mixWithOthers',
} satisfies Partial<AudioMode>;
