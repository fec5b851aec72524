/** The runs on the ice: the words for their ends, the finish, and what is counted. */
import type { Triple } from '../../../src/tables/types';
import { type Tone, tones } from '../../kit/theme/color';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { frost } from '../frost';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { type Picture, W } from '../picture';
import { resultWords } from '../resultWords';
import { bush } from '../scenes/nature';
import { photo } from '../services/pieces';
import { at, blur, box, clipped, contour, disc, down, each, filled, group, line, oval, path, round } from '../svg';

const result = (file: string, words: string, tone: Tone, stars: number) =>
  resultWords(`res/ui/pnl_skating_show/${file}.png`, words, tone, stars);

/** A character who can be won by skating, in front of a soft light. */
const portrait = (path: string, character: number): Picture => ({
  path,
  width: 154,
  height: 216,
  draw: () => oval(77, 120, 74, 92, { fill: round(['#ffffff/.95', '#ffffff/.6', '#ffffff/0']) }),
  paste: [{ file: `content/taken/${largeFigureOf(character)}`, x: 6, y: 6, width: 142 }],
});

/** The fan staff, and its cover while it has no energy. */
const FAN = 240;
const greatFan = () => photo('content/taken/res/icon/part/26007.png', 0, 0, FAN, FAN);

const tree = ([x, y, size]: Triple) => at(x, y, size / 100, 0, emoji('evergreen-tree')());
const RINK = { width: W, height: 420 };
/** Where the animals skate: the bottom of the page on which a run is chosen. */
const rink = () => {
  const middle = RINK.width / 2;
  const snow = down('#ffffff', '#eef1ff', '#dfe6ff');
  const friend = (x: number, y: number, size: number, name: string, turn = 0) =>
    oval(x, y + size * 0.46, size * 0.42, size * 0.1, { fill: '#6f8fe0', opacity: 0.35 }) +
    at(x, y, size / 100, turn, emoji(name)());
  return (
    each(
      [
        [66, 74, 130],
        [150, 92, 96],
        [620, 90, 100],
        [704, 70, 136],
      ],
      tree,
    ) +
    bush(20, 150, 90, ['#ffffff', '#e6ecff']) +
    bush(748, 150, 90, ['#ffffff', '#e6ecff']) +
    path(`M0,150 Q${middle},70 ${RINK.width},150 V${RINK.height} H0Z`, { fill: snow }) +
    oval(middle, 232, 330, 96, { fill: '#8fa9ee', opacity: 0.4, filter: blur(6) }) +
    oval(middle, 226, 326, 92, { fill: down('#d6f1ff', '#b4dcff', '#cfeaff'), stroke: '#ffffff', 'stroke-width': 9 }) +
    each(
      [
        [210, 196, 90],
        [430, 262, 130],
        [520, 188, 60],
        [300, 280, 70],
      ],
      ([x, y, length]) => line(`M${x},${y} q${length / 2},-14 ${length},0`, '#fff', 5, { opacity: 0.85 }),
    ) +
    friend(150, 186, 104, 'snowman') +
    friend(292, 192, 108, 'penguin', -8) +
    friend(400, 226, 84, 'penguin', 9) +
    friend(512, 206, 112, 'seal') +
    friend(612, 186, 78, 'penguin', -6)
  );
};

/** A window with a view of the snow. It is the background of dialogs in the game. */
const WINDOW = { width: 380, height: 236 };
const snowWindow = () =>
  clipped(
    box(4, 4, 372, 228, 28),
    filled(WINDOW.width, WINDOW.height, down('#9db8fb', '#c3cdfd', '#f3d8f2')),
    oval(190, 120, 170, 130, { fill: round(['#ffffff/.9', '#ffffff/0']) }),
    each(
      [
        [40, 128, 100],
        [98, 140, 70],
        [340, 126, 110],
        [286, 142, 66],
      ],
      tree,
    ),
    path('M0,176 Q190,140 380,176 V236 H0Z', { fill: down('#ffffff', '#dfe9ff') }),
    oval(190, 206, 130, 18, { fill: down('#d6f1ff', '#b4dcff'), stroke: '#fff', 'stroke-width': 4 }),
    each(
      [
        [30, 40, 5],
        [84, 74, 4],
        [130, 30, 6],
        [250, 46, 5],
        [308, 24, 4],
        [350, 66, 6],
        [64, 110, 4],
        [326, 104, 4],
      ],
      ([x, y, size]) => disc(x, y, size, { fill: '#fff' }),
    ),
  ) + box(4, 4, 372, 228, 28, contour(tones.sky.main, 5));
/** The chaser, close behind the skater. */
const chaser: Picture = {
  path: 'res/ui/skating/chaser.png',
  ...WINDOW,
  draw: snowWindow,
  paste: [{ file: `content/taken/${largeFigureOf(22)}`, x: 118, y: 8, width: 148 }],
};

export default [
  { path: 'res/ui/skating/window.png', ...WINDOW, draw: snowWindow },
  chaser,
  { path: 'res/ui/skating/rink.png', ...RINK, draw: rink },
  portrait('res/ui/pnl_skating_stage/role.png', 21),
  portrait('res/ui/pnl_skating_2nd_phase/art_09.png', 22),
  portrait('res/ui/pnl_collect_main/collect_role/role_23.png', 23),
  portrait('res/ui/pnl_collect_main/collect_role/role_25.png', 25),
  { path: 'res/ui/skating/greatFan.png', width: FAN, height: FAN, draw: greatFan },
  {
    path: 'res/ui/skating/greatFanShade.png',
    width: FAN,
    height: FAN,
    draw: () => group({ filter: frost() }, greatFan()),
  },
  result('art_03', '滑冰成功', tones.pink, 4),
  result('art_09', '差一点点', tones.lilac, 0),
  sticker('res/ui/skating/finish.png', emoji('chequered-flag', { grey: 330 })),
  sticker('res/ui/skating/fan.png', emoji('folding-hand-fan')),
] satisfies Picture[];
