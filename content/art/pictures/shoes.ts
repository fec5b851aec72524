/** The slipper game: all parts of the shoes with their icons, the princesses, the hall and the shoemaker's room. */
import { tones } from '../../kit/theme/color';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { ornament } from '../../shoes/ornaments';
import { shoeParts } from '../../shoes/parts';
import { CARD, card, HEAD, head } from '../../shoes/portraits';
import { accentOf, colorOf, emblemOf, type Princess, princesses } from '../../shoes/princesses';
import { sole } from '../../shoes/soles';
import { farSide, nearSide } from '../../shoes/vamps';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { type Drawing, sticker } from '../items/sticker';
import { jigsaw } from '../jigsaw';
import { softShadow } from '../motifs';
import { FULL_SCREEN, type Picture, pasted } from '../picture';
import { CUSHION, cushion, STOOL, shoemakersRoom, slipperHall, stool } from '../scenes/slipperHall';
import { at, down, oval, path, scaled } from '../svg';
import { portraitOf } from './boards';

const ICON = 116;
/** How much smaller a shoe must be to fit into the box of an icon. */
const SHRUNK = 0.235;

const icons = (princess: Princess, index: number): Picture[] => {
  const { heel, cut, setting } = princess;
  const color = colorOf(princess);
  const accent = accentOf(princess);
  const emblem = emblemOf(princess);
  const icon = (kind: string, drawing: Drawing) => sticker(`res/ui/shoe_icons/${kind}_${index + 1}.png`, drawing, ICON);
  return [
    icon('sole', () => at(2, -6, SHRUNK, 0, sole(heel, color, accent))),
    icon(
      'vamp',
      () =>
        at(0, -12, SHRUNK, 0, farSide(cut, color) + nearSide(cut, color, accent, princess.motif)) +
        at(24, 20, 0.46, 0, emblem()),
    ),
    icon('ornament', () => scaled(0.58, ornament(setting, accent, emblem))),
    { path: `res/ui/shoe_icons/head_${index + 1}.png`, width: HEAD, height: HEAD, draw: () => head(princess) },
    { path: `res/ui/shoe_icons/card_${index + 1}.png`, ...CARD, draw: () => card(princess) },
  ];
};

/** The dish for a choice. Code copies it together with what lies on it, so it is a single picture. */
const dish: Picture = {
  path: 'res/ui/pnl_shoe/dish.png',
  width: 126,
  height: 126,
  draw: () =>
    oval(63, 68, 58, 56, softShadow(0.3, 3)) +
    oval(63, 62, 59, 58, { fill: down('#fff', tones.pink.light), stroke: tones.pink.main, 'stroke-width': 3 }) +
    oval(63, 62, 49, 48, { fill: down('#fff6fb', '#fff'), stroke: tones.gold.main, 'stroke-width': 2.5 }),
};

/** A speech bubble that can be stretched. Its tip points down to the left. */
const speech: Picture = {
  path: 'res/ui/pnl_shoe/speech.png',
  width: 300,
  height: 128,
  grid: [34, 40, 56, 90],
  draw: () => {
    const bubble =
      'M34,4 H266 Q296,4 296,34 V70 Q296,100 266,100 H84 Q64,102 36,122 Q48,108 46,100 H34 Q4,100 4,70 V34 Q4,4 34,4Z';
    return (
      path(bubble, { ...softShadow(0.3, 2.5), transform: 'translate(0 3)' }) +
      path(bubble, {
        fill: down('#fff', '#fff4fb'),
        stroke: tones.pink.main,
        'stroke-width': 3.5,
        'stroke-linejoin': 'round',
      })
    );
  },
};

/** The characters who can be won, each with her board and the picture on which she celebrates. */
const winners = [
  { role: 11, pieces: 4, board: 'wanjun', picture: 'pnl_shoe_select/role_full' },
  { role: 13, pieces: 6, board: 'ruiqiao', picture: 'pnl_shoe_ruiqiao/role_full' },
  { role: 24, pieces: 6, board: 'qiongqu', picture: 'pnl_shao_nv_qiong_qu_shoe/art_07' },
] as const;
const figure = (role: number, path: string) =>
  pasted(`res/ui/${path}.png`, `content/taken/${largeFigureOf(role)}`, 336, 480);

/** The places to which the clues of the eggs lead, each with the thing to find. */
const clues: Readonly<Record<string, readonly [thing: Drawing, first: Drawing, second: Drawing]>> = {
  huaibiao: [emoji('stopwatch'), emoji('trophy'), emoji('ballet-shoes')],
  mianju: [emoji('performing-arts'), emoji('crown'), emoji('wrapped-gift')],
  yikefu: [emoji('love-letter'), emoji('handbag'), own('shoe', 'sky', 'pearl')],
};

export default [
  ...shoeParts.flatMap(({ views }) => views.map(({ picture }) => picture)),
  ...princesses.flatMap(icons),
  { path: 'res/ui/bg/slipper_hall.jpg', ...FULL_SCREEN, draw: slipperHall },
  { path: 'res/ui/bg/shoemaker.jpg', ...FULL_SCREEN, draw: shoemakersRoom },
  { path: 'res/ui/pnl_shoe/cushion.png', ...CUSHION, draw: cushion },
  { path: 'res/ui/pnl_shoe/stool.png', ...STOOL, draw: stool },
  dish,
  speech,
  figure(11, 'pnl_shoe/img_wanjun'),
  ...winners.flatMap(({ role, pieces, board, picture }) => [
    figure(role, picture),
    ...jigsaw(`res/ui/pnl_shoe_pieces/${board}`, pieces, portraitOf(role)),
  ]),
  ...Object.entries(clues).flatMap(([name, [thing, ...places]]) =>
    places.map((place, index) => sticker(`res/texture/color_eggs/${name}_${index + 1}.png`, place, 190, thing)),
  ),
] satisfies Picture[];
