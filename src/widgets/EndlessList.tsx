import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Pages } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { EmptyState } from './EmptyState';
import { FailedState } from './FailedState';
import { GrowingList } from './GrowingList';
import { LogoLoader } from './LogoLoader';
import { PrimaryButton } from './PrimaryButton';

type Props<Item> = {
  /** As `usePages` gives it. */
  pages: Pick<Pages<Item>, 'phase'> & { loadMore: () => unknown };
  /** The records to show, from the pages themselves or from the store. */
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  header?: ReactElement;
  emptyText?: string;
  /** About how high a row is, before it is drawn. */
  rowHeight?: number;
  /** How far it has been scrolled, at every step of the way. */
  onOffset?: (offset: number) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A list that reads its pages as the player comes near the end, and says how it stands with them. */
export function EndlessList<Item extends { _id: string }>(props: Props<Item>) {
  const { pages, emptyText, ...list } = props;
  const End = props.items.length > 0 ? ListEnd : EmptyList;
  return (
    <GrowingList
      {...list}
      onEndNear={() => void pages.loadMore()}
      footer={<End phase={pages.phase} onRetry={() => void pages.loadMore()} text={emptyText} />}
    />
  );
}

type EndProps = { phase: Pages<unknown>['phase']; onRetry: () => void; text?: string };

function EmptyList({ phase, onRetry, text }: EndProps) {
  const { translationFn } = useCustomTranslation();
  if (phase === 'failed') return <FailedState onRetry={onRetry} style={styles.whole} />;
  if (phase === 'complete') {
    const emptyText = text ?? translationFn(textKeys.contentNotFound);
    return <EmptyState testID="list.empty" text={emptyText} style={styles.whole} />;
  }
  return (
    <View style={styles.whole}>
      <LogoLoader testID="list.loading" size={70} />
    </View>
  );
}

/** As high in each phase: a list that changed its length would ask for the next page again. */
function ListEnd({ phase, onRetry }: EndProps) {
  const { translationFn } = useCustomTranslation();
  if (phase === 'complete') return null;
  return (
    <View style={styles.end}>
      {phase === 'failed' ? (
        <PrimaryButton
          testID="list.retry"
          look="outlined"
          title={translationFn(textKeys.tryAgain)}
          onPress={onRetry}
        />
      ) : null}
      {phase === 'loadingMore' ? <LogoLoader testID="list.loadingMore" size="small" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1, justifyContent: 'center', minHeight: 280 },
  end: { height: 64, alignItems: 'center', justifyContent: 'center' },
});
