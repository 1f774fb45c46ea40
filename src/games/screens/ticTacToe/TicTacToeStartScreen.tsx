/*
 * Holds the two names and whether the rules are shown, and hands them with their handlers to the
 * view. Starting passes the names on to the game screen as player1 and player2.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { routes } from '@/core/config/routes';
import { formatString } from '@/core/kit/text';
import { navigation } from '@/core/navigation/navigation';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useCustomTranslation } from '@/core/services/translation';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { textKeys } from '@/texts/textKeys';
import { TicTacToeStartUI } from './TicTacToeStartUI';

/** Who plays, and how it is played. */
export function TicTacToeStartScreen() {
  const { translationFn } = useCustomTranslation();
  // Translated once, on mount, as a first value that the players can overwrite. The order matters:
  // the first name goes to player1, the second to player2.
  const [names, setNames] = useState(() =>
    [1, 2].map((number) => formatString(translationFn(textKeys.playerNumber), { number })),
  );
  const [isRulesShown, setRulesShown] = useState(true);
  const isStill = useReducedMotion();
  const [player1, player2] = names;
  return (
    <TicTacToeStartUI
      names={names}
      onNameChange={(at, name) => setNames(names.map((old, place) => (place === at ? name : old)))}
      isRulesShown={isRulesShown}
      toggleRules={() => {
        // Has to come before the state change, because it animates the next layout. It is skipped
        // under reduced motion, and the rules then appear at once.
        if (!isStill) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setRulesShown(!isRulesShown);
      }}
      handleStart={() => navigateToComponent(routes.ticTacToeGameScreen, { player1, player2 })}
      onBackPress={() => navigation.pop()}
    />
  );
}
