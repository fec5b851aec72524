/** The screens of the houses: their names, the strip of friends, signs on things, and the map. */
import { type ToneName, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { letters } from '../letters';
import { bow, pale, softShadow } from '../motifs';
import { FULL_SCREEN, type Picture, W } from '../picture';
import { cloud, flowerBank, sunGlow } from '../scenes/nature';
import { sail, townGround } from '../scenes/town/ground';
import { HOUSE_FRONTS } from '../scenes/town/houses';
import { FOOT, HOUSE_SIZE } from '../scenes/town/plan';
import { at, box, contour, disc, down, each, filled, moved, oval, path, ring, times } from '../svg';

const { gold, lilac, pink } = tones;

const TITLE = { width: 270, height: 76 };
/** A house's name on a signboard that hangs from two ribbons. */
const title = (name: string, words: string, tone: ToneName): Picture => ({
  path: `res/ui/pnl_role_house/title_${name}.png`,
  ...TITLE,
  draw: () =>
    box(16, 16, 238, 54, 26, softShadow(0.3, 3)) +
    box(16, 10, 238, 54, 26, { fill: down('#ffffff', '#fff3fa'), stroke: tones[tone].main, 'stroke-width': 4 }) +
    box(22, 16, 226, 42, 20, contour(tones[tone].light, 2.5, { 'stroke-dasharray': '2 8' })) +
    bow(24, 34, 44, tones[tone], -8) +
    bow(246, 34, 44, tones[tone], 8) +
    letters(words, 135, 49, 34, tones[tone]),
});

/** The strip of friends hangs from lace. */
const SCALLOP = 32;
const lace: Picture = {
  path: 'res/ui/pnl_role_house/lace.png',
  width: W,
  height: 40,
  draw: () =>
    times(W / SCALLOP, (i) => {
      const x = (i + 0.5) * SCALLOP;
      return (
        oval(x, 21, SCALLOP * 0.53, 18, { fill: '#fff', stroke: pink.main, 'stroke-width': 2.5 }) +
        disc(x, 14, 4.5, { fill: pink.light })
      );
    }) +
    box(0, 25, W, 15, 0, { fill: '#fff' }) +
    box(0, 34, W, 6, 0, { fill: '#ffe6f3' }),
};
const strip: Picture = {
  path: 'res/ui/pnl_role_house/strip.png',
  width: 32,
  height: 140,
  draw: () => filled(32, 140, down('#ffe6f3', '#fff6fb', '#f6ebff')),
};

const HEAD = 106;
const head: Picture = {
  path: 'res/ui/pnl_role_house/head.png',
  width: HEAD,
  height: HEAD,
  draw: () =>
    disc(HEAD / 2, HEAD / 2 + 2, 49, { fill: lilac.deep, opacity: 0.25 }) +
    disc(HEAD / 2, HEAD / 2, 49, { fill: down('#ffffff', '#ffe3f1'), stroke: '#fff', 'stroke-width': 5 }) +
    ring(HEAD / 2, HEAD / 2, 47, pink.main, 2.5),
};

/** The bar on a part that needs several ads: its back, and what fills it. */
const bar = (name: string, fill: string, stroke: string): Picture => ({
  path: `res/ui/pnl_class_stage/${name}.png`,
  width: 92,
  height: 24,
  draw: () => box(2, 2, 88, 20, 10, { fill, stroke, 'stroke-width': 3 }),
});

/** A light bulb in a bubble: there is a puzzle here. */
const tip: Picture = {
  path: 'res/ui/btns/tip3.png',
  width: 60,
  height: 60,
  draw: () =>
    disc(30, 32, 25, softShadow(0.25, 2)) +
    path('M30,3 a25,25 0 0 1 9,48 L30,59 L21,51 A25,25 0 0 1 30,3Z', {
      fill: down('#fffdf0', gold.light, gold.main),
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    at(30, 29, 0.34, 0, emoji('magnifying-glass-tilted-left', { grey: 335 })()),
};

const MAP = 'res/ui/pnl_role_house_map';
const ground: Picture = {
  path: `${MAP}/bg.jpg`,
  ...FULL_SCREEN,
  draw: townGround,
};
const fronts = Object.entries(HOUSE_FRONTS).map(
  ([id, draw]): Picture => ({ path: `${MAP}/${id}.png`, ...HOUSE_SIZE, draw: () => moved(FOOT.x, FOOT.y, draw()) }),
);
/** Mist around the foot of a house that is still closed. */
const mist: Picture = {
  path: `${MAP}/mist.png`,
  width: 250,
  height: 84,
  isSoft: true,
  draw: () => cloud(58, 52, 46, 0.9) + cloud(198, 54, 44, 0.9) + cloud(128, 58, 52, 0.95),
};

const boat: Picture = { path: `${MAP}/boat.png`, width: 80, height: 84, draw: () => moved(38, 64, sail()) };
const drift: Picture = {
  path: `${MAP}/cloud.png`,
  width: 190,
  height: 96,
  isSoft: true,
  draw: () => cloud(92, 62, 76, 0.9),
};

/** The picture behind a friend who would like the player to open her house. */
const welcome = (name: string, ...fronts: (readonly [id: keyof typeof HOUSE_FRONTS, x: number, size: number])[]) => ({
  path: `res/ui/pnl_role_house/${name}.png`,
  width: 390,
  height: 280,
  draw: () =>
    box(0, 0, 390, 280, 24, { fill: down('#b9d4ff', '#e3d3ff', '#ffe1ee') }) +
    sunGlow(300, 50, 120) +
    cloud(70, 46, 46, 0.9) +
    cloud(330, 76, 38, 0.8) +
    path('M0,196 Q100,160 210,184 T390,176 V256 a24,24 0 0 1 -24,24 H24 a24,24 0 0 1 -24,-24Z', {
      fill: down('#dff7cb', '#a8e3b0'),
    }) +
    each(fronts, ([id, x, size]) => at(x, 216, size, 0, HOUSE_FRONTS[id]())) +
    flowerBank(5, 10, 120, 270, 26) +
    flowerBank(9, 270, 380, 270, 26),
});

export default [
  welcome('art_08', ['House_TTB', 195, 1.12]),
  welcome('art_09', ['House_SHC', 195, 1.16]),
  welcome('art_10', ['House_WHP', 96, 0.84], ['House_KC', 294, 0.84]),
  ground,
  ...fronts,
  mist,
  boat,
  drift,
  title('tgz', '凇珀宫', 'sky'),
  title('ltw', '芦汀湾', 'mint'),
  title('whp', '雾琥珀宫', 'gold'),
  title('wgl', '五更漏', 'lilac'),
  title('ttb', '藤苔堡', 'mint'),
  title('shc', '珊瑚巢', 'rose'),
  title('kc', '柯岑小屋', 'pink'),
  lace,
  strip,
  head,
  bar('art_07', '#ffffff', lilac.main),
  bar('art_08', pale(gold), gold.deep),
  tip,
] satisfies Picture[];
