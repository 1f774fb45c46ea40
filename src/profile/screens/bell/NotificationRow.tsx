/*
 * Shows one notification: a picture, a text with bold parts, and the post title and age if there
 * are any. `createNotificationMessage` supplies the parts of the text, and its result also helps
 * `getPicture` to choose the picture. The parts are first joined into one marked-up string, which
 * `getRuns` then cuts into styled pieces inside a single text, so that they flow and wrap as one
 * paragraph.
 */
import { memo } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { getRelativeTimeInShortFormat } from '@/core/kit/dates';
import { formatString, parseBoldText } from '@/core/kit/text';
import { useCustomTranslation, type Translate } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { createNotificationMessage, type BellNotification } from '../../rules/notifications';

type Props = { notification: BellNotification; onPress: () => void };

export const NotificationRow = memo(function NotificationRow({ notification, onPress }: Props) {
  const colors = useColors();
  const { bodyRegular, bodyBold, captionRegular, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const text = createNotificationMessage(notification, translationFn);
  const { appreciationMsg, userName, message, encouragingMsg, postTitle } = text;
  const bold = { fontFamily: bodyBold.fontFamily };
  // A missing part becomes an empty string, so the word "undefined" never gets into the text.
  // Nothing is put between the parts, so any space between them has to be in the parts themselves.
  const paragraph = [
    `<b>${appreciationMsg ?? ''}</b>`,
    `<b>${userName ?? ''}</b>`,
    message ?? '',
    encouragingMsg ?? '',
  ].join('');
  const { updatedAt } = notification;
  return (
    <Tappable testID="bell.notification" onPress={onPress} style={styles.row}>
      <Picture
        source={getPicture(notification, text)}
        fallback={generalImages.icAppIcon}
        style={[styles.picture, { backgroundColor: colors.fillTertiary }]}
      />
      <View style={styles.texts}>
        <AppText style={bodyRegular}>{getRuns(paragraph, bold)}</AppText>
        {postTitle ? (
          <AppText style={[bodyRegular, labelsSecondary]}>{getRuns(postTitle, bold)}</AppText>
        ) : null}
        {updatedAt ? (
          <AppText style={[captionRegular, labelsSecondary]}>
            {getAge(updatedAt, translationFn)}
          </AppText>
        ) : null}
      </View>
    </Tappable>
  );
});

/**
 * Turns marked-up text into nested texts. A missing name or praise leaves an empty bold pair,
 * whose empty run is dropped here. The position can serve as key because the pieces hold no state.
 */
const getRuns = (text: string, bold: object) =>
  parseBoldText(text, bold)
    .filter((run) => run.text !== '')
    .map((run, at) => (
      <AppText key={at} style={run.style}>
        {run.text}
      </AppText>
    ));

/**
 * The keys are the units that can follow the number in the short age; "mo" for months and "m" for
 * minutes must stay distinct.
 */
const ages: Record<string, TextKey | undefined> = {
  y: textKeys.yearsAgo,
  mo: textKeys.monthsAgo,
  w: textKeys.weeksAgo,
  d: textKeys.daysAgo,
  h: textKeys.hoursAgo,
  m: textKeys.minutesAgo,
  s: textKeys.secondsAgo,
};

function getAge(updatedAt: string, translate: Translate) {
  // "5mo" is split into the count "5" and the unit "mo", which picks `monthsAgo`. A text of
  // another form does not match, so both stay undefined and the age reads as `now`.
  const [, count, unit] = /^(\d+)(\D+)$/.exec(getRelativeTimeInShortFormat(updatedAt)) ?? [];
  return formatString(translate(ages[unit] ?? textKeys.now), { count });
}

const ownPictures: Record<string, ImageSourcePropType | undefined> = {
  zelks: generalImages.icZelk,
  qotd: generalImages.icQuizOfTheDay,
  pass: generalImages.icPass,
};

/**
 * Tries the sources in order: the exclamation icon for an unknown message, a bundled picture known
 * by its name, the name itself as a URI, and last the photo of the notification's user. If there
 * is none of these, `uri` is undefined.
 */
function getPicture(
  notification: BellNotification,
  text: ReturnType<typeof createNotificationMessage>,
): ImageSourcePropType {
  if (text.isUnknown) return generalImages.icExclamation;
  // The picture named by the message goes before the one named by the notification.
  const name = text.flowBasedImage ?? notification.flowBasedImage;
  const own = name && ownPictures[name];
  if (own) return own;
  // With `||` an empty name also gives way to the profile photo, which `??` would not allow.
  return { uri: name || notification.userInfo?.profilePhoto?.imageUrl };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: 46, height: 46, borderRadius: 23 },
  texts: { flex: 1, gap: 4 },
});
