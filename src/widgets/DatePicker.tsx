/*
 * Draws a calendar card for one month and hands on the day that is pressed. The heading leads from
 * the days to the years, a year leads to the months, and a month back to the days; only a day
 * reaches the caller. The month in view is the card's own state, while the chosen date stays with
 * the caller. Each view is turned into a list of choices for the same grid, with the limits
 * deciding which of them are closed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { serverClock } from '@/core/kit/serverClock';
import type { Language } from '@/core/services/appState';
import { useAppProvider } from '@/core/services/useAppProvider';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { getMonthDays, isWithin, withDay, type DateLimits } from './calendar';
import { ChoiceGrid, type Choice } from './ChoiceGrid';
import { Icon } from './Icon';
import { Tappable } from './Tappable';

type Props = DateLimits & {
  /**
   * Sets the month in view when the picker is first drawn. A later value moves the mark of the
   * chosen day but does not turn the page.
   */
  date: Date;
  /** Gets the chosen day, at the time of day that `date` has. */
  onChange: (date: Date) => void;
  testID?: string;
};

/**
 * Typed by `Language`, so a language added there does not compile until it has a locale here.
 */
const locales: Record<Language, string> = { en: 'en-IN', hi: 'hi-IN' };

/** From today, where no limit says otherwise. */
const YEARS_BACK = 110;
const YEARS_AHEAD = 20;

/** A month to choose a day from. Its heading leads to other years and months. */
export function DatePicker({ date, onChange, testID = 'datePicker', ...limits }: Props) {
  const styles = datePickerStyles(useColors());
  const locale = locales[useAppProvider().language];
  const [view, setView] = useState<'days' | 'months' | 'years'>('days');
  // Its first day.
  const [month, setMonth] = useState(() => new Date(date.getFullYear(), date.getMonth()));
  // Turns to a month and a view together, without telling the caller. Leaving by the heading
  // instead keeps the month as it is, including a year just chosen.
  const open = (next: Date, nextView: typeof view) => {
    setMonth(next);
    setView(nextView);
  };
  // These are functions so that just the list for the view in use is built, not a full set of
  // years at every drawing of the days.
  const choices = {
    days: () => getDays({ month, date, limits, locale, onChoose: onChange }),
    months: () => getMonths({ month, limits, locale, onChoose: (next) => open(next, 'days') }),
    years: () => getYears({ month, limits, onChoose: (next) => open(next, 'months') }),
  };
  // The view is the key of the grid, so a change of view makes a new grid and nothing the old one
  // held, such as a scroll position, carries over.
  return (
    <View testID={testID} style={styles.card}>
      <Head
        month={month}
        locale={locale}
        limits={limits}
        isChoosing={view !== 'days'}
        onPress={() => setView(view === 'days' ? 'years' : 'days')}
        onStep={setMonth}
        testID={testID}
      />
      {view === 'days' ? <Weekdays locale={locale} /> : null}
      <ChoiceGrid
        key={view}
        testID={testID}
        columns={view === 'days' ? 7 : 3}
        choices={choices[view]()}
      />
    </View>
  );
}

type HeadProps = {
  month: Date;
  locale: string;
  limits: DateLimits;
  isChoosing: boolean;
  onPress: () => void;
  onStep: (month: Date) => void;
  testID: string;
};

function Head({ month, locale, limits, isChoosing, onPress, onStep, testID }: HeadProps) {
  const styles = datePickerStyles(useColors());
  // Also labels the arrows, which thereby tell the month they lead to.
  const nameOf = (day: Date) => day.toLocaleDateString(locale, { month: 'long', year: 'numeric' });
  const step = (icon: 'chevronLeft' | 'chevronRight', by: number) => {
    const next = addMonths(month, by);
    // The arrows rest while a year or month is being chosen. Otherwise the whole month is held
    // against the limits: with 29 June to 2 July allowed, July is open from June though most of
    // its days are not, and May is closed.
    const isClosed = isChoosing || !isWithin(limits, next, endOf(next));
    return (
      <Tappable
        testID={`${testID}.${icon}`}
        label={nameOf(next)}
        disabled={isClosed}
        onPress={() => onStep(next)}
        style={[styles.step, isClosed && styles.closed]}
      >
        <Icon name={icon} />
      </Tappable>
    );
  };
  return (
    <View style={styles.head}>
      {step('chevronLeft', -1)}
      <Tappable
        testID={`${testID}.heading`}
        aria-expanded={isChoosing}
        onPress={onPress}
        style={styles.heading}
      >
        <AppText style={styles.name}>{nameOf(month)}</AppText>
        <Icon name={isChoosing ? 'expandLess' : 'expandMore'} size={20} />
      </Tappable>
      {step('chevronRight', 1)}
    </View>
  );
}

/**
 * Names the columns from Sunday on, so the blanks from `getMonthDays` must count from Sunday too.
 * The date serves as key because narrow names repeat, as T does in English for Tuesday and
 * Thursday.
 */
function Weekdays({ locale }: { locale: string }) {
  const styles = datePickerStyles(useColors());
  // The first of October 2023 was a Sunday.
  const days = Array.from({ length: 7 }, (_, at) => new Date(2023, 9, 1 + at));
  return (
    <View aria-hidden style={styles.weekdays}>
      {days.map((day) => (
        <AppText key={day.getDate()} style={styles.weekday}>
          {day.toLocaleDateString(locale, { weekday: 'narrow' })}
        </AppText>
      ))}
    </View>
  );
}

/**
 * What the lists of choices have in common. `onChoose` gets a full date in each: the day itself,
 * or the first of a month for months and years.
 */
type Page = { month: Date; limits: DateLimits; onChoose: (date: Date) => void };

function getDays(page: Page & { date: Date; locale: string }): (Choice | null)[] {
  const { month, date, limits, locale, onChoose } = page;
  return getMonthDays(month).map((number) => {
    // A place without a day stays in the list as null, so that the days after it keep their
    // column.
    if (number === null) return null;
    // Carries over the time of day: from 31 January 14:30, the 29th in February 2004 becomes 29
    // February 14:30. That is also why comparing the exact times below finds the chosen day, and
    // why no other month shows a mark.
    const day = withDay(date, month, number);
    return {
      text: String(number),
      name: day.toLocaleDateString(locale, { dateStyle: 'full' }),
      isChosen: day.getTime() === date.getTime(),
      isClosed: !isWithin(limits, day),
      onPress: () => onChoose(day),
    };
  });
}

function getMonths({ month, limits, locale, onChoose }: Page & { locale: string }): Choice[] {
  return Array.from({ length: 12 }, (_, at) => {
    // The first of each month in the year in view. It is closed under the same rule as the arrows,
    // by the whole month and not by its first day.
    const next = new Date(month.getFullYear(), at);
    return {
      text: next.toLocaleDateString(locale, { month: 'short' }),
      isChosen: at === month.getMonth(),
      isClosed: !isWithin(limits, next, endOf(next)),
      onPress: () => onChoose(next),
    };
  });
}

function getYears({ month, limits: { minDate, maxDate }, onChoose }: Page): Choice[] {
  // Needed just where a limit is missing. With no limits and 2025 as the current year, the list
  // runs from 1915 to 2045.
  const today = new Date(serverClock.now()).getFullYear();
  const first = minDate?.getFullYear() ?? today - YEARS_BACK;
  const last = maxDate?.getFullYear() ?? today + YEARS_AHEAD;
  // Both ends are included, hence the one added: limits within the same year give one entry. No
  // year has to be closed, since the list itself ends at the limits.
  return Array.from({ length: last - first + 1 }, (_, at) => {
    const year = first + at;
    return {
      text: String(year),
      isChosen: year === month.getFullYear(),
      isClosed: false,
      // Keeps the month that was in view, so that it is marked among the months that come next. It
      // may lie outside the limits in the new year, where the list of months shows it closed.
      onPress: () => onChoose(new Date(year, month.getMonth())),
    };
  });
}

/**
 * `Date` carries over the year: month 12 becomes January of the next, month -1 December of the one
 * before. Leaving out the day means the first, so a short month is not skipped.
 */
const addMonths = (month: Date, count: number) =>
  new Date(month.getFullYear(), month.getMonth() + count);
/**
 * Day 0 is the day before the first, so for February 2024 this asks for 0 March and gets 29
 * February. The time is midnight at the start of that day, which suits limits compared by day.
 */
const endOf = (month: Date) => new Date(month.getFullYear(), month.getMonth() + 1, 0);

/**
 * A weekday is a seventh of the width, to stand above its column in the grid of seven.
 */
const datePickerStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      width: '100%',
      maxWidth: 400,
      alignSelf: 'center',
      padding: 8,
      borderRadius: 16,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundTertiary,
    },
    head: { flexDirection: 'row', alignItems: 'center' },
    step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    closed: { opacity: 0.25 },
    heading: {
      flex: 1,
      height: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
    },
    name: { fontFamily: 'Urbanist-Bold', fontSize: 16 },
    weekdays: { flexDirection: 'row', marginVertical: 4 },
    weekday: {
      width: `${100 / 7}%`,
      textAlign: 'center',
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 12,
      color: colors.labelsSecondary,
    },
  }),
);
