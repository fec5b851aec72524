/** The tailor's workroom: cloth and thread on both sides, and a calm wall behind the stand. */
import { type Tone, tones } from '../../kit/theme/color';
import { staggered } from '../arranged';
import { emoji } from '../items/emoji';
import { edged, heart } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import { across, at, box, disc, down, filled, line, mirrored, moved, oval, round, times } from '../svg';
import { joints, rug, stripes, swag, toneAt } from './furniture';

const FLOOR = 900;
const { gold, pink } = tones;

/** A bale of cloth, seen from its end. */
const bale = (x: number, y: number, tone: Tone) =>
  disc(x, y, 25, {
    fill: round([tone.light, tone.main, tone.deep], 0.4, 0.35, 0.75),
    ...edged(tone, 1.5),
  }) + line(`M${x},${y} m-4,0 a4,4 0 0 1 8,0 a8,8 0 0 1 -16,0 a12,12 0 0 1 24,0`, '#fff', 3, { opacity: 0.6 });
const spool = (x: number, y: number, tone: Tone) =>
  box(x - 15, y - 46, 30, 8, 4, { fill: gold.light, ...edged(gold, 1.2) }) +
  box(x - 11, y - 39, 22, 32, 5, { fill: across(tone.deep, tone.light, tone.main, tone.deep) }) +
  times(4, (i) => box(x - 11, y - 34 + i * 7, 22, 1.6, 0, { fill: '#fff', opacity: 0.4 })) +
  box(x - 15, y - 8, 30, 8, 4, { fill: gold.light, ...edged(gold, 1.2) });

const SHELF = { width: 200, gap: 132, top: 250 };
const thing = (name: string, x: number, y: number, size: number) => at(x, y - size / 2, size / 100, 0, emoji(name)());

/** Drawn for the left side. */
function shelves(first: number, things: readonly string[]): string {
  const boards = times(5, (row) => {
    const y = SHELF.top + (row + 1) * SHELF.gap;
    const standing =
      row % 2
        ? times(3, (i) => spool(38 + i * 44, y, toneAt(first + row + i))) + thing(things[(row - 1) / 2]!, 172, y, 56)
        : times(3, (i) => bale(40 + i * 56, y - 26, toneAt(first + row * 2 + i))) +
          times(2, (i) => bale(68 + i * 56, y - 72, toneAt(first + row + i + 4)));
    return (
      standing +
      box(-20, y, SHELF.width + 26, 14, 7, { fill: down('#ffffff', '#f1ddf6'), stroke: '#d9b6e6', 'stroke-width': 1.5 })
    );
  });
  return (
    box(-20, SHELF.top - 30, SHELF.width + 20, FLOOR - SHELF.top + 30, 26, { fill: '#fff', opacity: 0.42 }) + boards
  );
}

export function tailorRoom(): string {
  return (
    filled(W, FLOOR + 10, down('#dccbfb', '#f0d6f7', '#ffe3ee', '#fff0ea')) +
    stripes(48, FLOOR, { fill: '#fff', opacity: 0.22 }) +
    staggered(36, 250, 96, 92, 8, 7, (x, y) => heart(x, y, 11, { fill: '#fff', opacity: 0.75 })) +
    oval(MIDDLE, 560, 330, 420, { fill: round(['#fff/.85', '#fff/.5', '#fff/0']) }) +
    box(0, FLOOR, W, H - FLOOR, 0, { fill: down('#f3c9dd', '#e7b6e0', '#cfa6ea') }) +
    joints(FLOOR, 9, { back: 90, front: 190 }, { 'stroke-width': 3, opacity: 0.3 }) +
    box(0, FLOOR - 16, W, 18, 0, { fill: down('#ffffff', '#f0dcf6') }) +
    rug(MIDDLE, 985, 430) +
    shelves(0, ['thread', 'ribbon']) +
    moved(W, 0, mirrored(shelves(3, ['yarn', 'sewing-needle']))) +
    swag(W, 0, 8, 70, pink)
  );
}
