/** The hub's own pictures: the arrow of the settings, and the games that the doll wants to play. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { type Drawing, sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { roundButton } from './buttons';

const FOLDER = 'res/ui/pnl_main';

/** The arrow of the settings box. Code changes this picture, so the shadow is part of it. */
const arrow = (side: 'left' | 'right'): Picture => ({
  ...roundButton(side, tones.lilac),
  path: `${FOLDER}/arrow_${side}.png`,
  bleed: undefined,
});

const plays: Readonly<Record<string, Drawing>> = {
  play_skincare: emoji('lotion-bottle'),
  play_clap: emoji('clapping-hands'),
  play_makeup: own('compact', 'rose'),
  play_garbage: emoji('leaf-fluttering-in-wind'),
  play_butterfly: emoji('butterfly'),
  play_visit: emoji('two-hearts'),
  'new/art_huazhuang': own('lipstick', 'rose'),
};

export default [
  arrow('left'),
  arrow('right'),
  ...Object.entries(plays).map(([name, drawing]) => sticker(`${FOLDER}/${name}.png`, drawing)),
];
