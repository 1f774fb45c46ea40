/*
 * Shows a sideways scrolling row of supporters' logos under a section title, with a link to the
 * whole list. The length of the list decides how many logos are drawn and whether a circle with
 * the number of the others ends the row. A logo passes its own supporter to `onPress`, and can be
 * pressed only if `hasMore` finds something to open. The link and the circle both call
 * `onViewAllPress`.
 */
import { ScrollView } from 'react-native';
import type { Organiser, Sponsor } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Section } from '@/widgets/Section';
import { Tappable } from '@/widgets/Tappable';
import { TextLink } from '@/widgets/TextLink';
import { SupporterLogo } from '../../parts/SupporterLogo';
import { quizathonDetailStyle } from './quizathonDetailStyle';

type Props<Supporter> = {
  title: string;
  /**
   * Undefined counts as an empty list, and then nothing is drawn, not even the title.
   */
  supporters: readonly Supporter[] | undefined;
  /** Opens more about one of them, if there is more. */
  onPress: (supporter: Supporter) => void;
  onViewAllPress: () => void;
  testID: string;
};

/**
 * Places in the row, with the circle for the others counted as one of them.
 */
const PLACES = 4;

/**
 * The `video` key alone tells a sponsor from an organiser, even if its value is undefined. A
 * sponsor then needs a video address, an organiser a filled `organiserType`.
 */
const hasMore = (supporter: Organiser | Sponsor) =>
  'video' in supporter
    ? Boolean(supporter.video?.cfUrl)
    : Boolean('organiserType' in supporter && supporter.organiserType);

/** The first few organisers or sponsors, and a link to all of them. */
export function SupporterRow<Supporter extends Organiser | Sponsor>(props: Props<Supporter>) {
  const { title, supporters = [], onPress, onViewAllPress, testID } = props;
  const colors = useColors();
  const styles = quizathonDetailStyle(colors);
  const { translationFn } = useCustomTranslation();
  // Stands below the hooks, so that they run in the same order when a list that was empty is
  // filled later.
  if (supporters.length === 0) return null;
  // Four supporters get four logos. Five get three logos and "+2", so "+1" never appears: a single
  // one left over would fit in the circle's place.
  const shown = supporters.length > PLACES ? PLACES - 1 : PLACES;
  // Negative for a short list, such as 2 - 4 = -2, which is why the circle is drawn only above
  // zero.
  const left = supporters.length - shown;
  const link = (
    <TextLink
      testID={`${testID}.viewAll`}
      title={translationFn(textKeys.viewAll)}
      onPress={onViewAllPress}
    />
  );
  return (
    <Section testID={testID} title={title} link={link} hideDivider>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.logos}
      >
        {supporters.slice(0, shown).map((supporter, at) => (
          <Tappable
            // Two of them may have the same name.
            key={at}
            testID={`${testID}.${at}`}
            disabled={!hasMore(supporter)}
            onPress={() => onPress(supporter)}
            style={styles.logo}
          >
            <SupporterLogo logo={supporter.logo} />
            <AppText numberOfLines={2} style={[textStyles(colors).caption2Medium, styles.logoName]}>
              {supporter.name}
            </AppText>
          </Tappable>
        ))}
        {left > 0 ? (
          <Tappable
            testID={`${testID}.others`}
            label={translationFn(textKeys.viewAll)}
            onPress={onViewAllPress}
            style={styles.others}
          >
            <AppText style={textStyles(colors).subHeadlineBold}>{`+${left}`}</AppText>
          </Tappable>
        ) : null}
      </ScrollView>
    </Section>
  );
}
