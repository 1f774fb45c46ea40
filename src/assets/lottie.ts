// Written by tools/artwork: change it there.
/* eslint-disable @typescript-eslint/no-require-imports */
const files = {
  celebration: require('./lottie/celebration.lottie'),
  correct: require('./lottie/correct.lottie'),
  lifeline: require('./lottie/lifeline.lottie'),
  memeEyeContact: require('./lottie/meme_eye_contact.lottie'),
  preparingQuestion: require('./lottie/preparing_question.lottie'),
  settingUp: require('./lottie/setting_up.lottie'),
  successTick: require('./lottie/success-tick.lottie'),
  trophy: require('./lottie/trophy.lottie'),
  wrong: require('./lottie/wrong.lottie'),
};

export type AnimationName = keyof typeof files;

/** What the player takes: a number on phones, an address in the browser. */
export const animations: Readonly<Record<AnimationName, number | string>> = files;
