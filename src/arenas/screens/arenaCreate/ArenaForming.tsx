/*
 * Leads from a filled form to an arena draft. Pressing the create button only raises a question;
 * confirming it sends the request, opens the balances or goes to the lobby that is already active.
 * The reply then ends in onCreated, in a further question or in a message about the refusal. The
 * form belongs to the parent, while the question and the active arena are kept here.
 */
import { useState } from 'react';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Arena } from '@/core/services/records/mcq';
import { tellRefusal } from '@/core/services/tellRefusal';
import { useCategories } from '@/quiz/parts/useCategories';
import { textKeys } from '@/texts/textKeys';
import { useBalances } from '@/wallet/parts/useBalances';
import { openBalances } from '@/wallet/services/openBalances';
import { getArenaCreateRequest, type ArenaForm } from '../../rules/arenaForm';
import { categoryTopics } from '../../rules/categoryTopics';
import { checkBalance } from '../../rules/payingBalance';
import { arenaDrafts } from '../../services/arenaDrafts';
import { ArenaCreateUI } from './ArenaCreateUI';
import type { ArenaQuestion } from './arenaQuestions';

type Props = {
  form: ArenaForm;
  change: (part: Partial<ArenaForm>) => void;
  onCreated: (draft: Arena) => void;
};

const {
  user_created_active_arena_exist: hasActiveArena,
  insufficient_questions_in_question_bank: tooFewQuestions,
  no_eligible_questions_in_question_bank: noQuestions,
} = statusString;

/** Asks what the new arena is to be like, and lets the service set it up. */
export function ArenaForming({ form, change, onCreated }: Props) {
  const balances = useBalances();
  const { value: listed } = useCategories();
  // At most one question is open at a time, and undefined means none.
  const [question, askPlayer] = useState<ArenaQuestion>();
  // Kept beside the question because the reply that names this arena is gone by the time the
  // player confirms.
  const [activeArena, setActiveArena] = useState<Arena>();

  const { isOver } = useLifetime();
  // In the draft for onCreated the reply is spread last, so a field that it does name wins over
  // the one from the form.
  const [createArena, isCreating] = useOneAtATime(async () => {
    const reply = await arenaDrafts.create(form, isOver);
    const { status, data } = reply;
    // The status alone isn't enough, as the question offers a way to the lobby and needs an arena
    // to go to.
    if (status === hasActiveArena && data?.activeArenaMinimalDetail) {
      setActiveArena(data.activeArenaMinimalDetail);
      return askPlayer('lobbyActive');
    }
    // The reply need not repeat what its host has asked for.
    if (data?._id) return onCreated({ ...getArenaCreateRequest(form), ...data });
    // Reached when the reply brought no arena id. Both statuses about missing questions share one
    // text.
    const { arenaLacksQuestions, somethingWentWrongPleaseTryAgain } = textKeys;
    const texts = { [tooFewQuestions]: arenaLacksQuestions, [noQuestions]: arenaLacksQuestions };
    tellRefusal(reply, somethingWentWrongPleaseTryAgain, texts);
  });

  function onCreateButtonPress() {
    // Only Zelks are compared with the balance beforehand; a cash fee goes straight to the
    // confirmation. The fee is a string in the form, so it is converted first.
    const { feeType, entryFee } = form;
    const isTooDear =
      feeType === 'jx_zelk' && checkBalance(feeType, Number(entryFee), balances) === 'tooLittle';
    askPlayer(isTooDear ? 'buyZelks' : 'success');
  }

  function onConfirmingDialog(confirmed: ArenaQuestion | undefined) {
    if (confirmed === 'success') void createArena();
    if (confirmed === 'buyZelks') openBalances('zelk');
    if (confirmed === 'lobbyActive' && activeArena) {
      navigateToComponent(routes.prizedQuizLobby, { mcqId: activeArena._id });
    }
  }

  // The fallback applies only while there is no list at all. An empty list from the service stays
  // empty.
  return (
    <ArenaCreateUI
      state={form}
      handleInputChange={change}
      // Until the service's list is there, the categories that it always has.
      categories={listed?.map(({ name }) => name) ?? Object.keys(categoryTopics)}
      showLoadingOverlay={isCreating}
      question={question}
      closeDialog={() => askPlayer(undefined)}
      onConfirmingDialog={onConfirmingDialog}
      onCreateButtonPress={onCreateButtonPress}
      onBackPress={() => navigation.pop()}
    />
  );
}
