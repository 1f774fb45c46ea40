/*
 * Draws the start page: a name field for each mark, the start button and the rules that fold away.
 * It keeps no state; each edit and toggle goes up through the props and comes back as new ones.
 * The place of a name in the list ties it to its mark, so names, marks and the index in
 * onNameChange must keep the same order.
 */
import { StyleSheet, View } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { TextField } from '@/widgets/TextField';
import { getMarkColors } from './marks';

type Props = {
  /** Of the player with X, then with O. */
  names: readonly string[];
  /**
   * The index counts from 0: 0 is the player with X, 1 the one with O.
   */
  onNameChange: (at: number, name: string) => void;
  /**
   * Decides the label, the icon and the expanded state told to screen readers, as well as whether
   * the list is there, so that they change together.
   */
  isRulesShown: boolean;
  toggleRules: () => void;
  handleStart: () => void;
  onBackPress: () => void;
};

export function TicTacToeStartUI(props: Props) {
  const { names, onNameChange, handleStart, onBackPress } = props;
  const colors = useColors();
  const styles = TicTacToeStartScreenStyles(colors);
  const { paytoneSmall, subHeadlineSemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Looked up by mark below, so a player has the same colour here as on the board and in the turn
  // line.
  const markColors = getMarkColors(colors);
  // The fields are built from the marks, not from the names: O is at index 1, so it shows names[1]
  // under a label with the number 2. The start button is disabled while one of the names is
  // exactly the empty string; clearing a field is enough to block it, and typing a character frees
  // it again.
  return (
    <Page testID="ticTacToe.start" bar={{ title: translationFn(textKeys.ticTacToe), onBackPress }}>
      <PageScroll contentContainerStyle={styles.content}>
        <Picture source={practiceGamesImages.tictactoe} style={styles.picture} />
        <AppText role="heading" style={paytoneSmall}>
          {translationFn(textKeys.ticTacToe)}
        </AppText>
        <AppText style={[subHeadlineSemiBold, styles.centred]}>
          {translationFn(textKeys.answerTheQuestionsCorrectlyToMakeYourMove)}
        </AppText>
        {(['X', 'O'] as const).map((mark, at) => (
          <View key={mark} style={styles.player}>
            <AppText style={[paytoneSmall, styles.mark, { color: markColors[mark] }]}>
              {mark}
            </AppText>
            <View style={styles.name}>
              <TextField
                testID={`ticTacToe.player.${mark}`}
                label={formatString(translationFn(textKeys.playerNumberName), { number: at + 1 })}
                value={names[at]}
                onChangeText={(name) => onNameChange(at, name)}
              />
            </View>
          </View>
        ))}
        <PrimaryButton
          testID="ticTacToe.startGame"
          title={translationFn(textKeys.startGame)}
          disabled={names.includes('')}
          onPress={handleStart}
          style={styles.start}
        />
        <Rules {...props} />
      </PageScroll>
    </Page>
  );
}

/**
 * The order here is the order on the page, and the numbers come from it: the first entry is shown
 * as "1.". A rule put in between renumbers those after it. Each entry must be a different text,
 * since its key also serves as the React key.
 */
const rules = [
  textKeys.tttRule1,
  textKeys.tttRule2,
  textKeys.tttRule3,
  textKeys.tttRule4,
  textKeys.tttRule5,
  textKeys.tttRule6,
  textKeys.tttRule7,
  textKeys.tttRule8,
];

/**
 * Takes only the two props it needs, though the page spreads all of its own into it.
 */
function Rules({ isRulesShown, toggleRules }: Pick<Props, 'isRulesShown' | 'toggleRules'>) {
  const colors = useColors();
  const styles = TicTacToeStartScreenStyles(colors);
  const { bodySemiBold, bodyMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Folded rules are not rendered at all, rather than hidden, so they take no room and screen
  // readers do not find them.
  return (
    <>
      <Tappable
        testID="ticTacToe.rules"
        aria-expanded={isRulesShown}
        onPress={toggleRules}
        style={styles.toggle}
      >
        <AppText style={[bodySemiBold, { color: colors.labelsLink }]}>
          {translationFn(isRulesShown ? textKeys.hideRules : textKeys.showRules)}
        </AppText>
        <Icon
          name={isRulesShown ? 'expandLess' : 'expandMore'}
          size={16}
          color={colors.labelsLink}
        />
      </Tappable>
      {isRulesShown ? (
        <View style={styles.rules}>
          {rules.map((rule, at) => (
            <View key={rule.key} style={styles.rule}>
              <AppText style={bodySemiBold}>{`${at + 1}.`}</AppText>
              <AppText style={[bodyMedium, styles.ruleText]}>{translationFn(rule)}</AppText>
            </View>
          ))}
        </View>
      ) : null}
    </>
  );
}

/**
 * The mark has a fixed width so that both name fields start at the same distance, whichever letter
 * is wider. The name and the rule text flex to fill what is left of their rows, which makes a long
 * rule wrap beside its number.
 */
const TicTacToeStartScreenStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: 14 },
    picture: { width: 100, height: 100, borderRadius: 10 },
    centred: { textAlign: 'center' },
    player: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    mark: { width: 32, textAlign: 'center' },
    name: { flex: 1 },
    start: { alignSelf: 'stretch' },
    toggle: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
    rules: { alignSelf: 'stretch', gap: 10 },
    rule: { flexDirection: 'row', gap: 8 },
    ruleText: { flex: 1, lineHeight: 20 },
  }),
);
