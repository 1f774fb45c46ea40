/*
 * Gives the question card its two kinds of text: the question as a heading, and short news whose
 * look sets both colour and size.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/widgets/AppText';
import { SpokenText } from '@/widgets/SpokenText';

export const CardQuestion = ({ text }: { text: string }) => (
  <SpokenText role="heading" style={styles.question}>
    {text}
  </SpokenText>
);

/** They can be read on the dark card. */
const inks = { good: '#5BE584', bad: '#FF9D94', plain: '#FFFFFF' } as const;

type NewsProps = { text: string; look?: keyof typeof inks };

/**
 * Without a look the text is a plain note of size 16. Both good and bad take the larger style of
 * 22, and differ only in ink.
 */
export const CardNews = ({ text, look = 'plain' }: NewsProps) => (
  <AppText style={[look === 'plain' ? styles.note : styles.news, { color: inks[look] }]}>
    {text}
  </AppText>
);

const styles = StyleSheet.create({
  question: {
    fontFamily: 'Urbanist-Bold',
    fontSize: 21,
    lineHeight: 28,
    textAlign: 'center',
    color: '#FFFFFF',
  },
  news: { fontFamily: 'Urbanist-Bold', fontSize: 22, textAlign: 'center' },
  note: { fontFamily: 'Urbanist-SemiBold', fontSize: 16, textAlign: 'center' },
});
