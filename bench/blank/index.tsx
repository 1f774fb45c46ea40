/*
 * Draws two press counters, an empty image and a long list. Both counters write their count into
 * the test id of their text, so a measurement can wait for a certain press by its selector.
 */
import { useState } from 'react';
import { registerRootComponent } from 'expo';
import { Animated, FlatList, Image, Pressable, Text, View } from 'react-native';

/**
 * At 180 high with margins of 8, the rows come to 300 × 196 = 58,800, far more than a scroll of
 * 1500 covers.
 */
const rows = Array.from({ length: 300 }, (_, row) => row);

/** The yardstick: the same libraries as the app's first screen, with plain boxes in place of it. */
function Blank() {
  const [presses, setPresses] = useState(0);
  return (
    <View style={{ flex: 1 }}>
      <Pressable testID="first.press" onPress={() => setPresses(presses + 1)}>
        <Text testID={`pressed.${presses}`}>Pressed {presses}</Text>
      </Pressable>
      <Counter />
      <Animated.View>
        <Image source={{ uri: '' }} />
      </Animated.View>
      <FlatList
        testID="first.list"
        data={rows}
        keyExtractor={String}
        renderItem={({ item }) => (
          <View style={{ height: 180, margin: 8, backgroundColor: '#8884' }}>
            <Text>{item}</Text>
          </View>
        )}
      />
    </View>
  );
}

/** Draws nothing but itself again. */
function Counter() {
  // The count is kept here and not in `Blank`, so a press leaves the list unrendered.
  const [presses, setPresses] = useState(0);
  return (
    <Pressable testID="count.press" onPress={() => setPresses(presses + 1)}>
      <Text testID={`counted.${presses}`}>Counted {presses}</Text>
    </Pressable>
  );
}

registerRootComponent(Blank);
