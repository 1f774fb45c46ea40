/*
 * Picks the lines about time on a card. A single quiz gets its start time; a league gets a
 * countdown and the number of its categories, or the plain start time once it is over and shown
 * outside the register tab.
 */
import { serverClock } from '@/core/kit/serverClock';
import type { League, Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { StartTime } from '@/quiz/parts/card/StartTime';
import { isLeague } from '@/quiz/rules/isLeague';
import { isQuizOver } from '@/quiz/rules/isQuizOver';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { TimeLeftText } from '@/widgets/TimeLeftText';

type ScheduleProps = { quiz: Mcq; isOnRegistered: boolean };

/** When a quiz starts; of a league that is not over, how long it still takes. */
export function QuizSchedule({ quiz, isOnRegistered }: ScheduleProps) {
  const isOver = isQuizOver(quiz);
  if (!isLeague(quiz)) return <StartTime startDate={quiz.startDate} />;
  // An ended league on the register tab passes this line and shows its categories without a
  // countdown.
  if (isOver && !isOnRegistered) return <StartTime startDate={quiz.startDate} />;
  return (
    <>
      {isOver ? null : <Countdown league={quiz} />}
      <Categories league={quiz} />
    </>
  );
}

function Countdown({ league: { startDate, endDate } }: { league: League }) {
  const { captionRegular, captionSemiBold } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // One comparison picks both the date and the words: before the start it counts down to
  // startDate, from then on to endDate. An unreadable startDate parses to NaN, which compares as
  // false and so leads to endDate.
  const isAhead = serverClock.now() < Date.parse(startDate);
  const targetDate = isAhead ? startDate : endDate;
  // Without a date there is nothing to count to, so the label goes as well.
  if (!targetDate) return null;
  return (
    <AppText style={captionRegular}>
      {`${translationFn(isAhead ? textKeys.startsIn : textKeys.timeLeft)}: `}
      <TimeLeftText targetDate={targetDate} timerStyles={captionSemiBold} />
    </AppText>
  );
}

function Categories({ league }: { league: League }) {
  const { captionRegular } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Padded to two digits: 5 becomes "05", 12 stays "12", and a league without a list shows "00".
  const count = String(league.allowedCategories?.length ?? 0).padStart(2, '0');
  const text = `${translationFn(textKeys.quizCategories)}: ${count}`;
  return <AppText style={captionRegular}>{text}</AppText>;
}
