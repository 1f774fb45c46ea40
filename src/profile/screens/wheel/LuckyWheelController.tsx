import { useState } from 'react';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import type { Opening } from '@/core/navigation/screens';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { openScreen } from '@/core/services/openScreen';
import type { Mcq } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { useQuizButton } from '@/quiz/parts/button/useQuizButton';
import type { QuizzesPress } from '@/quiz/parts/PrizedQuizzes';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { luckyWheelService, type LuckyWheelOption } from '../../services/luckyWheelService';
import { LuckyWheelUI } from './LuckyWheelUI';
import { useSpin } from './useSpin';

/** What the player may go on with: the quiz that a discount is for, or those that run now. */
async function loadQuizzes({ type, discountOnFlowId }: LuckyWheelOption): Promise<readonly Mcq[]> {
  if (type === 'discount' && discountOnFlowId) {
    const { data } = await prizedQuizService.getQuizDetail(discountOnFlowId);
    return data ? [data] : [];
  }
  return (await prizedQuizService.getAllPrizedQuizzes({ status: 'active', limit: 6 })).data ?? [];
}

/** A wheel of prizes that every player may spin once. */
export function LuckyWheelController() {
  // Another player has a spin of their own.
  return <PlayersWheel key={useUser()?.userId} />;
}

function PlayersWheel() {
  const [isAlreadySpun, setIsAlreadySpun] = useState(false);
  const { phase, value, reload } = useLoaded({
    key: 'wheel',
    load: async () => {
      const reply = await luckyWheelService.getLuckyWheel();
      setIsAlreadySpun(reply.status === statusString.alreadySpunTheWheel);
      return reply;
    },
  });
  const { spin, spun, ...spinning } = useSpin();
  const wheel = spun ?? value;
  const won = wheel?.spin && wheel.options[wheel.spin.index];
  const [prizedQuizzes, setPrizedQuizzes] = useState<readonly Mcq[]>([]);
  const { pressQuizButton, sheets } = useQuizButton(routes.luckyWheel);

  async function offerQuizzes(prize: LuckyWheelOption) {
    if (prize.discountOnFlowType === 'pass_plan') return;
    const quizzes = await loadQuizzes(prize);
    if (quizzes.length > 0) setPrizedQuizzes(quizzes);
  }
  // The player may have registered for one of them.
  useOnVisit(() => {
    if (won && spinning.phase === 'won') void offerQuizzes(won);
  });

  function onSpinPress() {
    if (!isUserLoggedIn()) {
      return navigateWithLoginCheckService.navigateWithLoginCheck(routes.luckyWheel);
    }
    if (!wheel || !won) return;
    spin(wheel);
    // Loaded while the wheel turns, to be there when it stops.
    void offerQuizzes(won);
  }

  /** Closes the wheel first: it has been spun, and there is nothing to come back to. */
  function leaveFor(target: Opening) {
    navigation.pop();
    openScreen(target);
  }

  function onQuizPress(press: QuizzesPress) {
    if (press.action === 'viewAll') {
      leaveFor({ screen: routes.prizedQuizzesList, data: { flow: 'active' } });
    } else if (press.data) pressQuizButton(press.quiz, press.data.action);
    else leaveFor({ screen: routes.prizedQuizDetail, data: { mcqId: press.quiz._id } });
  }

  return (
    <LuckyWheelUI
      wheel={wheel}
      loading={phase}
      onRetry={reload}
      isAlreadySpun={isAlreadySpun && !wheel}
      spinning={spinning}
      won={won}
      prizedQuizzes={prizedQuizzes}
      sheets={sheets}
      onSpinPress={onSpinPress}
      onQuizPress={onQuizPress}
      onClaimPress={() => leaveFor({ screen: routes.passDetail })}
      onBackPress={() => navigation.pop()}
    />
  );
}
