/*
 * Feeds pages of transactions to an endless list and remembers which row is open. A row reports a
 * press with its id, the id is kept here, and each row is told whether it is the open one.
 */
import { useState, type ReactElement } from 'react';
import { generalImages } from '@/assets/images/general';
import { formatString } from '@/core/kit/text';
import { useStableCallback } from '@/core/kit/useStableCallback';
import type { Transaction } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import type { Currency } from '../../rules/handleTransactions';
import { RenderTransaction } from './RenderTransaction';

type Props = {
  flow: Currency;
  pages: EndlessPages<Transaction>;
  header?: ReactElement;
  testID: string;
};

/** A list of transactions. A press opens one of them for its details, and closes the one before. */
export function RecentTransactionView({ flow, pages, header, testID }: Props) {
  const [expandId, setExpandId] = useState<string>();
  // The flow is also looked up in textKeys to name it in the empty text, so each Currency needs a
  // key there.
  const { translationFn } = useCustomTranslation();
  // Pressing the open row again clears the id and closes it. The callback stays the same across
  // renders, so the memoised rows are not all redrawn.
  const onPress = useStableCallback((id: string) => setExpandId(id === expandId ? undefined : id));
  return (
    <EndlessList
      testID={testID}
      pages={pages}
      header={header}
      rowHeight={82}
      emptyPicture={generalImages.imgNoTransactions}
      emptyText={formatString(translationFn(textKeys.noFlowTransactionsFound), {
        flow: translationFn(textKeys[flow]),
      })}
      renderItem={(item) => (
        <RenderTransaction
          item={item}
          flow={flow}
          isExpanded={item._id === expandId}
          onPress={onPress}
        />
      )}
    />
  );
}
