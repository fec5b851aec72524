/** The lands through which the ways of the card game lead. */
import * as draw from '../../films/backdrops/drawings';
import { type Shades, type Tone, tones } from '../../kit/theme/color';
import { alongFront } from '../arranged';
import { skyLantern } from '../items/cardGoods';
import { emoji } from '../items/emoji';
import { bow, flower, heart, pale, shaded, star, star4 } from '../motifs';
import { bush, castle } from '../scenes/nature';
import { cupcake, layerCake } from '../scenes/sweets';
import { at, box, disc, down, line, moved, oval, scaled, turned } from '../svg';
import type { Land } from './journey';

const { gold, lilac, mint, pink, rose, sky } = tones;

/** A drawing of the icon set that stands on 0, 0. */
const thing = (name: string, size: number) => at(0, -size * 0.46, size / 100, 0, emoji(name)());
const tree = (tone: Shades) => scaled(0.9, draw.tree(tone, '#b4886c'));
const twinkle = (size: number) => star4(0, 0, size, '#ffffff', 0.9);
const glimmer = (size: number, color: string) => draw.light(0, 0, size, color) + twinkle(size * 0.5);

/** A flat island, seen from the front, with things along its rim. */
const island = (top: string, main: string, deep: string, rim: string) =>
  oval(0, 10, 98, 37, { fill: '#5b3a96', opacity: 0.16 }) +
  oval(0, 4, 92, 33, { fill: deep }) +
  oval(0, -3, 92, 32, { fill: down(top, main), stroke: '#fff', 'stroke-width': 4 }) +
  rim;
const alongRim = (count: number, grow: (index: number) => string) =>
  alongFront(0, 0, 92, 32, count, (x, y, index) => moved(x, y, grow(index)));

const PETALS = [pink, undefined, lilac, undefined, rose, sky];
const blossom = (size: number, tone?: Tone) => flower(0, 0, size, size * 7, tone);

export const meadow: Land = {
  rows: 8,
  hills: ['#effac6', '#c4efb8', '#a5e2b4'],
  road: ['#f2cf9d', '#fff0d2', '#ffffff'],
  place: island(
    '#fbffe2',
    '#d3f2b4',
    '#8fd3a0',
    alongRim(9, (index) => blossom(25, PETALS[index % 6])),
  ),
  sights: [
    thing('house-with-garden', 168),
    tree(pink),
    scaled(0.9, draw.roseBush(pink)) + moved(52, 4, thing('rabbit', 62)),
    thing('fountain', 140) + moved(-66, 10, thing('tulip', 56)),
    tree(mint) + moved(58, 4, thing('hedgehog', 54)),
    thing('tent', 150) + moved(70, 12, thing('basket', 56)),
    scaled(0.9, draw.roseArch(rose)),
    thing('sunflower', 116) + moved(54, 6, thing('sunflower', 84)) + moved(-50, 8, thing('sunflower', 76)),
  ],
  small: [
    blossom(22, pink),
    blossom(18),
    blossom(24),
    blossom(20, lilac),
    thing('tulip', 44),
    thing('butterfly', 34),
    thing('herb', 34),
    oval(0, 0, 26, 8, { fill: '#fff', opacity: 0.3 }),
  ],
  rim: [bush(0, 0, 34), bush(0, 4, 26), blossom(24), bush(0, 0, 40), blossom(20, pink)],
};

const sprinkle = (color: string, turn: number) => turned(turn, box(-9, -3, 18, 6, 3, { fill: color }));
export const sweets: Land = {
  rows: 8,
  hills: ['#fff4f0', '#ffd9e8', '#fcc2dd'],
  road: ['#e9a779', '#ffe3b8', '#fffaf0'],
  place: island(
    '#ffe9f4',
    '#ffb4d6',
    '#e8b07c',
    alongRim(11, (index) => sprinkle([gold.main, sky.main, '#fff', mint.main, lilac.main][index % 5]!, index * 47)),
  ),
  sights: [
    scaled(0.92, draw.lollipop(pink)) + at(48, 4, 0.62, 8, draw.lollipop(sky)),
    layerCake(0, 0, 130, 54, pink) +
      layerCake(0, -50, 96, 46, lilac) +
      layerCake(0, -92, 62, 38, gold) +
      heart(0, -140, 28, { fill: rose.main }),
    draw.gumdrops(),
    cupcake(0, 0, 116, mint) + cupcake(62, 8, 66, pink),
    thing('soft-ice-cream', 150) + moved(58, 8, thing('doughnut', 62)),
    thing('carousel-horse', 150),
    thing('bubble-tea', 132) + moved(-58, 8, thing('candy', 58)),
    scaled(0.88, draw.lollipop(gold)) + at(-50, 6, 0.6, -8, draw.lollipop(mint)) + moved(50, 6, thing('cookie', 56)),
  ],
  small: [
    sprinkle(sky.main, 30),
    sprinkle(gold.main, -24),
    sprinkle(mint.main, 74),
    sprinkle('#ffffff', -60),
    thing('candy', 36),
    heart(0, 0, 20, { fill: '#fff', opacity: 0.8 }),
    thing('strawberry', 34),
  ],
  rim: [
    oval(0, 6, 34, 24, { fill: '#fffafc' }),
    oval(0, 8, 28, 18, { fill: '#fffafc' }),
    oval(0, 6, 38, 27, { fill: '#fffafc' }),
    oval(0, 8, 30, 21, { fill: '#fffafc' }) + disc(0, -16, 8, { fill: rose.main }),
  ],
};

const MIST: Shades = { light: '#c8f4ec', main: '#86d0cc', deep: '#5fa8bc' };
export const glowWood: Land = {
  rows: 8,
  hills: ['#bdeee4', '#8ed4d4', '#78b8cf'],
  road: ['#8a78c4', '#d9ccf6', '#ffffff'],
  place: island(
    '#f2e6ff',
    '#cdb4f2',
    '#8a6cc8',
    alongRim(7, (index) => oval(0, 0, 9, 7, { fill: index % 2 ? '#fff' : '#fff3b8', opacity: 0.95 })),
  ),
  sights: [
    draw.light(0, -60, 100, '#ffe9f6') + scaled(0.9, draw.mushroom(rose)),
    scaled(0.86, draw.pine({ light: '#c8f4e4', main: '#74ccc0', deep: '#4a9ab0' })) + moved(60, 8, thing('owl', 58)),
    draw.light(0, -60, 100, '#e4f0ff') + scaled(0.9, draw.mushroom(sky)),
    tree(lilac) + moved(-56, 6, thing('chipmunk', 60)),
    thing('hut', 150) + draw.light(6, -40, 46, '#fff0a8'),
    draw.light(0, -60, 100, '#fff3c0') + scaled(0.86, draw.mushroom(gold)) + moved(66, 10, thing('snail', 46)),
    scaled(0.9, draw.waterLily(pink)) + moved(-50, 6, thing('frog', 46)),
    thing('deer', 130) + at(58, 6, 0.5, 0, draw.bush(mint)),
  ],
  small: [
    glimmer(24, '#fff6a8'),
    glimmer(18, '#fff6a8'),
    scaled(0.26, draw.mushroom(pink)),
    scaled(0.22, draw.mushroom(lilac)),
    thing('four-leaf-clover', 32),
    blossom(16, sky),
  ],
  rim: [
    at(0, 6, 0.5, 0, draw.pine(MIST)),
    bush(0, 4, 36, ['#a8e8d8', '#74c4c4']),
    at(0, 6, 0.38, 0, draw.pine(MIST)),
    bush(0, 4, 28, ['#a8e8d8', '#74c4c4']),
  ],
};

const SNOW: Shades = { light: '#ffffff', main: '#c8dcfa', deep: '#86a8e4' };
export const crystalPeaks: Land = {
  rows: 8,
  hills: ['#ffffff', '#dfe6ff', '#bccbf8'],
  road: ['#94a8ec', '#eef4ff', '#ffffff'],
  place: island(
    '#ffffff',
    '#cfe0ff',
    '#88a4ee',
    alongRim(7, (index) => at(0, 6, 0.17, 0, draw.crystals([sky, lilac, pink][index % 3]!, 130))),
  ),
  sights: [
    draw.light(0, -70, 110, '#dff0ff') + scaled(0.95, draw.crystals(sky, 170)),
    scaled(0.85, draw.pine(SNOW)) + at(54, 6, 0.55, 0, draw.pine(SNOW)),
    thing('snowman', 132),
    draw.light(0, -70, 110, '#ffe6f6') + scaled(0.95, draw.crystals(pink, 160)),
    thing('seal', 120) + at(-58, 6, 0.4, 0, draw.pine(SNOW)),
    draw.light(0, -70, 110, '#eee0ff') + scaled(0.95, draw.crystals(lilac, 170)),
    castle(0, 0, 160, sky),
    thing('penguin', 84) + moved(58, 6, thing('penguin', 64)) + at(-54, 6, 0.46, 0, draw.crystals(mint, 150)),
  ],
  small: [
    twinkle(26),
    twinkle(18),
    scaled(0.2, draw.crystals(sky, 130)),
    scaled(0.24, draw.crystals(lilac, 130)),
    thing('snowflake', 32),
    oval(0, 0, 30, 9, { fill: '#fff', opacity: 0.7 }),
  ],
  rim: [
    at(0, 8, 0.4, 0, draw.pine(SNOW)),
    at(0, 8, 0.3, 0, draw.crystals(lilac, 130)),
    at(0, 8, 0.52, 0, draw.pine(SNOW)),
    at(0, 8, 0.32, 0, draw.pine(SNOW)),
  ],
};

const puff = (size: number) => scaled(size, draw.cloud('#ffffff', '#e6d2fb'));
export const starSky: Land = {
  rows: 8,
  hills: ['#f7dcfa', '#b7a0f2', '#8f84e8'],
  road: ['#f5b24c', '#ffe9a4', '#ffffff'],
  place: oval(0, 14, 96, 26, { fill: '#5b3a96', opacity: 0.2 }) + at(0, 42, 1.12, 0, draw.cloud('#ffffff', '#ecd8ff')),
  sights: [
    thing('crescent-moon', 140) + moved(-44, -96, twinkle(30)),
    thing('dove', 116) + moved(0, 18, puff(0.7)),
    draw.light(0, -60, 110, '#fff3c0') +
      star(0, -62, 110, { fill: down('#fffbe0', gold.light, gold.main), stroke: '#fff', 'stroke-width': 5 }),
    thing('ringed-planet', 140),
    castle(0, -8, 170, pink) + moved(0, 20, puff(0.9)),
    thing('rainbow', 150) + moved(-54, 6, puff(0.5)) + moved(54, 6, puff(0.5)),
    thing('swan', 120) + moved(0, 18, puff(0.74)),
    castle(0, -8, 190, lilac) + moved(0, 20, puff(1)),
  ],
  small: [
    glimmer(26, '#fff3c9'),
    glimmer(18, '#fff3c9'),
    star(0, 0, 22, { fill: gold.light }, 14),
    star(0, 0, 16, { fill: '#fff' }, -14),
    puff(0.3),
    twinkle(24),
  ],
  rim: [puff(0.62), puff(0.46), puff(0.72), puff(0.5)],
};

const balloon = (tone: Tone, size: number, x: number, lean: number) =>
  line(`M0,0 Q${x * 0.2},${-size * 0.9} ${x},${-size * 1.4}`, '#fff', 2.5) +
  oval(x, -size * 1.86, size * 0.4, size * 0.48, {
    fill: shaded(tone),
    transform: `rotate(${lean} ${x} ${-size * 1.8})`,
  }) +
  oval(x - size * 0.14, -size * 2.04, size * 0.08, size * 0.13, { fill: '#fff', opacity: 0.8 });
const balloons = balloon(pink, 62, -40, -12) + balloon(sky, 62, 42, 12) + balloon(gold, 74, 0, 0);
const gift = (tone: Tone, ribbon: Tone, size: number) =>
  scaled(
    size,
    box(-36, -50, 72, 50, 7, { fill: pale(tone) }),
    box(-8, -50, 16, 50, 0, { fill: ribbon.main }),
    bow(0, -56, 58, ribbon),
  );
const confetto = (color: string, turn: number) => turned(turn, box(-7, -4, 14, 8, 2, { fill: color }));

export const party: Land = {
  rows: 8,
  hills: ['#fff8e2', '#ffe6cf', '#ffcfcb'],
  road: ['#f7a6bd', '#fff4f6', '#ffd3e2'],
  place: island(
    '#fffdf6',
    '#ffeec4',
    '#f5a9b8',
    alongRim(9, (index) =>
      star(0, 0, 22, { fill: [rose, gold, sky][index % 3]!.main, stroke: '#fff', 'stroke-width': 9 }, index * 17),
    ),
  ),
  sights: [
    balloons,
    layerCake(0, 0, 150, 56, rose) +
      layerCake(0, -52, 110, 48, gold) +
      layerCake(0, -96, 72, 40, pink) +
      moved(0, -134, thing('candle', 44)),
    gift(lilac, gold, 1) + moved(58, 8, gift(mint, rose, 0.66)),
    thing('ferris-wheel', 168),
    thing('carousel-horse', 146),
    thing('circus-tent', 160),
    moved(-20, 0, balloons) + moved(52, 6, gift(sky, pink, 0.62)),
    thing('party-popper', 120) + moved(-52, 6, gift(rose, gold, 0.6)),
  ],
  small: [
    confetto(rose.main, 20),
    confetto(sky.main, -40),
    confetto(gold.main, 70),
    confetto(mint.main, -15),
    heart(0, 0, 20, { fill: pink.main }, 16),
    star(0, 0, 20, { fill: gold.main }, 10),
    gift(sky, gold, 0.4),
  ],
  rim: [
    bow(0, 0, 44, rose),
    oval(0, 8, 30, 20, { fill: '#fffaf2' }),
    bow(0, 0, 38, gold),
    oval(0, 8, 36, 24, { fill: '#fffaf2' }),
  ],
};

const lanternInAir = (size: number, height: number) =>
  draw.light(0, -height, size * 1.1, '#ffd9a0') + at(0, -height, size / 100, 4, skyLantern());
export const lanternNight: Land = {
  rows: 12,
  hills: ['#a9b4f6', '#7f86e2', '#6a68cf'],
  road: ['#5a78dc', '#9cc8ff', '#e2f2ff'],
  place: island(
    '#fff6dc',
    '#ffd9a8',
    '#d88a78',
    alongRim(7, (index) =>
      moved(0, -2, draw.light(0, 0, 17, '#ffd27c') + oval(0, 0, 6, 5, { fill: index % 2 ? '#fff6cf' : '#ffc3d6' })),
    ),
  ),
  sights: [
    lanternInAir(92, 84) + moved(-58, 0, lanternInAir(56, 126)),
    scaled(0.82, draw.pagoda('#ffe0d0', '#b4568c')),
    lanternInAir(78, 96) + moved(54, 0, lanternInAir(54, 50)) + moved(-50, 0, lanternInAir(44, 40)),
    scaled(0.9, draw.waterLily(pink)) + moved(40, 0, lanternInAir(54, 120)),
    tree({ light: '#ffd6ea', main: '#f7a6cf', deep: '#c87cc0' }) +
      draw.paperLantern(36, -86, 34) +
      draw.paperLantern(-34, -92, 30),
    scaled(0.8, draw.pagoda('#fff0cc', '#6c5cc0')) + moved(56, 0, lanternInAir(48, 130)),
  ],
  small: [
    glimmer(20, '#ffe2a0'),
    glimmer(26, '#ffe2a0'),
    lanternInAir(30, 16),
    scaled(0.24, draw.waterLily(rose)),
    twinkle(18),
    lanternInAir(38, 24),
  ],
  rim: [
    bush(0, 4, 32, ['#9aa8f0', '#7c84de']),
    lanternInAir(26, 18),
    bush(0, 4, 38, ['#9aa8f0', '#7c84de']),
    bush(0, 4, 26, ['#9aa8f0', '#7c84de']),
  ],
};

const plum = tree({ light: '#ffd9e4', main: '#ff9ab6', deep: '#ee6c94' });
const hanging = (x: number, height: number, size: number) =>
  line(`M${x},0 V${-height}`, '#b8506c', 5) +
  line(`M${x},${-height} h26`, '#b8506c', 5) +
  draw.paperLantern(x + 26, -height + size * 0.62, size);
export const newYearTown: Land = {
  rows: 12,
  hills: ['#ffffff', '#ffe9ea', '#ffcfd4'],
  road: ['#dc6478', '#ffdfc8', '#ffc46a'],
  place: island(
    '#fff4d8',
    '#ffd884',
    '#d65a70',
    alongRim(9, (index) => (index % 2 ? blossom(24, rose) : oval(0, 0, 8, 7, { fill: '#fff' }))),
  ),
  sights: [
    scaled(0.84, draw.pagoda('#fff0dc', '#d6506c')),
    plum,
    thing('dragon', 150),
    hanging(-20, 132, 56) + moved(46, 6, thing('red-envelope', 58)),
    thing('pine-decoration', 120) + moved(56, 6, thing('tangerine', 56)),
    thing('snowman', 120) + moved(-56, 4, hanging(0, 100, 40)),
    scaled(0.84, draw.pagoda('#fffaf0', '#b4568c')) + moved(-56, 8, thing('drum', 54)),
    thing('firecracker', 110) + moved(52, 6, thing('dumpling', 60)),
    plum + moved(54, 6, thing('rabbit', 58)),
    thing('carp-streamer', 140),
  ],
  small: [
    blossom(18, rose),
    blossom(22, pink),
    twinkle(22),
    star(0, 0, 18, { fill: gold.main }, 12),
    thing('tangerine', 30),
    oval(0, 0, 30, 9, { fill: '#fff', opacity: 0.8 }),
    thing('coin', 26),
  ],
  rim: [
    oval(0, 8, 36, 22, { fill: '#ffffff' }),
    at(0, 6, 0.36, 0, plum),
    oval(0, 8, 30, 18, { fill: '#ffffff' }),
    oval(0, 8, 40, 24, { fill: '#ffffff' }),
    moved(0, 2, draw.paperLantern(0, -18, 26)),
  ],
};
