import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { useLatest } from '@/core/kit/useLatest';
import { analytics } from '@/core/services/analytics';
import type { LifelinePack } from '@/core/services/records/money';
import { useColors } from '@/core/theme/useColors';
import { FailedState } from '@/widgets/FailedState';
import { LogoLoader } from '@/widgets/LogoLoader';
import { lifelinePackService } from '../../services/lifelinePackService';
import { describePack, sellLifelinePack } from '../../services/sellLifelinePack';
import { usePayment } from '../usePayment';
import { lifelinePacksStyles } from './lifelinePacksStyles';
import { PackBought } from './PackBought';
import { PackButtons } from './PackButtons';
import { PackList } from './PackList';
import { PackPayment } from './PackPayment';

type Props = { hasHeader: boolean; onClose: () => void };

async function findPacks(): Promise<readonly LifelinePack[]> {
  const { data } = await lifelinePackService.getLifelinePackList();
  return data?.lifelinePacks ?? [];
}

export function LifelinePacks(props: Props) {
  const [packs, setPacks] = useState<readonly LifelinePack[]>();
  const load = useLatest(findPacks);
  useEffect(() => void load().then(setPacks), [load]);
  const reload = () => {
    setPacks(undefined);
    void load().then(setPacks);
  };

  if (packs?.length) return <Shop {...props} packs={packs} />;
  return <NoPacks isLoading={!packs} onRetry={reload} onClose={props.onClose} />;
}

type NoPacksProps = { isLoading: boolean; onRetry: () => void; onClose: () => void };

function NoPacks({ isLoading, onRetry, onClose }: NoPacksProps) {
  const styles = lifelinePacksStyles(useColors());
  return (
    <View style={styles.content}>
      {isLoading ? <LogoLoader style={styles.loader} /> : <FailedState onRetry={onRetry} />}
      <PackButtons onClose={onClose} />
    </View>
  );
}

/** From the list to the payment and on to what was bought; there is no way back to the list. */
function Shop({ packs, hasHeader, onClose }: Props & { packs: readonly LifelinePack[] }) {
  const [pack, setPack] = useState(packs[0]);
  const [isChosen, setIsChosen] = useState(false);
  const payment = usePayment({ price: pack.price });
  const choose = () => {
    const { LIFELINE_PACK_PURCHASE_DETAIL } = mixpanelEvents.lifelinePack;
    analytics.trackEvent(LIFELINE_PACK_PURCHASE_DETAIL, describePack(pack));
    setIsChosen(true);
  };

  if (payment.phase === 'paid') return <PackBought pack={pack} onClose={onClose} />;
  if (isChosen) {
    const pay = () => payment.pay(sellLifelinePack(pack));
    return <PackPayment pack={pack} payment={payment} onPay={pay} onClose={onClose} />;
  }
  return (
    <PackList
      packs={packs}
      selected={pack}
      hasHeader={hasHeader}
      onSelect={setPack}
      onChoose={choose}
      onClose={onClose}
    />
  );
}
