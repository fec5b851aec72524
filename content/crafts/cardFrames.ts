/** The frames of greeting cards, each with a wish. */
import { letters, words } from '../art/letters';
import { bow, edged, flower, heart, shaded, star, star4 } from '../art/motifs';
import { cloud } from '../art/scenes/nature';
import { at, blur, box, boxPath, contour, disc, down, each, oval, path } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { mix } from '../models/shape/numbers';

export const CARD = { width: 470, height: 600 } as const;
/** The distance of the picture behind the frame's hole from the card's edge. */
const EDGE = 36;
/**
 * The strip below the hole, where the wish stands. The hole therefore ends at 600 - 86 = 514.
 */
const FOOT = 86;

const { gold, lilac, mint, peach, pink, rose, sky } = tones;

/** Draws a motif around 0, 0 in a box of 100. */
type Motif = (index: number) => string;
const petals = [pink, lilac, gold, sky, rose];
/**
 * Each motif varies by the index of its place in `places()`, so reordering those places also
 * changes colours and forms. `satisfies` checks the functions yet keeps the exact keys, which
 * `CardFrame` needs to allow only existing motifs.
 */
const motifs = {
  hearts: (index) => {
    const tone = index % 2 ? rose : pink;
    return heart(0, 0, 84, { fill: shaded(tone), stroke: '#fff', 'stroke-width': 9 });
  },
  flowers: (index) => flower(0, 0, 100, index * 25, petals[index % petals.length]),
  stars: (index) => {
    const tone = index % 2 ? gold : sky;
    return star(0, 0, 92, { fill: shaded(tone), stroke: '#fff', 'stroke-width': 9 });
  },
  bows: (index) => bow(0, 0, 104, index % 2 ? rose : lilac),
  sweets: (index) => {
    // The remainder is 0 to 4, always a place in `petals`, so the assertion holds: index 7 gives
    // 2, gold.
    const tone = petals[index % petals.length]!;
    return (
      path('M-50,-22 L-22,0 L-50,22Z M50,-22 L22,0 L50,22Z', { fill: tone.main, stroke: '#fff', 'stroke-width': 6 }) +
      oval(0, 0, 31, 28, { fill: shaded(tone), stroke: '#fff', 'stroke-width': 7 }) +
      path('M-14,-18 Q-2,0 -14,18 M8,-20 Q20,0 8,20', contour('#fff', 7))
    );
  },
  // The corners have the indices 19 to 22, so the two on the left get stars and the two on the
  // right clouds.
  clouds: (index) => (index % 2 ? star4(0, 0, 70, '#fff6b8') : cloud(0, 0, 50, 1)),
  berries: () =>
    path('M0,44 C-24,34 -42,8 -39,-14 C-36,-32 -14,-34 0,-26 C14,-34 36,-32 39,-14 C42,8 24,34 0,44Z', {
      fill: down('#ff9aa8', '#ff5674', '#dc2c56'),
      stroke: '#fff',
      'stroke-width': 8,
    }) +
    each(
      [
        [-18, -4],
        [18, -4],
        [0, 6],
        [-9, 20],
        [10, 20],
      ],
      ([x, y]) => oval(x, y, 3, 4.5, { fill: '#ffe48a' }),
    ) +
    star(0, -26, 46, { fill: down('#a8ec84', '#48b46a') }),
  pearls: (index) =>
    disc(0, 0, index % 3 ? 26 : 40, { fill: down('#ffffff', '#fdeef8', '#e0ccf0') }) +
    oval(-9, -10, 8, 6, { fill: '#fff' }),
} satisfies Record<string, Motif>;

interface CardFrame {
  readonly wish: string;
  readonly tone: Tone;
  readonly motif: keyof typeof motifs;
  /**
   * Left out rather than set to false, which the type does not accept.
   */
  readonly isForAd?: true;
}
export const cardFrames: readonly CardFrame[] = [
  { wish: '天天开心', tone: pink, motif: 'hearts' },
  { wish: '谢谢你呀', tone: mint, motif: 'flowers' },
  { wish: '生日快乐', tone: sky, motif: 'stars', isForAd: true },
  { wish: '最好的朋友', tone: lilac, motif: 'bows' },
  { wish: '甜甜蜜蜜', tone: gold, motif: 'sweets', isForAd: true },
  { wish: '好梦晚安', tone: { light: '#c4ccff', main: '#8a94f0', deep: '#5c60cc', line: '#43409c' }, motif: 'clouds' },
  { wish: '想你啦', tone: peach, motif: 'berries', isForAd: true },
  { wish: '你最闪亮', tone: rose, motif: 'pearls' },
];

/** The places along the frame, from corner to corner. The corners are larger. */
function places(): [x: number, y: number, size: number][] {
  // These put the motifs near the middle of the band. At the bottom it spans 514 to 590, and its
  // middle, 552, is `bottom`.
  const left = 24;
  const right = CARD.width - 24;
  const top = 26;
  const bottom = CARD.height - 48;
  const along = (count: number, placeAt: (share: number) => readonly [number, number]) =>
    Array.from({ length: count }, (_, index): [number, number, number] => {
      // Leaves both ends free for the corner motifs: five places get the shares 1/6 to 5/6.
      const [x, y] = placeAt((index + 1) / (count + 1));
      // Both counts below are odd, so each row begins and ends with a larger motif.
      return [x, y, index % 2 ? 26 : 34];
    });
  // The corners come last so that they lie over their neighbours. No row runs along the bottom,
  // because the wish stands there.
  return [
    ...along(5, (share) => [mix(left, right, share), top - 2]),
    ...along(7, (share) => [left - 2, mix(top, bottom, share)]),
    ...along(7, (share) => [right + 2, mix(top, bottom, share)]),
    [left + 14, top + 14, 62],
    [right - 14, top + 14, 62],
    [left + 20, bottom, 66],
    [right - 20, bottom, 66],
  ];
}

/** A card with a hole, behind which the doll poses. */
function drawCard({ tone, motif }: CardFrame): string {
  const { width, height } = CARD;
  const draw: Motif = motifs[motif];
  const outer = boxPath(6, 6, width - 12, height - 16, 40);
  const hole = boxPath(EDGE, EDGE, width - 2 * EDGE, height - EDGE - FOOT, 30);
  // Both outlines go into one path, and this rule leaves the inner one empty. With the default
  // rule the hole would be filled, as both run the same way round.
  const ring = { 'fill-rule': 'evenodd' };
  return (
    path(outer + hole, { ...ring, fill: '#6d48a8', opacity: 0.3, filter: blur(6), transform: 'translate(0 6)' }) +
    path(outer + hole, { ...ring, fill: shaded(tone), stroke: '#fff', 'stroke-width': 6 }) +
    path(hole, { fill: 'none', ...edged(tone, 2.5), 'stroke-dasharray': '10 7', opacity: 0.7 }) +
    each(places(), ([x, y, size], index) => at(x, y, size / 100, 0, draw(index)))
  );
}
export function drawFrame(frame: CardFrame): string {
  const { wish, tone } = frame;
  // The strip's radius is half its height, which makes its ends round. The wish is painted after
  // it, and five characters, as in 最好的朋友, get the smaller size to fit.
  return (
    drawCard(frame) +
    box(92, CARD.height - 80, CARD.width - 184, 58, 29, { fill: '#fff', opacity: 0.5 }) +
    letters(wish, CARD.width / 2, CARD.height - 34, wish.length > 4 ? 44 : 50, tone)
  );
}
/** The same for the list, where the frame is so small that its wish has to fill the hole, in plain letters. */
export function drawListedFrame(frame: CardFrame): string {
  const { wish, tone } = frame;
  // At size 128 three characters take about 384 of the hole's 398, so longer wishes are split
  // before their last two: 最好的 and 朋友. Beyond five characters the first line would be too wide.
  const lines = wish.length > 3 ? [wish.slice(0, -2), wish.slice(-2)] : [wish];
  // Keeps the lines centred around 320: one line stands there, two stand at 250 and 390.
  const first = 390 - 70 * lines.length;
  const write = (line: string, index: number) =>
    words(line, CARD.width / 2, first + 140 * index, 128, tone.line, 'middle');
  return drawCard(frame) + each(lines, write);
}
