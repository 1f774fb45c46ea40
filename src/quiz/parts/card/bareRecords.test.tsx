/*
 * Renders each kind of quiz card with sparse records and checks that no gap in the data reaches
 * the screen as text. Each entry of `cards` becomes one test, which draws that card once for each
 * of the `records`.
 */
import { render, screen } from '@testing-library/react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import type { League } from '@/core/services/records/mcq';
import { QuizRegistrationBasicQuizCard } from '../registration/QuizRegistrationBasicQuizCard';
import { PrizedQuizCard } from './PrizedQuizCard';
import { RenderLeagueCardItem } from './RenderLeagueCardItem';
import { RenderPrizedQuizHorizontalCardItem } from './RenderPrizedQuizHorizontalCardItem';

const ignore = () => undefined;

const cards = {
  'in a row': (item: League) => (
    <RenderPrizedQuizHorizontalCardItem item={item} onQuizzesItemOrButtonPress={ignore} />
  ),
  'in a list': (item: League) => <PrizedQuizCard item={item} onQuizzesItemOrButtonPress={ignore} />,
  'of an event': (item: League) => (
    <PrizedQuizCard place="event" item={item} onQuizzesItemOrButtonPress={ignore} />
  ),
  'of a league': (item: League) => (
    <RenderLeagueCardItem item={item} onLeagueItemOrButtonPress={ignore} />
  ),
  'on the way in': (quiz: League) => <QuizRegistrationBasicQuizCard quiz={quiz} />,
};

/**
 * The cast to `Partial<League>` lets fields be left out on purpose. Between them the records cover
 * a missing start date, one that cannot be parsed ('soon'), a registered player without further
 * details, and a winner with nothing but a prize. The shared fields are spread first, so a record
 * could override them.
 */
const records = (
  [
    { mcqType: 'general', status: 'active' },
    { mcqType: 'knockout', status: 'completed', startDate: 'soon' },
    { mcqType: 'daily_prized_quiz_series', status: 'active', hasUserRegistered: true },
    {
      mcqType: 'daily_prized_quiz_series',
      status: 'completed',
      winners: [{ prizeAmount: 1 } as never],
    },
  ] as Partial<League>[]
).map((record) => ({ _id: 'q', isPrized: true, title: 'Monsoon Trivia', ...record }) as League);

test.each(Object.entries(cards))(
  'the card %s shows what the service has told of a quiz',
  (_, draw) => {
    for (const record of records) {
      const card = <RouteContext value={navigation.getCurrentRoute()}>{draw(record)}</RouteContext>;
      const { unmount } = render(card);
      // A bad date, a failed sum and a missing value would show up as these three words, even
      // inside a longer text.
      expect(screen.queryByText(/Invalid|NaN|undefined/)).toBeNull();
      unmount();
    }
  },
);
