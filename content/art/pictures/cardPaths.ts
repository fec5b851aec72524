/** Things on the card game's paths and beside its sealed cards: "res/ui/card_way". */
import { palette, type Tone, tones } from '../../kit/theme/color';
import { onOval } from '../arranged';
import { iceLotus, skyLantern, specialTicket, winterPiece } from '../items/cardGoods';
import { chain, chainLock } from '../items/chains';
import { emoji } from '../items/emoji';
import { type Drawing, sticker } from '../items/sticker';
import { letters } from '../letters';
import { rich, shaded, softShadow, star, star4 } from '../motifs';
import { type Picture, W } from '../picture';
import { at, blur, box, down, filled, group, moved, oval, path, ring, round, times } from '../svg';

const { gold, lilac, pink } = tones;
const FOLDER = 'res/ui/card_way';

/** The paths and places between which the player can choose. */
const ways: Readonly<Record<string, Drawing>> = {
  way_journey: emoji('world-map'),
  way_party: emoji('birthday-cake'),
  way_seal: () => at(0, 2, 0.94, 0, chainLock()),
  way_special: specialTicket,
  way_lotus: () => moved(0, 8, iceLotus()),
  way_winter: emoji('snowman'),
  way_new_year: emoji('red-paper-lantern'),
  way_lanterns: skyLantern,
};

/** The golden ring around the next opponent. */
const selected: Picture = {
  path: `${FOLDER}/selected.png`,
  width: 168,
  height: 168,
  draw: () =>
    ring(84, 84, 76, '#fff3b0', 14, { opacity: 0.8, filter: blur(4) }) +
    ring(84, 84, 68, gold.line, 12) +
    ring(84, 84, 68, shaded(gold), 8) +
    onOval(84, 84, 68, 68, 8, (x, y, index) =>
      index % 2 ? star4(x, y, 22) : star(x, y, 26, { fill: '#fff6cf', stroke: gold.line, 'stroke-width': 9 }),
    ),
};

/** Light on an opponent's place. */
const light: Picture = {
  path: `${FOLDER}/light.png`,
  width: 210,
  height: 190,
  isSoft: true,
  draw: () =>
    path('M72,10 L10,150 A95,30 0 0 0 200,150 L138,10Z', { fill: down('#fff/0', '#fffbe0/.75'), filter: blur(7) }) +
    oval(105, 150, 96, 30, { fill: round(['#ffffff/.95', '#fff8d8/.5', '#fff8d8/0']) }),
};

/** Contains a reward beside the road. */
const bubble: Picture = {
  path: `${FOLDER}/bubble.png`,
  width: 108,
  height: 118,
  draw: () =>
    box(7, 10, 94, 98, 26, softShadow(0.32, 3)) +
    box(6, 5, 96, 98, 26, { fill: down('#ffffff', '#fdf4ff'), stroke: lilac.main, 'stroke-width': 2.5 }) +
    path('M10,32 V30 A21,21 0 0 1 31,9 H77 A21,21 0 0 1 98,30 V32Z', { fill: rich(pink) }),
};

/** A soft bank of clouds that hides the start or the end of the path on the screen. */
const clouds = (name: string, height: number, isUpper: boolean): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: W,
  height,
  isSoft: true,
  draw: () => {
    const puffs = (y: number, fill: string, shift: number) =>
      times(11, (index) => {
        const radius = 40 + ((index * 37 + shift) % 23);
        return oval(index * 77 + (shift % 40) - 10, y + ((index * 29) % 13), radius, radius * 0.62, { fill });
      });
    const bank = (fill: string, lift: number, shift: number) =>
      puffs(lift, fill, shift) + box(0, lift, W, 200, 0, { fill });
    const drawing =
      group({ filter: blur(6), opacity: 0.35 }, bank(palette.shadow, 42, 5)) +
      bank('#f0dcfb', 40, 11) +
      bank('#fff6fd', 62, 3);
    return isUpper ? group({ transform: `translate(0 ${height}) scale(1 -1)` }, drawing) : drawing;
  },
});

/** One of the two chains across a card. They cross under the lock. */
const cardChain = (name: string, isRising: boolean): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 380,
  height: 460,
  draw: () => {
    const [from, to] = isRising ? [430, 30] : [30, 430];
    return (
      path(`M23,${from + 8} L363,${to + 8}`, {
        stroke: palette.shadow,
        'stroke-width': 24,
        opacity: 0.4,
        filter: blur(4),
      }) + chain(20, from, 360, to, 0, 1.5)
    );
  },
});

/** The rarity of a card that a stage gives. */
const tag = (rarity: 'SR' | 'SSR' | 'UR', tone: Tone): Picture => ({
  path: `${FOLDER}/tag_${rarity}.png`,
  width: 58,
  height: 34,
  draw: () => letters(rarity, 29, 26, 25, tone),
});

export default [
  ...Object.entries(ways).map(([name, drawing]) => sticker(`res/ui/icon/${name}.png`, drawing)),
  selected,
  light,
  bubble,
  {
    // Marks the current path.
    path: `${FOLDER}/chosen.png`,
    width: 100,
    height: 104,
    isSoft: true,
    draw: () =>
      oval(50, 46, 50, 46, { fill: round(['#fff3b0', '#ffd9ec/.85', '#ffc4e4/0']) }) +
      oval(50, 76, 40, 10, { fill: round(['#ffffff', '#ffffff/0']) }),
  },
  {
    path: `${FOLDER}/clouds_fill.png`,
    width: 8,
    height: 8,
    isSoft: true,
    draw: () => filled(8, 8, '#fff6fd'),
  },
  {
    // The light in which a sealed card hangs.
    path: `${FOLDER}/seal_light.png`,
    width: 560,
    height: 640,
    isSoft: true,
    draw: () => oval(280, 320, 280, 320, { fill: round(['#e8d4ff/.9', '#c4a4ff/.45', '#a888f4/0']) }),
  },
  tag('SR', tones.sky),
  tag('SSR', lilac),
  tag('UR', gold),
  clouds('clouds_top', 112, true),
  clouds('clouds_foot', 150, false),
  cardChain('chain1', false),
  cardChain('chain2', true),
  sticker(`${FOLDER}/lock.png`, chainLock, 150),
  // The halves of a winter card's seal.
  sticker(`${FOLDER}/piece1.png`, () => winterPiece('left'), 130),
  sticker(`${FOLDER}/piece2.png`, () => winterPiece('right'), 130),
] satisfies Picture[];
