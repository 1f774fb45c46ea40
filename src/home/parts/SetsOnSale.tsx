import { PrepareSetPurchaseBottomSheet } from '@/prep/parts/PrepareSetPurchaseBottomSheet';
import type { SetType } from '@/prep/services/families';

type Props = { type?: SetType; onClose: () => void };

/** The shop that a banner opens: it comes with the type of its sets, and goes with it. */
export const SetsOnSale = ({ type, onClose }: Props) =>
  type ? (
    <PrepareSetPurchaseBottomSheet
      type={type}
      onPurchaseBottomSheetClose={(index) => {
        if (index !== 0) onClose();
      }}
    />
  ) : null;
