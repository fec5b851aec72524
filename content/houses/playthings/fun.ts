/** Instruments, swings and toys. */
import { bow, edged, heart, star, star4 } from '../../art/motifs';
import { box, disc, down, each, line, mirrored, moved, onBothSides, oval, path, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import {
  behindDoor,
  block,
  board,
  DARK,
  gleam,
  inlaid,
  knob,
  lit,
  living,
  outlined,
  type Plaything,
  RAINBOW,
  rocking,
  seat,
  smile,
  top,
} from './plaything';

const { gold, pearl, pink, mint } = tones;

/**
 * The seat hangs from a turning point at -190, inside the beam, and carries the friend with it.
 * The frame is a separate layer and stands still.
 */
export const swing: Plaything = {
  width: 180,
  height: 204,
  places: { seat: seat(0, -48, 80) },
  ...living(
    2.4,
    {
      // One leg is drawn and mirrored. The roses right of the middle take the cloth tone, the left
      // ones trim. leafAndRose is a constant declared further down, so this function may run only
      // after the module has loaded.
      draw: ({ cloth, trim, wood }) =>
        onBothSides(outlined('M66,-188 L82,-4', wood, 15, 11)) +
        block(0, -200, 172, 18, 9, lit(wood)) +
        gleam(-70, -196, 110, 4) +
        each(
          [
            [-70, -194],
            [-36, -186],
            [36, -186],
            [70, -194],
          ],
          ([x, y]) => moved(x, y, leafAndRose(x > 0 ? cloth : trim)),
        ) +
        bow(0, -190, 44, cloth),
    },
    {
      about: [0, -190],
      carries: ['seat'],
      moves: rocking(13),
      // The ropes go down to -50 and the board is painted over them from -58, which hides their
      // ends and the lower edge of the backrest.
      draw: ({ cloth, trim }) =>
        each([-36, 36], (x) => inlaid(`M${x},-184 V-50`, gold.deep, 5, gold.light, 2)) +
        path('M-46,-58 C-46,-92 46,-92 46,-58Z', lit(trim)) +
        block(0, -58, 104, 17, 8, lit(cloth)) +
        gleam(-40, -55, 56, 4),
    },
  ),
};
/**
 * Drawn round the origin, so the caller decides where it goes. The leaves come first and vanish
 * partly under the flower.
 */
const leafAndRose = (tone: Tone) =>
  each([-9, 9], (x) => oval(x, 5, 7, 4, { fill: mint.main, ...edged(mint, 1) })) +
  oval(0, 0, 10, 9, lit(tone)) +
  line('M-4,1 q4,-7 7,-1 q-2,5 -5,2', tone.line, 1.5);

/**
 * The white keys start every 12 and are 11.4 wide, the black ones start 8 further right and so lie
 * across the gaps. Skipping i 2, 6 and 9 leaves groups of two and three, as on a real keyboard.
 * The black keys have to be painted after the white ones.
 */
export const piano: Plaything = {
  width: 180,
  height: 136,
  places: { top: board(-130, 150, 28) },
  looks: [
    ({ cloth, trim, wood }) =>
      each([-74, 74], (x) => block(x, -50, 15, 50, 5, lit(wood))) +
      block(0, -126, 168, 100, 12, lit(cloth)) +
      block(0, -134, 178, 15, 7, lit(wood)) +
      gleam(-76, -131, 110, 4) +
      block(0, -108, 66, 34, 6, lit(pearl)) +
      line('M-22,-98 H22 M-22,-91 H22 M-22,-84 H22', cloth.main, 1.5) +
      each(
        [
          [-12, -86],
          [2, -94],
          [14, -89],
        ],
        ([x, y]) => oval(x, y, 4, 3, { fill: cloth.deep }) + line(`M${x + 3.5},${y} v-12`, cloth.deep, 2),
      ) +
      each([-60, 60], (x) => heart(x, -92, 22, { fill: trim.light })) +
      block(0, -64, 176, 14, 6, lit(wood)) +
      times(13, (i) =>
        box(-78 + i * 12, -62, 11.4, 20, 2, { fill: down('#ffffff', '#f3e9ff'), stroke: '#bda9d8', 'stroke-width': 1 }),
      ) +
      times(12, (i) => (i % 7 === 2 || i % 7 === 6 ? '' : box(-70 + i * 12, -62, 7, 12, 2, { fill: cloth.line }))) +
      block(0, -42, 176, 9, 4, lit(cloth)),
  ],
};

/**
 * The lid is painted after the sides and covers their open upper edge and the tops of the lacing.
 * The factor side, -1 or 1, mirrors the drumsticks.
 */
export const drum: Plaything = {
  width: 96,
  height: 80,
  looks: [
    ({ cloth, trim }) =>
      path('M-42,-54 V-12 C-42,2 42,2 42,-12 V-54Z', lit(cloth)) +
      line('M-40,-46 L-24,-6 L-8,-40 L8,-4 L24,-40 L40,-10', '#fff', 4) +
      line('M-42,-12 C-42,2 42,2 42,-12', trim.main, 8) +
      oval(0, -54, 43, 13, lit(trim)) +
      oval(0, -55, 35, 9, { fill: down('#ffffff', '#fff1de') }) +
      each([-1, 1], (side) => line(`M${side * 8},-58 L${side * 34},-74`, '#d99a63', 5) + knob(side * 7, -59, 6, gold)),
  ],
};

/**
 * The two rails come first, then the bars across them, and the mallet on top.
 */
export const xylophone: Plaything = {
  width: 130,
  height: 60,
  looks: [
    ({ wood }) =>
      path('M-62,-12 L-50,-4 L58,-14 L60,-24Z', lit(wood)) +
      path('M-62,-40 L-50,-48 L58,-36 L60,-28Z', lit(wood)) +
      times(7, (i) => {
        // There are seven bars for six tones, so the last one, i 6, starts again with the first
        // tone. The exclamation mark skips the compiler's check and relies on RAINBOW having at
        // least six entries.
        const tone = RAINBOW[i % 6]!;
        // The bars shrink evenly from 50 to 23.6.
        const height = 50 - i * 4.4;
        // Subtracting half the height keeps the middle of every bar at -26: the first spans -51 to
        // -1, the last -37.8 to -14.2. The pin is 7 to the right of the bar's edge, half its
        // width.
        return box(-58 + i * 17, -26 - height / 2, 14, height, 6, lit(tone)) + knob(-51 + i * 17, -26, 2.4, pearl);
      }) +
      line('M20,-52 L54,-8', '#d99a63', 5) +
      knob(18, -54, 7, pink),
  ],
};

/**
 * The horse rocks about the point on the ground below its middle, so the saddle swings much
 * further than the runners.
 */
export const rockingHorse: Plaything = {
  width: 150,
  height: 136,
  places: { saddle: seat(-8, -72, 66) },
  ...living(1.6, {
    about: [0, 0],
    carries: ['saddle'],
    moves: rocking(7),
    // Tail and legs are painted before the body, which covers where they join; mane, saddle and
    // bridle go on top of it. The sign of x splays the legs outwards by 8.
    draw: ({ cloth, trim, wood }) =>
      outlined('M-70,-14 Q0,18 70,-14', wood, 13, 9) +
      path('M-52,-70 C-78,-78 -80,-48 -66,-34 C-68,-50 -58,-56 -46,-58Z', lit(trim)) +
      each([-36, 24], (x) => path(`M${x - 10},-46 h22 l${x < 0 ? -8 : 8},46 h-15Z`, lit(pearl))) +
      path(
        'M-54,-52 C-58,-86 -20,-80 8,-80 C16,-96 18,-118 34,-128 C40,-134 46,-130 46,-122 C62,-116 74,-104 74,-94 C74,-82 60,-82 50,-88 C48,-70 46,-40 20,-38 H-36 C-48,-38 -52,-44 -54,-52Z',
        lit(pearl),
      ) +
      path(
        'M32,-130 C14,-128 2,-104 4,-80 C10,-84 14,-84 20,-80 C20,-92 26,-96 28,-104 C34,-110 34,-120 40,-126Z',
        lit(trim),
      ) +
      path('M-34,-82 C-20,-74 -6,-74 4,-82 C8,-66 4,-56 0,-50 H-28 C-36,-60 -38,-70 -34,-82Z', lit(cloth)) +
      heart(-14, -64, 16, { fill: '#fff', opacity: 0.9 }) +
      line('M50,-88 L44,-104 M46,-108 C60,-106 66,-100 68,-96', cloth.deep, 4) +
      oval(50, -112, 3.6, 5, { fill: DARK }) +
      oval(58, -98, 5, 3, { fill: '#ff7fa8', opacity: 0.5 }),
  }),
};

/**
 * The chute is one curve stroked four times, from wide to narrow: 36 in the line colour leaves a
 * rim of 2 on each side of the 32, and the narrower strokes shade the hollow. Their order must
 * stay. Inside that callback, down is the number by which a stroke is lowered and hides the
 * imported helper of that name.
 */
export const slide: Plaything = {
  width: 220,
  height: 184,
  places: { top: seat(-52, -118) },
  looks: [
    ({ cloth, trim, wood }) =>
      outlined('M-96,-2 L-76,-118 M-62,-2 V-118', wood, 11, 7) +
      times(4, (i) => line(`M${-89 + i * 5},${-24 - i * 25} H-62`, trim.main, 8)) +
      outlined('M64,-24 V-4', wood, 11, 7) +
      each(
        [
          [cloth.line, 36, 0],
          [cloth.main, 32, 0],
          [cloth.deep, 22, 2],
          [cloth.light, 16, 3],
        ],
        ([color, width, down]) =>
          line(
            `M-40,${-112 + down} C2,${-110 + down} 12,${-34 + down} 62,${-26 + down} Q82,${-22 + down} 92,${-30 + down}`,
            color,
            width,
          ),
      ) +
      line('M-30,-114 C2,-104 16,-42 58,-30', '#fff', 4, { opacity: 0.9 }) +
      block(-64, -120, 62, 12, 5, lit(wood)) +
      each([-90, -38], (x) => line(`M${x},-118 V-152`, wood.main, 6)) +
      path('M-106,-148 Q-64,-204 -22,-148 q-10,10 -21,0 q-10,10 -21,0 q-10,10 -21,0 q-10,10 -21,0Z', lit(cloth)) +
      star(-64, -166, 20, { fill: gold.main }),
  ],
};

/**
 * The disc has radius 25 about -26, so the ball rests just above y 0. The band's ends at -49 and
 * -3 follow its curve.
 */
export const ball: Plaything = {
  width: 52,
  height: 52,
  looks: [
    ({ cloth, trim }) =>
      disc(0, -26, 25, lit(cloth)) +
      path('M-10,-49 C6,-34 6,-16 -10,-3 C-2,0 4,0 10,-3 C24,-18 24,-36 10,-49 C4,-52 -4,-52 -10,-49Z', lit(trim)) +
      star(-16, -26, 13, { fill: '#fff' }) +
      gleam(-16, -44, 14, 6, 0.8),
  ],
};

/**
 * The string is painted first so that the knot covers its upper end. The highlight is rotated
 * about its own centre; if the oval moves, the two numbers in its transform must change too, or it
 * would swing away.
 */
export const balloon: Plaything = {
  width: 58,
  height: 120,
  looks: [
    ({ cloth, trim }) =>
      line('M0,-54 q-9,14 0,27 t0,26', trim.deep, 2.5) +
      path(
        'M0,-56 C-18,-60 -28,-80 -27,-92 C-26,-110 -14,-118 0,-118 C14,-118 26,-110 27,-92 C28,-80 18,-60 0,-56Z',
        lit(cloth),
      ) +
      path('M-6,-50 L0,-58 L6,-50Z', lit(cloth)) +
      oval(-11, -102, 5, 9, { fill: '#fff', opacity: 0.8, transform: 'rotate(24 -11 -102)' }) +
      smile(0, -86, 28),
  ],
};

/**
 * Fur is worked out before drawing, since all furry parts have to share one tone.
 */
export const teddy: Plaything = {
  width: 74,
  height: 86,
  looks: [
    ({ cloth, trim, wood }) => {
      // A theme whose wood has exactly this main colour gets brown fur instead. The comparison is
      // between strings, so changing that colour in the theme, even just its letter case, would
      // switch the brown off. Other themes lend the bear their own wood.
      const fur =
        wood.main === '#fbf3ff' ? { light: '#ffeeda', main: '#f6cfa4', deep: '#dba77b', line: '#93603f' } : wood;
      // Ears, arms and feet come first, mirrored by side, so that body and head overlap their
      // inner edges. The bow is painted after both and covers the neck.
      return (
        each(
          [-1, 1],
          (side) =>
            knob(side * 20, -76, 10, fur) +
            oval(side * 24, -22, 8, 13, lit(fur)) +
            oval(side * 17, -8, 13, 9, lit(fur)),
        ) +
        disc(0, -22, 21, lit(fur)) +
        disc(0, -20, 13, { fill: '#fff7ea' }) +
        oval(0, -56, 28, 24, lit(fur)) +
        oval(0, -49, 12, 9, { fill: '#fff7ea' }) +
        onBothSides(oval(12, -58, 3.2, 4.4, { fill: '#6b3a4a' })) +
        oval(0, -53, 4, 3, { fill: '#8c4a5c' }) +
        line('M-4,-47 q4,4 8,0', '#8c4a5c', 2) +
        bow(0, -34, 34, trim) +
        heart(0, -18, 11, { fill: cloth.main })
      );
    },
  ],
};

/** A present, closed and torn open. */
export const present: Plaything = {
  width: 88,
  height: 92,
  places: { inside: behindDoor(top(-56, 62, 40)) },
  looks: [
    ({ cloth, trim }) =>
      block(0, -56, 72, 56, 7, lit(cloth)) +
      block(0, -56, 15, 56, 2, lit(trim)) +
      block(0, -66, 84, 19, 7, lit(cloth)) +
      block(0, -66, 17, 19, 3, lit(trim)) +
      bow(0, -74, 50, trim) +
      each([-24, 24], (x) => star4(x, -28, 16)),
    ({ cloth, trim }) =>
      path('M-36,-56 L-46,-72 H46 L36,-56Z', {
        fill: down(cloth.deep, cloth.main),
        stroke: cloth.line,
        'stroke-width': 2,
      }) +
      each(
        [
          [-22, -76, 18],
          [4, -84, 24],
          [26, -74, 16],
        ],
        ([x, y, size]) => star4(x, y, size, '#fff3b0'),
      ) +
      block(0, -56, 72, 56, 7, lit(cloth)) +
      block(0, -56, 15, 56, 2, lit(trim)) +
      mirrored(path('M36,-56 L50,-46 L46,-34 L34,-48Z', lit(cloth))),
  ],
};
