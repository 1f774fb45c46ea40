/*
 * Draws the inputs for a new arena as two cards, one for category, name and visibility and one for
 * the entry fee. No value is stored here: each input shows what the form holds and hands a change
 * with just its own key to onChange, so the owner has to merge it and render again before the
 * player sees it. The fee card chooses its input by the fee type, and shows below it whatever
 * findFeeError reports for the whole form.
 */
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { SpokenText } from '@/widgets/SpokenText';
import { TextField } from '@/widgets/TextField';
import {
  findFeeError,
  hasName,
  maxNameLength,
  paymentAmounts,
  type ArenaForm,
  type FeeType,
  type Visibility,
} from '../../rules/arenaForm';
import { categoryTopics } from '../../rules/categoryTopics';
import { ArenaCreateMenuField } from './ArenaCreateMenuField';
import { arenaCreateStyles } from './arenaCreateStyles';

type Props = {
  form: ArenaForm;
  categories: readonly string[];
  /**
   * Gets only the key that was edited. Whoever handles it must keep the other keys of the form as
   * they are.
   */
  onChange: (change: Partial<ArenaForm>) => void;
};

const { icZelk, icWallet } = generalImages;

export function ArenaFields({ form, categories, onChange }: Props) {
  const styles = arenaCreateStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  // The value doubles as a text key, so 'private' and 'public' must both exist in textKeys. The
  // options and the chosen entry are built by the same function, which keeps the closed field and
  // the open menu in the same words.
  const visibility = (value: Visibility) => ({ value, title: translationFn(textKeys[value]) });
  return (
    <>
      <View style={styles.card}>
        <ArenaCreateMenuField
          testID="arenaCreate.category"
          label={translationFn(textKeys.arenaCategory)}
          options={categories.map((value) => ({
            value,
            title: nameOf(value),
            description: translationFn(categoryTopics[value]),
          }))}
          chosen={{ value: form.category, title: nameOf(form.category) }}
          onChoose={(category) => onChange({ category })}
        />
        <TextField
          testID="arenaCreate.name"
          label={translationFn(textKeys.arenaName)}
          maxLength={maxNameLength}
          value={form.name}
          error={!hasName(form) && translationFn(textKeys.nameRequired)}
          onChangeText={(name) => onChange({ name })}
        />
        <ArenaCreateMenuField
          testID="arenaCreate.visibility"
          label={translationFn(textKeys.arenaVisibility)}
          options={[visibility('private'), visibility('public')]}
          chosen={visibility(form.visibility)}
          onChoose={(chosen) => onChange({ visibility: chosen })}
        />
      </View>
      <FeeFields form={form} onChange={onChange} />
    </>
  );
}

/**
 * Needs no categories, hence the narrower props. The fee type and the fee are sent as separate
 * changes: choosing another type reports feeType alone and says nothing about entryFee.
 */
function FeeFields({ form, onChange }: Omit<Props, 'categories'>) {
  const colors = useColors();
  const styles = arenaCreateStyles(colors);
  const { captionMedium, labelsSecondary, bodySemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Everything but 'cash' gets the title and the picture of Zelks, so a third fee type would need
  // a case of its own here.
  const kind = (value: FeeType) => ({
    value,
    title: sentenceCase(translationFn(value === 'cash' ? textKeys.cash : textKeys.zelks)),
    picture: value === 'cash' ? icWallet : icZelk,
  });
  // Worked out from the form at each render, so the message follows the typing. Its amount is
  // optional: filter(Boolean) drops a missing one before the join, which leaves the text without a
  // trailing space.
  const error = findFeeError(form);
  return (
    <View style={styles.card}>
      <ArenaCreateMenuField
        testID="arenaCreate.feeType"
        label={translationFn(textKeys.entryFeeType)}
        options={[kind('jx_zelk'), kind('cash')]}
        chosen={kind(form.feeType)}
        onChoose={(chosen) => onChange({ feeType: chosen })}
      />
      <AppText style={[captionMedium, labelsSecondary]}>
        {translationFn(textKeys.entryFeeTypeNote)}
      </AppText>
      <FeeField form={form} onChange={onChange} />
      {error ? (
        <SpokenText testID="arenaCreate.feeError" style={[bodySemiBold, styles.error]}>
          {[translationFn(error.text), error.amount].filter(Boolean).join(' ')}
        </SpokenText>
      ) : null}
    </View>
  );
}

/** Fees in Zelks are typed, fees in rupees chosen from a menu. */
function FeeField({ form: { feeType, entryFee }, onChange }: Omit<Props, 'categories'>) {
  // Both kinds of input carry the testID arenaCreate.fee. They don't clash, since only one of them
  // is returned for a given fee type.
  const colors = useColors();
  const styles = arenaCreateStyles(colors);
  const { translationFn } = useCustomTranslation();
  const label = translationFn(textKeys.entryFee);
  // Only the title has the rupee sign. An amount of 25 becomes the value '25' with the title
  // '₹25', so entryFee stays a plain string for both fee types.
  const amount = (value: string) => ({ value, title: `₹${value}`, picture: icWallet });
  // The chosen amount is built from entryFee and not looked up in paymentAmounts, so a fee that
  // the menu doesn't offer would still be shown as the choice.
  if (feeType === 'cash') {
    return (
      <ArenaCreateMenuField
        testID="arenaCreate.fee"
        label={label}
        options={paymentAmounts.map((value) => amount(String(value)))}
        chosen={amount(entryFee)}
        onChoose={(chosen) => onChange({ entryFee: chosen })}
      />
    );
  }
  // The text goes to the form just as it was typed. inputMode asks for a keyboard with digits but
  // filters nothing, so pasted text can hold other characters, and entryFee must not be taken for
  // a number.
  return (
    <View style={styles.feeRow}>
      <AppText style={[textStyles(colors).bodyBold, styles.label]}>{label}</AppText>
      <View style={styles.fee}>
        <TextField
          testID="arenaCreate.fee"
          label={translationFn(textKeys.amount)}
          icon={<Picture source={icZelk} style={styles.icon} />}
          inputMode="numeric"
          returnKeyType="done"
          value={entryFee}
          onChangeText={(text) => onChange({ entryFee: text })}
        />
      </View>
    </View>
  );
}
