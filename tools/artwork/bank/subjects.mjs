// Pictures that are made of one, two or three drawings of the family.
import { pair, row, thing } from './grounds.mjs';

/**
 * Colour first, then the drawing names. These are lookup keys and not prose, so a spelling such as
 * piata has to stay as it is. A row may hold one drawing or two, while pair is given exactly two.
 */
const entertainment = {
  joystick: row('violet', 'joystick'),
  yo_yo: row('orange', 'yo-yo'),
  mirror_ball: row('violet', 'mirror-ball'),
  theatre_masks: row('pink', 'performing-arts'),
  pinata: row('sky', 'piata'),
  banjo_scene: row('green', 'banjo'),
  band_coldplay: row('blue', 'cold-face', 'play-button'),
  band_imagine_dragons: pair('violet', 'thought-balloon', 'dragon'),
  band_arctic_monkeys: pair('violet', 'ice', 'monkey'),
  band_linkin_park: pair('violet', 'link', 'national-park'),
  band_fire_rose: pair('violet', 'fire', 'rose'),
  game_fruit_ninja: pair('green', 'watermelon', 'ninja'),
  game_candy_crush: pair('green', 'candy', 'collision'),
  game_temple_run: pair('green', 'hindu-temple', 'person-running-medium'),
  game_angry_birds: pair('green', 'angry-face', 'bird'),
  suit_clubs: thing('paper', 'club-suit'),
  suit_spades: thing('paper', 'spade-suit'),
  suit_hearts: thing('paper', 'heart-suit'),
  suit_diamonds: thing('paper', 'diamond-suit'),
};

/**
 * Spreading makes a new object, so a further group can be added here; on equal keys the last one
 * counts.
 */
export const subjects = { ...entertainment };
