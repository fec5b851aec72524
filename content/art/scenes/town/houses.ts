/** The seven houses from outside. Each stands on 0, 0 and is about 190 high, in the colours of its rooms. */
import type { Point } from '../../../../src/tables/types';
import { type Tone, tones } from '../../../kit/theme/color';
import { alongCord, cord, hours } from '../../arranged';
import { bow, edged, flower, heart, pale, shaded, star } from '../../motifs';
import { across, at, box, contour, disc, down, each, line, moved, oval, path, ring, round, times } from '../../svg';
import { bush } from '../nature';
import { ball, cone, dome, door, lawn, leaf, lit, outline, pennant, porthole, steps, wall } from './masonry';

const { gold, lilac, mint, peach, pearl, pink, rose, sky } = tones;
const honey: Tone = { light: '#ffeacb', main: '#f7cc9b', deep: '#e2a673', line: '#a5653f' };
const straw: Tone = { light: '#fff2b8', main: '#f9cf6f', deep: '#e5a24a', line: '#a36a2d' };
const stone: Tone = { light: '#fbfff4', main: '#dcecc8', deep: '#b4cf9f', line: '#6f9a68' };
const coral: Tone = { light: '#ffd3c2', main: '#ff9f8a', deep: '#f0715f', line: '#b2483f' };

/** Icing that runs down from an edge. */
const icing = (x: number, y: number, width: number, drops: number) => {
  const step = width / drops;
  return path(
    `M${x - width / 2},${y} ${times(drops, (i) => `v${8 + ((i * 7) % 11)} a${step / 2},${step / 2} 0 0 0 ${step},0 V${y} `)}Z`,
    { fill: '#fff', stroke: '#f3c9de', 'stroke-width': 1.6, 'stroke-linejoin': 'round' },
  );
};
const candyCane = (x: number, way: number) => {
  const cane = `M${x},4 V-36 a9,9 0 0 ${way > 0 ? 1 : 0} ${18 * way},0 v6`;
  return (
    line(cane, rose.line, 10) + line(cane, '#fff', 7) + path(cane, contour(rose.main, 7, { 'stroke-dasharray': '6 7' }))
  );
};

/** A palace of sugar ice, with sweets as jewels. */
const icePalace = () =>
  lawn(206, ['#ffffff', '#d9ecff']) +
  wall(-66, 0, 44, 84, pink) +
  wall(66, 0, 44, 84, pink) +
  wall(-38, 0, 36, 112, pearl) +
  wall(38, 0, 36, 112, pearl) +
  cone(-66, -82, 58, 52, mint) +
  cone(66, -82, 58, 52, mint) +
  cone(-38, -110, 46, 48, pink) +
  cone(38, -110, 46, 48, pink) +
  wall(0, 0, 78, 96, pink, 8) +
  wall(0, -94, 46, 36, pearl) +
  cone(0, -126, 64, 58, mint) +
  icing(0, -97, 82, 7) +
  icing(-66, -82, 46, 4) +
  icing(66, -82, 46, 4) +
  icing(0, -128, 48, 5) +
  lit(0, -99, 18, 24, pink) +
  lit(-66, -36, 18, 27, pink) +
  lit(66, -36, 18, 27, pink) +
  each([-26, 26], (x) => lit(x, -44, 14, 24, pink)) +
  door(0, 0, 34, 52, rose) +
  heart(0, -66, 20, { fill: gold.main, stroke: gold.line, 'stroke-width': 8 }) +
  candyCane(-25, -1) +
  candyCane(25, 1) +
  steps(0, 40) +
  each(
    [
      [-92, 0, gold],
      [92, 0, lilac],
      [-82, 8, mint],
      [82, 8, gold],
    ],
    ([x, y, tone]) => ball(x, y - 4, 8, tone),
  );

/** A hut of straw on stilts, in the reeds of a sunny bay. */
const reedHut = () => {
  const reed = (x: number, y: number, height: number, lean: number) =>
    line(`M${x},${y} Q${x + lean * 0.2},${y - height * 0.6} ${x + lean},${y - height}`, '#59b389', 4) +
    box(x + lean - 4, y - height - 20, 8, 24, 4, { fill: across('#e5a66d', '#b87345'), ...outline(honey, 1.8) });
  const stilt = (x: number) =>
    box(x - 5, -38, 10, 42, 3, { fill: across(honey.main, honey.deep), ...outline(honey, 2) });
  /** Small lights on a string from the edge of the roof to the floor. */
  const lights = (...ends: readonly [roof: Point, floor: Point]) =>
    line(cord(...ends, 2), '#fff', 2.5) +
    alongCord(...ends, 2, 6, (x, y, i) => ball(x, y + 4, 4, [sky, gold, rose][i % 3]));
  return (
    oval(0, 4, 106, 23, { fill: down('#bfeaff', '#79c6f2'), stroke: '#fff', 'stroke-width': 3 }) +
    each(
      [
        [-46, 12, 30],
        [30, 15, 36],
        [70, 4, 18],
      ],
      ([x, y, width]) => line(`M${x},${y} q${width / 4},-4 ${width / 2},0 t${width / 2},0`, '#fff', 3),
    ) +
    each([-58, -22, 22, 58], stilt) +
    box(-80, -44, 160, 13, 5, { fill: pale(honey), ...outline(honey, 2.5) }) +
    wall(0, -42, 116, 56, straw) +
    times(9, (i) => path(`M${-48 + i * 12},-94 V-46`, { stroke: straw.deep, 'stroke-width': 2, opacity: 0.5 })) +
    path(
      'M-84,-88 C-56,-104 -40,-136 0,-166 C40,-136 56,-104 84,-88 C70,-76 58,-86 46,-78 C34,-70 24,-84 12,-76 C2,-70 -8,-82 -20,-76 C-32,-70 -44,-84 -54,-78 C-64,-72 -76,-78 -84,-88Z',
      { fill: shaded(straw), ...outline(straw) },
    ) +
    each(
      [
        [-52, -92, -24, -128],
        [-26, -88, -10, -136],
        [4, -88, 3, -138],
        [32, -90, 16, -128],
        [58, -92, 30, -118],
      ],
      ([x0, y0, x1, y1]) =>
        line(`M${x0},${y0} Q${(x0 + x1) / 2 - 2},${(y0 + y1) / 2 + 6} ${x1},${y1}`, straw.line, 2.2, { opacity: 0.4 }),
    ) +
    ball(0, -168, 8, sky) +
    porthole(0, -112, 11, honey) +
    door(0, -44, 30, 42, sky) +
    lit(-36, -56, 20, 26, honey) +
    lit(36, -56, 20, 26, honey) +
    lights([-80, -86], [-60, -46]) +
    lights([80, -86], [60, -46]) +
    path('M-14,-32 L-18,2 M14,-32 L18,2 M-15,-22 H15 M-16,-10 H16', { fill: 'none', ...outline(honey, 4) }) +
    reed(-92, 8, 60, -8) +
    reed(-82, 12, 44, 4) +
    reed(92, 8, 52, 7) +
    reed(84, 13, 72, -3) +
    // A boat is tied to the ladder.
    path('M34,4 H82 C80,18 72,22 58,22 C44,22 36,18 34,4Z', { fill: pale(rose), ...outline(rose, 2.5) }) +
    path('M36,8 H80', { stroke: '#fff', 'stroke-width': 3 })
  );
};

/** Domes of amber by the sea, with a slide that runs down from the highest room. */
const amberPalace = () => {
  const slide = 'M30,-112 C92,-108 98,-74 54,-62 C18,-52 40,-20 96,-8';
  return (
    lawn(208, ['#fff6d8', '#f7dba2']) +
    wall(-64, 0, 50, 62, sky) +
    wall(62, 0, 50, 58, sky) +
    dome(-64, -60, 60, 42, gold) +
    dome(62, -56, 60, 40, gold) +
    wall(0, 0, 84, 86, sky, 8) +
    box(-46, -92, 92, 12, 6, { fill: down('#fff', sky.light), ...outline(sky, 2.5) }) +
    wall(0, -90, 52, 34, sky) +
    dome(0, -122, 66, 50, peach) +
    each([-26, 0, 26], (x) => lit(x, -52, 16, 26, sky)) +
    each([-11, 11], (x) => lit(x, -96, 12, 20, sky)) +
    porthole(-64, -34, 11, sky) +
    porthole(62, -32, 11, sky) +
    line(slide, coral.line, 21) +
    line(slide, coral.main, 16) +
    line(slide, '#bfeaff', 8) +
    line(slide, '#fff', 3, { 'stroke-dasharray': '10 16' }) +
    oval(92, 0, 22, 9, { fill: down('#d6f3ff', '#7cc9f4'), stroke: '#fff', 'stroke-width': 3 }) +
    door(-6, 0, 30, 40, coral) +
    steps(-6, 36) +
    pennant(-64, -108, rose, -1) +
    // A sunshade on the sand.
    path('M-92,6 V-28', outline(honey, 4)) +
    path('M-112,-26 Q-92,-54 -72,-26Z', {
      fill: across('#fff', rose.main, '#fff', rose.main, '#fff'),
      ...outline(rose, 2.5),
    }) +
    star(-66, 10, 17, { fill: peach.main, stroke: peach.line, 'stroke-width': 9 }, 14)
  );
};

/** A clock tower that keeps watch through the night. */
const nightTower = () => {
  const hand = (angle: number, length: number) =>
    path(`M0,0 L${Math.sin(angle) * length},${-Math.cos(angle) * length}`, outline(lilac, 4));
  return (
    disc(0, -90, 104, { fill: round(['#fff3b8/.75', '#ffe3c4/.3', '#fff/0']) }) +
    lawn(196, ['#e7dcff', '#a997ea']) +
    wall(-56, 0, 46, 56, lilac) +
    wall(56, 0, 46, 56, lilac) +
    cone(-56, -54, 62, 46, lilac) +
    cone(56, -54, 62, 46, lilac) +
    wall(0, 0, 70, 118, pearl) +
    box(-42, -124, 84, 12, 5, { fill: pale(gold), ...outline(gold, 2.5) }) +
    cone(0, -122, 88, 62, lilac, 0.2) +
    disc(0, -90, 27, { fill: '#fff', ...outline(gold, 6) }) +
    ring(0, -90, 27, gold.main, 3.5) +
    moved(0, -90, hours(20, 1.3, lilac.line), hand(0, 16), hand(Math.PI * 0.83, 11)) +
    ball(0, -90, 3.4) +
    porthole(0, -144, 9, lilac) +
    lit(-56, -22, 16, 24, lilac) +
    lit(56, -22, 16, 24, lilac) +
    door(0, 0, 30, 46, lilac) +
    steps(0, 36) +
    // The moon is stuck on the roof.
    path('M44,-176 a27,27 0 1 0 24,36 a21,21 0 1 1 -24,-36Z', {
      fill: down('#fffbe0', gold.light, gold.main),
      ...outline(gold, 2.5),
    }) +
    each(
      [
        [-66, -146, 22, 12],
        [-88, -110, 14, -8],
        [84, -96, 15, 20],
        [-44, -176, 13, 30],
      ],
      ([x, y, size, turn]) => star(x, y, size, { fill: gold.light, ...edged(gold, 6) }, turn),
    ) +
    each([-90, 90], (x) => path(`M${x},6 v-30`, outline(lilac, 4)) + porthole(x, -30, 8, lilac))
  );
};

/** A small fort covered with vines. */
const vineFort = () => {
  const battlements = (x: number, y: number, count: number) =>
    times(count, (i) =>
      box(x + (i - count / 2) * 15 + 2, y - 11, 11, 16, 3, {
        fill: across('#fff', stone.light, stone.main),
        ...outline(stone, 2.5),
      }),
    );
  const vine = (d: string, leaves: readonly (readonly [number, number, number])[]) =>
    line(d, '#4fae7f', 4) + each(leaves, ([x, y, turn]) => leaf(x, y, 17, turn));
  return (
    lawn(210) +
    wall(-62, 0, 52, 104, stone, 8) +
    wall(62, 0, 52, 104, stone, 8) +
    wall(0, 0, 86, 78, stone) +
    battlements(-62, -104, 4) +
    battlements(62, -104, 4) +
    battlements(0, -78, 5) +
    // A tree grows in the middle of the yard.
    box(-8, -112, 16, 36, 6, { fill: across(honey.main, honey.deep), ...outline(honey, 2.5) }) +
    bush(0, -136, 76, ['#c9f3c0', '#7fd3a0']) +
    each(
      [
        [-24, -140],
        [8, -158],
        [26, -128],
        [-4, -122],
      ],
      ([x, y]) => ball(x, y, 6, rose),
    ) +
    each(
      [
        [-78, -58],
        [-48, -20],
        [46, -64],
        [80, -26],
        [-24, -50],
        [26, -58],
      ],
      ([x, y]) => box(x - 9, y, 18, 9, 4, { fill: stone.deep, opacity: 0.4 }),
    ) +
    lit(-62, -62, 18, 28, stone) +
    lit(62, -62, 18, 28, stone) +
    door(0, 0, 38, 50, mint) +
    vine('M-88,4 C-94,-40 -76,-50 -84,-98 C-80,-112 -64,-104 -52,-112', [
      [-92, -16, -50],
      [-80, -36, 50],
      [-88, -58, -60],
      [-78, -78, 60],
      [-84, -96, -40],
      [-62, -106, 10],
    ]) +
    vine('M88,4 C92,-30 74,-44 86,-84', [
      [92, -14, 50],
      [80, -34, -50],
      [84, -54, 50],
      [82, -72, -50],
    ]) +
    vine('M-40,-80 C-20,-66 20,-66 40,-80', [
      [-26, -70, 170],
      [-8, -68, 190],
      [10, -68, 170],
      [27, -71, 190],
    ]) +
    each(
      [
        [-84, -46, pink],
        [-70, -92, undefined],
        [84, -60, pink],
        [0, -68, undefined],
      ],
      ([x, y, petals]) => flower(x, y, 19, x, petals),
    ) +
    steps(0, 42) +
    pennant(-62, -112, gold, -1) +
    pennant(62, -112, gold) +
    each([-96, 98], (x) => bush(x, 2, 26))
  );
};

/** A shell between coral branches, where the sea comes up to the door. */
const coralNest = () => {
  const branch = (x: number, y: number, size: number, way: number, tone: Tone) =>
    at(
      x,
      y,
      size,
      0,
      each([13, 8], (width, i) =>
        line(
          `M0,0 C${4 * way},-30 ${-4 * way},-44 ${6 * way},-78 M${way},-34 C${16 * way},-40 ${24 * way},-50 ${26 * way},-66 M0,-50 C${-14 * way},-56 ${-18 * way},-66 ${-18 * way},-80 M${16 * way},-44 l${14 * way},-2`,
          i ? tone.main : tone.line,
          width,
        ),
      ),
    );
  const fan = times(7, (i) => {
    const angle = ((i - 3) / 3) * 1.15;
    return line(`M0,-8 L${Math.sin(angle) * 74},${-16 - Math.cos(angle) * 104}`, coral.line, 3, { opacity: 0.4 });
  });
  return (
    oval(0, 6, 108, 22, { fill: down('#c9f4f6', '#7fd4e6'), stroke: '#fff', 'stroke-width': 3 }) +
    branch(-72, 2, 1.3, -1, coral) +
    branch(74, 2, 1.22, 1, rose) +
    branch(-92, 6, 0.72, 1, lilac) +
    branch(94, 8, 0.7, -1, peach) +
    path(
      'M-24,0 C-74,-10 -92,-52 -80,-82 C-76,-96 -60,-98 -56,-88 C-58,-112 -36,-124 -26,-110 C-22,-132 22,-132 26,-110 C36,-124 58,-112 56,-88 C60,-98 76,-96 80,-82 C92,-52 74,-10 24,0Z',
      { fill: down('#fff1e6', peach.light, coral.main), ...outline(coral) },
    ) +
    fan +
    line('M-62,-64 C-58,-84 -44,-96 -34,-98', '#fff', 7, { opacity: 0.8 }) +
    box(-40, -14, 80, 18, 9, { fill: down('#fff6ee', peach.main), ...outline(coral, 2.5) }) +
    door(0, 0, 36, 54, sky) +
    porthole(-44, -48, 11, coral) +
    porthole(44, -48, 11, coral) +
    porthole(0, -84, 10, coral) +
    ball(0, -132, 10, pearl) +
    each(
      [
        [-84, -116, 6],
        [-74, -134, 4],
        [70, -128, 7],
        [84, -146, 4],
        [-30, -150, 5],
      ],
      ([x, y, size]) => disc(x, y, size, { fill: '#fff', opacity: 0.5, stroke: '#fff', 'stroke-width': 2 }),
    ) +
    star(-58, 8, 20, { fill: gold.main, ...edged(gold, 8) }, -12) +
    ball(58, 8, 7, pearl)
  );
};

/** A cottage with a heart on its chimney, and strawberries by the fence. */
const cottage = () => {
  const picket = (x: number) =>
    path(`M${x - 6},8 v-22 l6,-7 l6,7 v22Z`, { fill: across('#fff', '#fbeaf2'), ...outline(rose, 2) });
  return (
    lawn(206) +
    box(34, -148, 24, 54, 4, { fill: across(peach.light, peach.main), ...outline(coral, 2.5) }) +
    box(30, -152, 32, 11, 5, { fill: down('#fff', peach.light), ...outline(coral, 2.5) }) +
    each(
      [
        [50, -170, 16],
        [62, -190, 22],
      ],
      ([x, y, size]) => heart(x, y, size, { fill: '#fff', opacity: 0.9, stroke: rose.main, 'stroke-width': 8 }, 12),
    ) +
    wall(0, 0, 136, 74, honey, 8) +
    each([-64, 64], (x) => box(x - 5, -72, 10, 72, 3, { fill: across(honey.main, honey.deep), ...outline(honey, 2) })) +
    path(
      'M-90,-62 C-70,-80 -46,-124 0,-146 C46,-124 70,-80 90,-62 C92,-54 86,-50 78,-52 C40,-60 -40,-60 -78,-52 C-86,-50 -92,-54 -90,-62Z',
      { fill: shaded(rose), ...outline(rose) },
    ) +
    each(
      [
        [-50, -76],
        [-24, -82],
        [4, -84],
        [32, -82],
        [56, -74],
        [-36, -98],
        [-10, -104],
        [18, -104],
        [40, -96],
        [-4, -126],
        [-20, -118],
      ],
      ([x, y]) => line(`M${x - 9},${y} q9,10 18,0`, '#fff', 3, { opacity: 0.65 }),
    ) +
    path('M-30,-66 V-86 L0,-108 L30,-86 V-66Z', {
      fill: across('#fff', honey.light, honey.main),
      ...outline(honey, 2.5),
    }) +
    line('M-38,-82 L0,-112 L38,-82', rose.line, 11) +
    line('M-38,-82 L0,-112 L38,-82', '#fff', 6) +
    heart(0, -82, 24, { fill: down('#fff3b8', '#ffcf6b'), stroke: honey.line, 'stroke-width': 8 }) +
    door(0, 0, 34, 48, lilac) +
    each(
      [-42, 42],
      (x) =>
        lit(x, -22, 24, 30, honey) +
        box(x - 17, -20, 34, 11, 4, { fill: pale(honey), ...outline(honey, 2) }) +
        times(3, (i) => flower(x - 11 + i * 11, -22, 15, i * 30, i % 2 ? pink : undefined)),
    ) +
    steps(0, 40) +
    each([-92, -76, -60, -44, 44, 60, 76, 92], picket) +
    each([-68, 68], (x) => box(x - 32, -10, 64, 6, 3, { fill: '#fff', ...outline(rose, 1.6) })) +
    each(
      [
        [-84, 12],
        [70, 12],
        [-54, 14],
        [88, 13],
      ],
      ([x, y]) =>
        leaf(x - 4, y - 8, 10, -40) +
        leaf(x + 4, y - 8, 10, 40) +
        heart(x, y, 14, { fill: rose.main, stroke: rose.line, 'stroke-width': 9 }),
    ) +
    bow(0, -58, 22, pink)
  );
};

export const HOUSE_FRONTS = {
  House_TGZ: icePalace,
  House_LTW: reedHut,
  House_WHP: amberPalace,
  House_WGL: nightTower,
  House_TTB: vineFort,
  House_SHC: coralNest,
  House_KC: cottage,
};
