/** The postcards at the top of the channel's offers. On each of them the doll shows what the offer is about. */
import { palette, type Tone, tones } from '../../kit/theme/color';
import { candy } from '../candy';
import { glyphs } from '../glyphs';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { packs } from '../items/packs';
import { type Drawing, stuck } from '../items/sticker';
import { heart, pale, rimmed, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { POSTER, posterFile } from '../posters';
import { castle, cloud, flowerBank, lightSpots, rainbow, sparkles, sunGlow } from '../scenes/nature';
import { at, box, clipped, contour, disc, down, each, moved, path, round, times } from '../svg';
import { ownTile, phone, photo, tile } from './pieces';

const WIDTH = 424;
const HEIGHT = 250;
/** How much space the card leaves around itself for its border and its shadow. */
const MARGIN = 6;

const { pink, lilac, gold, mint, sky, rose, peach } = tones;

/** The posters of the doll, by her clothes. */
const DOLL = { petals: 0, butterfly: 1, candy: 2 };
const DOLL_WIDTH = 330;

/** The doll from her head to her waist, with her middle at x. */
function doll(poster: number, x: number) {
  const height = (DOLL_WIDTH * POSTER.height) / POSTER.width;
  const glow = disc(x, 130, 130, { fill: round(['#fff/.85', '#fff/.4', '#fff/0']) });
  return glow + photo(posterFile(poster), x - DOLL_WIDTH / 2, 16, DOLL_WIDTH, height);
}

function postcard(name: string, ground: readonly string[], edge: Tone, scene: () => readonly string[]): Picture {
  const card = (look = {}) => box(MARGIN, MARGIN, WIDTH - 2 * MARGIN, HEIGHT - 2.5 * MARGIN, 26, look);
  return {
    path: `res/ui/pnl_chn/card_${name}.png`,
    width: WIDTH,
    height: HEIGHT,
    draw: () =>
      [
        moved(0, 4, card(softShadow(0.35, 2.5))),
        card({ fill: down(...ground) }),
        clipped(card(), lightSpots(name.length * 97, 9, WIDTH, HEIGHT), ...scene()),
        card(contour(edge.main, 8)),
        card(contour(palette.white, 4.5)),
      ].join(''),
  };
}

const hearts = (places: readonly [x: number, y: number, size: number, turn: number][]) =>
  each(places, ([x, y, size, turn]) =>
    heart(x, y, size, { fill: pale(rose), stroke: palette.white, 'stroke-width': 12 }, turn),
  );
const cloudBank = () => cloud(50, 250, 70, 0.95) + cloud(220, 258, 76, 0.95) + cloud(380, 246, 70, 0.95);

/** The doll's page in the channel, with a button to follow her. */
const follow = postcard('follow', ['#ffc4e2', '#f3d2fb', '#ffeef0'], pink, () => [
  rainbow(300, 230, 190, 11, 0.75),
  sparkles(11, 12, WIDTH, 170),
  doll(DOLL.petals, 122),
  phone(
    318,
    128,
    0.98,
    8,
    lilac,
    box(-50, -82, 100, 52, 0, { fill: down(sky.light, lilac.light) }),
    ownTile(0, -34, 58),
    box(-26, 6, 52, 7, 3.5, { fill: lilac.main }),
    box(-36, 19, 72, 6, 3, { fill: lilac.light }),
    candy(-38, 36, 76, 34, 17, rose, { foot: 4 }),
    heart(0, 52, 22, { fill: palette.white }),
  ),
  hearts([
    [242, 48, 30, -16],
    [392, 56, 24, 18],
    [234, 150, 20, -10],
  ]),
  flowerBank(5, 10, WIDTH, 250, 44),
  stuck(own('gift', 'pink', 'gold'), 384, 200, 56, 10),
]);

/** A bird brings the doll a letter. */
const subscribe = postcard('subscribe', ['#aed0ff', '#d8d6ff', '#ffe6f1'], sky, () => [
  sunGlow(90, 40, 120),
  castle(70, 240, 130, lilac, 0.85),
  cloud(196, 50, 34),
  sparkles(23, 9, WIDTH, 150),
  doll(DOLL.candy, 312),
  stuck(emoji('love-letter', { grey: 335 }), 166, 146, 92, -12),
  stuck(own('bird', 'sky', 'gold'), 136, 74, 80, 8),
  hearts([
    [208, 92, 22, 14],
    [104, 160, 18, -18],
  ]),
  cloudBank(),
]);

/** The whole game flies down into a phone, together with treasures. */
const download = postcard('download', ['#8f7be0', '#c3a4f2', '#ffd6ec'], lilac, () => [
  sparkles(7, 22, WIDTH, 200),
  doll(DOLL.butterfly, 112),
  sunGlow(310, 130, 130),
  phone(
    312,
    118,
    0.94,
    6,
    pink,
    ownTile(0, -42, 56),
    path('M-10,0 H10 V20 H24 L0,46 L-24,20 H-10Z', rimmed(mint, 3)),
    box(-36, 56, 72, 11, 5.5, { fill: lilac.light }),
    box(-36, 56, 54, 11, 5.5, { fill: mint.deep }),
  ),
  cloudBank(),
  stuck(packs.pack_coin_2!, 244, 196, 76, -8),
  stuck(packs.pack_diamond_2!, 378, 198, 70, 8),
  stuck(own('diamond'), 232, 56, 34, -18),
  stuck(own('coin'), 394, 62, 30, 12),
]);

/** One of the short films that the channel recommends. */
const film = (x: number, y: number, turn: number, tone: Tone, drawing: string) =>
  at(
    x,
    y,
    1,
    turn,
    box(-44, -56, 88, 124, 16, softShadow(0.35, 4)),
    box(-44, -62, 88, 124, 16, { fill: pale(tone), stroke: palette.white, 'stroke-width': 5 }),
    drawing,
    disc(0, 38, 15, { fill: tone.deep, stroke: palette.white, 'stroke-width': 2.5 }),
    at(0, 38, 0.55, 0, glyphs.play(palette.white)),
  );

/** New films about the doll, and the bell that announces them. */
const feed = postcard('feed', ['#bdf0dd', '#dcecff', '#fdeaf7'], mint, () => [
  rainbow(130, 250, 200, 11, 0.75),
  sparkles(31, 10, WIDTH, 170),
  doll(DOLL.petals, 318),
  film(66, 148, -14, lilac, stuck(own('shoe', 'rose', 'gold'), 0, -16, 54)),
  film(178, 146, 13, peach, stuck(own('lipstick', 'rose'), 0, -16, 54)),
  film(122, 130, 0, pink, stuck(own('crown'), 0, -18, 60)),
  stuck(emoji('bell'), 176, 52, 56, 18),
  hearts([[52, 50, 24, -14]]),
  cloudBank(),
]);

const STARS = 5;

/** An arch of five stars around the doll. */
const invite = postcard('invite', ['#ffd9b8', '#ffd3e6', '#f0dcff'], gold, () => [
  sunGlow(212, 110, 220),
  sparkles(3, 14, WIDTH, 190),
  doll(DOLL.butterfly, 212),
  stuck(own('rabbit', 'pearl', 'pink'), 62, 92, 76, -12),
  stuck(own('cat', 'gold', 'rose'), 364, 96, 72, 12),
  hearts([
    [116, 42, 22, -14],
    [314, 40, 24, 16],
  ]),
  cloudBank(),
  times(STARS, (index) => {
    const side = index - (STARS - 1) / 2;
    return stuck(own('star', 'gold'), 212 + 72 * side, 204 - 6 * side ** 2, 62 - 4 * Math.abs(side), -8 * side);
  }),
]);

/** With her wand the doll puts the game among the other icons of a phone. */
const install = postcard('install', ['#cdbcff', '#e9d4fb', '#ffe9ee'], lilac, () => [
  castle(392, 246, 110, pink, 0.8),
  sparkles(17, 14, WIDTH, 190),
  doll(DOLL.candy, 100),
  phone(
    300,
    140,
    1.16,
    5,
    sky,
    ...[mint, gold, lilac, peach, sky, pink].map((tone, index) =>
      tile(-30 + 30 * (index % 3), index < 3 ? -62 : 50, 23, tone, star4(0, 0, 56)),
    ),
    disc(0, -6, 58, { fill: round([gold.light, `${gold.light}/.8`, `${gold.light}/0`]) }),
    ownTile(0, -6, 66),
  ),
  stuck(own('wand', 'gold', 'pink'), 212, 124, 88, 14),
  each(
    [
      [262, 98, 26],
      [346, 100, 22],
      [342, 172, 28],
      [226, 50, 22],
    ],
    ([x, y, size]) => star4(x, y, size, gold.main),
  ),
  flowerBank(9, 10, WIDTH, 254, 42),
]);

/** The view puts the icon of the recommended game around this point of its postcard. */
export const RECOMMENDED = { x: 304, y: 120 };

/** The doll presents another game, on a cloud under a rainbow. */
const recommend = postcard('recommend', ['#b9d8ff', '#e6dcff', '#ffeaf3'], sky, () => [
  rainbow(RECOMMENDED.x, 210, 190, 11, 0.75),
  sunGlow(RECOMMENDED.x, RECOMMENDED.y, 130),
  sparkles(41, 14, WIDTH, 190),
  doll(DOLL.petals, 100),
  cloudBank(),
  cloud(RECOMMENDED.x, 226, 84, 1),
  stuck(own('star', 'gold'), 210, 42, 32, -14),
  stuck(emoji('balloon'), 394, 52, 50, 14),
]);

/** The icon of another game floats about x, y. */
const floating = (x: number, y: number, size: number, turn: number, tone: Tone, drawing: Drawing) =>
  at(x, y, 1, turn, tile(0, 0, size, tone, stuck(drawing, 0, 0, 68)));

/** Other games float around the doll. */
const more = postcard('more', ['#cdbcff', '#f3d2fb', '#ffeef0'], lilac, () => [
  rainbow(212, 250, 220, 11, 0.75),
  sparkles(53, 16, WIDTH, 190),
  doll(DOLL.candy, 212),
  cloudBank(),
  floating(70, 66, 72, -12, sky, emoji('balloon')),
  floating(82, 164, 78, 8, gold, own('rabbit', 'pearl', 'pink')),
  floating(354, 68, 72, 12, mint, emoji('candy')),
  floating(344, 166, 78, -8, pink, own('crown')),
]);

export const postcards = [follow, subscribe, download, feed, invite, install, recommend, more];
