/** The frames of the cards, one for each rarity. Rarer cards have richer frames. */
import { letters } from '../art/letters';
import { bow, crown, edged, flower, glossy, heart, rimmed, shaded, softShadow, star, star4 } from '../art/motifs';
import type { Picture } from '../art/picture';
import {
  across,
  at,
  blur,
  box,
  boxPath,
  contour,
  disc,
  down,
  downFrom,
  inCorners,
  line,
  moved,
  onBothSides,
  oval,
  path,
} from '../art/svg';
import { palette, type Tone, tones } from '../kit/theme/color';
import { namesOf } from '../pipeline/namesOf';
import { cardFrame, type Rarity } from './cards';

/** A card, and how far the ornaments of its frame extend beyond it. */
export const CARD = { width: 260, height: 380, rim: 9, round: 28, over: { x: 14, top: 30, bottom: 12 } } as const;
/** Where the plate with her name starts. */
export const PLATE = 292;

/**
 * The short names are for the card itself, without the margin for ornaments. All coordinates below
 * count from its top left corner, so an ornament may have negative ones.
 */
const { width: W, height: H, rim, over } = CARD;
const { gold, lilac, mint, peach, pearl, pink, rose, sky } = tones;

/**
 * The corner radius shrinks by as much as the box, so that nested outlines keep an even distance
 * around the corners. An inset of 9 gives a box of 242 by 362 with a radius of 19. Insets must
 * stay below 28, where the radius would reach zero.
 */
const rounded = (inset: number) => boxPath(inset, inset, W - 2 * inset, H - 2 * inset, CARD.round - inset);
/**
 * Two outlines in one path: with `evenodd` the area inside the inner one stays empty, and the card
 * shows through. `ring(0, 9, …)` colours the band from the edge to 9 pixels inside.
 */
const ring = (inset: number, thickness: number, fill: string, more = {}) =>
  path(rounded(inset) + rounded(inset + thickness), {
    fill,
    'fill-rule': 'evenodd',
    ...more,
  });

/** The plate is a wave of paper, with a line of the frame's colour along its top. */
function plate(tone: Tone, line: string): string {
  // The curve begins and ends at a height of 306 and rises to 288 in the middle, as its control
  // points are at 282. It runs from 8 to 252, one pixel under the ring on either side, so no gap
  // can show. `dy` moves all of it, which the shadow uses.
  const wave = (dy: number) =>
    `M${rim - 1},${PLATE + 14 + dy} C60,${PLATE - 10 + dy} 200,${PLATE - 10 + dy} ${W - rim + 1},${PLATE + 14 + dy}`;
  // Goes on from the right end of the wave, down and around the two lower corners, and closes the
  // shape. It too reaches one pixel under the ring.
  const foot = `V${H - 27} A18,18 0 0 1 ${W - 27},${H - rim + 1} H27 A18,18 0 0 1 ${rim - 1},${H - 27}Z`;
  // Painted from back to front: the shadow 4 pixels higher, the paper, then the dark line and the
  // narrower bright one on the same curve. In another order the wide line would hide the narrow
  // one.
  return (
    path(wave(-4), contour(palette.shadow, 8, { opacity: 0.3, filter: blur(3) })) +
    path(wave(0) + foot, { fill: downFrom(PLATE, H, '#ffffff', '#fffaff', tone.light) }) +
    path(wave(0), contour(tone.deep, 6)) +
    path(wave(0), contour(line, 3))
  );
}

/** The background for the number of her power, which must be easy to read in front of any picture. */
const powerPill = (trim: string) =>
  box(W / 2 - 76, PLATE - 29, 152, 37, 18, softShadow(0.4, 2.5)) +
  box(W / 2 - 76, PLATE - 32, 152, 37, 18, { fill: down('#8a63d8', '#5b3aa8'), stroke: trim, 'stroke-width': 3 });

interface Dress {
  /**
   * Colours the plate, the fine outlines and, except for N, the badge. It also colours the ring if
   * there is no `rim`.
   */
  readonly tone: Tone;
  /** The colours of the ring from left to right, when it has more than one. */
  readonly rim?: readonly string[];
  /** The thin line inside the ring. */
  readonly trim: string;
  /**
   * A function, so that the ornaments are made only when the frame is drawn.
   */
  readonly ornaments: () => string;
}

/**
 * Drawn 100 units high around its middle, so `size` is roughly the height in pixels. The gold
 * setting comes first, then the smaller stone, then a pale facet.
 */
const gem = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size / 100,
    0,
    path('M0,-50 L42,-14 L0,50 L-42,-14Z', { fill: gold.deep, ...edged(gold, 8) }),
    path('M0,-36 L30,-11 L0,36 L-30,-11Z', { fill: shaded(tone) }),
    path('M0,-36 L12,-11 L0,36 L-12,-11Z', { fill: '#fff', opacity: 0.45 }),
  );
/** Leaves of gold in a corner, drawn for the top left one. */
const scroll = (tone: Tone) => {
  // A style here, not the imported function `line`, which it hides within `scroll`. The disc takes
  // it over with another fill.
  const line = rimmed(tone, 2);
  return (
    path('M4,74 C-8,52 -6,18 14,4 C34,-8 62,-6 80,6 C60,4 44,8 36,18 C28,8 10,16 16,36 C8,44 4,58 4,74Z', line) +
    disc(15, 15, 7.5, { ...line, fill: glossy(tone) })
  );
};
/** A feathered wing that opens to the left of x, y. */
const wing = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size / 100,
    0,
    path(
      'M0,18 C-18,30 -40,28 -50,18 C-62,20 -76,12 -80,0 C-92,-2 -100,-16 -98,-28 C-70,-22 -52,-34 -30,-30 C-12,-27 -2,-8 0,18Z',
      { fill: down('#ffffff', tone.light, tone.main), ...edged(tone, 4) },
    ),
    line('M-80,0 C-62,4 -48,-2 -36,-8 M-50,18 C-38,16 -26,10 -18,2', tone.deep, 4),
  );
/**
 * Only `x` is free, since both lanterns hang at the same height. From the top of the cord to the
 * tassel it measures 140 units, about 48 pixels at this scale.
 */
const lantern = (x: number) =>
  at(
    x,
    116,
    0.34,
    0,
    path('M0,-74 V-40', { stroke: gold.deep, 'stroke-width': 5 }),
    oval(0, -6, 38, 32, { fill: down('#ff9d8a', rose.main, rose.deep), ...edged(rose, 5) }),
    line('M-14,-36 C-24,-16 -24,6 -14,24 M14,-36 C24,-16 24,6 14,24', gold.main, 4),
    box(-16, -44, 32, 10, 4, { fill: gold.main, ...edged(gold, 3) }),
    box(-16, 22, 32, 10, 4, { fill: gold.main, ...edged(gold, 3) }),
    line('M0,32 V66 M-8,32 V56 M8,32 V56', gold.deep, 4.5),
  );
/**
 * Like the gem it is 100 units high around its middle. `turn` tilts it, with opposite signs for a
 * pair that leans apart.
 */
const flame = (x: number, y: number, size: number, turn: number) =>
  at(
    x,
    y,
    size / 100,
    turn,
    path('M0,50 C-34,46 -40,14 -22,-8 C-20,6 -10,8 -8,0 C-12,-22 0,-40 10,-50 C8,-30 34,-14 32,14 C31,38 18,50 0,50Z', {
      fill: down(gold.light, gold.main, peach.deep),
      stroke: peach.line,
      'stroke-width': 5,
    }),
    path('M2,44 C-14,42 -14,22 0,6 C2,18 16,20 14,32 C13,40 8,44 2,44Z', { fill: '#fff8d8' }),
  );

/**
 * The height near which R and SR place their lower ornaments. `plate` has a `foot` of its own,
 * which is a piece of a path.
 */
const foot = H - 12;
/**
 * The ornaments may extend beyond the card only as far as `CARD.over` allows, because the picture
 * ends there.
 */
const dresses: Readonly<Record<Rarity, Dress>> = {
  N: { tone: pearl, trim: '#fff', ornaments: () => '' },
  R: {
    tone: mint,
    trim: '#fff',
    // Written for the left side only; `onBothSides` adds the mirrored one for a card of width `W`.
    ornaments: () => onBothSides(flower(14, foot - 4, 34, -12), W),
  },
  SR: {
    tone: sky,
    trim: '#fff',
    ornaments: () =>
      bow(W / 2, 4, 50, pink) + onBothSides(star(15, foot - 4, 32, { fill: gold.main, ...edged(gold, 8) }, -12), W),
  },
  SSR: {
    tone: lilac,
    trim: gold.main,
    // The gem reaches from 15 pixels above the card to 23 below its edge, well within the 30 that
    // are free at the top.
    ornaments: () => inCorners(scroll(gold), W, H) + gem(W / 2, 4, 38, pink),
  },
  UR: {
    tone: gold,
    trim: '#fff',
    ornaments: () =>
      inCorners(scroll({ ...rose, light: '#ffd9e4' }), W, H) +
      crown(W / 2, 0, 66) +
      star4(W / 2 - 50, 6, 20) +
      star4(W / 2 + 50, 6, 20),
  },
  TR: {
    tone: peach,
    rim: [gold.main, peach.deep, rose.main, peach.deep, gold.main],
    trim: gold.light,
    // The large flame comes after the two small ones, so that it stands in front of them. The pair
    // at 190 is halfway down the sides.
    ornaments: () =>
      inCorners(scroll(gold), W, H) +
      flame(W / 2 - 26, 6, 36, -16) +
      flame(W / 2 + 26, 6, 36, 16) +
      flame(W / 2, 0, 50, 0) +
      onBothSides(flame(4, 190, 30, -8), W),
  },
  SGR: {
    tone: rose,
    rim: [rose.deep, pink.main, '#ffd9e8', pink.main, rose.deep],
    trim: gold.main,
    // The heart must follow the bow, since it sits on its middle.
    ornaments: () =>
      inCorners(scroll(gold), W, H) +
      lantern(3) +
      lantern(W - 3) +
      bow(W / 2, 4, 70, rose) +
      heart(W / 2, 5, 18, { fill: gold.main, stroke: gold.line, 'stroke-width': 10 }),
  },
  TGR: {
    tone: { ...lilac, light: '#f1e6ff' },
    rim: ['#ff9ac6', '#ffd27a', '#a6ecc9', '#94c8ff', '#c5a4ff', '#ff9ac6'],
    trim: '#fff',
    // The crown covers the roots of the wings and so comes after them. The lowest gem spans 364 to
    // 390 and needs most of the 12 pixels below the card.
    ornaments: () =>
      inCorners(scroll(gold), W, H) +
      onBothSides(wing(W / 2 - 16, 10, 78, sky), W) +
      crown(W / 2, -2, 62) +
      onBothSides(gem(3, 186, 30, sky), W) +
      onBothSides(star4(4, 152, 16) + star4(4, 220, 16), W) +
      gem(W / 2, H - 3, 26, pink),
  },
};

/**
 * The colours and the badge are prepared at once, but the layers are put together only when `draw`
 * is called.
 */
function frame(rarity: Rarity): Picture {
  const { tone, rim: colors, trim, ornaments } = dresses[rarity];
  // Rarities with several colours have them side by side across the ring; the others are shaded in
  // their single tone.
  const body = colors ? across(...colors) : shaded(tone);
  // Longer names get smaller letters and start from a middle further right: N has size 46 at 29,
  // SR has 40 at 42 and SSR has 34 at 55.
  const size = 52 - rarity.length * 6;
  const badge = letters(rarity, 16 + rarity.length * 13, 50, size, rarity === 'N' ? sky : tone);
  return {
    path: cardFrame(rarity),
    width: W + 2 * over.x,
    height: H + over.top + over.bottom,
    // The shift by `over` brings ornaments with negative coordinates into the picture, which is
    // 288 by 422. The ring must follow the plate to hide its edges, the fine lines lie on the
    // ring, and ornaments and badge come last so that nothing covers them.
    draw: () =>
      moved(
        over.x,
        over.top,
        ring(0, rim, palette.shadow, { opacity: 0.45, filter: blur(3), transform: 'translate(0 3)' }),
        plate(tone, trim),
        powerPill(trim),
        ring(0, rim, body),
        ring(0, 2, tone.line, { opacity: 0.75 }),
        ring(rim - 2.5, 2.5, trim),
        ring(rim, 1, tone.line, { opacity: 0.5 }),
        ring(2, 2, '#fff', { opacity: 0.55 }),
        ornaments(),
        badge,
      ),
  };
}

/**
 * One picture for each entry of `dresses`, so a new rarity needs no change here.
 */
export const frames: readonly Picture[] = namesOf(dresses).map(frame);
