// Every picture of the question bank by its file name.
import { questions } from '../drawing/questions.mjs';
import { acousticGuitar } from './acousticGuitar.mjs';
import { pair, row, scene, thing, tile } from './grounds.mjs';
import { landmarks } from './landmarks.mjs';
import { outlines } from './outlines.mjs';
import { puzzles } from './puzzles.mjs';
import { sportsFigures } from './sportsFigures.mjs';
import { subjects } from './subjects.mjs';
import { technical } from './technical.mjs';

/**
 * Takes the code first, while questions.flag wants the size first. The size goes in twice, to draw
 * the flag and to travel beside the body, so the two cannot drift apart.
 */
const flag = (code, size) => ({ size, body: questions.flag(size, code) });
/**
 * Fixes one size with sides in the ratio 3 to 2 for the flags used as small pictures.
 */
const smallFlag = (code) => flag(code, { width: 132, height: 88 });

// The only national flag with five corners: the white behind it is not part of it.
const nepal = `<svg x="96" y="18" width="216" height="144">${questions.flag({ width: 216, height: 144 }, 'NP').replace('<path fill="#FFF" d="M0 0h513v342H0z"/>', '')}</svg>`;

/**
 * The first argument is the ground and the rest are drawing names; a name may come twice, as for
 * moai. Nepal goes through scene because it is finished markup and not a name. Its white ground is
 * cut out by an exact text match, so if questions.flag wrote that path differently, replace would
 * change nothing and the white would stay.
 */
const scenes = {
  nesting_dolls: row('pink', 'nesting-dolls'),
  diya: row('violet', 'diya-lamp'),
  carp_streamers: row('sky', 'carp-streamer'),
  saxophone_scene: row('violet', 'saxophone'),
  teddy_bear: row('green', 'teddy-bear'),
  treble_clef: row('paper', 'musical-score'),
  curling_stone: row('sky', 'curling-stone'),
  chequered_flag: row('green', 'chequered-flag'),
  floppy_disk: row('orange', 'floppy-disk'),
  moai: row('green', 'moai', 'moai'),
  flamingo: row('sky', 'flamingo'),
  sloth: row('green', 'sloth'),
  flag_nepal: scene('sky', nepal),
};

/**
 * The drawings follow the order of the arguments, two or three to a row.
 */
const films = {
  film_finding_nemo: row('sky', 'magnifying-glass-tilted-left', 'tropical-fish'),
  film_kung_fu_panda: row('orange', 'martial-arts-uniform', 'panda'),
  film_taare_zameen_par: row('violet', 'star', 'globe-showing-asia-australia'),
  film_chennai_express: row('green', 'locomotive', 'palm-tree'),
  film_ratatouille: row('pink', 'rat', 'cook-medium'),
  film_up: row('sky', 'balloon', 'house', 'balloon'),
};

/**
 * The two names come in the order of the words in the key, for example ant and then man for
 * riddle_ant_man, so swapping them would break the reading.
 */
const riddles = {
  riddle_ant_man: pair('orange', 'ant', 'man-medium'),
  riddle_spider_man: pair('orange', 'spider', 'man-medium'),
  riddle_bat_man: pair('orange', 'bat', 'man-medium'),
  riddle_snow_man: pair('orange', 'snowflake', 'man-medium'),
  riddle_boat_tiger: pair('blue', 'sailboat', 'tiger'),
  riddle_ship_ice: pair('blue', 'ship', 'ice'),
  riddle_swimmer_shark: pair('blue', 'woman-swimming-medium', 'shark'),
  riddle_lion_crown: pair('blue', 'lion', 'crown'),
};

/**
 * The guitar is the exception here: acousticGuitar is passed to tile, which takes markup, while
 * thing takes a drawing name.
 */
const things = {
  wheel_of_dharma: thing('paper', 'wheel-of-dharma'),
  yin_yang: thing('paper', 'yin-yang'),
  menorah: thing('paper', 'menorah'),
  six_pointed_star: thing('paper', 'dotted-six-pointed-star'),
  guitar: tile('violet', acousticGuitar),
  accordion: thing('violet', 'accordion'),
  trumpet: thing('violet', 'trumpet'),
  saxophone: thing('violet', 'saxophone'),
  violin: thing('green', 'violin'),
  banjo: thing('green', 'banjo'),
  maracas: thing('green', 'maracas'),
  long_drum: thing('green', 'long-drum'),
  badminton: thing('sky', 'badminton'),
  tennis: thing('sky', 'tennis'),
  ping_pong: thing('sky', 'ping-pong'),
  lacrosse: thing('sky', 'lacrosse'),
  kangaroo: thing('green', 'kangaroo'),
  hedgehog: thing('green', 'hedgehog'),
  otter: thing('green', 'otter'),
  llama: thing('green', 'llama'),
};

const flags = {
  flag_japan: smallFlag('JP'),
  flag_bangladesh: smallFlag('BD'),
  flag_switzerland: smallFlag('CH'),
  flag_turkey: smallFlag('TR'),
};

/**
 * The groups are merged by spreading, so a key that occurs in two of them silently keeps the value
 * of the later group. Keep the keys unique across all groups. The pictures built here are made
 * while the module loads, not on demand.
 */
export const pictures = {
  ...scenes,
  ...films,
  ...riddles,
  ...things,
  ...flags,
  ...landmarks,
  ...outlines,
  ...puzzles,
  ...sportsFigures,
  ...subjects,
  ...technical,
};
