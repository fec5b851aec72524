/** The worlds under the open sky. */
import { around } from '../../art/arranged';
import { bush, cloud, flowerBank } from '../../art/scenes/nature';
import {
  at,
  box,
  contour,
  disc,
  down,
  each,
  group,
  line,
  mirrored,
  moved,
  oval,
  path,
  ring,
  round,
  times,
} from '../../art/svg';
import { hills, light, mist, type Place, type Space, scattered } from './space';

/**
 * The petals are discs of radius 4.8 set 5.4 from the centre, so the flower spans about 20 units
 * before scaling. Dividing by 20 therefore makes `size` roughly its width in the scene: 26 gives a
 * scale of 1.3. The heart comes last so that it covers the inner ends of the petals.
 */
const blossom = (x: number, y: number, size: number, colors: readonly [string, string], turn: number) =>
  at(
    x,
    y,
    size / 20,
    turn,
    around(0, 0, 5, disc(0, -5.4, 4.8, { fill: colors[0] })),
    disc(0, 0, 3, { fill: colors[1] }),
  );

/** A branch that reaches in from the top left corner, full of blossoms. */
function branch(space: Space, reach: number, colors: readonly (readonly [string, string])[]): string {
  // Replacing `width` with `reach` makes `scattered` split the branch, not the whole picture, into
  // 26 strips. The `y` it passes, from -8 to 1, is not a position but an offset from the curve
  // worked out below.
  const spots = scattered({ ...space, width: reach }, 26, [-8, 1], (x, y, size, index) => {
    // This curve roughly follows the bough. With `y` at 0 it gives 20 at the corner, about 10.5
    // halfway and about 44 at the tip, where the line ends at 42. Tripling `y` spreads the
    // blossoms from 24 above the curve to 3 below it. If the path below changes, these numbers
    // must change with it.
    const droop = (x / reach) ** 2 * 26 + y * 3 + 20 - Math.sin((x / reach) * 3) * 16;
    return blossom(x, droop, 13 + size * 11, colors[index % colors.length]!, index * 25);
  });
  // The bough is put before the blossoms in the string, so they are painted over it.
  return (
    line(
      `M-10,34 C${reach * 0.3},8 ${reach * 0.6},16 ${reach},42 M${reach * 0.35},16 C${reach * 0.5},34 ${reach * 0.6},44 ${reach * 0.66},64`,
      '#9a5f6e',
      5,
    ) + spots
  );
}

/**
 * The name of this export matters: `places` spreads all exports of this module into its record,
 * and a world is looked up there by its key. The helpers above stay unexported for the same
 * reason, because an exported one would land among the places.
 */
export const garden: Place = {
  skies: [
    ['#8fc9ff', '#c9e6ff', '#fff0f6'],
    ['#ffb7d5', '#ffdbe6', '#fff6de'],
    ['#b9b4ff', '#e4d0ff', '#ffe6f0'],
  ],
  glow: '#fffbe6',
  draw: (space) => {
    const { width, ground, height, seed } = space;
    // Half the width of the arch. A width of 200 gives 84, and from about 286 on it stays at 120.
    const arch = Math.min(width * 0.42, 120);
    const middle = width / 2;
    // The straight part of the arch shrinks on low pictures. The curve rises about 105 above it,
    // so with a ground of 220 the legs are 100, the curve starts at 120 and its top is near 15,
    // still inside the picture.
    const legs = Math.min(150, ground - 120);
    const colors = [
      ['#ff9cc4', '#fff2b0'],
      ['#fff', '#ffd25c'],
      ['#ffc2dc', '#ffd25c'],
    ] as const;
    // Later strings are painted over earlier ones, so the scene is built from back to front:
    // clouds, hills, bushes, arch, blossoms, lawn, flowers. The lawn has to follow the arch to
    // cover its feet. It is given the full `height` and simply runs past the bottom edge, which
    // saves working out what is left below the ground.
    return (
      cloud(width * 0.14, 46, 40, 0.9) +
      cloud(width * 0.9, 86, 32, 0.8) +
      hills(space, ground - 74, 20, '#bfeecb', '#93dbb0') +
      scattered(space, Math.round(width / 46), [ground - 54, ground - 40], (x, y, size) => bush(x, y, 30 + size * 26)) +
      line(
        `M${middle - arch},${ground} V${ground - legs} C${middle - arch},${ground - legs - 140} ${middle + arch},${ground - legs - 140} ${middle + arch},${ground - legs} V${ground}`,
        '#fff',
        9,
        { opacity: 0.95 },
      ) +
      times(19, (index) => {
        // Nineteen blossoms have eighteen gaps, so dividing by 18 puts the first on the left end
        // of the curve, number 9 at the top and the last on the right end. The radius of 104 used
        // below matches the rise of the white line. Sizes come from the index, not from dice: 20,
        // 26, 32, 23, 29, and then again from 20.
        const angle = (index / 18) * Math.PI;
        return blossom(
          middle - Math.cos(angle) * arch,
          ground - legs - Math.sin(angle) * 104,
          20 + ((index * 7) % 5) * 3,
          colors[index % 3]!,
          index * 31,
        );
      }) +
      box(0, ground - 18, width, height, 0, { fill: down('#c3f0c4', '#86d6a4') }) +
      flowerBank(seed + 5, -6, width + 10, ground + 2, 26)
    );
  },
};

export const peach: Place = {
  skies: [
    ['#ffc6d9', '#ffe3e6', '#fff7ec'],
    ['#a9d3f5', '#dcecf6', '#ffeaf0'],
    ['#f7a8c0', '#ffd0c8', '#ffeec9'],
  ],
  glow: '#fffdf0',
  draw: (space) => {
    const { width, height, ground } = space;
    const pink = [
      ['#ffa9c6', '#e85f8d'],
      ['#ffd3e2', '#ff8fb4'],
      ['#fff0f5', '#ff9fc0'],
    ] as const;
    // Mist lies between the two rows of hills, so it veils only the farther one. The second branch
    // is mirrored and then moved by `width`, which makes it grow in from the right edge, 46 lower.
    // It needs its own seed: `scattered` rolls from seed, count and range, which are otherwise
    // equal for both branches, so the blossoms would repeat.
    return (
      disc(width * 0.5, 96, 78, { fill: round(['#fffdf2', '#fff5dc', '#ffe9cf']), opacity: 0.9 }) +
      hills(space, ground - 96, 34, '#e7b9d2', '#f7d9e4') +
      mist(space, ground - 62, 26) +
      hills(space, ground - 44, 20, '#f7b3cb', '#ffd6de') +
      scattered(space, Math.round(width / 30), [ground - 46, ground - 30], (x, y, size) =>
        bush(x, y, 26 + size * 20, ['#ffc4d8', '#ff9dbd']),
      ) +
      box(0, ground - 20, width, height, 0, { fill: down('#ffe3ea', '#ffc3d6') }) +
      branch(space, Math.min(width * 0.72, 210), pink) +
      moved(width, 46, mirrored(branch({ ...space, seed: space.seed + 9 }, 92, pink)))
    );
  },
};

export const sea: Place = {
  skies: [
    ['#bdf3ff', '#62c7f2', '#2f8bd8'],
    ['#d2fff0', '#6fdccf', '#2f9fb9'],
    ['#c9d4ff', '#7f9df5', '#5560cf'],
  ],
  glow: '#eaffff',
  draw: (space) => {
    const { width, height, ground } = space;
    // Coral grows upwards from 0, 0 to about -102, so `size` is close to its height in the scene.
    // Its foot is at `ground + 8`, below the sand line, and is hidden by the sand painted later.
    const coral = (x: number, size: number, colors: readonly [string, string], turn: number) =>
      at(
        x,
        ground + 8,
        size / 100,
        turn,
        line(
          'M0,0 V-60 M0,-30 C-4,-46 -26,-44 -28,-74 M0,-44 C6,-58 26,-56 28,-88 M-22,-56 C-26,-66 -40,-66 -42,-80 M0,-60 C-2,-76 4,-86 2,-102',
          down(...colors),
          14,
        ),
      );
    // The outline climbs to a tip `tall` above its foot in two bends, then comes back 6 and 4
    // units further right. That leaves a blade 10 wide at the bottom and pointed at the top. The
    // four half heights must cancel out, or the foot would be slanted.
    const weed = (x: number, tall: number, color: string) =>
      path(
        `M${x},${ground + 10} q-14,${-tall / 4} 0,${-tall / 2} t0,${-tall / 2} q16,${tall / 4} 6,${tall / 2} t4,${tall / 2}Z`,
        { fill: color, opacity: 0.85 },
      );
    // The fish is drawn looking right, with its tail at -38 and its eye at 12. A `flip` of -1
    // makes only the horizontal scale negative, so it looks left without turning upside down. It
    // is 62 units long before scaling, so a size of 32 gives about 50.
    const fish = (x: number, y: number, size: number, color: string, flip: number) =>
      group(
        { transform: `translate(${x} ${y}) scale(${(flip * size) / 40} ${size / 40})` },
        path('M-22,0 L-38,-12 V12Z', { fill: color }),
        oval(0, 0, 24, 14, { fill: down('#fff', color) }),
        disc(12, -3, 3, { fill: '#4a3a7a' }),
      );
    return (
      times(5, (index) => {
        // The shafts start at 8, 29, 50, 71 and 92 percent of the width. Their slant goes from 40
        // down to -32, so the outer ones lean towards the middle, and each is twice as wide at the
        // bottom as at the top.
        const x = width * (0.08 + index * 0.21);
        return path(`M${x},-10 h${width * 0.07} l${40 - index * 18},${ground + 20} h${-width * 0.14}Z`, {
          fill: down('#fff/.5', '#fff/0'),
        });
      }) +
      hills(space, ground - 34, 22, '#4f9fdd/.6', '#3f7fd0/.8') +
      weed(width * 0.07, 150, '#3fc3a6') +
      weed(width * 0.13, 104, '#7fe3b8') +
      weed(width * 0.94, 128, '#4fd0ae') +
      coral(width * 0.2, 78, ['#ffb3cf', '#ff6f9f'], -8) +
      coral(width * 0.83, 92, ['#ffd79a', '#ff9a6f'], 8) +
      coral(width * 0.97, 64, ['#e0c4ff', '#a983f0'], 0) +
      fish(width * 0.16, 92, 32, '#ffb15c', 1) +
      fish(width * 0.86, 62, 26, '#ff8fc0', -1) +
      fish(width * 0.88, 140, 20, '#ffe07a', -1) +
      hills(space, ground + 4, 8, '#fff0d2', '#f7d6a8') +
      box(0, ground + 12, width, height, 0, { fill: '#f9dcb4' }) +
      scattered(space, 16, [20, ground - 20], (x, y, size) =>
        disc(x, y, 2 + size * 6, {
          fill: '#fff',
          'fill-opacity': 0.28,
          stroke: '#fff',
          'stroke-width': 1.4,
        }),
      )
    );
  },
};

export const rain: Place = {
  skies: [
    ['#9fbfd9', '#c9dde8', '#eef4f0'],
    ['#a4b0de', '#cfd3f0', '#f3e9f3'],
    ['#8cc3c4', '#bfe2d8', '#f2f6e2'],
  ],
  glow: '#ffffff',
  draw: (space) => {
    const { width, height, ground } = space;
    const middle = width / 2;
    // The strands hang from above the top edge at fixed distances, from x -8 to 96, so the willow
    // stays in the left corner however wide the scene is. The remainder varies the lengths without
    // dice: 70, 107, 84, 121 and so on, always below 130.
    const willow = times(9, (index) => {
      const x = -8 + index * 13;
      const tall = 70 + ((index * 37) % 60);
      return line(`M${x},-6 q${12 - index},${tall / 2} ${4 - index},${tall}`, '#6fbf9a', 4.5, {
        'stroke-dasharray': '9 3',
        opacity: 0.85,
      });
    });
    const leaf = (x: number, y: number, size: number) =>
      oval(x, y, size, size * 0.3, { fill: down('#9fe0b6', '#5cb894'), stroke: '#fff', 'stroke-width': 1 });
    // The petals turn around a point near their foot, which fans them out evenly to both sides.
    // They are painted from left to right, so each overlaps the one before.
    const lotus = (x: number, y: number, size: number) =>
      at(
        x,
        y,
        size / 40,
        0,
        each([-52, -26, 0, 26, 52], (turn) =>
          path('M0,6 C-11,-8 -8,-24 0,-32 C8,-24 11,-8 0,6Z', {
            fill: down('#ff9fc2', '#fff0f6'),
            transform: `rotate(${turn})`,
          }),
        ),
      );
    // The bridge is one closed shape: its upper edge peaks about 87 above the ground and its lower
    // edge at 62, which leaves some 25 of thickness in the middle. The water follows it and covers
    // the ends. In the rain, painted last, longer streaks are also more opaque, from 14 at 0.35 to
    // 30 at 0.7.
    return (
      hills(space, ground - 150, 44, '#9db9d0/.75', '#cfdfe6/.5') +
      mist(space, ground - 104, 30) +
      hills(space, ground - 92, 26, '#86b3b4/.8', '#c4ded4/.8') +
      mist(space, ground - 60, 24) +
      path(
        `M-10,${ground - 26} C${middle - 70},${ground - 108} ${middle + 70},${ground - 108} ${width + 10},${ground - 26} V${ground - 6} ` +
          `C${middle + 90},${ground - 12} ${middle + 54},${ground - 62} ${middle},${ground - 62} C${middle - 54},${ground - 62} ${middle - 90},${ground - 12} -10,${ground - 6}Z`,
        { fill: down('#f7f3fb', '#c9c6e4'), stroke: '#a9a4cc', 'stroke-width': 2 },
      ) +
      box(0, ground - 14, width, height, 0, { fill: down('#b9dde6', '#8fc3d6') }) +
      times(5, (index) =>
        oval(
          width * (0.12 + index * 0.2),
          ground + 6 + (index % 2) * 14,
          22,
          5,
          contour('#fff', 1.5, { opacity: 0.8 }),
        ),
      ) +
      leaf(width * 0.1, ground + 2, 26) +
      leaf(width * 0.9, ground - 2, 30) +
      lotus(width * 0.12, ground - 6, 38) +
      lotus(width * 0.9, ground - 12, 46) +
      willow +
      scattered(space, 34, [-10, ground - 30], (x, y, size) =>
        path(`M${x},${y} l-5,${14 + size * 16}`, { stroke: '#fff', 'stroke-width': 1.5, opacity: 0.35 + size * 0.35 }),
      )
    );
  },
};

export const sunset: Place = {
  skies: [
    ['#8e7be8', '#ff9fb0', '#ffd78a'],
    ['#ff8f8a', '#ffb97a', '#ffe9a0'],
    ['#6fa8f0', '#ffc2b0', '#ffe7a8'],
  ],
  glow: '#fff3c0',
  draw: (space) => {
    const { width, height, ground } = space;
    const horizon = ground - 70;
    const frond = (turn: number) =>
      path('M0,0 C20,-26 54,-30 84,-8 C58,-14 30,-6 0,0Z', { fill: '#4f7f86', transform: `rotate(${turn})` });
    // The crown sits at 46, -130, exactly where the trunk ends, so both must be moved together.
    // The finished string is used twice, the second time mirrored and smaller at the right edge.
    const palm =
      line('M0,0 C6,-50 22,-96 46,-130', '#7a5570', 8) +
      at(46, -130, 0.95, 0, each([-150, -112, -60, -18, 18, 160], frond));
    // The sun and its glow are centred on the horizon, and the sea painted after them hides their
    // lower halves.
    return (
      disc(width / 2, horizon, 82, { fill: round(['#fffbe0', '#fff0a8', '#ffd070']) }) +
      light(width / 2, horizon, 170, '#fff0b0', 0.8) +
      cloud(width * 0.16, 64, 34, 0.6) +
      cloud(width * 0.86, 104, 40, 0.55) +
      box(0, horizon, width, height, 0, { fill: down('#ffb58a', '#e987b0', '#a97fd6') }) +
      times(9, (index) => {
        // The reflections get shorter, from 120 to 48, and fainter towards the beach. The
        // remainder shifts each by -8 to 8 from the middle, and the last lies 53 below the
        // horizon, within the 70 that the sea has above the ground.
        const long = 120 - index * 9;
        return box(width / 2 - long / 2 + ((index * 29) % 17) - 8, horizon + 5 + index * 6, long, 2.6, 1.3, {
          fill: '#fff6c8',
          opacity: 0.85 - index * 0.06,
        });
      }) +
      hills(space, ground - 4, 7, '#ffe9c0', '#f6c79a') +
      moved(width * 0.02, ground + 8, palm) +
      at(width, ground + 8, 0.8, 0, mirrored(palm)) +
      scattered(space, 10, [ground + 8, ground + 22], (x, y, size) =>
        oval(x, y, 3 + size * 3, 2.4, { fill: ['#ff9fb0', '#fff', '#ffd25c'][Math.floor(size * 3)] }),
      )
    );
  },
};

export const snow: Place = {
  skies: [
    ['#9cc4ff', '#d0e4ff', '#f6fbff'],
    ['#a8a5f2', '#d8d0ff', '#ffeaf6'],
    ['#5f8fdc', '#a6d3f4', '#eafcff'],
  ],
  glow: '#ffffff',
  draw: (space) => {
    const { width, height, ground } = space;
    const pine = (x: number, y: number, size: number) =>
      at(
        x,
        y,
        size / 100,
        0,
        box(-5, -12, 10, 14, 2, { fill: '#a98fb8' }),
        each([0, 1, 2], (tier) => {
          // Going up, the tiers have half widths of 34, 26 and 18 and feet at -8, -34 and -60.
          // Each is 42 tall but starts only 26 above the last, so it overlaps the tip below by 16.
          // The top is at -102, which makes `size` about the height of the tree.
          const half = 34 - tier * 8;
          const foot = -8 - tier * 26;
          return (
            path(`M${-half},${foot} Q0,${foot + 9} ${half},${foot} L0,${foot - 42}Z`, {
              fill: down('#8fc9d8', '#5f9fc0'),
            }) +
            path(
              `M${-half * 0.62},${foot - 16} Q${-half * 0.2},${foot - 8} 0,${foot - 18} Q${half * 0.3},${foot - 8} ${half * 0.6},${foot - 16} L0,${foot - 42}Z`,
              { fill: '#fff' },
            )
          );
        }),
      );
    // The peaks are placed by fractions of the width, while the ends go 10 past both sides so that
    // no edge shows. The snow hills cover the foot of the range, and the flakes come last to fall
    // in front of everything.
    return (
      path(
        `M-10,${ground - 60} L${width * 0.2},${ground - 170} L${width * 0.42},${ground - 92} L${width * 0.7},${ground - 200} L${width + 10},${ground - 70} V${ground} H-10Z`,
        { fill: down('#ffffff', '#c4dcfa', '#e8f4ff'), opacity: 0.9 },
      ) +
      hills(space, ground - 64, 16, '#ffffff', '#d9ebff') +
      scattered(space, Math.round(width / 42), [ground - 46, ground - 34], (x, y, size) => pine(x, y, 62 + size * 52)) +
      hills(space, ground - 22, 12, '#ffffff', '#cfe4fb') +
      box(0, ground + 14, width, height, 0, { fill: '#dcecfd' }) +
      scattered(space, 34, [0, ground], (x, y, size) => disc(x, y, 1.5 + size * 3.4, { fill: '#fff', opacity: 0.9 }))
    );
  },
};

export const bamboo: Place = {
  skies: [
    ['#8fd6b0', '#c8efc4', '#f7fbd8'],
    ['#2f6f90', '#6fbcae', '#d6f0b8'],
    ['#a3d8e8', '#d2f0dc', '#fdf6d0'],
  ],
  glow: '#fbffe0',
  draw: (space) => {
    const { width, height, ground } = space;
    // A cane has seven pieces of 50 at steps of 52, and the gaps of 2 look like its joints. It is
    // about 364 tall whatever the scene, so it leaves the picture at the top when the ground is
    // above 350. The opacity is on the group, so overlapping leaves fade as one.
    const cane = (x: number, thick: number, lean: number, opacity: number) =>
      group(
        { opacity },
        at(
          x,
          ground + 14,
          1,
          lean,
          times(7, (index) =>
            box(-thick / 2, -(index + 1) * 52, thick, 50, thick * 0.3, { fill: down('#d4f4b0', '#84cc94', '#4c9c84') }),
          ),
          times(6, (index) => {
            // Leaves alternate between the sides, starting on the left. All turns are multiplied
            // by `side`, which makes the clusters mirror images of each other.
            const side = index % 2 ? 1 : -1;
            const leaf = (turn: number, color: string) =>
              path('M0,0 Q7,-22 0,-44 Q-7,-22 0,0Z', { fill: color, transform: `rotate(${turn})` });
            return at(
              side * thick * 0.5,
              -100 - index * 44,
              1,
              side * 70,
              leaf(0, '#7fd39a'),
              leaf(side * 34, '#b0e8a8'),
              leaf(side * -30, '#62bf92'),
            );
          }),
        ),
      );
    // The faint canes ignore the random height, so the range 0 to 1 is only a filler. Their random
    // size sets both the thickness, 6 to 10, and the lean, -3 to 3 degrees. The mist follows them
    // and precedes the strong canes, which keeps them in the distance.
    return (
      disc(width * 0.62, 88, 60, { fill: round(['#fffff4', '#fffbdc', '#fff2c0']) }) +
      scattered(space, Math.round(width / 26), [0, 1], (x, _, size) => cane(x, 6 + size * 4, (size - 0.5) * 6, 0.4)) +
      mist(space, ground - 60, 50, '#f4ffe6', 0.6) +
      cane(width * 0.06, 16, 2, 1) +
      cane(width * 0.17, 11, -2, 0.95) +
      cane(width * 0.95, 15, -3, 1) +
      cane(width * 0.84, 10, 2, 0.9) +
      hills(space, ground - 6, 9, '#bfe8a4', '#7cc490') +
      box(0, ground + 16, width, height, 0, { fill: '#8fd09a' })
    );
  },
};

export const clouds: Place = {
  skies: [
    ['#6fb4ff', '#b2dbff', '#f0f8ff'],
    ['#c3a2f8', '#f5c6ea', '#fff0d8'],
    ['#7fd0f0', '#c8f0f4', '#fff6ea'],
  ],
  glow: '#ffffff',
  draw: (space) => {
    const { width, height, ground } = space;
    const bow = ['#ffa3b8', '#ffcf8a', '#fff0a0', '#a8ecc0', '#9fd0ff', '#cdb4ff'];
    const r = Math.min(width * 0.62, 170);
    // The bands are 8 apart but 8.4 thick, so they overlap slightly and no sky shows between them.
    // The rings are full circles; the clouds and the floor painted later cover their lower part.
    return (
      each(bow, (color, index) => ring(width / 2, ground - 20, r - index * 8, color, 8.4, { opacity: 0.6 })) +
      cloud(width * 0.1, 60, 44, 0.95) +
      cloud(width * 0.92, 110, 52, 0.95) +
      cloud(width * 0.8, 34, 26, 0.8) +
      scattered(space, Math.round(width / 60) + 2, [ground - 40, ground - 16], (x, y, size) =>
        cloud(x, y, 60 + size * 34, 0.95),
      ) +
      scattered(space, Math.round(width / 50) + 2, [ground + 4, ground + 22], (x, y, size) =>
        cloud(x, y, 70 + size * 30, 1),
      ) +
      box(0, ground + 26, width, height, 0, { fill: '#fbf6ff' })
    );
  },
};
