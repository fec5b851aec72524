/** Things in kitchens, workshops and halls. */
import { bow, crown, edged, flower, heart, star, star4 } from '../../art/motifs';
import { at, disc, down, each, line, mirrored, moved, onBothSides, oval, path, round, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { leafGreen, type Theme } from '../themes';
import {
  behindDoor,
  block,
  board,
  foam,
  gleam,
  hollow,
  inlaid,
  knob,
  lit,
  outlined,
  type Plaything,
  seat,
  slot,
  smile,
} from './plaything';

/**
 * Draws furniture and appliances as SVG strings in the theme's cloth, trim, wood and wall colours,
 * with some fixed tones. Things that change usually have a helper that draws the constant parts
 * and takes the changing part as a string, so the outline stays still from one look to the next;
 * the dolls' house instead has two separate drawings, and its upper place is marked with look 1.
 * Coordinates start at the middle of the foot and go up with negative y, also for things that
 * hang. Terms are painted in order. Where a thing has places for others, their heights repeat
 * numbers from the drawing and must move with it.
 */
const { gold, mint, pearl, pink, rose, sky, lilac, peach } = tones;
/**
 * Fixed colours, so the hearth stays brick in every theme while its shelf follows the theme's
 * wood.
 */
const BRICK: Tone = { light: '#ffe4d6', main: '#f9c3ac', deep: '#e39c86', line: '#a2594c' };

/**
 * The extra drawings are painted last, in the order given, so each may cover the one before. The
 * hob lies between y -94 and -78; whatever stands on it should end near its upper edge, as the pot
 * does at -92. The feet start at -8, 2 units above the lower end of the body, so no gap shows.
 */
const stove = ({ cloth, trim, wood }: Theme, ...onTop: string[]) =>
  block(0, -84, 132, 78, 14, lit(cloth)) +
  each([-48, 48], (x) => block(x, -8, 20, 8, 4, lit(wood))) +
  block(0, -94, 146, 16, 8, lit(wood)) +
  each([-40, 0, 40], (x) => knob(x, -66, 7, trim)) +
  block(0, -50, 96, 34, 9, { fill: down('#ff9d4f', '#ffd987'), ...edged(cloth) }) +
  each([-30, 0, 30], (x) => path(`M${x},-42 q14,15 5,24 h-10 q-9,-9 5,-24Z`, { fill: '#fff6b8', opacity: 0.95 })) +
  onTop.join('');
/**
 * The rim runs from -44 to 44 at y -134. The looks lay a lid of half width 45 or soup of half
 * width 44 at exactly that height, so a change to the rim has to be made there as well. The
 * handles come first, which puts their inner ends under the pot.
 */
const pot = ({ trim }: Theme) =>
  onBothSides(line('M42,-120 h12', trim.line, 9)) +
  path('M-44,-134 H44 C44,-96 36,-92 0,-92 C-36,-92 -44,-96 -44,-134Z', lit(trim)) +
  gleam(-34, -126, 7, 20);
/** Anything that is thrown in becomes soup. */
export const cooker: Plaything = {
  width: 150,
  height: 180,
  looks: [
    (theme) =>
      stove(
        theme,
        pot(theme),
        oval(0, -134, 45, 8, lit(theme.cloth)),
        path('M-42,-138 C-30,-152 30,-152 42,-138Z', lit(theme.cloth)),
        knob(0, -152, 7, gold),
      ),
    (theme) =>
      stove(
        theme,
        each([-20, 4, 26], (x) => line(`M${x},-146 q-9,-9 0,-17 q8,-8 0,-15`, '#fff', 6, { opacity: 0.9 })),
        pot(theme),
        oval(0, -134, 44, 10, { fill: down('#ffd58c', '#ffb25e'), ...edged(theme.trim) }),
        each(
          [
            [-22, -136, rose],
            [-2, -132, mint],
            [20, -137, gold],
          ],
          ([x, y, tone]) => knob(x, y, 7, tone),
        ),
      ),
  ],
};

/**
 * The cloth is painted after the table and before the machine, so it lies on the one and passes
 * under the other. A larger needle value lowers the tip: 0 leaves it at y -74, 4 units above the
 * cloth at -70, and 4 brings it down to touch the cloth.
 */
const sewing = ({ cloth, trim, wood }: Theme, cloths: string, needle: number) =>
  onBothSides(line('M50,-54 L58,-4 M50,-54 L30,-4', wood.deep, 6)) +
  block(0, -66, 150, 15, 7, lit(wood)) +
  cloths +
  path(
    'M-56,-66 V-82 H30 V-104 H-34 C-40,-104 -40,-96 -40,-90 H-58 V-112 C-58,-126 -50,-130 -40,-130 H42 C54,-130 58,-122 58,-112 V-66Z',
    lit(cloth),
  ) +
  line(`M-50,-90 V${-74 + needle}`, '#b9a7d6', 4) +
  knob(62, -112, 11, trim) +
  block(14, -148, 16, 18, 4, lit(trim)) +
  line('M14,-140 Q-30,-150 -46,-112', trim.main, 2) +
  flower(16, -117, 24) +
  gleam(-30, -126, 34, 4);
/** It sews a piece of cloth when the player turns the wheel. */
export const sewingMachine: Plaything = {
  width: 156,
  height: 150,
  looks: [
    (theme) => sewing(theme, path('M-70,-70 H-30 V-64 H-70Z', lit(theme.trim)), 0),
    (theme) =>
      sewing(
        theme,
        path('M-76,-70 H-26 V-64 C-50,-60 -56,-40 -52,-20 H-78 C-82,-40 -80,-56 -76,-70Z', lit(theme.trim)) +
          each([-40, -28], (y) => heart(-66, y, 11, { fill: '#fff' })),
        4,
      ),
  ],
};

/**
 * The pole ends at y -70, so each dress has to hide the stretch between there and the shoulders;
 * all three skirts hang to -30 or lower. The neck and its knob are painted after the dress.
 */
const doll = ({ wood }: Theme, dress: string) =>
  path('M-26,0 C-24,-9 -6,-9 -4,-14 V-70 H4 V-14 C6,-9 24,-9 26,0Z', lit(wood)) +
  dress +
  path('M-8,-148 H8 V-160 H-8Z', lit(wood)) +
  knob(0, -166, 8, gold);
/**
 * Its lower edge at y -104 is 34 wide, like the waist of each skirt at -106. The overlap of 2
 * units closes the seam, provided that the bodice is painted after the skirt.
 */
const bodice = (tone: Tone) =>
  path('M-22,-146 Q0,-134 22,-146 C26,-126 18,-116 17,-104 H-17 C-18,-116 -26,-126 -22,-146Z', lit(tone));
/** With every tap it wears another dress. */
export const dressForm: Plaything = {
  width: 124,
  height: 176,
  looks: [
    (theme) =>
      doll(
        theme,
        path(
          'M-17,-106 H17 C26,-76 48,-50 58,-24 q-10,10 -19,0 q-10,10 -20,0 q-10,10 -19,0 q-10,10 -19,0 q-10,10 -20,0 q-9,10 -19,0 C-48,-50 -26,-76 -17,-106Z',
          lit(pearl),
        ) +
          bodice(pearl) +
          bow(0, -104, 34, pink) +
          each(
            [
              [-26, -44],
              [2, -54],
              [28, -40],
            ],
            ([x, y]) => flower(x, y, 18),
          ),
      ),
    (theme) =>
      doll(
        theme,
        path('M-17,-106 H17 L50,-30 Q0,-12 -50,-30Z', lit(sky)) +
          line('M-36,-56 Q0,-42 36,-56 M-43,-42 Q0,-26 43,-42', '#fff', 4, { opacity: 0.85 }) +
          bodice(sky) +
          star(0, -124, 22, { fill: '#fff' }),
      ),
    (theme) =>
      doll(
        theme,
        path('M-17,-106 H17 C60,-90 60,-38 30,-26 H-30 C-60,-38 -60,-90 -17,-106Z', lit(rose)) +
          each(
            [
              [-32, -62],
              [-8, -46],
              [20, -62],
              [2, -84],
              [34, -46],
            ],
            ([x, y]) => disc(x, y, 5.5, { fill: '#fff' }),
          ) +
          bodice(rose) +
          heart(0, -124, 18, { fill: '#fff' }),
      ),
  ],
};

/**
 * The order builds the depth: the record lies on the box, the tube passes over the record, and the
 * horn covers the upper end of the tube. The notes come last and float in front; an empty string
 * gives the silent look.
 */
const player = ({ cloth, trim, wood }: Theme, notes: string) =>
  block(0, -46, 104, 46, 9, lit(wood)) +
  heart(0, -22, 22, { fill: trim.light }) +
  oval(0, -48, 42, 9, { fill: '#5b4a86', ...edged(wood) }) +
  oval(0, -48, 13, 4, { fill: trim.main }) +
  outlined('M34,-50 Q44,-78 22,-90', gold, 9, 5) +
  path('M26,-84 C4,-88 -30,-102 -48,-134 C-20,-158 18,-150 42,-128 C40,-110 38,-96 30,-84Z', lit(cloth)) +
  path('M-48,-134 C-20,-158 18,-150 42,-128 C18,-130 -18,-126 -48,-134Z', hollow(cloth)) +
  line('M-22,-126 L22,-90 M12,-130 L28,-90', cloth.light, 4, { opacity: 0.8 }) +
  notes;
/**
 * Both looks share the same player and differ only in the notes. A stem starts at x + 6, just
 * inside the head's half width of 7, so that the two join: the head at -40 has its stem at -34.
 */
export const gramophone: Plaything = {
  width: 114,
  height: 170,
  looks: [
    (theme) => player(theme, ''),
    (theme) =>
      player(
        theme,
        each(
          [
            [-40, -150, rose],
            [-6, -162, sky],
            [34, -146, gold],
          ],
          ([x, y, tone]) => oval(x, y, 7, 5.5, lit(tone)) + line(`M${x + 6},${y} v-15 q7,2 8,8`, tone.deep, 3.5),
        ),
      ),
  ],
};

/** A frame on the wall. The player's own drawing appears on its sheet. */
export const drawingBoard: Plaything = {
  width: 92,
  height: 122,
  looks: [
    ({ cloth, trim }) =>
      block(0, -118, 92, 112, 12, lit(cloth)) +
      block(0, -100, 58, 78, 4, { fill: '#fffdf8', ...edged(cloth) }) +
      bow(0, -114, 40, trim) +
      each([rose, gold, sky], (tone, i) => knob(16 * (i - 1), -12, 5, tone)),
  ],
};

/** Books at the bottom, and free space at the top. */
export const bookcase: Plaything = {
  width: 140,
  height: 178,
  places: { upper: board(-108, 118, 50), lid: board(-172, 130, 28) },
  looks: [
    ({ cloth, trim, wood, wall }) =>
      block(0, -170, 136, 170, 10, lit(wood)) +
      each(
        [
          [-156, 48],
          [-100, 42],
          [-48, 42],
        ],
        ([y, height]) => block(0, y, 116, height, 5, hollow(wall)),
      ) +
      times(9, (i) => {
        // The remainder varies the heights without chance, so the shelf looks the same each time
        // it is drawn: 26, 38, 34, 30, then again from 26. The tallest book, at 38, leaves 4 units
        // free in a compartment 42 high.
        const height = 26 + ((i * 7) % 4) * 4;
        // A block is placed by its upper edge, so subtracting the height stands each book on the
        // compartment's floor at y -58. The nine centres run from -46 to 45.2. The remainder by 5
        // stays within the five tones, which is what the exclamation mark relies on.
        return block(
          -46 + i * 11.4,
          -58 - height,
          10,
          height,
          2,
          lit([cloth, trim, gold, sky, rose][i % 5]!, { 'stroke-width': 1 }),
        );
      }) +
      times(6, (i) => {
        // Another factor gives this row its own rhythm: 26, 29, 32, 35, 26, 29. At most 35 of the
        // 42 units are filled.
        const height = 26 + ((i * 5) % 4) * 3;
        // These books stand at y -6. Six of them end at about x 19, which leaves room for the
        // golden ball at 38. The topmost compartment gets no books, because the place for other
        // things lies on its floor at -108.
        return block(
          -46 + i * 12,
          -6 - height,
          10.5,
          height,
          2,
          lit([trim, lilac, cloth, mint, peach][i % 5]!, { 'stroke-width': 1 }),
        );
      }) +
      knob(38, -16, 10, gold) +
      block(0, -176, 144, 13, 6, lit(wood)) +
      gleam(-60, -173, 80, 4),
  ],
};

/**
 * Odd rows of joints are shifted by 20, as in a real wall: row 0 has them at -62, -10 and 42, row
 * 1 at -42, 10 and 62. They are painted before the opening, which hides those that fall inside it.
 * The fire comes after the opening but before the crossed logs, so it burns behind them. The shelf
 * comes near the end and covers the upper edge of the bricks.
 */
const hearth = ({ wood }: Theme, within: string) =>
  block(0, -140, 156, 140, 12, lit(BRICK)) +
  times(4, (row) =>
    times(3, (i) => line(`M${-62 + i * 52 + (row % 2) * 20},${-122 + row * 32} v14`, BRICK.deep, 3, { opacity: 0.7 })),
  ) +
  path('M-46,0 V-62 C-46,-104 46,-104 46,-62 V0Z', {
    fill: down('#6b4a78', '#8a6298'),
    stroke: BRICK.line,
    'stroke-width': 2.5,
  }) +
  within +
  onBothSides(line('M30,-8 L-28,-16', '#8a5a44', 11)) +
  block(0, -156, 176, 18, 8, lit(wood)) +
  gleam(-76, -152, 110, 4);
/**
 * Things on the mantel stand at y -152, 4 units below the upper edge of the shelf at -156, so that
 * their feet overlap the wood. The burning look paints its glow first, fading to fully
 * transparent, then the outer flame, the pale inner one and the face.
 */
export const fireplace: Plaything = {
  width: 180,
  height: 160,
  places: { mantel: board(-152, 160, 30) },
  looks: [
    (theme) => hearth(theme, ''),
    (theme) =>
      hearth(
        theme,
        oval(0, -34, 44, 40, { fill: round(['#fff3b0', '#ffb35c/.5', '#ffb35c/0']) }) +
          path('M0,-84 C22,-62 40,-48 30,-18 H-30 C-40,-44 -16,-50 0,-84Z', { fill: down('#ffd25c', '#ff8b4a') }) +
          path('M2,-58 C14,-44 22,-34 16,-16 H-16 C-22,-32 -6,-38 2,-58Z', { fill: '#fff6b8' }) +
          smile(0, -28, 22),
      ),
  ],
};

/**
 * Whatever is passed as within is painted before the bars and so appears behind them. The second
 * look passes nothing and adds the bird after the finished cage, which puts it in front.
 */
const cage = ({ cloth }: Theme, within: string) =>
  line('M0,-172 V-136', gold.deep, 4) +
  within +
  times(7, (i) => {
    // Seven bars, 15 apart and centred: i = 0 gives -45, i = 3 gives 0 and i = 6 gives 45.
    const x = (i - 3) * 15;
    // Each bar rises straight to y -84 and then bends to the shared point at 0, -136, where the
    // knob painted last covers the joint.
    return inlaid(`M${x},-14 V-84 Q${x},-122 0,-136`, gold.deep, 3.5, gold.light, 1.4);
  }) +
  line('M-47,-82 H47', gold.deep, 5) +
  block(0, -18, 108, 16, 8, lit(cloth)) +
  knob(0, -136, 8, cloth);
/**
 * y is the middle of the round body, which reaches 19 below it. At -38 the bird ends at -19 and
 * thus sits on the tray, whose upper edge is at -18; at -62 it hovers above. The wings are painted
 * first, so the body covers their roots.
 */
const bird = (y: number, wings: boolean) =>
  moved(
    0,
    y,
    wings ? onBothSides(path('M8,-4 Q30,-32 36,-6 Q24,6 8,6Z', lit(sky))) : '',
    oval(0, 0, 20, 19, lit(sky)),
    oval(0, 7, 12, 10, { fill: '#fffdf5' }),
    smile(0, -5, 24),
    path('M-4,0 H4 L0,6Z', { fill: gold.deep }),
    line('M0,-19 q-3,-9 -10,-9 M0,-19 q3,-10 9,-8', sky.deep, 3.5),
  );
/** The bird comes out to sing, and goes home. */
export const birdcage: Plaything = {
  width: 120,
  height: 174,
  hangs: true,
  looks: [
    (theme) => cage(theme, bird(-38, false)),
    (theme) => cage(theme, '') + bird(-62, true) + star4(44, -112, 20) + star4(-40, -104, 15),
  ],
};

/**
 * Each bell hangs down from its own pivot and is turned outwards by 22 degrees, so the right
 * clapper, 76 below the pivot at 10, -92, lands near 38, -22. The clapper is painted before its
 * bell and only its lower end peeps out. The bow and the flower come last and hide both pivots.
 */
export const weddingBells: Plaything = {
  width: 140,
  height: 124,
  hangs: true,
  looks: [
    ({ cloth }) =>
      line('M0,-124 V-96', gold.deep, 5) +
      each([-1, 1], (side) =>
        at(
          side * 10,
          -92,
          1,
          side * -22,
          knob(0, 76, 8, cloth),
          path('M-10,4 H10 C24,16 24,48 36,66 Q0,80 -36,66 C-24,48 -24,16 -10,4Z', lit(gold)),
          line('M-32,60 Q0,72 32,60', '#fff', 4, { opacity: 0.8 }),
        ),
      ) +
      bow(0, -92, 72, cloth) +
      flower(0, -90, 28),
  ],
};

/**
 * Each pair is the sideways reach and the length of a tendril. Leaves sit at 0.4, 1.4, 2.4 and 3.4
 * quarters of the length, alternately left and right: a length of 80 puts them at y -76, -56, -36
 * and -16. The pot is painted later and hides where the tendrils start. A mint trim is swapped for
 * pink so that the flowers stand out from the leaves; the test compares objects, so it works only
 * if the theme uses this very tone and not a copy.
 */
export const hangingPlant: Plaything = {
  width: 120,
  height: 168,
  hangs: true,
  looks: [
    ({ cloth, trim }) =>
      each([-30, 30], (x) => line(`M0,-166 L${x},-98`, gold.deep, 3)) +
      each(
        [
          [-44, 74],
          [-18, 86],
          [14, 80],
          [42, 66],
        ],
        ([x, long]) =>
          line(`M${x * 0.5},-92 Q${x * 1.3},-96 ${x},${-92 + long}`, leafGreen.deep, 4) +
          times(4, (i) =>
            oval(
              x * (0.92 + i * 0.03) + (i % 2 ? 7 : -7),
              -84 + (long / 4) * (i + 0.4),
              8,
              5.5,
              lit(leafGreen, { 'stroke-width': 1.3 }),
            ),
          ) +
          flower(x, -90 + long, 22, 0, trim === mint ? pink : trim),
      ) +
      path('M-40,-102 H40 C38,-72 20,-64 0,-64 C-20,-64 -38,-72 -40,-102Z', lit(cloth)) +
      oval(0, -102, 40, 8, lit(leafGreen)) +
      heart(0, -84, 18, { fill: '#fff', opacity: 0.9 }),
  ],
};

/** For the ruler of the house. */
export const throne: Plaything = {
  width: 140,
  height: 196,
  places: { seat: seat(0, -62, 84) },
  looks: [
    ({ cloth, trim }) =>
      each([-46, 46], (x) => path(`M${x - 10},-26 h20 l-4,26 h-12Z`, lit(gold))) +
      path('M-56,-30 V-132 C-56,-176 56,-176 56,-132 V-30Z', lit(gold)) +
      path('M-42,-44 V-130 C-42,-162 42,-162 42,-130 V-44Z', lit(cloth)) +
      each(
        [
          [-20, -118],
          [20, -118],
          [0, -98],
        ],
        ([x, y]) => knob(x, y, 4, gold),
      ) +
      crown(0, -172, 54) +
      block(0, -72, 104, 30, 13, lit(trim)) +
      gleam(-40, -67, 56) +
      block(0, -44, 116, 20, 8, lit(gold)) +
      each([-58, 58], (x) => block(x, -88, 22, 54, 10, lit(gold)) + knob(x, -90, 12, cloth)),
  ],
};

/**
 * The water is painted after the tap but before the bowl. The stream therefore ends behind the
 * rim, whose upper edge is at y -74, and of the foam centred at -76 mainly the upper part shows.
 * Painted later, both would lie in front of the bowl.
 */
const basin = ({ cloth, trim, wood }: Theme, water: string) =>
  path('M-16,-52 H16 L22,0 H-22Z', lit(cloth)) +
  block(0, -100, 20, 34, 4, lit(wood)) +
  oval(0, -134, 40, 42, lit(wood)) +
  oval(0, -134, 30, 32, { fill: down('#ffffff', '#d5ecff'), ...edged(wood) }) +
  line('M-10,-150 L-16,-126', '#fff', 6) +
  inlaid('M0,-66 V-86 Q0,-94 10,-94 Q18,-94 18,-84', gold.deep, 9, gold.light, 4) +
  water +
  path('M-62,-66 H62 C60,-40 34,-36 0,-36 C-34,-36 -60,-40 -62,-66Z', lit(cloth)) +
  block(0, -74, 132, 13, 6, lit(wood)) +
  heart(0, -52, 17, { fill: trim.light });
/** The tap runs, and foam rises. */
export const washstand: Plaything = {
  width: 138,
  height: 178,
  looks: [
    (theme) => basin(theme, ''),
    (theme) =>
      basin(
        theme,
        line('M18,-84 V-72', sky.main, 7) +
          each(
            [
              [-46, 12],
              [-26, 16],
              [-2, 13],
              [36, 14],
              [52, 9],
            ],
            ([x, r]) => foam(x, -76, r),
          ),
      ),
  ],
};

/** A dolls' house that opens: anything that fits may live in it. */
export const dollsHouse: Plaything = {
  width: 170,
  height: 196,
  places: {
    upstairs: { ...slot(0, -104, 60), look: 1, isForThings: true },
    downstairs: behindDoor(board(-14, 120, 60)),
  },
  looks: [
    ({ cloth, trim, wall }) =>
      block(0, -120, 140, 120, 8, lit({ ...wall, line: cloth.line })) +
      path('M-84,-116 L0,-194 L84,-116Z', lit(cloth)) +
      heart(0, -142, 26, { fill: '#fff' }) +
      path('M-20,0 V-44 a20,20 0 0 1 40,0 V0Z', lit(trim)) +
      each(
        [-46, 46],
        (x) =>
          block(x, -96, 34, 36, 8, { fill: '#fff6c8', ...edged(cloth) }) +
          line(`M${x},-96 v36 M${x - 17},-78 h34`, '#fff', 4),
      ) +
      knob(11, -26, 3, gold),
    ({ cloth, trim, wall, wood }) =>
      path('M-84,-116 L0,-194 L84,-116Z', lit(cloth)) +
      path('M-52,-120 L0,-170 L52,-120Z', hollow(wall)) +
      block(0, -120, 140, 120, 8, lit({ ...wall, line: cloth.line })) +
      block(0, -110, 122, 96, 5, hollow({ ...trim, deep: trim.light, main: trim.light })) +
      block(0, -14, 130, 10, 4, lit(wood)) +
      each([-40, 40], (x) => star4(x, -86, 18)) +
      mirrored(path('M70,-120 L92,-112 V-8 L70,0Z', lit(wall))),
  ],
};
