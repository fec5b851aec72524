/** The worlds of festivals, halls and dreams. */
import { inCircle } from '../../art/arranged';
import { edged, heart, pale, star, star4 } from '../../art/motifs';
import { castle, cloud, cloudShape } from '../../art/scenes/nature';
import { cupcake, lollipop } from '../../art/scenes/sweets';
import {
  across,
  at,
  blur,
  box,
  disc,
  down,
  each,
  group,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { hills, light, mist, type Place, scattered } from './space';

/**
 * Here, as in the other places below, the pieces are joined from back to front, because SVG paints
 * later shapes over earlier ones. Positions given as a share of the width spread with the picture,
 * while plain numbers keep their size.
 */
export const lanterns: Place = {
  skies: [
    ['#4b2f8f', '#a8489a', '#ff9f8a'],
    ['#2f3f9a', '#7f5fc0', '#ffb3a8'],
    ['#7a2f7f', '#d85f7f', '#ffc98a'],
  ],
  glow: '#ffe9a8',
  draw: (space) => {
    const { width, height, ground } = space;
    // All parts are measured in sizes from the middle of the lantern. At size 10 the string runs
    // from 20 to 7 units above it and the tassel from 7 to 13 below, so both ends meet the golden
    // caps.
    const lantern = (x: number, y: number, size: number) =>
      light(x, y, size * 1.5, '#ffd98a', 0.75) +
      path(`M${x},${y - size * 2} V${y - size * 0.7}`, { stroke: '#ffd98a', 'stroke-width': 1.2, opacity: 0.7 }) +
      oval(x, y, size * 0.72, size * 0.62, { fill: round(['#fff0b0', '#ff8a5c', '#e8405f']) }) +
      box(x - size * 0.3, y - size * 0.74, size * 0.6, size * 0.16, 2, { fill: '#ffd25c' }) +
      box(x - size * 0.3, y + size * 0.56, size * 0.6, size * 0.16, 2, { fill: '#ffd25c' }) +
      path(`M${x},${y + size * 0.7} v${size * 0.6}`, { stroke: '#ffd25c', 'stroke-width': 2.4 });
    // Drawn with a radius of about 50 and then scaled, so a size of 42 gives a scale of 0.84. One
    // ray with its spark is repeated twelve times around the middle.
    const firework = (x: number, y: number, size: number, color: string) =>
      at(
        x,
        y,
        size / 50,
        0,
        light(0, 0, 50, color, 0.5),
        inCircle(12, () => line('M0,-14 V-42', color, 2.6) + disc(0, -48, 2.4, { fill: '#fff' })),
      );
    // The origin is the middle of the eaves, and the walls reach 44 units below it. At the base
    // size of 70 that is about 31 units, enough for a roof placed 30 above the ground to have its
    // foot behind the ground strip.
    const roof = (x: number, y: number, size: number) =>
      at(
        x,
        y,
        size / 100,
        0,
        path('M-72,0 C-46,-8 -26,-24 0,-46 C26,-24 46,-8 72,0 C40,-2 -40,-2 -72,0Z', { fill: '#4a2a72' }),
        box(-42, -2, 84, 46, 0, { fill: '#6a3a86' }),
        each([-24, 0, 24], (dx) => box(dx - 7, 8, 14, 20, 2, { fill: '#ffd98a' })),
      );
    // The counts grow with the width: 240 units give 5 roofs and 8 lanterns. The ground strip is
    // as tall as the whole picture, so it reaches the lower edge wherever the ground lies.
    return (
      firework(width * 0.2, 66, 42, '#ffb3d9') +
      firework(width * 0.84, 48, 36, '#ffe08a') +
      firework(width * 0.76, 150, 24, '#a8e0ff') +
      scattered(space, Math.round(width / 60) + 1, [ground - 30, ground - 18], (x, y, size) =>
        roof(x, y, 70 + size * 40),
      ) +
      scattered(space, Math.round(width / 30), [40, ground - 70], (x, y, size) => lantern(x, y, 9 + size * 13)) +
      box(0, ground - 6, width, height, 0, { fill: down('#8f4a92', '#5a3080') }) +
      mist(space, ground - 4, 20, '#ffb98a', 0.5)
    );
  },
};

/**
 * Four prisms grow from nearly the same foot, the outer ones smaller and tilted further. The
 * tallest is last in the list, so it stands in front. Each prism is 106 units high before scaling,
 * and the white path over its left half makes the lit facet.
 */
const crystals = (x: number, y: number, size: number, colors: readonly [string, string, string]) =>
  at(
    x,
    y,
    size / 100,
    0,
    each(
      [
        [-38, 0.62, -24],
        [36, 0.7, 22],
        [-16, 0.86, -9],
        [14, 1, 7],
      ],
      ([dx, scale, turn]) =>
        at(
          dx,
          4,
          scale,
          turn,
          path('M-15,0 L-18,-72 L0,-106 L18,-72 L15,0Z', { fill: down(...colors) }),
          path('M-15,0 L-18,-72 L0,-106 L-3,-66 L-2,0Z', { fill: '#fff', opacity: 0.5 }),
        ),
    ),
  );

export const crystal: Place = {
  skies: [
    ['#5a5fd0', '#9c9cf2', '#e6dcff'],
    ['#3f8fc0', '#86d0e6', '#e4fff8'],
    ['#8a56c4', '#cf9cec', '#ffe4f4'],
  ],
  glow: '#f4ffff',
  draw: (space) => {
    const { width, height, ground } = space;
    const ice = ['#ffffff', '#b8e8ff', '#7fb4f4'] as const;
    const amethyst = ['#ffffff', '#dcc4ff', '#a583ec'] as const;
    const rose = ['#ffffff', '#ffcfe6', '#f293c4'] as const;
    const kinds = [ice, amethyst, rose];
    // The negative scale turns the upright crystals over, so that they hang from the top edge.
    // Their feet, placed from 0 to 8, land just above the picture after the flip and stay out of
    // view. Adding one to the index gives a hanging cluster another colour than the standing one
    // with the same index.
    return (
      light(width / 2, ground - 130, 190, '#fff', 0.7) +
      group(
        { transform: 'scale(1 -1)', opacity: 0.85 },
        scattered(space, Math.round(width / 34), [0, 8], (x, y, size, index) =>
          crystals(x, y, 26 + size * 42, kinds[(index + 1) % 3]!),
        ),
      ) +
      scattered(space, Math.round(width / 44), [ground - 22, ground - 10], (x, y, size, index) =>
        crystals(x, y, 50 + size * 40, kinds[index % 3]!),
      ) +
      crystals(width * 0.04, ground + 12, 150, amethyst) +
      crystals(width * 0.97, ground + 12, 130, ice) +
      hills(space, ground + 4, 6, '#e9e0ff', '#b9b4f0') +
      box(0, ground + 16, width, height, 0, { fill: '#c4bff2' })
    );
  },
};

export const palace: Place = {
  skies: [
    ['#ffe6c2', '#fff3dc', '#fffaf0'],
    ['#e4ccff', '#f6e2ff', '#fff4f0'],
    ['#ffd0dc', '#ffe8ea', '#fffaf2'],
  ],
  glow: '#fffbe0',
  draw: (space) => {
    const { width, height, ground } = space;
    const { gold } = tones;
    // The shaft is 26 wide, and its three grooves start at x - 8, x - 1 and x + 6, evenly about
    // the middle. The golden blocks overlap both ends of the shaft and hide them.
    const column = (x: number) =>
      box(x - 13, 34, 26, ground - 44, 4, { fill: across('#fff', '#fff6ea', '#efd9e6') }) +
      times(3, (index) => box(x - 8 + index * 7, 44, 2, ground - 64, 1, { fill: '#e6cbdc', opacity: 0.7 })) +
      box(x - 19, 24, 38, 14, 5, { fill: pale(gold) }) +
      box(x - 19, ground - 16, 38, 14, 5, { fill: pale(gold) });
    // The outline climbs 96 from the sill at ground - 40 and closes with a half circle of radius
    // 34, so its top is at ground - 170. The middle bar starts there and is 130 long; these
    // numbers have to change together.
    const window = (x: number) =>
      path(`M${x - 34},${ground - 40} v-96 a34,34 0 0 1 68,0 v96Z`, {
        fill: down('#a9d0ff', '#dcecff', '#fff6f0'),
        stroke: gold.main,
        'stroke-width': 4,
      }) +
      path(`M${x},${ground - 170} v130 M${x - 34},${ground - 88} h68`, {
        stroke: '#fff',
        'stroke-width': 3,
      });
    // This is the left curtain, and onBothSides mirrors it to the right edge. It starts at -10 so
    // that its outer side is outside the picture. Heights are shares of the ground, which keeps
    // the golden tie at the narrow part. The top stops widening at 120, from a width of about 334
    // on.
    const drape =
      path(
        `M-10,-6 H${Math.min(width * 0.36, 120)} C${width * 0.2},60 52,110 34,${ground * 0.56} C26,${ground * 0.7} 18,${ground * 0.8} -10,${ground * 0.84}Z`,
        { fill: across('#e8588a', '#ff8fb4', '#f56f9c', '#ffa6c4') },
      ) + oval(33, ground * 0.57, 8, 6, { fill: gold.main, ...edged(gold, 1) });
    // Drawn around x = 0 and then moved to the middle. The lights use the same x values as the
    // ends of the two curved arms, plus one under the rod, so moving an arm means moving its
    // lights.
    const lamp = moved(
      width / 2,
      0,
      line('M0,-4 V26 M-52,44 C-44,66 44,66 52,44 M-28,38 C-22,58 22,58 28,38', gold.deep, 3.5),
      each([-52, -28, 0, 28, 52], (x) => light(x, 34, 17, '#fff3b0', 0.95) + oval(x, 34, 3, 6, { fill: '#fffbe0' })),
    );
    // About one window for each 190 units, and at least one in a narrow picture. Each stands in
    // the middle of its share: a width of 400 gives two, at 100 and 300.
    const windows = Math.max(1, Math.round(width / 190));
    // The floor diamonds are 36 wide and 36 apart, so their points touch. The curtains come last
    // and hang in front of the columns.
    return (
      times(windows, (index) => window(((index + 0.5) * width) / windows)) +
      column(width * 0.16) +
      column(width * 0.84) +
      lamp +
      box(0, ground - 8, width, height, 0, { fill: down('#fbe3ec', '#f0c3da') }) +
      times(Math.ceil(width / 36), (index) =>
        path(`M${index * 36 + 18},${ground} l18,8 l-18,8 l-18,-8Z`, { fill: '#fff', opacity: 0.7 }),
      ) +
      onBothSides(drape, width)
    );
  },
};

export const candy: Place = {
  skies: [
    ['#ffc4de', '#ffe3ee', '#fffbe8'],
    ['#b8ecdc', '#e4f8e8', '#fff6e6'],
    ['#cfc0ff', '#eee0ff', '#fff0f6'],
  ],
  glow: '#ffffff',
  draw: (space) => {
    const { width, height, ground } = space;
    const { pink, mint, sky, gold, lilac, peach } = tones;
    // The hole is a pale disc on top and not an opening, so the sky does not show through it. The
    // sprinkles lie at 0.62 of the radius, between the hole at 0.32 and the edge of the icing at
    // 0.88.
    const donut = (x: number, y: number, size: number, color: string) =>
      disc(x, y, size, { fill: down('#ffe0b0', '#f5b97a') }) +
      disc(x, y - 1, size * 0.88, { fill: color }) +
      times(10, (index) => {
        // A step of 0.63 is about a tenth of a full turn in radians, so ten sprinkles close the
        // ring.
        const angle = index * 0.63;
        return box(x + Math.cos(angle) * size * 0.62 - 2.5, y + Math.sin(angle) * size * 0.62 - 1, 5, 2.4, 1.2, {
          fill: ['#fff', '#ffe07a', '#a8e0ff'][index % 3],
        });
      }) +
      disc(x, y, size * 0.32, { fill: '#fff4f0' });
    // The icing's lower edge is drawn from right to left. Each turn moves 28 units: q hangs a
    // drop, and t mirrors its control point into a rise. A curve reaches half the depth of its
    // control point, so the drops hang 21 and 13 below the line in turn. The extra turn carries
    // the edge past the left side before the path closes: at a width of 244, ten turns run from
    // 254 to -26.
    const drip =
      `M-10,-10 H${width + 10} V22` +
      times(Math.ceil(width / 28) + 1, (index) => ` q-7,${index % 2 ? 26 : 42} -14,0 t-14,0`) +
      'Z';
    // Stripes of 16 units every 32 leave gaps of the same width. The lollipops come before the
    // hills and the floor, and the cupcakes after them, which puts the cupcakes in front.
    return (
      times(Math.ceil(width / 32), (index) => box(index * 32, 0, 16, height, 0, { fill: '#fff', opacity: 0.28 })) +
      path(drip, { fill: down('#fff', '#fff0f6') }) +
      donut(width * 0.12, 94, 27, '#ff9cc4') +
      donut(width * 0.9, 130, 22, '#c3a8ff') +
      lollipop(width * 0.1, ground + 6, 130, pink, -8) +
      lollipop(width * 0.92, ground + 6, 150, mint, 8) +
      lollipop(width * 0.22, ground + 4, 92, gold, 4) +
      lollipop(width * 0.79, ground + 4, 96, sky, -5) +
      hills(space, ground - 8, 12, '#fffaf0', '#ffd6e6') +
      box(0, ground + 14, width, height, 0, { fill: '#ffd9e8' }) +
      cupcake(width * 0.07, ground + 16, 52, lilac) +
      cupcake(width * 0.94, ground + 16, 58, peach)
    );
  },
};

/**
 * A crescent open to the right: the large arc goes round the left side, and a smaller one returns
 * and cuts the hollow. The tips are about 1.66 r apart, so the second radius must be at least
 * 0.831 r. SVG enlarges a radius that is too short, so going below 0.84 hardly changes the hollow.
 */
const moon = (x: number, y: number, r: number) =>
  light(x, y, r * 2.1, '#fff6d0', 0.6) +
  path(
    `M${x + r * 0.3},${y - r} A${r},${r} 0 1 0 ${x + r * 0.9},${y + r * 0.55} A${r * 0.84},${r * 0.84} 0 0 1 ${x + r * 0.3},${y - r}Z`,
    { fill: round(['#fffdf0', '#fff3c0', '#ffdf90']) },
  );

export const night: Place = {
  skies: [
    ['#262a7c', '#5a56c4', '#c09cf0'],
    ['#1f4a8c', '#4f92d0', '#b8e4f4'],
    ['#4a2a80', '#9a5ac0', '#ffb6d8'],
  ],
  glow: '#dcd4ff',
  draw: (space) => {
    const { width, height, ground } = space;
    // The star is the head, at the lower left end. The tail rises to the right by half its length,
    // so 56 across goes 28 up, and fades out on the way.
    const shooting = (x: number, y: number, long: number) =>
      line(`M${x},${y} l${long},${-long * 0.5}`, across('#fff', '#fff/0'), 3) + star4(x, y, 20);
    // Each pair is a share of the width and a plain height. The line and the stars both read this
    // list, so they stay joined when a point moves.
    const signs = [
      [0.1, 60],
      [0.2, 96],
      [0.13, 140],
      [0.24, 176],
    ] as const;
    // The pale band begins and ends 20 units outside the picture, which keeps its blurred ends
    // away from the edges. The small stars depend on the width, about one for each 5 units, and
    // the clouds come late so that they cover the horizon.
    return (
      path(
        `M-20,${ground * 0.74} C${width * 0.3},${ground * 0.5} ${width * 0.6},${ground * 0.5} ${width + 20},40 V130 C${width * 0.7},${ground * 0.66} ${width * 0.4},${ground * 0.7} -20,${ground}Z`,
        { fill: across('#ffc6f0', '#d8ccff', '#b8e4ff'), opacity: 0.42, filter: blur(13) },
      ) +
      scattered(space, Math.round(width / 5), [0, ground], (x, y, size) =>
        disc(x, y, 0.6 + size * 1.5, { fill: '#fff', opacity: 0.5 + size * 0.5 }),
      ) +
      line(`M${signs.map(([x, y]) => `${x * width},${y}`).join(' L')}`, '#fff', 1.2, { opacity: 0.65 }) +
      each(signs, ([x, y]) => star4(x * width, y, 18)) +
      moon(width * 0.83, 58, 27) +
      shooting(width * 0.52, 60, 56) +
      shooting(width * 0.8, 156, 40) +
      scattered(space, Math.round(width / 60) + 2, [ground - 14, ground + 10], (x, y, size) =>
        cloud(x, y, 56 + size * 40, 0.75),
      ) +
      box(0, ground + 20, width, height, 0, { fill: '#d9d0fa', opacity: 0.9 })
    );
  },
};

export const dream: Place = {
  skies: [
    ['#8f7fe6', '#d0aef2', '#ffd8ea'],
    ['#6f9fec', '#b9c6fa', '#f6defa'],
    ['#c07fd6', '#f2b0d8', '#ffe6d4'],
  ],
  glow: '#fff4ff',
  draw: (space) => {
    const { width, height, ground } = space;
    // Only the right wings are drawn, starting at x = 0; onBothSides adds the left ones. The
    // drawing is made for a size of 40, so 30 scales it to 0.75.
    const butterfly = (x: number, y: number, size: number, colors: readonly [string, string]) =>
      at(
        x,
        y,
        size / 40,
        -14,
        onBothSides(
          path('M0,0 C6,-26 30,-28 30,-10 C30,2 12,4 0,0Z M0,0 C14,2 24,10 18,20 C12,28 2,14 0,0Z', {
            fill: down(...colors),
            stroke: '#fff',
            'stroke-width': 1.5,
          }),
        ),
      );
    // The moon is the farthest piece, and its radius stops growing at 116, from a width of about
    // 276 on. Each thread starts above the top edge and is drawn before its charm, which covers
    // the lower end. Indexes divisible by 3 carry hearts, the others stars.
    return (
      moon(width / 2, ground - 130, Math.min(width * 0.42, 116)) +
      scattered(
        space,
        Math.round(width / 28),
        [34, 150],
        (x, y, size, index) =>
          path(`M${x},-4 V${y}`, { stroke: '#fff', 'stroke-width': 1.4, opacity: 0.75 }) +
          (index % 3
            ? star(x, y, 13 + size * 9, { fill: '#fff2b0', stroke: '#fff', 'stroke-width': 8 }, size * 30)
            : heart(x, y, 14 + size * 6, { fill: '#ffb3d4', stroke: '#fff', 'stroke-width': 8 })),
      ) +
      butterfly(width * 0.13, ground - 76, 30, ['#a9d4ff', '#c9a8ff']) +
      butterfly(width * 0.89, ground - 104, 24, ['#ffc4e0', '#ff9cc4']) +
      scattered(space, Math.round(width / 54) + 2, [ground - 16, ground + 8], (x, y, size) =>
        cloud(x, y, 56 + size * 40, 0.92),
      ) +
      box(0, ground + 18, width, height, 0, { fill: '#fdf2ff' })
    );
  },
};

export const stage: Place = {
  skies: [
    ['#3d2a9a', '#8a4fd0', '#ff8fd0'],
    ['#1f4f9f', '#3f9fe0', '#a4f0e8'],
    ['#7a2a8f', '#e0509a', '#ffc07a'],
  ],
  glow: '#ffe6ff',
  draw: (space) => {
    const { width, height, ground } = space;
    // The beam is 12 wide above the top edge and 104 wide at the ground, centred on `to`. The
    // opacity is appended to the colour with a slash, so the colour has to come without one.
    const beam = (from: number, to: number, color: string) =>
      path(`M${from - 6},-10 h12 L${to + 52},${ground} h-104Z`, { fill: down(`${color}/.75`, `${color}/.06`) });
    // One line makes both stems and the bar between them. The heads lie 5 units left of their
    // stems, at -13 for the stem at -8 and at 9 for the one at 14.
    const note = (x: number, y: number, size: number, color: string, turn: number) =>
      at(
        x,
        y,
        size / 40,
        turn,
        line('M-8,14 V-18 L14,-24 V8', color, 5),
        oval(-13, 15, 7, 5.4, { fill: color }),
        oval(9, 9, 7, 5.4, { fill: color }),
      );
    // The upper disc has a radius of 12 and the lower one of 19. Their middles are 40 apart, which
    // leaves 9 units between them.
    const speaker = (x: number) =>
      box(x - 25, ground - 96, 50, 100, 9, { fill: down('#6a4fc4', '#40308a'), stroke: '#b9a0ff', 'stroke-width': 2 }) +
      each([-68, -28], (y, index) =>
        disc(x, ground + y, 12 + index * 7, {
          fill: round(['#ffd0f0', '#b46fe0', '#4f3596']),
          stroke: '#fff',
          'stroke-width': 1.5,
        }),
      );
    // The two ovals make the platform: the darker one is wider and 5 units lower, so it shows as
    // the rim. Both are wider than the picture, and the box after them covers the rim's lowest
    // part. The confetti comes last, in front of everything; each piece turns about its own
    // corner, so the rotation does not move it away from its place.
    return (
      beam(width * 0.1, width * 0.36, '#ffe07a') +
      beam(width * 0.9, width * 0.64, '#8fe8ff') +
      beam(width * 0.34, width * 0.12, '#ff9fe0') +
      beam(width * 0.66, width * 0.9, '#c4a4ff') +
      times(
        Math.ceil(width / 26),
        (index) => light(index * 26 + 8, 12, 14, '#fff0b0', 0.9) + disc(index * 26 + 8, 12, 4.5, { fill: '#fffbe0' }),
      ) +
      note(width * 0.14, 84, 34, '#fff', -10) +
      note(width * 0.88, 116, 28, '#ffe98a', 12) +
      note(width * 0.8, 52, 22, '#a8f0ff', -6) +
      speaker(width * 0.07) +
      speaker(width * 0.94) +
      oval(width / 2, ground + 6, width * 0.62, 30, { fill: down('#ffd6f4', '#b46fe0') }) +
      oval(width / 2, ground + 1, width * 0.56, 22, { fill: down('#fff0fb', '#f2b4ea') }) +
      box(0, ground + 26, width, height, 0, { fill: '#7a4ab8' }) +
      scattered(space, 26, [20, ground - 10], (x, y, size, index) =>
        box(x, y, 6, 3.4, 1, {
          fill: ['#ffe07a', '#ff9fc8', '#9fe8ff', '#fff'][index % 4],
          transform: `rotate(${size * 180} ${x} ${y})`,
        }),
      )
    );
  },
};

export const storm: Place = {
  skies: [
    ['#3a3a86', '#6f66bc', '#c9b4ee'],
    ['#2a5488', '#5f9cc4', '#cfe9ee'],
    ['#5a2f74', '#a45fae', '#f2bcd0'],
  ],
  glow: '#f4f0ff',
  draw: (space) => {
    const { width, height, ground } = space;
    // The glow and the bolt use the same outline, so the blurred copy fits around the sharp one.
    const shape = 'M0,0 L-26,62 L-4,58 L-30,132 L34,42 L10,46 L34,0Z';
    // A flip of -1 makes only the horizontal scale negative, which mirrors the bolt and leaves it
    // upright. The shape is 132 high, so a size of 104 gives about 137.
    const bolt = (x: number, y: number, size: number, flip: number) =>
      group(
        { transform: `translate(${x} ${y}) scale(${(flip * size) / 100} ${size / 100})` },
        path(shape, { fill: '#fff6a8', opacity: 0.6, filter: blur(7) }),
        path(shape, { fill: down('#fffff0', '#fff0a0', '#ffd25c'), stroke: '#fff', 'stroke-width': 2 }),
      );
    const dark = (x: number, y: number, size: number, colors: readonly [string, string]) =>
      at(x, y, size / 100, 0, cloudShape(down(...colors), colors[1]));
    const heavy = ['#b7a6ec', '#7f70c6'] as const;
    const far = ['#9a92dc', '#8078c4'] as const;
    // The castle takes the smaller of two limits, so it fits narrow and low pictures alike. The
    // bolts come before the clouds, which cover them where they overlap. The nearer row of clouds
    // gets another seed, so that it does not repeat the places of the row behind it.
    return (
      castle(
        width * 0.5,
        ground - 10,
        Math.min(width * 0.7, ground * 0.75),
        { light: '#a79ce0', main: '#8a7bd0', deep: '#6a5ab8', line: '#5a4aa0' },
        0.55,
      ) +
      bolt(width * 0.14, 62, 104, 1) +
      bolt(width * 0.88, 70, 88, -1) +
      scattered(space, Math.round(width / 52) + 1, [12, 40], (x, y, size) => dark(x, y, 56 + size * 28, far)) +
      scattered({ ...space, seed: space.seed + 3 }, Math.round(width / 60) + 1, [-4, 16], (x, y, size) =>
        dark(x, y, 60 + size * 30, heavy),
      ) +
      scattered(space, Math.round(width / 56) + 2, [ground - 4, ground + 14], (x, y, size) =>
        dark(x, y, 60 + size * 30, ['#d9ccfa', '#a899e4']),
      ) +
      box(0, ground + 24, width, height, 0, { fill: '#a899e4' })
    );
  },
};
