import { AppState } from 'react-native';
import { sounds, type SoundName } from '@/assets/sounds';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import type { Lifeline } from '@/core/services/records/question';
import { createSoundSlot } from '@/core/services/soundSlot';
import { playingClip } from '@/widgets/audio/playingClip';
import { isCorrectResponse } from '../../rules/questionInPlay';
import { getElapsed, type QuestionTimes } from '../../rules/questionTimes';
import type { Play, PlayEvent } from './play';
import type { PlayRoom } from './playRoom';

const ofLifelines: Record<Lifeline, SoundName> = {
  fifty_fifty: 'sd5050',
  flip_the_question: 'sdFlip',
  bonus_shot: 'sdBonus',
};

/** Tracks by the seconds of answer time up to which they are used. */
const tracks: [upTo: number, SoundName][] = [
  [10, 'sdQuestionAudio10s'],
  [20, 'sdQuestionAudio20s'],
  [30, 'sdQuestionAudio30s'],
  [40, 'sdQuestionAudio40s'],
  [50, 'sdQuestionAudio50s'],
  [Infinity, 'sdQuestionAudio60s'],
];

export const getTrack = ({ answerTime }: QuestionTimes): SoundName =>
  tracks.find(([upTo]) => answerTime <= upTo * 1000)?.[1] ?? 'sdQuestionAudio60s';

function getResultSound({ question }: Play, isKnockout: boolean): SoundName | undefined {
  if (!question) return undefined;
  const isRight = isCorrectResponse(question);
  if (isKnockout) return isRight ? 'sdKnockedIn' : 'sdKnockedOut';
  if (!question.isAnswered) return 'sdTimesUp';
  return isRight ? 'sdCorrectAnswer' : 'sdWrongAnswer';
}

/** What a change of the play sounds like, if anything. */
export function getSound(
  event: PlayEvent,
  play: Play,
  before: Play,
  isKnockout: boolean,
): SoundName | undefined {
  if (before.phase === 'answering' && play.phase !== 'answering') {
    return getResultSound(play, isKnockout);
  }
  switch (event.event) {
    case 'optionSelected': {
      const count = (one: Play) => one.question?.selectedOptionIds.length ?? 0;
      return count(play) > count(before) ? 'sdOptionSelect' : undefined;
    }
    case 'wordSelected':
      return 'sdOptionSelect';
    case 'wordsReset':
      return 'sdFlip';
    case 'lifelineUsed':
      return ofLifelines[event.label];
    case 'stageReached':
      return event.stage === 'ended' && !isKnockout ? 'sdQuizCompleted' : undefined;
  }
}

/** Music while the time for answers runs, and a sound for all that happens. */
export function createPlaySounds({ get, lifetime, onChange, quiz }: PlayRoom, startsMute: boolean) {
  const isMute = createSignal(startsMute);
  const music = createSoundSlot('Failed to load the music of a question');
  const effect = createSoundSlot('Failed to load a sound of the play');
  let isSeen = true;
  /** The music is silent while the clip of a question plays. */
  const setVolumes = () => {
    const isSilent = isMute.get() || !isSeen;
    music.setVolume(isSilent || playingClip.get() ? 0 : 1);
    effect.setVolume(isSilent ? 0 : 1);
  };
  const stop = () => {
    music.stop();
    effect.stop();
  };

  const hasMusic = ({ phase, question, stage, session }: Play) =>
    stage === 'playing' && phase === 'answering' && session.phase !== 'ended' && Boolean(question);

  /** The track is as long as the answer time: it ends with it, also for whoever comes late. */
  function playBackgroundSound() {
    const { question } = get();
    if (!question || !hasMusic(get())) return music.stop();
    const { times } = question;
    const getStart = () => getElapsed(times, serverClock.now()) / 1000;
    void music.play(sounds[getTrack(times)], getStart);
  }

  // Loading a sound takes time: the screen shows the change first.
  onChange((event, play, before) => {
    const isNewQuestion = play.question?.times !== before.question?.times;
    const isOtherMusic = isNewQuestion || hasMusic(play) !== hasMusic(before);
    if (isOtherMusic) lifetime.afterPaint(playBackgroundSound);
    const name = getSound(event, play, before, quiz.mcqType === 'knockout');
    if (name && !isMute.get()) lifetime.afterPaint(() => void effect.play(sounds[name]));
  });

  return {
    isMute,
    start() {
      const followApp = (state: string) => (state === 'active' ? playBackgroundSound() : stop());
      setVolumes();
      lifetime.on(playingClip.subscribe(setVolumes));
      lifetime.on(AppState.addEventListener('change', followApp));
      lifetime.on(stop);
    },
    /** Under another screen, such as a duel with music of its own, it cannot be heard. */
    follow(isOnTop: boolean) {
      isSeen = isOnTop;
      setVolumes();
    },
    muteUnmuteBackgroundSound() {
      isMute.set(!isMute.get());
      setVolumes();
    },
  };
}
