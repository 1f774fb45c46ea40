/*
 * Builds a page that plays like a short video: a question, its answer after four seconds, and a
 * bar that fills in ten. The question comes from the bank by date, the styles do the timing, and
 * the script talks to the page that embeds it.
 */
import { dayNumber } from '../core/times';
import { bank } from '../questions/bank';
import { questionFor } from '../questions/questionFor';

/**
 * Filtered once, when the module loads. The page has no room for a picture, so questions with one
 * are left out.
 */
const questions = bank.filter(({ suitsDuel, picture }) => suitsDuel && !picture);

/** A question that a quiz may ask today, with its answer. */
const hintOf = (now: number) => {
  // The day picks the question, so it stays the same all day: with 10 questions, day 23 takes
  // index 3.
  const { questionString, correctOptions } = questionFor(
    questions[dayNumber(now) % questions.length],
    'en',
  );
  return { question: questionString, answer: correctOptions[0].optionString };
};

/**
 * The bar's `run` animation is the clock of the film: its 20 steps over 10 seconds move it every
 * half second, and the script waits for it by name.
 */
const styles = `
  body { margin: 0; height: 100vh; overflow: hidden; color: white; font: 600 6.5vw/1.4 system-ui }
  #film {
    height: 100%; display: grid; place-content: center; gap: 9vw; padding: 0 10vw;
    text-align: center; background: linear-gradient(160deg, #7c4dff, #241157 70%);
  }
  #film * { animation: rise 0.6s both }
  svg { width: 36vw; margin: auto; fill: #ffc852 }
  #film .answer { font-size: 10vw; font-weight: 800; color: #ffc852; animation-delay: 4s }
  #film .time {
    position: fixed; bottom: 0; left: 0; height: 1.5vw; width: 100%; background: #ffc852;
    transform-origin: left; animation: run 10s steps(20) both;
  }
  @keyframes rise { from { opacity: 0; transform: translateY(12vw) } }
  @keyframes run { from { transform: scaleX(0) } }`;

/**
 * Unknown orders are ignored. Playing cancels the animations first, so it starts from the
 * beginning.
 */
const script = `
  const tell = (event, info) => parent.postMessage(JSON.stringify({ event, info }), '*');
  const orders = {
    playVideo: () => document.getAnimations().forEach((part) => (part.cancel(), part.play())),
    stopVideo: () => document.getAnimations().forEach((part) => part.finish()),
  };
  addEventListener('message', ({ data }) => {
    const { event, func } = JSON.parse(data);
    if (event === 'listening') tell('onReady', null);
    orders[func]?.();
  });
  addEventListener('animationend', ({ animationName }) => {
    if (animationName === 'run') tell('onStateChange', 0);
  });`;

/**
 * Stands in for the site that plays the hint of the day: ten seconds of film, in a page that takes
 * and sends the same messages as the player there.
 */
export const hintVideo = (now: number) => {
  const { question, answer } = hintOf(now);
  return `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Hint of the day</title>
<style>${styles}</style>
<div id="film">
  <svg viewBox="4 1 16 22"><path d="M12 2a7 7 0 0 0-4 12.7V17h8v-2.3A7 7 0 0 0 12 2M9 18.5h6V20H9M10 21h4v1h-4"/></svg>
  <div class="question">${question}</div>
  <div class="answer">${answer}</div>
  <div class="time"></div>
</div>
<script>${script}</script>`;
};
