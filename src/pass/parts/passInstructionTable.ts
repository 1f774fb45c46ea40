/*
 * Holds the steps of each guide as translation keys, in the order in which they are numbered on
 * screen.
 */
import { textKeys, type TextKey } from '@/texts/textKeys';

/** A step of a guide, some with a name before it. */
export type Instruction = { label?: TextKey; value: TextKey };

/**
 * `satisfies` checks each step against `Instruction` yet keeps the exact guide names, so a
 * misspelt name fails to compile.
 */
export const passInstructionTable = {
  passClaimInstructions: [
    { value: textKeys.passClaimInstruction1 },
    { value: textKeys.passClaimInstruction2 },
  ],
  referralClaimInstructions: [
    { label: textKeys.referYourFriends, value: textKeys.referYourFriendsInstruction },
    { label: textKeys.friendsBuy, value: textKeys.friendsBuyInstruction },
    { label: textKeys.earnExtensions, value: textKeys.earnExtensionsInstruction },
  ],
} as const satisfies Record<string, readonly Instruction[]>;
