/*
 * Checks how much room the list leaves above its header inside a page whose bar takes 100.
 */
import { render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { GrowingList } from './GrowingList';
import { PageRoomContext } from './page/usePageRoom';

// A missing style falls back to the page's 100. A zero counts as given and must not be replaced by
// it.
test.each([
  ['keeps clear of the bar', undefined, 100],
  ['begins behind the bar when its header does', { paddingTop: 0 }, 0],
])('a list %s', (_, contentContainerStyle, paddingTop) => {
  render(
    <PageRoomContext value={{ top: 100, bottom: 0 }}>
      <GrowingList
        items={[]}
        renderItem={() => <View />}
        header={<Text>header</Text>}
        contentContainerStyle={contentContainerStyle}
      />
    </PageRoomContext>,
  );
  // Two steps up from the text is the element that carries the padding.
  expect(screen.getByText('header').parent?.parent).toHaveStyle({ paddingTop });
});
