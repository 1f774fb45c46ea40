import type { Text } from '../core/records';

export const arenaTexts = {
  description: {
    en: 'The winner takes the whole pool. It grows with every player who joins.',
    hi: 'पूरी इनामी राशि विजेता की। हर नए खिलाड़ी के साथ यह बढ़ती जाती है।',
  },
  prize: {
    en: 'The whole pool goes to the first place, within seconds of the last question.',
    hi: 'आख़िरी सवाल के कुछ ही सेकंड बाद पूरी इनामी राशि पहले स्थान को मिलती है।',
  },
  tooFewZelks: {
    en: 'You do not have enough Zelks.',
    hi: 'आपके पास पर्याप्त Zelks नहीं हैं।',
  },
  needsPlayers: {
    en: 'An arena starts with two players or more.',
    hi: 'एरीना शुरू करने के लिए कम से कम दो खिलाड़ी चाहिए।',
  },
  hasPlayers: {
    en: 'Others have joined: this arena can no longer be cancelled.',
    hi: 'और खिलाड़ी जुड़ चुके हैं: यह एरीना अब रद्द नहीं किया जा सकता।',
  },
} satisfies Record<string, Text>;
