/** The drawings for backdrops. Pieces stand on 0, 0, and fit into a box of 200 x 200. */
import { around } from '../../art/arranged';
import { flower, rich, star4 } from '../../art/motifs';
import {
  across,
  at,
  blur,
  box,
  disc,
  down,
  downFrom,
  each,
  group,
  line,
  moved,
  oval,
  path,
  round,
  times,
} from '../../art/svg';
import { type Shades, tones } from '../../kit/theme/color';
import { mix, seeded } from '../../models/shape/numbers';

type Row = [number, number, number];

export const light = (x: number, y: number, radius: number, color: string) =>
  disc(x, y, radius, { fill: round([`${color}/.9`, `${color}/.4`, `${color}/.12`, `${color}/0`]) });

/** Draws this many things across the whole width of the wall, between two heights. `size` ranges from 0 to 1. */
export function strewn(count: number, top: number, bottom: number, draw: (size: number) => string): string {
  const chance = seeded(count + top);
  return times(count, (index) =>
    moved(((index + chance()) / count) * 1000, mix(top, bottom, chance()), draw(chance())),
  );
}

export const stars = (bottom: number) =>
  strewn(420, 60, bottom, (size) => disc(0, 0, 0.5 + size, { fill: '#fff', opacity: 0.4 + size / 2 })) +
  strewn(46, 100, bottom - 40, (size) => light(0, 0, 7 + 8 * size, '#fff3c9') + star4(0, 0, 7 + 13 * size));

/** A range of soft hills along the foot of the wall. */
export function hills(height: number, count: number, top: string, foot: string): string {
  const width = 1000 / count;
  const humps = times(count, (index) => {
    const rise = height * (index % 2 ? 0.5 : 0.8);
    return `c${width * 0.25},0 ${width * 0.3},${-rise} ${width / 2},${-rise} s${width * 0.25},${rise} ${width / 2},${rise}`;
  });
  return path(`M0,${1000 - height * 0.4} ${humps} V1000 H0Z`, { fill: down(top, foot) });
}

export function cloud(top: string, foot: string): string {
  const puffs: Row[] = [
    [-66, -20, 24],
    [-34, -36, 34],
    [10, -48, 40],
    [48, -30, 28],
    [74, -17, 19],
    [0, -16, 16],
  ];
  return group(
    { fill: downFrom(-85, 0, top, top, foot) },
    each(puffs, ([x, y, radius]) => oval(x, y, radius, Math.min(radius, -y))),
    box(-92, -24, 184, 24, 12),
  );
}

export const rainbow = (radius: number) =>
  group(
    { opacity: 0.6, fill: 'none', 'stroke-width': 13 },
    each([tones.rose, tones.peach, tones.gold, tones.mint, tones.sky, tones.lilac], ({ main }, index) =>
      disc(0, 0, radius - 12 * index, { stroke: main }),
    ),
  );

export const sunRays = (color: string) =>
  around(0, 0, 18, path('M0,0 L-34,-480 H34Z', { fill: down(`${color}/0`, `${color}/.6`) }));

export function castle({ light: wall, main, deep }: Shades): string {
  const tower = (x: number, height: number, width: number) =>
    box(x - width / 2, -height, width, height, 0, { fill: across('#fff', wall, main) }) +
    path(
      `M${x - width * 0.7},${-height} Q${x - 3},${-height - width * 0.7} ${x},${-height - width * 1.8} Q${x + 3},${-height - width * 0.7} ${x + width * 0.7},${-height}Z`,
      { fill: across(main, deep) },
    ) +
    box(x - 2.5, 8 - height, 5, 12, 2.5, { fill: '#ffe9a0' });
  const towers: Row[] = [
    [0, 140, 28],
    [-34, 104, 22],
    [36, 112, 22],
    [-68, 66, 22],
    [70, 70, 22],
  ];
  return (
    box(-70, -52, 140, 52, 0, { fill: wall }) +
    each(towers, (row) => tower(...row)) +
    box(-12, -36, 24, 46, 12, { fill: main })
  );
}

export function paperLantern(x: number, y: number, size: number): string {
  const paper = oval(0, 0, 10, 8.5, { fill: round(['#fff6c8', '#ffb070', '#f0506e']) });
  const caps = box(-4.5, -10, 9, 2.6, 1, { fill: '#ffd25c' }) + box(-4.5, 7.4, 9, 2.6, 1, { fill: '#ffd25c' });
  return at(x, y, size / 20, 0, light(0, 0, 24, '#ffc880'), line('M0,9 V18', '#ffd25c', 1.4), paper, caps);
}

export function pagoda(wall: string, roof: string): string {
  const storey = (y: number, half: number) =>
    box(-half * 0.6, y - 34, half * 1.2, 34, 0, { fill: wall }) +
    each([-0.4, -0.08, 0.24], (x) => box(x * half, y - 19, half * 0.16, 14, 2, { fill: '#ffdf9a' })) +
    path(
      `M${-half},${y - 34} Q${-half * 0.6},${y - 28} ${-half * 0.3},${y - 48} H${half * 0.3} Q${half * 0.6},${y - 28} ${half},${y - 34} Q${half * 0.8},${y - 22} 0,${y - 24} Q${-half * 0.8},${y - 22} ${-half},${y - 34}Z`,
      { fill: roof },
    );
  return times(4, (index) => storey(-38 * index, 62 - 10 * index)) + line('M0,-160 V-182', roof, 3);
}

/** Draws something at evenly spread places of an oval around 0, 0, like the seeds of a sunflower. */
const likeSeeds = (count: number, rx: number, ry: number, draw: (x: number, y: number, index: number) => string) =>
  times(count, (index) => {
    const far = Math.sqrt((index + 0.5) / count);
    return draw(Math.cos(index * 2.4) * rx * far, Math.sin(index * 2.4) * ry * far, index);
  });
/** A heap of round leaves or blossoms, lit from above. */
function foliage({ light: top, main, deep }: Shades, width: number, height: number, size: number): string {
  const chance = seeded(width);
  const layer = (fill: string, lift: number, spread: number, count: number) =>
    likeSeeds(count, width * spread, height * spread, (x, y) => {
      const radius = size * mix(0.7, 1.1, chance()) * spread;
      return disc(x, y - lift, radius, { fill });
    });
  return layer(down(main, deep), 0, 1, 34) + layer(down(top, main), height * 0.25, 0.82, 26);
}
const blossoms = (count: number, width: number, height: number, size: number) =>
  likeSeeds(count, width, height, (x, y, index) => flower(x, y, size, index * 31));

export const tree = (crown: Shades, bark: string) =>
  path('M-13,0 Q-3,-30 -6,-70 L-34,-112 L-28,-114 L0,-84 L26,-118 L32,-114 L7,-70 Q4,-30 14,0Z', { fill: bark }) +
  moved(0, -140, foliage(crown, 68, 36, 19), blossoms(16, 70, 38, 8));

export const bush = (leaves: Shades) => moved(0, -42, foliage(leaves, 66, 20, 22), blossoms(8, 66, 26, 24));

export function pine({ light: snow, main, deep }: Shades): string {
  const tier = (y: number, half: number) =>
    path(
      `M0,${y - 62} Q${half * 0.4},${y - 20} ${half},${y} Q0,${y + 14} ${-half},${y} Q${-half * 0.4},${y - 20} 0,${y - 62}Z`,
      { fill: down('#fff', snow, main, deep) },
    );
  return (
    box(-6, -24, 12, 24, 2, { fill: deep }) +
    times(4, (index) => tier(-20 - 36 * index, 62 - 11 * index)) +
    star4(0, -186, 22, '#fff3b0')
  );
}

export function crystals({ light: pale, main, deep }: Shades, height: number): string {
  const spike = (x: number, share: number, turn: number) => {
    const top = -height * share;
    const faces = [
      path(`M-10,0 L-16,${top + 26} L0,${top} L16,${top + 26} L10,0Z`, { fill: down(main, deep) }),
      path(`M-10,0 L-16,${top + 26} L0,${top} L2,${top + 30} L1,0Z`, { fill: down('#fff', pale, main) }),
      star4(-6, top + 22, 16),
    ];
    return at(x, -5, 1, turn, ...faces);
  };
  const spikes: Row[] = [
    [-20, 0.72, -14],
    [22, 0.62, 17],
    [0, 1, 0],
    [-32, 0.42, -32],
    [34, 0.38, 36],
  ];
  return each(spikes, (row) => spike(...row));
}

export function waterLily({ light: pale, main, deep }: Shades): string {
  const petal = (turn: number, fill: string) =>
    at(
      0,
      -14,
      1,
      turn,
      path('M0,0 C-24,-22 -16,-52 0,-70 C16,-52 24,-22 0,0Z', { fill, stroke: deep, 'stroke-width': 1 }),
    );
  return (
    light(0, -50, 50, '#ffe9b0') +
    oval(0, -12, 88, 12, { fill: down('#74dfb6', '#3b9f95') }) +
    each([-74, 74, -26, 26], (turn) => petal(turn, down(main, pale))) +
    each([-50, 50, 0], (turn) => petal(turn, down(pale, '#fff')))
  );
}

/** A flower whose petals are flames. */
export function fireLily(): string {
  const FLAME = 'M0,0 C-30,-26 -28,-66 -4,-112 C-2,-92 6,-86 12,-98 C34,-60 28,-24 0,0Z';
  const flame = (turn: number, size: number, ...colors: string[]) =>
    at(0, -8, size, turn, path(FLAME, { fill: down(...colors) }));
  return (
    light(0, -62, 84, '#ffc860') +
    each([-58, 58, -32, 32], (turn) => flame(turn, 1, '#ff6f6c', '#ff9a4c', '#ffd25c')) +
    each([-14, 15], (turn) => flame(turn, 1.05, '#ff9a4c', '#ffd25c', '#fff0a8')) +
    flame(0, 0.66, '#ffe48c', '#fffbe0')
  );
}

export const seaweed = ({ light: pale, deep }: Shades) =>
  times(5, (index) =>
    at(
      index * 20 - 40,
      0,
      1 - 0.17 * Math.abs(index - 2),
      index * 5 - 10,
      path('M-4,0 C-26,-50 14,-80 -8,-130 C-14,-150 -6,-176 6,-194 C2,-160 24,-140 14,-108 C22,-66 -2,-50 6,0Z', {
        fill: down(pale, deep),
      }),
    ),
  );

export function coral({ light: pale, main }: Shades): string {
  const branches =
    'M0,-8 V-112 M0,-24 Q-48,-34 -46,-84 M0,-40 Q42,-46 40,-96 M-40,-50 Q-72,-52 -72,-72 M34,-58 Q66,-56 68,-78 M0,-74 Q-20,-80 -22,-104';
  return (
    line(branches, main, 15) +
    line(branches, pale, 5, { opacity: 0.8 }) +
    disc(40, -13, 13, { fill: round(['#fff', '#ddcdf0'], 0.35, 0.3, 0.7) })
  );
}

export function lollipop({ light: pale, main, deep }: Shades): string {
  const swirl = 'M0,0 a5,5 0 0 1 10,0 a12,12 0 0 1 -24,0 a19,19 0 0 1 38,0 a26,26 0 0 1 -52,0 a33,33 0 0 1 66,0';
  const sweet = disc(0, 0, 46, { fill: down(pale, main, deep) }) + line(swirl, '#fff', 6.5);
  return box(-3.5, -120, 7, 120, 3, { fill: across('#fff', pale) }) + moved(0, -148, sweet);
}

export const gumdrops = () =>
  each(
    [
      [-52, 0.8, tones.mint],
      [54, 0.7, tones.gold],
      [0, 1, tones.pink],
    ],
    ([x, size, { light: pale, main, deep }]) =>
      at(
        x,
        0,
        size,
        0,
        path('M-42,-6 C-40,-96 40,-96 42,-6 Q0,6 -42,-6Z', { fill: down(pale, main, deep) }),
        line('M-22,-40 Q-18,-56 -6,-61', '#fff', 6, { opacity: 0.8 }),
      ),
  );

export const column = ({ light: pale, main }: Shades) =>
  box(-13, -172, 26, 166, 0, { fill: across(pale, '#fff', pale, main) }) +
  line('M-6,-164 V-18 M1,-164 V-18 M8,-164 V-18', main, 1, { opacity: 0.6 }) +
  each([-180, -12], (y) => box(-20, y, 40, 12, 3, { fill: down('#fff6c8', '#ffc65c') })) +
  light(0, -186, 14, '#fff') +
  disc(0, -187, 8, { fill: round(['#fff', '#ffe9a0']) });

export const archedWindow = (frame: string) =>
  path('M-42,0 V-230 Q-42,-290 0,-312 Q42,-290 42,-230 V0Z', {
    fill: down('#9476e2', '#ffc9e1', '#fff6e0'),
    stroke: frame,
    'stroke-width': 7,
  }) +
  line('M0,-310 V0 M-42,-226 H42 M-42,-150 H42 M-42,-74 H42', frame, 2.5) +
  star4(-20, -252, 18) +
  star4(20, -188, 13);

/** Round-headed and spotted, with a smaller one beside it. */
export function mushroom({ light: pale, main, deep }: Shades): string {
  const one =
    path('M-17,-8 Q-13,-50 -15,-74 H15 Q13,-50 17,-8 Q0,2 -17,-8Z', { fill: across('#fff', '#ffeedd', '#e8c8d8') }) +
    path('M-62,-66 C-60,-150 60,-150 62,-66 Q0,-48 -62,-66Z', { fill: down(pale, main, deep) }) +
    each(
      [
        [-30, -88, 11],
        [6, -108, 14],
        [38, -84, 9],
        [-6, -76, 6],
      ],
      ([x, y, size]) => oval(x, y, size, size * 0.8, { fill: '#fff', opacity: 0.9 }),
    );
  return moved(-20, -3, one) + at(52, -3, 0.5, 8, one);
}

/** Trunks far away in the haze. */
export const trunks = (count: number, fill: string) =>
  times(count, (index) => {
    const x = ((index + 0.3 * Math.sin(index * 7)) / count) * 1000;
    const width = 9 + 7 * Math.abs(Math.sin(index * 5));
    return path(
      `M${x - width},1000 Q${x - width * 0.4},760 ${x - width * 0.7},120 H${x + width * 0.7} Q${x + width * 0.4},760 ${x + width},1000Z`,
      {
        fill: down(`${fill}/0`, fill, fill),
      },
    );
  });

const roseHead = (x: number, y: number, size: number, { light: pale, main, deep }: Shades) =>
  at(
    x,
    y,
    size / 20,
    0,
    oval(0, 0, 20, 19, { fill: down(main, deep) }),
    oval(-2, -3, 15, 13, { fill: down(pale, main) }),
    line('M-9,-4 a9,8 0 1 1 9,8 a5,5 0 1 1 4,-8', deep, 2.4),
  );
export const roseBush = (bloom: Shades) =>
  moved(0, -42, foliage(tones.mint, 66, 22, 22)) +
  each(
    [
      [-48, -38, 15],
      [-16, -62, 18],
      [22, -50, 16],
      [52, -34, 14],
      [-30, -22, 13],
      [6, -26, 17],
      [36, -14, 12],
    ],
    ([x, y, size]) => roseHead(x, y, size, bloom),
  );
/** An arch with climbing roses, to look through. */
export function roseArch(bloom: Shades): string {
  const bow = Array.from({ length: 17 }, (_, index) => {
    const share = index / 16;
    if (share < 0.3) return [-62, -8 - 330 * share] as const;
    if (share > 0.7) return [62, -8 - 330 * (1 - share)] as const;
    const angle = ((share - 0.3) / 0.4) * Math.PI;
    return [-62 * Math.cos(angle), -108 - 66 * Math.sin(angle)] as const;
  });
  const leaves = each(bow, ([x, y], index) => oval(x, y, 15 + 3 * (index % 2), 14, { fill: rich(tones.mint) }));
  const blooms = each(bow, ([x, y], index) => roseHead(x + (index % 2 ? 6 : -6), y, 9 + 4 * (index % 3), bloom));
  return line('M-62,0 V-108 A62,66 0 0 1 62,-108 V0', '#fff', 7) + leaves + blooms;
}

/** What a child draws on a blackboard. */
export const chalk = (d: string, color = '#fff', width = 4) => line(d, color, width, { opacity: 0.85 });
export const chalkSun = () =>
  chalk('M34,0 A34,34 0 1 1 -34,0 A34,34 0 1 1 34,0 M-12,-6 v4 M12,-6 v4 M-13,10 Q0,22 13,10', tones.gold.main) +
  around(0, 0, 10, chalk('M0,-46 V-64', tones.gold.main));
export const chalkHouse = () =>
  chalk('M-60,0 V-70 H60 V0 M-74,-66 L0,-128 L74,-66 M-14,0 V-38 H14 V0 M26,-54 h22 v22 h-22Z M38,-98 V-122 H52 V-86') +
  chalk('M45,-132 q-10,-14 4,-22 q14,-8 4,-24', tones.sky.light, 3);
export const chalkCloud = () =>
  chalk('M-50,0 Q-72,-4 -62,-24 Q-54,-44 -30,-34 Q-14,-62 14,-44 Q44,-52 48,-24 Q70,-14 52,0Z', tones.sky.light);
export const chalkStar = () => chalk('M0,-20 L6,-6 L21,-6 L9,3 L13,18 L0,9 L-13,18 L-9,3 L-21,-6 L-6,-6Z', '#fff', 5);
export const chalkFlower = ({ main }: Shades) =>
  around(0, -96, 6, chalk('M0,-12 C-22,-30 -14,-50 0,-50 C14,-50 22,-30 0,-12Z', main, 6)) +
  moved(0, -96, chalk('M10,0 A10,10 0 1 1 -10,0 A10,10 0 1 1 10,0', tones.gold.main, 6)) +
  chalk('M0,-44 Q8,-24 0,-4 M2,-22 Q30,-46 38,-20 Q22,-8 2,-18', tones.mint.main, 6);
export const crayon = ({ light: pale, main, deep }: Shades) =>
  box(-17, -142, 34, 138, 5, { fill: across(pale, main, deep) }) +
  path('M-16,-140 L-6,-180 Q0,-188 6,-180 L16,-140Z', { fill: across('#fff', pale, main) }) +
  each([-128, -24], (y) => box(-17, y, 34, 10, 0, { fill: '#fff', opacity: 0.75 })) +
  star4(0, -72, 26);

/** A stage curtain in folds, over the whole width, with its gathered top edge. */
export const curtains = ({ light: pale, main, deep }: Shades) =>
  times(20, (index) => box(index * 50, 480, 50, 520, 0, { fill: across(main, pale, main, deep) })) +
  times(8, (index) =>
    path(`M${index * 125},440 q62,130 125,0 V400 h-125Z`, {
      fill: down(deep, main),
      stroke: tones.gold.light,
      'stroke-width': 5,
    }),
  );
export const spotlight = (color: string) =>
  path('M-12,0 L-150,620 H150 L12,0Z', {
    fill: down(`${color}/.75`, `${color}/.28`, `${color}/0`),
    filter: blur(5),
  });
/** A lamp on a stand. */
export const stageLamp = ({ light: pale, main, deep }: Shades) =>
  line('M0,-120 V-8 M0,-40 L-26,-4 M0,-40 L26,-4', deep, 7) +
  at(
    0,
    -142,
    1,
    -18,
    box(-30, -26, 46, 52, 12, { fill: down(pale, main, deep) }),
    path('M16,-30 L34,-40 V40 L16,30Z', { fill: main }),
    oval(34, 0, 9, 38, { fill: '#fffbe0' }),
  ) +
  light(34, -154, 46, '#fff3c0');
export const footlights = () =>
  box(-90, -16, 180, 14, 6, { fill: down(tones.gold.light, tones.gold.deep) }) +
  each(
    [-66, -22, 22, 66],
    (x) => light(x, -28, 34, '#fff0b0') + oval(x, -24, 13, 15, { fill: round(['#fff', '#fff3c0', '#ffd25c']) }),
  );
