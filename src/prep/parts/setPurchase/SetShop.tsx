/*
 * Sells question sets of one type. The outer component loads what is on offer and shows a waiting
 * or empty state until there is a list; the inner one then runs the sale. Which view it draws
 * follows from two things: whether a set has been chosen, and whether the payment's phase is
 * "paid". The selected set is shared by the list, the price check and the sale, so replacing it
 * changes all three. When a set turns out to be gone, the inner part asks the outer one to reload.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { useLoaded } from '@/core/kit/useLoaded';
import { analytics } from '@/core/services/analytics';
import { findIn } from '@/core/services/http';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { usePayment } from '@/wallet/parts/usePayment';
import { AbsentState } from '@/widgets/AbsentState';
import type { OfferedSet } from '../../rules/setOffers';
import type { SetType } from '../../services/families';
import { describeSet, findOfferedSets, saleIdOfSet, sellQuizSet } from '../../services/sellQuizSet';
import { SetBought } from './SetBought';
import { SetHeader } from './SetHeader';
import { SetList } from './SetList';
import { SetPayment } from './SetPayment';

type Props = { type: SetType; onClose: () => void };

export function SetShop(props: Props) {
  const { type, onClose } = props;
  const { translationFn } = useCustomTranslation();
  const {
    value: sets,
    phase,
    reload,
  } = useLoaded({
    key: type,
    load: () => findOfferedSets(type),
    readOnce: true,
  });
  if (sets) {
    // What has left the shop cannot stay chosen.
    const key = sets.map(({ _id }) => _id).join();
    // The joined ids serve as the React key. If a reload turns "a,b" into "b", the key changes and
    // a new Shop is mounted, back at the list with its first set selected. With the same ids the
    // state is kept.
    return <Shop {...props} key={key} sets={sets} onGone={reload} />;
  }
  return (
    <>
      <SetHeader type={type} />
      <AbsentState
        phase={phase}
        goneText={translationFn(textKeys.noMoreSetAvailableToPurchase)}
        onRetry={reload}
        onLeave={onClose}
        style={{ minHeight: 260, padding: 16 }}
      />
    </>
  );
}

type ShopProps = Props & {
  sets: readonly OfferedSet[];
  /** Something on sale is no longer so. */
  onGone: () => void;
};

/** From the list to the payment and on to what was bought; there is no way back to the list. */
function Shop({ type, sets, onGone, onClose }: ShopProps) {
  // The initial value is read at mount only, so a changed list reaches this state through the new
  // key and not through the prop.
  const [set, setSet] = useState(sets[0]);
  const [isChosen, setIsChosen] = useState(false);
  // This hook has to run before the early returns below, as React needs the same hooks in each
  // render. Until a set is chosen there is no sale id.
  const payment = usePayment({
    price: set.price,
    // Reads the offers anew and has three outcomes: the current price, 'gone' when the set is no
    // longer among them, or undefined when loading failed.
    async readPrice() {
      const { phase, data } = findIn(await findOfferedSets(type));
      const now = data?.find(({ _id }) => _id === set._id);
      // A failed load doesn't prove that the set has left the shop, so only a load that did not
      // fail leads to `leave`.
      if (!now) return phase === 'failed' ? undefined : leave();
      // Puts the fresh offer in place of the old one, so that the price on screen and the sale
      // built in the next render agree with the price returned here.
      setSet(now);
      return now.price;
    },
    canSplit: false,
    saleId: isChosen ? saleIdOfSet(set) : undefined,
  });
  function leave() {
    onGone();
    return 'gone' as const;
  }
  const choose = () => {
    const { PREPARE_SET_PURCHASE_INITIATED } = mixpanelEvents.prepareSet;
    analytics.trackEvent(PREPARE_SET_PURCHASE_INITIATED, describeSet(type, set, payment.info));
    setIsChosen(true);
  };

  // Must come before the check of `isChosen`, which is still true after the payment and would keep
  // the payment view on screen.
  if (payment.phase === 'paid') return <SetBought type={type} set={set} onClose={onClose} />;
  if (isChosen) {
    const sale = sellQuizSet(type, set, payment.info);
    const pay = () =>
      payment.pay({
        ...sale,
        // Stands after the spread because it replaces the sale's own handler, and therefore calls
        // that one first. Placed before the spread, it would be overwritten by any handler the
        // sale brings.
        onFailure(failure) {
          sale.onFailure?.(failure);
          // The player has bought it on another phone meanwhile.
          if (failure.end === 'returned') leave();
        },
      });
    return <SetPayment set={set} payment={payment} onPay={pay} onClose={onClose} />;
  }
  return (
    <SetList
      type={type}
      sets={sets}
      selected={set}
      onSelect={setSet}
      onChoose={choose}
      onClose={onClose}
    />
  );
}
