import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import type { League } from '@/core/services/records/mcq';
import { tellRefusal } from '@/core/services/tellRefusal';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { SessionSheet } from '@/live/parts/play/SessionSheet';
import { findOtherSession } from '@/live/services/findOtherSession';
import { mcqSocketService } from '@/live/services/mcqSocketService';
import type { Session } from '@/live/services/session';
import { useCategories } from '@/quiz/parts/useCategories';
import { getCategoryOptions } from '@/quiz/rules/categoryOptions';
import { useOpenCategories, usePlaysLeft } from '@/quiz/services/leaguePlays';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { textKeys } from '@/texts/textKeys';
import { startLeaguePlay } from '../../services/startLeaguePlay';
import { QuizLeagueCategorySelectionUI } from './QuizLeagueCategorySelectionUI';

/** Where a player of a league picks the category of the next play. */
export function LeagueCategorySelectionController() {
  const { mcqId = '' } = useScreenData(routes.leaguesCategorySelection);
  // Another league on this screen starts anew.
  return <Selection key={mcqId} mcqId={mcqId} />;
}

async function loadLeague(mcqId: string) {
  const reply = await prizedQuizService.getQuizMinimalDetail<League>(mcqId);
  // The screens below this one show the same league from the store.
  if (reply.data)
    quizzesSlice.updateQuizInfo({ ...quizOf(mcqId)(quizzesSlice.get()), ...reply.data });
  return reply;
}

function Selection({ mcqId }: { mcqId: string }) {
  const { key } = useRoute();
  const hasLeft = useHasLeft();
  const loaded = useLoaded({ key: mcqId, load: () => loadLeague(mcqId) });
  // The store marks a category as played as soon as its play begins.
  const stored = useSlice(quizzesSlice, quizOf<League>(mcqId));
  const counted = loaded.value && (stored ?? loaded.value);
  const league = usePlaysLeft(counted);
  const open = useOpenCategories(counted);
  const { value: listed } = useCategories();

  const [chosen, setSelectedCategory] = useState<string>();
  const selectedCategory = open.find((category) => category === chosen);

  const [play, isOpening] = useOneAtATime(async () => {
    if (!league || !selectedCategory) return;
    const refusal = await startLeaguePlay(league, selectedCategory, key);
    if (!refusal) return;
    mcqSocketService.disconnectSocket({ mcqId });
    tellRefusal(refusal, textKeys.somethingWentWrongPleaseTryAgain);
    // The service has refused: what this screen shows must be out of date.
    loaded.reload();
  });

  // The session of a player who has gone back would stand in the way of another phone.
  useEffect(() => () => mcqSocketService.disconnectSocket({ mcqId }), [mcqId]);

  // A second play beside one that runs on another phone would cost the player the first.
  const [session, setSession] = useState<Session>({ phase: 'alone' });
  const [start, isAsking] = useOneAtATime(async () => {
    const socketId = await findOtherSession(mcqId);
    if (hasLeft()) mcqSocketService.disconnectSocket({ mcqId });
    else if (socketId) setSession({ phase: 'contested', socketId });
    else await play();
  });
  const stayThere = () => {
    mcqSocketService.disconnectSocket({ mcqId });
    setSession({ phase: 'alone' });
  };
  const goOnHere = () => {
    if (session.phase === 'contested')
      mcqSocketService.endActiveSession({ socketId: session.socketId });
    setSession({ phase: 'alone' });
    void play();
  };

  return (
    <>
      <QuizLeagueCategorySelectionUI
        quizLeagueDetail={league}
        categories={getCategoryOptions(league?.allowedCategories, listed)}
        phase={loaded.phase}
        onRetry={loaded.reload}
        isStarting={isAsking || isOpening}
        openCategories={open}
        selectedCategory={selectedCategory}
        setSelectedCategory={setSelectedCategory}
        onBackPress={() => navigation.pop()}
        createUserParticipationForSelectedCategory={() => void start()}
      />
      <SessionSheet session={session} leave={stayThere} goOnHere={goOnHere} />
    </>
  );
}
