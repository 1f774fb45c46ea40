// Written by tools/artwork: change it there.
const files = {
  sd5050: require('./sounds/sd_50_50.mp3'),
  sdBonus: require('./sounds/sd_bonus.mp3'),
  sdCorrectAnswer: require('./sounds/sd_correct_answer.mp3'),
  sdFffParticipation24: require('./sounds/sd_fff_participation_24.mp3'),
  sdFlip: require('./sounds/sd_flip.mp3'),
  sdKbcParticipation30: require('./sounds/sd_kbc_participation_30.mp3'),
  sdKnockedIn: require('./sounds/sd_knocked_in.mp3'),
  sdKnockedOut: require('./sounds/sd_knocked_out.mp3'),
  sdLuckyWheelSpin: require('./sounds/sd_lucky_wheel_spin.mp3'),
  sdOptionSelect: require('./sounds/sd_option_select.mp3'),
  sdPassPurchase: require('./sounds/sd_pass_purchase.mp3'),
  sdQuestionAudio10s: require('./sounds/sd_question_audio_10s.mp3'),
  sdQuestionAudio20s: require('./sounds/sd_question_audio_20s.mp3'),
  sdQuestionAudio30s: require('./sounds/sd_question_audio_30s.mp3'),
  sdQuestionAudio40s: require('./sounds/sd_question_audio_40s.mp3'),
  sdQuestionAudio50s: require('./sounds/sd_question_audio_50s.mp3'),
  sdQuestionAudio60s: require('./sounds/sd_question_audio_60s.mp3'),
  sdQuizCompleted: require('./sounds/sd_quiz_completed.mp3'),
  sdTimesUp: require('./sounds/sd_times_up.mp3'),
  sdWrongAnswer: require('./sounds/sd_wrong_answer.mp3'),
  sdYouWon: require('./sounds/sd_you_won.mp3'),
};

/**
 * Taken from the keys above, so a new file becomes a valid name without a second list to keep in
 * step. The question sounds exist for 10 to 60 seconds in steps of ten: sdQuestionAudio30s is a
 * name, sdQuestionAudio45s isn't. A name put together from a duration is a plain string to the
 * compiler, and a cast would hide that the lookup gives undefined for 45.
 */
export type SoundName = keyof typeof files;

/** What the player takes: a number on phones, an address in the browser. */
export const sounds: Readonly<Record<SoundName, number | string>> = files;
