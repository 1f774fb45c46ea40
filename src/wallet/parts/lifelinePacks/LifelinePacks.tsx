import { useState } from 'react';
import { View } from 'react-native';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { useLoaded } from '@/core/kit/useLoaded';
import { analytics } from '@/core/services/analytics';
import { findIn, withData } from '@/core/services/http';
import type { LifelinePack } from '@/core/services/records/money';
import { useColors } from '@/core/theme/useColors';
import { AbsentState } from '@/widgets/AbsentState';
import { lifelinePackService } from '../../services/lifelinePackService';
import { describePack, saleIdOfPack, sellLifelinePack } from '../../services/sellLifelinePack';
import { usePayment } from '../usePayment';
import { lifelinePacksStyles } from './lifelinePacksStyles';
import { PackBought } from './PackBought';
import { ShopButtons } from '../ShopButtons';
import { PackList } from './PackList';
import { PackPayment } from './PackPayment';

type Props = { hasHeader: boolean; onClose: () => void };

const findPacks = async () =>
  withData(await lifelinePackService.getLifelinePackList(), ({ lifelinePacks }) =>
    lifelinePacks?.length ? lifelinePacks : undefined,
  );

export function LifelinePacks(props: Props) {
  const styles = lifelinePacksStyles(useColors());
  const {
    value: packs,
    phase,
    reload,
  } = useLoaded({
    key: 'packs',
    load: findPacks,
    readOnce: true,
  });
  if (packs) return <Shop {...props} packs={packs} />;
  return (
    <View style={styles.content}>
      <AbsentState phase={phase} onRetry={reload} style={styles.absent} />
      <ShopButtons testID="lifelinePacks.later" onClose={props.onClose} />
    </View>
  );
}

/** The three steps of the shop: the list, the payment, what was bought. None leads back. */
function Shop({ packs, hasHeader, onClose }: Props & { packs: readonly LifelinePack[] }) {
  const [pack, setPack] = useState(packs[0]);
  const [isChosen, setIsChosen] = useState(false);
  const payment = usePayment({
    price: pack.price,
    async readPrice() {
      const { phase, data } = findIn(await findPacks());
      if (!data) return phase === 'gone' ? phase : undefined;
      const now = data.find(({ _id }) => _id === pack._id) ?? pack;
      setPack(now);
      return now.price;
    },
    saleId: isChosen ? saleIdOfPack(pack) : undefined,
  });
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
