/*
 * Works out what a row says beyond the title and picture of its flow. tellFlow looks up a teller
 * by the flow's name and hands it the record with what handleTransactions has already derived from
 * it. The teller returns only the parts it wants to change, and the caller spreads them over its
 * defaults. A key that is left out therefore keeps the default, while a key present with undefined
 * replaces it. Lines with an empty value may be returned freely, since the caller drops them;
 * lines of rupees it keeps whatever their amount.
 */
import { walletImages } from '@/assets/images/wallet';
import type { Transaction, TransactionDetail } from '@/core/services/records/money';
import { textKeys, type TextKey } from '@/texts/textKeys';
import {
  awardedForFlowTypeObject,
  getBadgePicture,
  lifelineDisplayImagesMap,
  lifelineDisplayTextMap,
  zelksTransactionsFlows,
  type FlowPicture,
} from './transactionFlows';

/**
 * Takes plain words too, because names that come from the service may have no text key.
 */
export type Say = (text: TextKey | string) => string;

/** A line below an opened row. An amount of rupees has the sign of its row. */
export type DetailLine = { label: string } & ({ value: string } | { rupees: number });

/**
 * The parts of a row that a teller may replace. Sign and amount are not among them; the caller
 * sets those after the spread.
 */
type Story = { displayText: string; displayImage: FlowPicture | undefined; options: DetailLine[] };

/**
 * What every teller is given. The transactionType in the record is the stored one: for a transfer
 * or an award that came from somebody else the caller shows a credit, but the record here may
 * still say debit.
 */
export type Told = {
  record: Transaction;
  detail: TransactionDetail;
  /** Rupees. */
  amount: number;
  /** The player who reads it has made it. */
  isOwn: boolean;
  /** The flow's own title. */
  title: string;
  say: Say;
};

/**
 * An empty object is a valid answer and means that the flow's own title and picture are right.
 */
type Tell = (told: Told) => Partial<Story>;

/** The service's words are no keys of ours: "constructor" is in no table. */
export const lookUp = <Entry>(table: Record<string, Entry>, word?: string): Entry | undefined =>
  word !== undefined && Object.hasOwn(table, word) ? table[word] : undefined;

/** Leaves out what is not known. */
const join = (separator: string, ...parts: (string | number | undefined)[]) =>
  parts.filter((part) => part !== undefined && part !== '').join(separator);

/**
 * A credit under a purchase flow is the money that came in through the gateway to pay for it; the
 * debit keeps the flow's title.
 */
const loaded: Tell = ({ record, say }) =>
  record.transactionType === 'credit' ? { displayText: say(textKeys.amountLoadedRazorpay) } : {};

/**
 * Which set of level pictures belongs to a badge. Its keys must also stand in
 * zelksTransactionsFlows, since badge looks there first and gives up if it finds nothing.
 */
const badgeKinds = {
  notes_published_milestone: 'notePublisher',
  user_streak_milestone: 'dailyStreak',
  mcq_creator_milestone: 'quizMaster',
  mcq_participated_milestone: 'quizChamp',
} as const;

/**
 * The badge is named inside the record, so its title is borrowed from the flow of that name:
 * mcq_creator_milestone with level 2 becomes "Quiz Master reward level 2".
 */
const badge: Tell = ({ record, say }) => {
  const { badgeKey, level } = record.otherInfo ?? {};
  const flow = lookUp(zelksTransactionsFlows, badgeKey);
  // Without a known badge the general title and picture of the reward stay.
  if (!flow) return {};
  // join leaves out a level that is undefined, so the title never ends in that word.
  const displayText = join(' ', say(flow.title), level);
  const kind = lookUp(badgeKinds, badgeKey);
  // A badge without a kind leaves displayImage out and keeps the general picture. One with a kind
  // sets it even if that level has no picture, and then the row shows none.
  return kind ? { displayText, displayImage: getBadgePicture(kind, level) } : { displayText };
};

/**
 * Gives undefined for an unknown kind, which join then skips together with its separator.
 */
const getLifelineText = (say: Say, kind: string | undefined) => {
  const text = lookUp(lifelineDisplayTextMap, kind);
  return text && say(text);
};

/** In games the lifeline stands in a record. */
const getGameLifeline = ({ otherInfo }: Transaction): string | undefined =>
  Object(otherInfo?.lifelineOptionToRedeem).lifelineName;

const quizLifeline: Tell = ({ record, say, title }) => {
  const kind = record.otherInfo?.lifelineOptionToRedeem;
  // Quizzes store the lifeline as a plain word, games as an object with a lifelineName. Anything
  // but a word leaves the title alone; "fifty_fifty" gives "50:50 - Quiz lifeline".
  const text = typeof kind === 'string' ? getLifelineText(say, kind) : undefined;
  return { displayText: join(' - ', text, title) };
};

/**
 * Changes the text only, so the picture of the flow remains.
 */
const showLifeline: Tell = ({ record, say, title }) => ({
  displayText: join(' - ', getLifelineText(say, getGameLifeline(record)), title),
});

const gameLifeline: Tell = (told) => {
  const kind = getGameLifeline(told.record);
  // Older or partial details are no obstacle: without a name both the game's title and its picture
  // stay.
  if (!kind) return {};
  return { ...showLifeline(told), displayImage: lookUp(lifelineDisplayImagesMap, kind) };
};

/** "Awarded by" who gave it, or "Awarded to" whom this player gave it. */
const tellOtherSide = ({ record, say, isOwn }: Told, done: TextKey): DetailLine => {
  // The other side is whoever the reader is not: the receiver of what they made, or else the
  // maker. If that person has no name, the value is empty and the line is dropped.
  const person = isOwn ? record.createdFor : record.createdBy;
  return {
    label: `${say(done)} ${say(isOwn ? textKeys.to : textKeys.by)}`,
    value: person?.userName ?? '',
  };
};

const transfer: Tell = (told) => {
  // Both sides read the same debit record, so the type alone cannot tell who sent. Ravi's transfer
  // to the reader says debit, but isOwn is false and it reads "Zelks received".
  const isSent = told.isOwn && told.record.transactionType === 'debit';
  return {
    displayText: told.say(isSent ? textKeys.zelksTransferred : textKeys.zelksReceived),
    options: [tellOtherSide(told, textKeys.transferred)],
  };
};

const reasonLine = ({ record, say }: Told, label: TextKey): DetailLine => {
  const { awardedForFlowType = '' } = record;
  // A word that is not in the table is shown through say as it stands, so a new kind of award
  // still has a reason line.
  const value = say(lookUp(awardedForFlowTypeObject, awardedForFlowType) ?? awardedForFlowType);
  return { label: say(label), value };
};

/**
 * user_reward has no entry in either flow table, so the title and picture of its row come from
 * here alone.
 */
const award: Tell = (told) => {
  const uri = told.record.awardInfo?.displayImage?.cfUrl;
  return {
    displayText: told.say(textKeys.awarded),
    displayImage: uri ? { source: { uri } } : undefined,
    options: [reasonLine(told, textKeys.awardedOn), tellOtherSide(told, textKeys.awarded)],
  };
};

/**
 * Title and picture come from the flow; only the two lines are added.
 */
const reward: Tell = (told) => ({
  options: [reasonLine(told, textKeys.rewardedOn), tellOtherSide(told, textKeys.rewarded)],
});

/**
 * Makes a teller for one kind of referral. The label may come in several keys, which are
 * translated one by one and joined with a space: rewarded and on give "Rewarded On".
 */
const referralReward =
  (value: TextKey, ...label: TextKey[]): Tell =>
  ({ record, say }) => ({
    options: [
      { label: say(textKeys.rewardedBy), value: record.createdBy?.userName ?? '' },
      { label: label.map(say).join(' '), value: say(value) },
    ],
  });

/**
 * Splits the price of the notes into what the wallet paid and the rest. Prices of 40 and "60" make
 * a total of 100; with 30 from the wallet, 70 came from elsewhere.
 */
const note: Tell = ({ record, detail, amount, say }) => {
  const notes = Array.isArray(detail.data) ? detail.data : undefined;
  // Number is needed because a price may be text, and adding it as such would join digits. Without
  // a list the total is the wallet's amount, so no third line follows.
  const total = notes?.reduce((sum, { notePrice }) => sum + Number(notePrice), 0) ?? amount;
  const options = [
    { label: say(textKeys.totalAmount), rupees: total },
    { label: say(textKeys.wallet), rupees: amount },
  ];
  if (total > amount) options.push({ label: say(textKeys.otherSource), rupees: total - amount });
  // The wallet's table titles all three note flows as bought, so the type has to tell a sale from
  // a purchase.
  const isSold = record.transactionType === 'credit';
  return { displayText: say(isSold ? textKeys.noteSold : textKeys.noteBought), options };
};

/**
 * The filter drops a refund of 0 and also one that is missing, which Number turns into NaN. It has
 * to happen here, as the caller filters only by empty values.
 */
const refund: Tell = ({ detail, say }) => ({
  options: [
    { label: say(textKeys.walletRefund), rupees: Number(detail.walletRefund) },
    { label: say(textKeys.otherSourceRefund), rupees: Number(detail.rzPayRefund) },
  ].filter(({ rupees }) => rupees),
});

/**
 * A record that names only one of the two shows only that line.
 */
const referral: Tell = ({ detail, say }) => ({
  options: [
    { label: say(textKeys.refereeName), value: detail.referee ?? '' },
    { label: say(textKeys.referrerName), value: detail.referrer ?? '' },
  ],
});

const sscSets: Record<string, TextKey> = {
  ssc_cgl_tier_one_general_awareness: textKeys.ssc_cgl_tier1_ga,
  ssc_cgl_tier_one_english_comprehension: textKeys.ssc_cgl_tier1_ec,
  ssc_cgl_tier_one_quantitative_aptitude: textKeys.ssc_cgl_tier1_qa,
};

/**
 * The kind of set decides the end of the title. An unknown kind falls through to KBC.
 */
const quizSet: Tell = ({ detail, say }) => {
  const kind = detail.otherInfo?.setType;
  const subject = lookUp(sscSets, kind);
  const options = [{ label: say(textKeys.quizSetId), value: detail.quizSetId ?? '' }];
  const name = (text: string) => `${say(textKeys.newQuizSetPurchased)} - ${text}`;
  // Returns no picture, so this kind keeps the drawing of the flow; the two below bring their own.
  if (kind === 'fastest_finger_first') {
    return { displayText: name(say(textKeys.fastestFingersFirst)), options };
  }
  return subject
    ? {
        displayText: name(`${say(textKeys.ssc_cgl_tier1)}: ${say(subject)}`),
        displayImage: { source: walletImages.imgSsc, ground: 'plain' },
        options,
      }
    : {
        displayText: name(say(textKeys.kbc)),
        displayImage: { source: walletImages.imgKbc, ground: 'plain' },
        options,
      };
};

/**
 * Keyed by the service's names, which must match exactly; a flow that is not here simply has
 * nothing to add. One table serves both currencies, so a teller that stands under a flow of both
 * lists must suit either.
 */
const tellers: Record<string, Tell> = {
  zelk_purchase: loaded,
  pass_purchase: loaded,
  user_badge_level_reward: badge,
  mcq_lifeline_redeem: quizLifeline,
  gtl_lifeline_redeemed: gameLifeline,
  gtc_lifeline_redeemed: gameLifeline,
  gtm_lifeline_redeemed: gameLifeline,
  taf_lifeline_redeemed: gameLifeline,
  syno_lifeline_redeemed: gameLifeline,
  anto_lifeline_redeemed: gameLifeline,
  kbc_lifeline_redeemed: showLifeline,
  // The title is made to be followed by the event's name; without one it stands alone.
  talent_hunt_registration: ({ detail, title }) => ({
    displayText: join(' ', title, detail.eventTitle),
  }),
  user_zelk_transfer: transfer,
  user_reward: award,
  jorvaxen_reward: reward,
  referral_talent_hunt_participation_reward: referralReward(
    textKeys.competitionParticipation,
    textKeys.rewardedOn,
  ),
  referral_talent_hunt_registration_reward: referralReward(
    textKeys.competitionRegistration,
    textKeys.rewardedOn,
  ),
  referral_mcq_participation_reward: referralReward(
    textKeys.quizParticipation,
    textKeys.rewarded,
    textKeys.on,
  ),
  referral_mcq_registration_reward: referralReward(
    textKeys.quizRegistration,
    textKeys.rewarded,
    textKeys.on,
  ),
  notes: note,
  note_buy: note,
  note_sell: note,
  refund,
  refund_note_buy: refund,
  refund_note_sell: refund,
  refund_referral: refund,
  referral,
  quiz_set_purchase: quizSet,
};

/** What a kind of transaction says beside its title, picture and common lines. */
export const tellFlow = (flow: string, told: Told): Partial<Story> =>
  lookUp(tellers, flow)?.(told) ?? {};
