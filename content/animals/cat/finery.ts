/** What the lucky cat wears and sits on. With each level of its shop everything becomes a little more splendid. */
import { bow, crown, edged, flower, heart, rich, shaded, star } from '../../art/motifs';
import { at, box, disc, down, each, oval, path, round } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { bead, both, fill, inside, line, soft, strung, symmetric } from '../../people/pen';
import { OUTLINE } from './colors';

const { gold, lilac, mint, pearl, pink, rose, sky } = tones;
/**
 * Kept for the highest level: its cape, the lining of its crown, and the piping and hearts of its
 * cushion.
 */
const velvet: Tone = { light: '#ff8fa6', main: '#ec4a72', deep: '#c42b5c', line: '#8a1f4c' };

/** The slots that change with the level. A slot that a level does not name stays empty. */
interface Finery {
  /** About the ground under the cat. */
  readonly cushion: string;
  /** Behind its back, about its neck. */
  readonly cape?: string;
  /** About the middle of its throat, like the bell. */
  readonly collar: string;
  /**
   * Apart from the collar because its bone swings, and because its slot lies in front of the head
   * while the collar's lies behind. A bow goes before the bell in the string, so that the bell
   * covers its knot.
   */
  readonly bell: string;
  /** About the top of its head. */
  readonly hat?: string;
}

/**
 * Its top is at -50, but the rig seats the cat at -20, so the cat looks sunk into it.
 */
const CUSHION = symmetric('M0,-50 C74,-50 122,-48 146,-34 C162,-22 164,4 144,14 C112,25 60,27 0,27');
const SEAM = 'M-154,-14 C-90,4 90,4 154,-14';

/**
 * The trim is cut to the cushion's outline, so it may run over the edge. Tassels stick out and are
 * therefore drawn outside the clipping, before the cushion, which then hides where their cords
 * begin.
 */
function cushion(tone: Tone, trim: string, hasTassels: boolean): string {
  // The cord is drawn twice: gold of width 3 over a dark line of 5.4 leaves a dark edge of 1.2 on
  // either side.
  const tassel =
    line('M146,-18 q14,4 14,16', gold.line, 5.4) +
    line('M146,-18 q14,4 14,16', gold.main, 3) +
    fill('M154,0 H166 L170,22 H150Z', down(gold.light, gold.deep)) +
    line('M154,0 H166 L170,22 H150Z M157,6 V21 M163,6 V21', gold.line, 1.8) +
    bead(160, -1, 6, gold);
  return (
    (hasTassels ? both(tassel) : '') +
    fill(CUSHION, shaded(tone)) +
    inside(
      CUSHION,
      soft(6, oval(-50, -36, 60, 8, { fill: '#fff', opacity: 0.6 })),
      fill('M-170,-14 C-90,6 90,6 170,-14 V40 H-170Z', tone.deep, 0.45),
      trim,
    ) +
    line(CUSHION, tone.line, OUTLINE)
  );
}
/**
 * These points follow SEAM by hand: its middle sags to -0.5, and here it is 0,1. If one changes,
 * the other must too, or the trim leaves the seam.
 */
const along = (count: number, draw: (x: number, y: number, index: number) => string) =>
  strung('-150,-12 -80,-2 0,1 80,-2 150,-12', count, draw);
const piping = (tone: Tone) => line(SEAM, tone.line, 7) + line(SEAM, tone.main, 4);
const lace = along(17, (x, y) => oval(x, y + 4, 9, 8, { fill: '#fff', stroke: pink.main, 'stroke-width': 1.6 }));

const COLLAR = 'M-96,-26 C-60,4 60,4 96,-26';
/**
 * Three strokes on one curve. A width of 10 gets a dark line of 15.6 beneath it, which shows 2.8
 * on either side, and a highlight 2.5 wide, raised by 2.
 */
const band = (tone: Tone, width: number) =>
  line(COLLAR, tone.line, width + 2 * OUTLINE) +
  line(COLLAR, tone.main, width) +
  line(COLLAR, tone.light, width / 4, { transform: `translate(0 ${-width / 5})` });
/**
 * The points trace COLLAR, whose middle lies at -3.5, but stop at 84 instead of 96, short of its
 * ends.
 */
const onBand = (count: number, draw: (x: number, y: number, index: number) => string) =>
  strung('-84,-17 -45,-6 0,-3 45,-6 84,-17', count, draw);

/** The bell hangs from the middle of the collar. */
const bell = (radius: number) =>
  at(
    0,
    radius + 3,
    radius / 16,
    0,
    disc(0, 0, 16, {
      fill: round([gold.light, gold.main, gold.deep], 0.35, 0.3, 0.75),
      ...edged(gold, 2.4),
    }),
    line('M-15.5,1 Q0,6 15.5,1', gold.line, 2.2),
    line('M0,8 V14', gold.line, 2.6),
    disc(0, 7.5, 3, { fill: gold.line }),
    oval(-6, -7, 4, 3, { fill: '#fff', opacity: 0.95 }),
  );

/**
 * The hem reaches 148 to either side, wider than the trunk in front of it, so the cape shows left
 * and right of the body.
 */
const CAPE = symmetric(
  'M0,-26 C60,-28 92,-14 112,10 C138,46 150,84 148,112 C130,122 100,108 78,118 C50,126 30,112 0,120',
);
/**
 * The pearls follow the right edge and are mirrored. They come after the outline, since they sit
 * on top of it.
 */
const cape = () =>
  fill(CAPE, shaded(velvet)) +
  inside(CAPE, both(line('M92,16 Q116,66 118,120', velvet.deep, 8), line('M60,0 Q88,66 86,120', velvet.deep, 6))) +
  line(CAPE, velvet.line, OUTLINE) +
  both(strung('116,14 138,58 148,108', 6, (x, y) => disc(x, y, 9, { fill: '#fff', ...edged(pearl) })));

/** Fluffy white fur with little tails in it. */
const ermine = () =>
  onBand(13, (x, y) => disc(x, y, 13, { fill: '#fff', ...edged(pearl, 2.4) })) +
  line('M-82,-17 C-50,-2 50,-2 82,-17', '#fff', 17) +
  onBand(7, (x, y, index) => (index === 3 ? '' : path(`M${x},${y - 5} q5,7 0,11 q-5,-4 0,-11Z`, { fill: lilac.line })));

const bib = () => {
  // The scallops come first in the result, so the cloth covers their upper parts and only a lacy
  // edge looks out below.
  const scallop = strung('-74,2 -38,20 0,26 38,20 74,2', 9, (x, y) =>
    oval(x, y, 12, 11, { fill: '#fff', stroke: lilac.deep, 'stroke-width': 2.4 }),
  );
  const cloth = 'M-86,-18 C-50,0 50,0 86,-18 L72,4 C40,24 -40,24 -72,4Z';
  // Painted dots rather than gaps, so they must be drawn after the cloth.
  const holes = strung('-70,-1 -36,14 0,19 36,14 70,-1', 8, (x, y) => disc(x, y, 2.4, { fill: lilac.main }));
  return scallop + fill(cloth, '#fff') + holes;
};

/**
 * Odd places get a leaf and even ones a flower, so nine places hold five flowers and four leaves.
 * Places 0, 4 and 8, the two ends and the middle, are pink; 2 and 6 pass undefined and leave the
 * colours to flower. Turning by the index keeps the pieces from looking alike.
 */
const wreath = () =>
  strung('-74,16 -42,-4 0,-10 42,-4 74,16', 9, (x, y, index) =>
    index % 2
      ? path('M0,-11 Q9,0 0,11 Q-9,0 0,-11Z', {
          transform: `translate(${x} ${y}) rotate(${index * 40})`,
          fill: mint.main,
          stroke: mint.line,
          'stroke-width': 1.8,
        })
      : flower(
          x,
          y,
          38,
          index * 17,
          index % 4 ? undefined : { light: '#ffeaf3', main: '#ffb3d3', deep: '#ff8dbf', line: pink.line },
        ),
  );

const tiara = () => {
  const shape = symmetric(
    'M0,-38 C6,-26 10,-18 20,-14 C28,-18 32,-22 36,-28 C40,-16 46,-10 58,-8 L56,14 C30,4 14,3 0,3',
  );
  // The pearls cap the points of the shape: 36,-30 sits on the point at 36,-28, and 0,-41 on the
  // peak at 0,-38. They have to move along with the shape.
  return (
    fill(shape, shaded(gold)) +
    line(shape, gold.line, 2.4) +
    heart(0, -10, 20, { fill: rose.main, stroke: rose.line, 'stroke-width': 9 }) +
    both(bead(29, -5, 4.6, sky), bead(46, 1, 3.6, pink), bead(36, -30, 4.6, pearl)) +
    bead(0, -41, 5.6, pearl)
  );
};

/**
 * From back to front: the velvet lining, the golden crown, then a white fur brim over its lower
 * edge with four little tails like those of the ermine collar. The whole is tipped 7 degrees to
 * the left.
 */
const royalCrown = () =>
  at(
    0,
    -26,
    1,
    -7,
    fill('M-34,20 C-46,-14 -30,-34 0,-36 C30,-34 46,-14 34,20Z', rich(velvet)),
    crown(0, 0, 104),
    box(-42, 20, 84, 17, 8.5, { fill: '#fff', ...edged(pearl, 2.4) }),
    each([-26, -9, 9, 26], (x) => path(`M${x},24 q4,5 0,9 q-4,-4 0,-9Z`, { fill: lilac.line })),
  );

/** By the names of the skins. */
export const FINERY = {
  level1: {
    cushion: cushion(pink, piping({ ...pink, main: '#fff' }), false),
    collar: band(rose, 11),
    bell: bell(15),
  },
  level2: {
    cushion: cushion(mint, lace, false),
    collar: band(sky, 12),
    bell: bow(0, 4, 56, sky) + bell(13),
    hat: bow(-62, 22, 58, rose, -24),
  },
  level3: {
    cushion: cushion(
      sky,
      along(11, (x, y, index) => flower(x, y + 2, index % 2 ? 20 : 27, index * 20)),
      false,
    ),
    collar: band(mint, 10) + onBand(13, (x, y) => bead(x, y + 4, 5.6, pearl)),
    bell: bell(17),
    hat: wreath(),
  },
  level4: {
    cushion: cushion(lilac, piping(gold) + along(9, (x, y) => star(x, y + 13, 13, { fill: gold.light })), true),
    collar: bib() + band(lilac, 10),
    bell: bow(0, 4, 62, lilac) + bell(16),
    hat: at(0, 8, 1.1, 0, tiara()),
  },
  level5: {
    cushion: cushion(
      gold,
      piping(velvet) +
        along(9, (x, y, index) =>
          index % 2
            ? bead(x, y, 6.5, sky)
            : heart(x, y + 1, 24, { fill: velvet.main, stroke: '#fff', 'stroke-width': 12 }),
        ),
      true,
    ),
    cape: cape(),
    collar: ermine(),
    bell: bell(20),
    hat: royalCrown(),
  },
} satisfies Record<string, Finery>;
