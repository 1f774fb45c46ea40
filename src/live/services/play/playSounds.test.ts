/*
 * Tells a real play room of a question that is already five seconds old and reads from one fake
 * clip what the player would hear. The room's change listener queues the track for after the next
 * paint, so the music tests settle before they look at the clip. The last test needs no room: it
 * maps answer times to tracks directly.
 */
import { AppState } from 'react-native';
import { afterPaint } from '@/core/kit/afterPaint';
import { createLifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import type { Question } from '@/core/services/records/question';
import { sound, type SoundClip } from '@/platform/sound';
import { playingClip } from '@/widgets/audio/playingClip';
import { prepareQuestion } from '../../rules/questionInPlay';
import { getTimesFrom } from '../../rules/questionTimes';
import type { LiveQuiz } from '../../rules/quizRecord';
import { createPlayRoom } from './playRoom';
import { createPlaySounds, getTrack } from './playSounds';

jest.mock('@/platform/sound', () => ({ sound: { load: jest.fn() } }));

const clip = {
  play: jest.fn(),
  seek: jest.fn(),
  setVolume: jest.fn(),
  release: jest.fn(),
  onEnd: jest.fn(),
};
const question = {
  questionId: 'q',
  options: [{ optionId: 'a', optionString: 'A' }],
  allottedTimeInSeconds: 30,
} as unknown as Question;
/** Sounds begin once the screen has shown what they belong to. */
const settle = () => new Promise<void>((resolve) => afterPaint(() => setTimeout(resolve, 0)));

function enter() {
  AppState.currentState = 'active';
  jest.mocked(sound.load).mockResolvedValue(clip as unknown as SoundClip);
  const lifetime = createLifetime();
  const room = createPlayRoom({ quiz: { _id: 'q', questionCount: 1 } as LiveQuiz }, lifetime);
  const sounds = createPlaySounds(room, false);
  sounds.start();
  const now = serverClock.now();
  const times = getTimesFrom(question, now - 5000);
  const inPlay = prepareQuestion({ question, correctOptions: question.options }, times);
  room.tell({ event: 'questionCame', arrival: { question: inPlay, questionIndex: 0 }, now });
  return { lifetime, room, sounds };
}
// Only the recorded calls are cleared; the clip is shared, and the exact counts of release rely on
// that.
beforeEach(() => jest.clearAllMocks());

test('the music of a question begins where the clock stands, and gives way to its clip', async () => {
  const { lifetime, room, sounds } = enter();
  await settle();
  // Positions are in seconds, and precision 0 accepts a difference below half a second, spent
  // until the track loads.
  expect(clip.seek.mock.calls[0][0]).toBeCloseTo(5, 0);
  playingClip.set('a clip');
  expect(clip.setVolume).toHaveBeenLastCalledWith(0);
  playingClip.set('');
  expect(clip.setVolume).toHaveBeenLastCalledWith(1);
  // Another screen comes, and goes again.
  sounds.follow(false);
  expect(clip.setVolume).toHaveBeenLastCalledWith(0);
  sounds.follow(true);
  expect(clip.setVolume).toHaveBeenLastCalledWith(1);
  sounds.muteUnmuteBackgroundSound();
  expect(clip.setVolume).toHaveBeenLastCalledWith(0);
  // The question is now 22 s old, past its answer time, so the music stops. Being muted, the play
  // adds no result sound, which would use the same clip.
  room.tell({ event: 'timePassed', now: serverClock.now() + 17_000 });
  await settle();
  expect(clip.release).toHaveBeenCalledTimes(1);
  lifetime.end();
});

test('it never begins after the player has left', async () => {
  enter().lifetime.end();
  await settle();
  expect(sound.load).not.toHaveBeenCalled();

  // Left while the track was still being read.
  const { lifetime } = enter();
  let deliver = (_: SoundClip) => {};
  // Has to follow enter(), which sets a load that resolves at once, and precede settle(), during
  // which the load is called.
  jest.mocked(sound.load).mockReturnValue(new Promise((resolve) => (deliver = resolve)));
  await settle();
  lifetime.end();
  deliver(clip as unknown as SoundClip);
  await settle();
  expect(clip.play).not.toHaveBeenCalled();
  expect(clip.release).toHaveBeenCalledTimes(1);
});

// Answer time is shorter than the allotted time: 19 s must leave at most 10 s to get the first
// track, 30 s more than 20.
test.each([
  [19, 'sdQuestionAudio10s'],
  [30, 'sdQuestionAudio30s'],
  [59, 'sdQuestionAudio50s'],
  [90, 'sdQuestionAudio60s'],
])('a question of %i s has the track %s', (allottedTimeInSeconds, track) => {
  expect(getTrack(getTimesFrom({ ...question, allottedTimeInSeconds }, 0))).toBe(track);
});
