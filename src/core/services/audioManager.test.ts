/*
 * Follows mocked sound clips through useAudioManager and checks which are played and which
 * released. Each load adds a list to clips, and the clip writes its own events there, so an
 * expectation reads as the history of all clips in order of loading. Timers are real, and settle()
 * waits longer than the slowest load.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { AppState } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { sound, type SoundClip } from '@/platform/sound';
import { SoundNames, useAudioManager } from './audioManager';

jest.mock('@/platform/sound', () => ({ sound: { load: jest.fn() } }));

/** What has happened to each clip, in the order of loading. */
let clips: string[][] = [];

function load(ms: number) {
  const events: string[] = [];
  // Entered before the clip is ready, so a sound that was asked for but never played still shows
  // up.
  clips.push(events);
  const clip = {
    play: () => void events.push('play'),
    release: () => void events.push('release'),
    onEnd: () => () => {},
  } as unknown as SoundClip;
  return new Promise<SoundClip>((resolve) => setTimeout(resolve, ms, clip));
}
const settle = (ms = 10) => new Promise((resolve) => setTimeout(resolve, ms));

beforeEach(() => {
  clips = [];
  // The second test leaves the app in the background, which would otherwise carry over to the
  // next.
  AppState.currentState = 'active';
  jest.mocked(sound.load).mockImplementation(() => load(1));
});

test('a new sound cuts the old one off, also one that is still being read; music plays on', async () => {
  const { result } = renderHook(useAudioManager);
  result.current.playBackgroundMusic(SoundNames.LUCKY_WHEEL_SPIN);
  // Holds for the next load alone: YOU_WON takes 5 ms and PASS_PURCHASE 1 ms. The older sound is
  // ready last and must be released without a play.
  jest.mocked(sound.load).mockImplementationOnce(() => load(5));
  result.current.playSound(SoundNames.YOU_WON);
  result.current.playSound(SoundNames.PASS_PURCHASE);
  await settle();
  expect(clips).toEqual([['play'], ['release'], ['play']]);
  result.current.playSound(SoundNames.YOU_WON);
  await settle();
  expect(clips).toEqual([['play'], ['release'], ['play', 'release'], ['play']]);
});

test('everything is silent once the screen has gone, and while the app is not in front', async () => {
  const { result, unmount } = renderHook(useAudioManager);
  result.current.playSound(SoundNames.YOU_WON);
  // The screen goes while the clip is still loading, so it is released as soon as it arrives,
  // without having played.
  unmount();
  await settle();
  expect(clips).toEqual([['release']]);
  AppState.currentState = 'background';
  result.current.playSound(SoundNames.YOU_WON);
  // Needs no wait, because load() would have added its list at once.
  expect(clips).toHaveLength(1);
});

test('a screen that another one covers is silent: the jingle of a purchase does not sound over a quiz', async () => {
  // The hook is drawn as part of the screen now on top, so the navigation below covers it.
  const value = navigation.getCurrentRoute();
  const { result } = renderHook(useAudioManager, {
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(RouteContext, { value }, children),
  });
  result.current.playBackgroundMusic(SoundNames.LUCKY_WHEEL_SPIN);
  await settle();
  act(() => uncheckedNavigation.navigate(routes.prizedQuizLobby));
  result.current.playSound(SoundNames.YOU_WON);
  await settle();
  // A single list means that the sound asked for under the other screen was not even loaded, while
  // the music was cut off.
  expect(clips).toEqual([['play', 'release']]);
  act(() => navigation.pop());
  result.current.playSound(SoundNames.YOU_WON);
  await settle();
  expect(clips[1]).toEqual(['play']);
});
