/*
 * Lists the short films that explain lifelines and question types, and turns them into titles and
 * addresses in one language. The remote configuration sends both lists as text.
 */
import { here } from '../core/addresses';
import type { Language } from '../core/records';

type Film = { file: string; en: string; hi: string };

const lifelines: Film[] = [
  { file: 'lifeline_fifty_fifty', en: '50:50', hi: '50:50' },
  { file: 'lifeline_flip', en: 'Flip', hi: 'फ्लिप' },
  { file: 'lifeline_bonus', en: 'Bonus', hi: 'बोनस' },
];

const questionTypes: Film[] = [
  { file: 'question_slider', en: 'Slider', hi: 'स्लाइडर' },
  { file: 'question_match_up', en: 'Match up', hi: 'जोड़ी मिलाएं' },
  { file: 'question_rearrange', en: 'Put in order', hi: 'क्रम में लगाएं' },
  { file: 'question_jumble', en: 'Jumbled words', hi: 'शब्द जोड़ें' },
];

/**
 * Taking `file` out leaves just the titles, so the language can serve as the key: `lifeline_flip`
 * in `en` gives "Flip" and `/media/films/lifeline_flip.mp4`.
 */
const show = (films: Film[], language: Language) =>
  films.map(({ file, ...titles }) => ({
    title: titles[language],
    videoUrl: here(`/media/films/${file}.mp4`),
  }));

// What the lobby explains to players who wait.

export const lifelineFilms = (language: Language) => ({ analytics: show(lifelines, language) });

export const questionFilms = (language: Language) => ({
  questionsType: show(questionTypes, language),
});
