/*
 * Holds what players read about arenas in English and Hindi: the description, the prize and the
 * reasons why a request is refused.
 */
import type { Text } from '../core/records';

/**
 * The check with satisfies demands both languages of each entry but keeps the exact keys, so a
 * misspelt name such as arenaTexts.needPlayers fails to compile.
 */
export const arenaTexts = {
  description: {
    en: 'The winner takes the whole pool. It grows with every player who joins.',
    hi: 'पूरा प्राइज़ पूल विजेता का। हर नए खिलाड़ी के साथ यह बढ़ता जाता है।',
  },
  prize: {
    en: 'The whole pool goes to the first place, within seconds of the last question.',
    hi: 'आखिरी सवाल के कुछ ही सेकंड बाद पूरा प्राइज़ पूल पहले नंबर वाले को मिलता है।',
  },
  tooFewZelks: {
    en: 'You do not have enough Zelks.',
    hi: 'आपके पास ज़ेल्क्स कम हैं।',
  },
  needsPlayers: {
    en: 'An arena starts with two players or more.',
    hi: 'एरीना शुरू करने के लिए कम से कम दो खिलाड़ी चाहिए।',
  },
  startedTooLate: {
    en: 'This arena was not started in time, so it was cancelled. Everybody has their fee back.',
    hi: 'यह एरीना समय पर शुरू नहीं हुआ, इसलिए कैंसल हो गया। सबकी फीस वापस कर दी गई है।',
  },
  hasPlayers: {
    en: 'Others have joined: this arena can no longer be cancelled.',
    hi: 'और खिलाड़ी जुड़ चुके हैं: यह एरीना अब कैंसल नहीं हो सकता।',
  },
} satisfies Record<string, Text>;
