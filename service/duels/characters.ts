import { picture } from '../core/addresses';

/** By these names the app knows the first two, which it gives to players who have not chosen. */
const names = ['Blaze', 'Nova', 'Frost', 'Luna', 'Volt', 'Jade'];

const addressOf = (name: string) =>
  picture(`vornelle/duel/characters/character_${name.toLowerCase()}.png`);

export const characters = Object.fromEntries(names.map((name) => [name, addressOf(name)]));

/** The app writes the two default names in small letters. */
export const characterNamed = (text: string) =>
  names.find((name) => name.toLowerCase() === text.toLowerCase());
