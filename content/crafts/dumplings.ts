/** The parts of rice dumplings. Each thing is drawn around 0, 0 in a box of 100. */
import { type MakeZongziRow, ZONGZI_STEP } from '../../src/tables/events';
import type { Drawing } from '../art/items/sticker';
import { bow, flower, heart, shaded, star } from '../art/motifs';
import { at, box, clipped, contour, disc, down, each, group, oval, path, round } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { ringOf } from '../models/shape/ringOf';

const { gold, lilac, mint, pink, rose, sky } = tones;

/**
 * A highlight. The oval is drawn around 0, 0 and only then turned and moved, so it turns about its
 * own middle. Inside another `at` it also follows the turn of that thing, as on the dates and
 * beans.
 */
const shine = (x: number, y: number, rx: number, ry: number, turn = -24) =>
  at(x, y, 1, turn, oval(0, 0, rx, ry, { fill: '#fff', opacity: 0.8 }));

// Fillings lie on two leaves of bamboo.

const leaf = (turn: number, colors: readonly [string, string]) =>
  at(
    0,
    22,
    1,
    turn,
    path('M-50,0 C-26,-25 26,-25 50,0 C26,22 -26,22 -50,0Z', { fill: down(...colors) }),
    path(
      'M-43,0 H43 M-24,-10 L-14,0 L-24,9 M2,-13 L12,0 L2,12 M26,-9 L33,0 L26,8',
      contour('#e4fbb8', 2, { opacity: 0.8 }),
    ),
  );
/**
 * Takes a filling that is already a finished string and returns the drawing that puts it on the
 * leaves. The leaves come first, because later parts are painted over earlier ones.
 */
const onLeaves =
  (filling: string): Drawing =>
  () =>
    leaf(-14, ['#7fd07a', '#3fa868']) + leaf(12, ['#b4ec84', '#62c472']) + filling;

/**
 * Each row is x, y and turn. The last date lies in front of the other two.
 */
const dates = each(
  [
    [-20, -6, -30],
    [20, -8, 26],
    [0, 12, 4],
  ],
  ([x, y, turn]) =>
    at(
      x,
      y,
      1,
      turn,
      oval(0, 0, 17, 24, { fill: round(['#ff8a5c', '#d83a3a', '#a11f34'], 0.36, 0.3, 0.8) }),
      path('M5,-16 C9,-4 8,8 3,17', contour('#8c1a30', 2.5, { opacity: 0.5 })),
      shine(-6, -9, 4, 8, 12),
    ),
);
const beans = each(
  [
    [-27, 16, 20],
    [0, 20, -14],
    [27, 15, 30],
    [-15, 2, -30],
    [14, 1, 16],
    [0, -14, -6],
    [-33, 0, 50],
    [33, -1, -44],
  ],
  ([x, y, turn]) =>
    at(
      x,
      y,
      1,
      turn,
      oval(0, 0, 15, 11, { fill: round(['#e8637c', '#b32a52', '#7f1a44'], 0.36, 0.3, 0.8) }),
      box(-5, -9, 10, 3.4, 1.7, { fill: '#fff3e8' }),
      shine(-7, -4, 3.5, 2, 0),
    ),
);
/**
 * The highlights belong to the yolk as a whole; the small ovals, flattened to 0.7 of their width,
 * are paler spots on its surface.
 */
const yolk =
  oval(0, 0, 33, 32, { fill: round(['#fff08a', '#ffc23c', '#ff8a1e', '#f0700c'], 0.36, 0.3, 0.82) }) +
  shine(-13, -14, 10, 6) +
  shine(-22, -1, 3, 3) +
  each(
    [
      [14, 14, 7],
      [20, -6, 4],
      [-2, 21, 4],
    ],
    ([x, y, r]) => oval(x, y, r, r * 0.7, { fill: '#ffdc6a', opacity: 0.75 }),
  );
/** A cube of braised pork: a glossy skin, and layers below it. */
const pork = at(
  0,
  2,
  1,
  -6,
  clipped(
    box(-32, -28, 64, 54, 14),
    box(-32, -28, 64, 54, 0, { fill: '#f59a72' }),
    box(-32, -28, 64, 17, 0, { fill: down('#d4622c', '#a83a1e') }),
    path('M-32,-10 C-14,-4 10,-15 32,-9 V2 C12,-3 -12,6 -32,0Z', { fill: '#fff0dc' }),
    path('M-32,13 C-10,6 12,18 32,11 V19 C10,25 -12,14 -32,20Z', { fill: '#ffe8d0' }),
  ),
  shine(-14, -20, 12, 3.4, 0),
  shine(6, -20, 4, 3, 0),
);
/**
 * The pale base follows the lower contour of the shell and ends at the same 32, so a change to one
 * path has to be made in the other.
 */
const chestnut =
  path('M0,-34 C12,-20 35,-10 35,12 C35,26 20,32 0,32 C-20,32 -35,26 -35,12 C-35,-10 -12,-20 0,-34Z', {
    fill: round(['#e09a62', '#a85a34', '#74351f'], 0.36, 0.3, 0.85),
  }) +
  path('M-33,17 C-16,10 16,10 33,17 C28,28 16,32 0,32 C-16,32 -28,28 -33,17Z', { fill: down('#f8d8a8', '#e0ac74') }) +
  shine(-14, -8, 6, 11, 24) +
  shine(-21, 6, 3, 3.5, 0);
/**
 * The leaves are painted after the fruit and its seeds, so that they cover the fruit's upper edge.
 */
const strawberry =
  path('M0,36 C-18,28 -33,8 -31,-10 C-29,-25 -12,-28 0,-22 C12,-28 29,-25 31,-10 C33,8 18,28 0,36Z', {
    fill: round(['#ff9aa0', '#ff4a66', '#d4224c'], 0.36, 0.3, 0.85),
  }) +
  each(
    [
      [-18, -4],
      [0, -8],
      [18, -4],
      [-10, 9],
      [10, 9],
      [0, 22],
    ],
    ([x, y]) => oval(x, y, 2.3, 3.3, { fill: '#ffe48a' }),
  ) +
  path('M0,-19 C-8,-8 -19,-13 -26,-21 C-16,-30 -8,-28 -4,-29 L0,-38 L5,-29 C9,-28 17,-30 26,-21 C19,-13 8,-8 0,-19Z', {
    fill: down('#a8ec84', '#48b46a'),
  }) +
  shine(-19, -12, 4, 7, 24);

// Flavours: a bowl of sticky rice under a glossy sauce.

const grains = each(
  [
    [-30, 1, 20],
    [-18, -8, 60],
    [30, 0, -30],
    [22, -9, 40],
    [4, 3, 10],
    [-8, 4, -50],
  ],
  ([x, y, turn]) => at(x, y, 1, turn, oval(0, 0, 5.4, 2.6, { fill: '#fffef8', opacity: 0.9 })),
);
/**
 * The order of the layers makes the bowl look filled. The rice is a whole oval from -34 to 38, and
 * the bowl, painted over it from 8 downwards, hides its lower part. The rim then covers the seam
 * between them. The topping comes last and uses the bowl's coordinates, so it has to place itself
 * on the sauce, whose top is at -36.
 */
const bowlOf =
  (sauce: readonly [string, string, string], bowl: Tone, topping: string): Drawing =>
  () =>
    oval(0, 2, 40, 36, { fill: round(['#ffffff', '#fff7e6', '#f3dfc6'], 0.4, 0.2, 0.9) }) +
    grains +
    path(
      'M-33,-8 C-31,-26 -16,-36 0,-36 C16,-36 31,-26 33,-8 C33,0 25,1 23,-5 C21,-9 15,-8 14,-2 C13,7 4,7 3,-1 C2,-6 -5,-6 -7,-2 C-9,4 -16,3 -17,-3 C-19,-8 -24,-7 -25,-4 C-27,1 -34,0 -33,-8Z',
      { fill: down(...sauce) },
    ) +
    shine(-17, -24, 8, 3.6) +
    path('M-45,8 H45 C44,32 26,46 0,46 C-26,46 -44,32 -45,8Z', { fill: shaded(bowl) }) +
    box(-47, 4, 94, 9, 4.5, { fill: down('#fff', bowl.light) }) +
    heart(0, 29, 15, { fill: '#fff', opacity: 0.9 }) +
    shine(-30, 22, 3, 7, 24) +
    topping;

/**
 * Drawn large and then scaled to 0.46: the drop runs from -30 to 34 in its own coordinates, and
 * from about -45 to -15 in the bowl's, so it stays inside the box.
 */
const honey = at(
  0,
  -31,
  0.46,
  0,
  path('M0,-30 C14,-10 22,0 22,12 A22,22 0 0 1 -22,12 C-22,0 -14,-10 0,-30Z', {
    fill: down('#fff4a8', '#ffc02e', '#f08c1a'),
    stroke: '#fff',
    'stroke-width': 4,
  }),
  shine(-8, 10, 5, 8, 0),
);
const sprinkles = each(
  [
    [-16, -20, 20, pink.main],
    [-3, -28, -40, gold.main],
    [12, -24, 60, mint.main],
    [20, -13, 10, '#fff'],
    [2, -15, 80, '#fff'],
    [-22, -10, -20, gold.light],
  ],
  ([x, y, turn, fill]) => at(x, y, 1, turn, box(-5, -2, 10, 4, 2, { fill })),
);
/**
 * The third berry is painted last and rests on the other two.
 */
const berries = each(
  [
    [-9, -34],
    [9, -34],
    [0, -43],
  ],
  ([x, y]) =>
    disc(x, y, 9, { fill: round(['#a9b4ff', '#6a6ae0', '#4238a8'], 0.36, 0.3, 0.8) }) +
    star(x, y - 2, 8, { fill: '#c8ccff' }),
);
/**
 * Both leaves use one outline, turned about its stalk at 0, 0, so they fan out from the same point
 * on the sauce.
 */
const leaves = each(
  [
    [-40, '#3fae6c'],
    [-90, '#7fdc8a'],
  ],
  ([turn, fill]) => at(0, -34, 0.4, turn, path('M0,0 C10,-30 34,-36 50,-30 C48,-8 30,6 0,0Z', { fill })),
);
const candyStar =
  star(0, -37, 30, { fill: down('#fff6b8', gold.main, gold.deep), stroke: '#fff', 'stroke-width': 8 }) +
  each(
    [
      [-20, -16],
      [21, -14],
      [4, -19],
    ],
    ([x, y]) => disc(x, y, 3, { fill: '#fff' }),
  );

// Shapes: white rice with a face, wrapped in a leaf and tied with a ribbon.

/** An outline whose distance from the middle is given by `reach` for each angle; 0 is up. */
const outline = (reach: (angle: number) => number) => {
  // The outline is made of 72 straight pieces, enough to look curved at this size.
  const points = ringOf(72, (angle) => {
    const far = reach(angle);
    // In SVG y grows downwards, hence the minus sign that makes angle 0 point up: a reach of 48
    // gives `0.0,-48.0`. Growing angles go clockwise.
    return `${(Math.sin(angle) * far).toFixed(1)},${(-Math.cos(angle) * far).toFixed(1)}`;
  });
  return `M${points.join('L')}Z`;
};
/**
 * Everything hangs on `y`, the height of the eyes: the cheeks lie 8 lower, and the mouth starts 5
 * lower. The lights in both eyes sit on the same side, as if from one lamp.
 */
const face = (y: number) =>
  each(
    [-13, 13],
    (x) => oval(x, y, 4.2, 5.4, { fill: '#6a3450' }) + oval(x - 1.3, y - 1.9, 1.6, 1.9, { fill: '#fff' }),
  ) +
  each([-22, 22], (x) => oval(x, y + 8, 5.4, 3.4, { fill: '#ff9ab8', opacity: 0.85 })) +
  path(`M-5,${y + 5} Q0,${y + 12} 5,${y + 5}`, {
    fill: '#ff6f93',
    stroke: '#6a3450',
    'stroke-width': 2,
    'stroke-linejoin': 'round',
  });
/**
 * The shape serves only as the clip. Rice, leaves and ribbon are drawn out to 60, beyond any of
 * the shapes, and cut to its outline, so each shape works without fitting them. Face and bow come
 * after the clip and are not cut. The bow at 31 sits on the ribbon, which spans 27 to 34.
 */
const wrapped =
  (shape: string, ribbon: Tone, faceAt = -8): Drawing =>
  () =>
    clipped(
      path(shape),
      box(-60, -60, 120, 120, 0, { fill: down('#ffffff', '#fff9ea', '#f7e6cc') }),
      path('M-60,-2 L8,27 L-6,60 H-60Z', { fill: down('#a6e67c', '#56b96c') }),
      path('M60,-2 L-14,29 L-2,60 H60Z', { fill: down('#c6f490', '#74cc74') }),
      group(
        contour('#f0ffce', 1.8, { opacity: 0.75 }),
        path('M60,10 L-4,38 M60,22 L0,49 M60,36 L16,56'),
        path('M-60,10 L-14,30 M-60,24 L-14,44 M-60,38 L-20,56'),
      ),
      box(-60, 27, 120, 7, 0, { fill: shaded(ribbon) }),
    ) +
    face(faceAt) +
    bow(0, 31, 30, ribbon);

/**
 * Narrow at the top, which is why its face is set at 0 instead of -8: the cheeks lie lower, where
 * the sides are further apart.
 */
const TRIANGLE =
  'M0,-47 C9,-47 15,-42 20,-33 L46,22 C53,37 45,46 31,46 H-31 C-45,46 -53,37 -46,22 L-20,-33 C-15,-42 -9,-47 0,-47Z';
const HEART =
  'M0,46 C-30,30 -49,8 -49,-15 C-49,-34 -37,-44 -23,-44 C-12,-44 -4,-38 0,-29 C4,-38 12,-44 23,-44 C37,-44 49,-34 49,-15 C49,8 30,30 0,46Z';
const KITTEN =
  'M-41,-45 C-36,-48 -22,-38 -15,-33 Q0,-37 15,-33 C22,-38 36,-48 41,-45 C47,-41 45,-18 46,2 C47,32 26,46 0,46 C-26,46 -47,32 -46,2 C-45,-18 -47,-41 -41,-45Z';
/**
 * The reach swings between 30 and 48. The cosine peaks five times in a turn, first at angle 0, so
 * one tip points up and a notch points down.
 */
const STAR = outline((angle) => 39 + 9 * Math.cos(5 * angle));
/**
 * Taking the absolute value doubles the three waves to six petals, with a reach from 36 to 47. The
 * power below 1 makes the petals broad and the notches between them narrow.
 */
const FLOWER = outline((angle) => 36 + 11 * Math.abs(Math.cos(3 * angle)) ** 0.7);
/**
 * A superellipse, 49 to each side and 38 up and down. An exponent of 2 would give a plain ellipse;
 * 3.4 pushes the corners outwards. Sine and cosine are never both 0, so the sum never is either.
 */
const PILLOW = outline(
  (angle) => (Math.abs(Math.sin(angle) / 49) ** 3.4 + Math.abs(Math.cos(angle) / 38) ** 3.4) ** (-1 / 3.4),
);

interface Choice {
  /**
   * Becomes part of the icon's path, so renaming a choice also renames its picture.
   */
  readonly name: string;
  readonly draw: Drawing;
}
/**
 * The keys come from `ZONGZI_STEP`, so a step added there does not compile until it has choices
 * here. The order within a step decides the ids: new choices belong at the end, or the later ones
 * are renumbered.
 */
const CHOICES: Readonly<Record<keyof typeof ZONGZI_STEP, readonly Choice[]>> = {
  filling: [
    { name: 'dates', draw: onLeaves(dates) },
    { name: 'beans', draw: onLeaves(beans) },
    { name: 'yolk', draw: onLeaves(yolk) },
    { name: 'pork', draw: onLeaves(pork) },
    { name: 'chestnut', draw: onLeaves(chestnut) },
    { name: 'strawberry', draw: onLeaves(strawberry) },
  ],
  flavour: [
    { name: 'honey', draw: bowlOf(['#ffe88a', '#ffc23c', '#f29a24'], pink, honey) },
    { name: 'chocolate', draw: bowlOf(['#b8704c', '#85452f', '#6a3226'], gold, sprinkles) },
    { name: 'matcha', draw: bowlOf(['#d2f08c', '#93cc58', '#68a844'], rose, leaves) },
    { name: 'blueberry', draw: bowlOf(['#cdb8ff', '#9c84f0', '#7458d0'], mint, berries) },
    { name: 'rose', draw: bowlOf(['#ffc4da', '#ff84b0', '#f0588c'], sky, flower(0, -35, 30, 0, rose)) },
    { name: 'mint', draw: bowlOf(['#c4f8ee', '#6ed8d0', '#3cb4b8'], lilac, candyStar) },
  ],
  shape: [
    { name: 'triangle', draw: wrapped(TRIANGLE, rose, 0) },
    { name: 'heart', draw: wrapped(HEART, pink) },
    { name: 'star', draw: wrapped(STAR, gold) },
    { name: 'flower', draw: wrapped(FLOWER, lilac) },
    { name: 'pillow', draw: wrapped(PILLOW, sky) },
    { name: 'kitten', draw: wrapped(KITTEN, rose) },
  ],
};

/** All choices, step by step. */
export const dumplingParts = Object.entries(CHOICES).flatMap(([step, choices]) =>
  choices.map(({ name, draw }, index) => {
    // `Object.entries` gives its keys as plain strings; the cast is sound because `CHOICES` has
    // exactly the keys of `ZONGZI_STEP`.
    const type = ZONGZI_STEP[step as keyof typeof ZONGZI_STEP];
    // Ids count from 1 within the hundred of their type: with type 2, the third choice would be
    // 203. Up to 99 choices stay within that hundred. The icon of the first filling is
    // `filling_dates.png`.
    const row: MakeZongziRow = { id: type * 100 + index + 1, type, icon: `res/icon/zongzi/${step}_${name}.png` };
    return { row, draw };
  }),
);
