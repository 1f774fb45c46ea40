/*
 * Lists the quizzes of an event under a title for each group, with a menu for the day above them.
 * Grouping and filtering are done before the props arrive, and a choice in the menu goes back out
 * through `onFilterChanged`. When there are no groups, a notice takes the place of the list. Each
 * card has a line above it with the start and the organiser.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { PrizedQuizCard, type PrizedQuizPress } from '@/quiz/parts/card/PrizedQuizCard';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { FilterMenu } from '@/widgets/FilterMenu';
import { Icon } from '@/widgets/Icon';
import { SectionTitle } from '@/widgets/SectionTitle';
import { SupporterLogo } from '../../parts/SupporterLogo';
import { quizathonDetailStyle } from './quizathonDetailStyle';
import type { ShownQuizzes } from './useEventQuizzes';

/**
 * The groups may hold only the quizzes drawn so far, as `DetailBody` replaces them with its own
 * part of the list.
 */
type Props = ShownQuizzes & { onQuizzesItemOrButtonPress: (press: PrizedQuizPress) => void };

/** The quizzes of the event by how far they are, of all days or one. */
export function QuizSection(props: Props) {
  const { groups, phase, filtersList, selectedFilter, onFilterChanged } = props;
  const styles = quizathonDetailStyle(useColors());
  const { translationFn } = useCustomTranslation();
  // With all days and one day the filter list has 2 entries and the menu is hidden; a second day
  // makes 3 and shows it. Group names double as keys of `textKeys`. The notice depends on the
  // number of groups and not of quizzes, so an empty group must be left out by the caller, or its
  // title would stand alone. A phase of `ready` without groups means that loading has ended with
  // nothing to show, hence `gone`; other phases pass through unchanged.
  return (
    <View testID="quizathonDetail.quizzes" style={styles.quizzes}>
      {/* The first is for all days: one day alone leaves nothing to choose. */}
      {filtersList.length > 2 ? (
        <FilterMenu
          testID="quizathonDetail.day"
          title={translationFn(textKeys.filterDate)}
          filtersList={filtersList}
          selectedFilter={selectedFilter}
          onFilterChanged={onFilterChanged}
        />
      ) : null}
      {groups.map(({ name, quizzes }) => (
        <Fragment key={name}>
          <SectionTitle text={translationFn(textKeys[name])} />
          {quizzes.map((quiz) => (
            <View key={quiz._id} style={styles.quiz}>
              <QuizHead quiz={quiz} />
              <PrizedQuizCard
                place="event"
                item={quiz}
                onQuizzesItemOrButtonPress={props.onQuizzesItemOrButtonPress}
              />
            </View>
          ))}
        </Fragment>
      ))}
      {groups.length === 0 ? (
        <AbsentState
          phase={phase === 'ready' ? 'gone' : phase}
          onRetry={props.onRetry}
          style={styles.absentQuizzes}
        />
      ) : null}
    </View>
  );
}

/** When it starts, and who has made it. */
function QuizHead({ quiz: { startDate, organiser } }: { quiz: Mcq }) {
  const colors = useColors();
  const styles = quizathonDetailStyle(colors);
  const { captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The time hangs on the date below: without a date neither is drawn.
  const { date, time } = formatDateTime(startDate);
  // The organiser needs both a logo address and a name, so half a credit is never shown. Either
  // row can be absent without the other, and with neither the head is an empty view.
  return (
    <View style={styles.quizHead}>
      {date ? (
        <View style={styles.quizFacts}>
          <Icon name="calendarMonth" size={16} color={colors.labelsSecondary} />
          <AppText style={captionMedium}>{date}</AppText>
          <Icon name="schedule" size={16} color={colors.labelsSecondary} />
          <AppText style={captionMedium}>{time}</AppText>
        </View>
      ) : null}
      {organiser?.logo?.cfUrl && organiser.name ? (
        <View style={styles.quizFacts}>
          <AppText style={[captionMedium, labelsSecondary]}>
            {translationFn(textKeys.byColon)}
          </AppText>
          <SupporterLogo logo={organiser.logo} size={18} />
          <AppText numberOfLines={1} style={[captionMedium, styles.organiserName]}>
            {organiser.name}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}
