import { useEffect, useState } from 'react';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { useUser } from '@/core/services/useUser';
import { characters, type ChallengeAvatar } from '../services/characters';

/** The character that stands for the player, and how to take another one. */
export function useCharacter() {
  const player = useUser()?.userId;
  const [character, setCharacter] = useState(characters.getDefault);
  const find = useNewestRequest(characters.find);
  useEffect(() => {
    void find().then((found) => found && setCharacter(found));
  }, [find, player]);
  return {
    character,
    /** Shows at once. */
    choose(next: ChallengeAvatar) {
      setCharacter(next);
      void characters.choose(next);
    },
  };
}
