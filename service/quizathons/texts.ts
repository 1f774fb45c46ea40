/*
 * Holds the wording about events in English and Hindi, for their details and for refused claims of
 * certificates.
 */
import type { Text } from '../core/records';

/**
 * The numbers in these sentences are typed by hand. Twelve quizzes, two days and four hours repeat
 * the constants that the events are computed from, so a change there has to be made here too, in
 * both languages. The satisfies at the end checks that each text has its languages and still lets
 * callers see the exact keys.
 */
export const quizathonTexts = {
  description: {
    en: 'Twelve quizzes in two days, one every four hours, on seven subjects in turn. Play the ones you like: your scores add up on one leaderboard, and every quiz has prizes of its own. Register for all of them at once, or one at a time. When it is over, a certificate with your name waits for you.',
    hi: 'दो दिनों में बारह क्विज़, हर चार घंटे में एक, बारी-बारी से सात विषयों पर। जो पसंद हो वह खेलें: आपके स्कोर एक ही लीडरबोर्ड पर जुड़ते हैं, और हर क्विज़ के अपने इनाम हैं। सभी के लिए एक साथ रजिस्टर करें, या एक-एक करके। अंत में आपके नाम का सर्टिफिकेट आपका इंतज़ार करेगा।',
  },
  prizes: {
    en: 'Each quiz has its own pool: half of it for the first place, 30% for the second and 20% for the third. Prizes reach the winners within seconds of the last question. Everybody who played gets a certificate; whoever played every quiz gets the special one.',
    hi: 'हर क्विज़ का अपना प्राइज़ पूल है: आधा पहले नंबर को, 30% दूसरे को और 20% तीसरे को। आखिरी सवाल के कुछ ही सेकंड बाद इनाम विजेताओं तक पहुंच जाते हैं। खेलने वाले हर खिलाड़ी को सर्टिफिकेट मिलता है; जिसने सभी क्विज़ खेले, उसे स्पेशल सर्टिफिकेट।',
  },
  notOver: {
    en: 'Certificates are given when the quizathon is over.',
    hi: 'सर्टिफिकेट क्विज़ाथॉन पूरा होने के बाद मिलते हैं।',
  },
  notPlayed: {
    en: 'Certificates are for those who have played.',
    hi: 'सर्टिफिकेट उनके लिए हैं जिन्होंने खेला है।',
  },
} satisfies Record<string, Text>;
