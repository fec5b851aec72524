/**
 * The goods of the lucky cat's shop, around 0, 0 in a box of 100. The larger the amount, the more of the thing is
 * visible; the coins are in containers that a cat would use.
 */
import { type Tone, tones } from '../../kit/theme/color';
import { inCircle } from '../arranged';
import { bow, crown, flower, heart, pale, rich, rimmed, shaded, star, star4 } from '../motifs';
import { at, box, disc, down, each, group, line, moved, onBothSides, oval, path, times, turned } from '../svg';
import { drawn } from './drawn';
import { heap, rimmedCoin } from './packs';

const { gold, lilac, mint, peach, pink, rose, sky } = tones;
const white = { fill: '#fff' };

/** The white print of a paw. */
export const pawPrint = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    size / 40,
    turn,
    path('M0,16 C-8,22 -18,16 -15,7 C-13,0 -6,-3 0,-3 C6,-3 13,0 15,7 C18,16 8,22 0,16Z', white),
    each(
      [
        [-16, -5],
        [-6, -13],
        [6, -13],
        [16, -5],
      ],
      ([toe, top]) => oval(toe, top, 4.6, 6, white),
    ),
  );

// Tickets.

const EMBLEMS = {
  phone: () => box(-8, -13, 16, 26, 4, white) + heart(0, -1, 11, { fill: pink.deep }),
  crown: () => crown(0, 1, 27),
  wheel: () =>
    disc(0, 0, 13, white) + inCircle(3, () => path('M0,0 L-5,-11 A12,12 0 0 1 5,-11Z', { fill: peach.deep })),
  cards: () =>
    at(-4, 0, 1, -12, box(-7, -11, 14, 21, 3, { fill: lilac.deep })) +
    at(5, 1, 1, 10, box(-7, -11, 14, 21, 3, white), heart(0, 0, 10, { fill: lilac.deep })),
  star: () => star(0, 0, 30, white),
  lotus: () =>
    flower(0, 0, 32, 0, { light: '#ffffff', main: '#e4f8ff', deep: sky.main, line: sky.deep }) +
    disc(0, 0, 4, { fill: sky.main }),
  double: () => line('M-13,-6 L-4,6 M-4,-6 L-13,6 M2,-5 C4,-12 14,-10 12,-3 C11,1 4,5 2,9 H13', '#fff', 4.4),
};
type Emblem = keyof typeof EMBLEMS;

const TICKET = 'M-27,-44 H27 V-6 A6,6 0 0 0 27,6 V44 H-27 V6 A6,6 0 0 0 -27,-6Z';
/** A ticket that stands upright. */
const ticket = (tone: Tone, emblem: Emblem) =>
  path(TICKET, { fill: tone.line, transform: 'scale(1.07 1.05)' }) +
  path(TICKET, { fill: shaded(tone) }) +
  path('M-18,21 H18', { stroke: '#fff', 'stroke-width': 3, 'stroke-dasharray': '5 4' }) +
  at(0, -13, 1.18, 0, EMBLEMS[emblem]()) +
  pawPrint(0, 32, 12);

/** Tickets spread like a hand of cards. */
function fan(tone: Tone, emblem: Emblem, count: number): string {
  const spread = Math.min(20, 74 / count);
  const size = count > 3 ? 0.66 : count > 2 ? 0.74 : 0.84;
  return times(count, (index) => {
    const turn = (index - (count - 1) / 2) * spread;
    return group({ transform: `rotate(${turn} 0 62)` }, at(0, 2, size, 0, ticket(tone, emblem)));
  });
}
/** Where the tickets of a fan are tied. */
const tied = (tone: Tone) => bow(0, 38, 38, tone);

/** A wallet with one ticket of each kind. */
const wallet = (tone: Tone) =>
  at(-17, -17, 0.56, -14, ticket(pink, 'phone')) +
  at(0, -21, 0.56, 0, ticket(sky, 'crown')) +
  at(17, -17, 0.56, 14, ticket(rose, 'star')) +
  path('M-37,-8 H37 L34,36 Q33,42 27,42 H-27 Q-33,42 -34,36Z', { fill: shaded(tone) }) +
  path('M-37,-8 H37 L35,8 Q0,24 -35,8Z', { fill: tone.light }) +
  pawPrint(0, 22, 24);

// Hearts that the player gives to others.

const lollipop = (x: number, y: number, turn: number, tone: Tone) =>
  at(
    x,
    y,
    1,
    turn,
    box(-2, 0, 4, 52, 2, white),
    heart(0, 0, 34, { fill: shaded(tone) }),
    oval(-7, -5, 4, 3, { fill: '#fff', opacity: 0.9 }),
  );

// Coins.

const coin = (x: number, y: number, size: number, turn: number) => at(x, y, size, turn, rimmedCoin());
const ears = (x: number, y: number, size: number, tone: Tone) => {
  const ear = at(
    x,
    y,
    size,
    14,
    path('M-15,12 C-14,-6 -6,-22 2,-23 C11,-22 16,-4 16,14Z', { fill: tone.main }),
    path('M-7,10 C-6,-2 -2,-12 2,-13 C7,-12 9,-2 9,11Z', { fill: pink.light }),
  );
  return onBothSides(ear);
};
const INK = '#5b2450';
const catFace = (y: number, size: number) =>
  at(
    0,
    y,
    size,
    0,
    each([-14, 14], (x) => oval(x, 0, 3.6, 4.6, { fill: INK })),
    line('M-7,6 Q-3.5,11 0,6 Q3.5,11 7,6', INK, 2.8),
    each([-22, 22], (x) => oval(x, 7, 5, 3, { fill: '#ff9fb4' })),
  );

const pouch = () =>
  path('M-17,-22 C-28,-36 -12,-42 0,-34 C12,-42 28,-36 17,-22Z', { fill: rose.deep }) +
  path('M-17,-20 C-46,-4 -44,42 0,42 C44,42 46,-4 17,-20Z', { fill: shaded(rose) }) +
  box(-21, -24, 42, 8, 4, { fill: shaded(gold) }) +
  pawPrint(0, 14, 36) +
  coin(-30, 35, 0.2, -12) +
  coin(31, 33, 0.24, 12);
const teacup = () =>
  heap(rimmedCoin, 3, 0.3, -4) +
  line('M33,4 C52,0 52,28 28,28', sky.main, 8) +
  path('M-37,-2 H37 C37,24 26,37 12,38 H-12 C-26,37 -37,24 -37,-2Z', { fill: down('#fff', sky.light, sky.main) }) +
  catFace(14, 0.95) +
  oval(0, 42, 36, 5, { fill: shaded(sky) });
const fishbowl = () =>
  oval(0, 8, 45, 40, { fill: down('#eefaff', '#c4e6ff') }) +
  heap(rimmedCoin, 4, 0.25, 30) +
  path('M-45,8 A45,40 0 0 0 45,8 C20,14 -20,2 -45,8Z', { fill: sky.main, opacity: 0.25 }) +
  oval(0, -29, 27, 7, { fill: '#fff' }) +
  oval(0, -29, 20, 4, { fill: sky.main }) +
  line('M-33,-6 Q-38,8 -32,22', '#fff', 5) +
  path('M8,-44 C18,-54 32,-50 36,-44 L45,-51 V-36 L36,-43 C32,-37 18,-34 8,-44Z', { fill: shaded(peach) }) +
  disc(17, -45, 2, { fill: INK });
const basket = () =>
  heap(rimmedCoin, 4, 0.3, 0) +
  ears(31, 5, 0.9, peach) +
  path('M-44,6 H44 L36,40 Q35,45 29,45 H-29 Q-35,45 -36,40Z', { fill: shaded(peach) }) +
  times(5, (index) =>
    path(`M${-32 + index * 16},13 L${-27 + index * 13.5},41`, { stroke: peach.light, 'stroke-width': 3 }),
  ) +
  box(-47, 2, 94, 10, 5, { fill: shaded(peach) }) +
  catFace(24, 1);
/** A golden cat that is full to the brim. */
const goldenPot = () =>
  heap(rimmedCoin, 5, 0.26, -2) +
  ears(30, -2, 1.1, gold) +
  path('M-42,2 C-54,30 -34,46 0,46 C34,46 54,30 42,2Z', { fill: shaded(gold) }) +
  box(-45, -4, 90, 11, 5.5, { fill: shaded(rose) }) +
  catFace(20, 1.2) +
  star4(-36, -32, 18, gold.light) +
  star4(34, -36, 22, gold.light);

// Presents.

const bag = (tone: Tone, accent: Tone) =>
  line('M-14,-20 C-14,-42 14,-42 14,-20', accent.deep, 5) +
  path('M-29,-20 L-22,-26 L-15,-20 L-7,-26 L0,-20 L7,-26 L15,-20 L22,-26 L29,-20 L33,42 H-33Z', {
    fill: shaded(tone),
  }) +
  pawPrint(0, 14, 34) +
  bow(0, -14, 30, accent);
const starBox = (tone: Tone) =>
  box(-34, -8, 68, 50, 7, { fill: rich(tone) }) +
  each([-21, 21], (x) => star(x, 18, 19, { fill: gold.light })) +
  box(-8, -8, 16, 50, 0, { fill: pale(gold) }) +
  box(-40, -21, 80, 19, 7, { fill: pale(tone) }) +
  box(-8, -21, 16, 19, 0, { fill: gold.light }) +
  star(0, -29, 36, rimmed(gold, 5));
const chest = () =>
  path('M-43,4 V-14 C-43,-40 43,-40 43,-14 V4Z', { fill: shaded(pink) }) +
  each([-33, 25], (x) => path(`M${x},4 V-25 h8 V4Z`, { fill: gold.main })) +
  box(-43, 4, 86, 38, 6, { fill: rich(pink) }) +
  each([-33, 25], (x) => box(x, 4, 8, 38, 0, { fill: gold.main })) +
  box(-46, -1, 92, 10, 5, { fill: shaded(gold) }) +
  box(-12, -4, 24, 26, 8, { fill: shaded(gold) }) +
  heart(0, 9, 16, { fill: rose.deep }) +
  crown(0, -37, 42) +
  at(-40, 38, 0.26, -14, drawn.diamond()) +
  at(39, 39, 0.24, 12, drawn.diamond());

// Money for furniture.

const sofa = () =>
  path('M-34,6 C-34,-30 34,-30 34,6Z', { fill: pale(lilac) }) +
  each([-44, 28], (x) => box(x, -6, 16, 36, 8, { fill: rich(lilac) })) +
  box(-30, 6, 60, 24, 6, { fill: pale(lilac) }) +
  each([-36, 28], (x) => box(x, 30, 8, 9, 3, { fill: gold.deep })) +
  heart(0, -6, 20, { fill: pink.main });
const token = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    0,
    disc(0, 0, 20, { fill: mint.line }),
    disc(0, 0, 17.6, { fill: shaded(mint) }),
    path('M-10,1 L0,-9 L10,1 H7 V9 H-7 V1Z', { fill: '#fff' }),
  );
const dollhouse = () =>
  path('M-36,-6 H36 V40 H-36Z', { fill: down('#fff', peach.light) }) +
  path('M-46,-4 L0,-46 L46,-4Z', { fill: down(rose.light, pink.main, pink.deep) }) +
  heart(0, -21, 17, { fill: '#fff' }) +
  each(
    [-29, 9],
    (x) =>
      box(x, 3, 20, 18, 5, { fill: sky.main }) +
      path(`M${x + 10},3 v18 M${x},12 h20`, { stroke: '#fff', 'stroke-width': 2.4 }),
  );

/** By the item and its amount. */
export const catGoods = {
  like_5: () =>
    lollipop(-30, -6, -26, pink) +
    lollipop(30, -6, 26, pink) +
    lollipop(-17, -22, -13, lilac) +
    lollipop(17, -22, 13, sky) +
    lollipop(0, -30, 0, rose) +
    path('M-22,12 H22 L17,44 H-17Z', { fill: down('#fff', pink.light) }) +
    bow(0, 18, 36, rose),
  client_3: () => fan(pink, 'phone', 3) + tied(lilac),
  client_6: () => fan(pink, 'phone', 6) + tied(gold),
  duel_3: () => fan(sky, 'crown', 3) + tied(pink),
  wheel_2: () => fan(peach, 'wheel', 2) + tied(mint),
  wheel_5: () => fan(peach, 'wheel', 5) + tied(rose),
  cards_2: () => fan(lilac, 'cards', 2) + tied(pink),
  special_2: () => fan(gold, 'star', 2) + tied(rose),
  lotus_2: () => fan(mint, 'lotus', 2) + tied(sky),
  double_1: () => turned(8, ticket(rose, 'double')) + star4(-34, -28, 18, gold.main) + star4(34, 26, 14, gold.main),
  double_3: () => fan(rose, 'double', 3) + tied(gold),
  coin_3000: pouch,
  coin_6000: teacup,
  coin_12000: fishbowl,
  coin_20000: basket,
  coin_30000: goldenPot,
  bag_1: () => bag(pink, gold),
  bag_3: () =>
    at(-24, -4, 0.66, -8, bag(sky, pink)) + at(24, -4, 0.66, 8, bag(mint, gold)) + at(0, 8, 0.8, 0, bag(pink, gold)),
  fun_1: () => wallet(lilac),
  star_1: () => moved(0, 3, starBox(lilac)),
  star_2: () => at(-13, -12, 0.68, -8, starBox(pink)) + at(13, 14, 0.76, 4, starBox(lilac)),
  chest_1: () => at(0, 5, 0.94, 0, chest()),
  home_50: () => at(0, -8, 0.94, 0, sofa()) + token(-28, 33, 0.78) + token(30, 33, 0.78) + token(1, 36, 0.9),
  home_150: () =>
    dollhouse() +
    token(-34, 35, 0.8) +
    token(33, 35, 0.8) +
    token(-13, 37, 0.86) +
    token(12, 37, 0.86) +
    token(0, 24, 0.8) +
    token(-24, 22, 0.6),
} satisfies Record<string, () => string>;
