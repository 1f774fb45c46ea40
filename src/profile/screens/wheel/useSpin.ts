import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { statusString } from '@/core/config/statusString';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { hasAnswered } from '@/core/services/http';
import { newRequestKey } from '@/core/services/requestKey';
import { samePlayer } from '@/core/services/samePlayer';
import { tellRefusal } from '@/core/services/tellRefusal';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { textKeys } from '@/texts/textKeys';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { getTurn } from '../../rules/wheel';
import { luckyWheelService, type LuckyWheel } from '../../services/luckyWheelService';

/** won: the prize is credited, and shown in place of the wheel. */
export type SpinPhase = 'ready' | 'spinning' | 'won';

const SPIN = 4_000;
const STEP = 1_000;

const claimPrize = ({ claim }: NonNullable<LuckyWheel['spin']>, key: string) =>
  askAgain(() => luckyWheelService.postClaimLuckyWheel(claim, key), { isWanted: forAWhile() });

/** The player's one spin: the wheel turns, the prize is claimed, and then it is shown. */
export function useSpin() {
  const [values] = useState(() => ({
    turn: new Animated.Value(0),
    wheel: new Animated.Value(1),
    result: new Animated.Value(0),
  }));
  const [phase, setPhase] = useState<SpinPhase>('ready');
  /** What the player has spun: the service may only say by now that it was. */
  const [spun, setSpun] = useState<LuckyWheel>();
  const { on, isOver } = useLifetime();
  const { playSound, playBackgroundMusic } = useAudioManager();
  const isStill = useReducedMotion();
  /** Claims the prize: when the wheel stops, or when the player leaves before that. */
  const claimOnce = useRef<() => void>(undefined);
  useEffect(() => () => claimOnce.current?.(), []);

  const animate = (value: Animated.Value, toValue: number, duration: number) =>
    Animated.timing(value, {
      toValue,
      duration: isStill ? 0 : duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: nativeDriver,
    });

  const run = (animation: Animated.CompositeAnimation, next?: () => void) => {
    on(animation.stop);
    animation.start(({ finished }) => finished && next?.());
  };

  function showPrize() {
    playSound(SoundNames.YOU_WON);
    run(animate(values.wheel, 0, STEP), () => {
      setPhase('won');
      run(animate(values.result, 1, STEP));
    });
  }

  const spin = useStableCallback((wheel: LuckyWheel) => {
    const { options, spin: prize } = wheel;
    if (phase !== 'ready' || !prize) return;
    setPhase('spinning');
    setSpun(wheel);
    playBackgroundMusic(SoundNames.LUCKY_WHEEL_SPIN);
    const key = newRequestKey();
    const isSamePlayer = samePlayer();
    claimOnce.current = async () => {
      claimOnce.current = undefined;
      const reply = isSamePlayer() && (await claimPrize(prize, key));
      if (!reply) return;
      const isClaimed = reply.status === statusString.success;
      if (isClaimed) void refreshZelkAmounts();
      if (isOver()) return;
      if (isClaimed) return showPrize();
      // The service keeps the prize until it has been claimed: the next spin stops there again.
      tellRefusal(reply, textKeys.somethingWentWrongPleaseTryAgain);
      setPhase('ready');
      // Silence may hide a yes.
      if (hasAnswered(reply)) setSpun(undefined);
    };
    values.turn.setValue(0);
    run(animate(values.turn, getTurn(options.length, prize.index), SPIN), () =>
      claimOnce.current?.(),
    );
  });

  return { ...values, phase, spun, spin };
}
