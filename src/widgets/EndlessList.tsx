import type { ReactElement } from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { getLoadedPhase, type Pages } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from './AbsentState';
import { GrowingList } from './GrowingList';
import { LogoLoader } from './LogoLoader';
import { PrimaryButton } from './PrimaryButton';

/** As `usePages` and `useQuizList` give them. */
export type EndlessPages<Item> = Pick<Pages<Item>, 'items' | 'phase'> & {
  loadMore: () => unknown;
  see: (row: number) => void;
};

type Props<Item> = {
  pages: EndlessPages<Item>;
  renderItem: (item: Item) => ReactElement;
  header?: ReactElement;
  emptyText?: string;
  emptyPicture?: ImageSourcePropType;
  /** In place of both, where there is more to say. */
  whenEmpty?: ReactElement;
  /** About how high a row is, before it is drawn. */
  rowHeight?: number;
  /** How far it has been scrolled, at every step of the way. */
  onOffset?: (offset: number) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A list that reads its pages as the player comes near the end, and says how it stands with them. */
export function EndlessList<Item extends { _id: string }>(props: Props<Item>) {
  const { pages, emptyText, emptyPicture, whenEmpty, ...list } = props;
  const phase = getLoadedPhase(pages);
  const loadMore = () => void pages.loadMore();
  return (
    <GrowingList
      {...list}
      items={pages.items}
      onSee={pages.see}
      // A first page that failed changes the length of the list: that must not ask for it again and again.
      onEndNear={phase === 'ready' ? loadMore : undefined}
      footer={
        phase === 'ready' ? (
          <ListEnd phase={pages.phase} onRetry={loadMore} />
        ) : phase === 'gone' && whenEmpty ? (
          whenEmpty
        ) : (
          <AbsentState
            phase={phase}
            onRetry={loadMore}
            goneText={emptyText}
            gonePicture={emptyPicture}
            style={styles.whole}
          />
        )
      }
    />
  );
}

type EndProps = { phase: Pages<unknown>['phase']; onRetry: () => void };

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
