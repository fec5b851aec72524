/** Where two opponents meet before a show: two halves in two colours, each with a spotlight and a place to stand. */
import { type Tone, tones } from '../../kit/theme/color';
import { dice, TURN } from '../../models/shape/numbers';
import { alongFront } from '../arranged';
import { heart, rich, softShadow, star, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { at, blur, box, contour, disc, down, each, line, onBothSides, oval, path, round, times } from '../svg';
import { curtain, joints, swag } from './furniture';
import { sparkles } from './nature';

/** Where the feet of the dolls are, from the middle of the picture. */
const PLACES = { aside: 110, below: 279 };

export interface BackstageLook {
  readonly mine: Tone;
  readonly hers: Tone;
  readonly cloth: Tone;
  /** What hangs in the air. */
  readonly motif?: 'heart' | 'star';
}

/** The line between the halves. */
const BORDER = `M${MIDDLE + 70},0 L${MIDDLE - 34},${H * 0.36} L${MIDDLE + 34},${H * 0.44} L${MIDDLE - 70},${H}`;

/** A round step of light. */
const podium = (x: number, y: number, tone: Tone) =>
  at(
    x,
    y,
    (PLACES.aside * 1.5) / 200,
    0,
    oval(0, 14, 116, 36, softShadow(0.28, 6, tone.line)),
    oval(0, 13, 100, 29, { fill: rich(tone) }),
    oval(0, 0, 100, 28, { fill: down('#fff', tone.light), stroke: '#fff', 'stroke-width': 3 }),
    oval(0, 0, 78, 21, contour(tone.main, 3, { 'stroke-dasharray': '3 9', 'stroke-linecap': 'round' })),
    alongFront(0, 14, 96, 26, 9, (x, y) => disc(x, y, 3.4, { fill: '#fffbe0' })),
  );

export function backstage({ mine, hers, cloth, motif = 'heart' }: BackstageLook): string {
  const roll = dice(29);
  const feet = H / 2 + PLACES.below;
  const drape = curtain(
    [
      [0, 190],
      [520, 96],
      [feet - 20, 122],
    ],
    6,
    cloth,
  );
  const beam = (x: number, lean: number) =>
    path(`M${x - 12},0 H${x + 12} L${x + lean + 130},${feet} H${x + lean - 130}Z`, {
      fill: down('#fffdf0/.75', '#fff8e4/.34', '#fff/.12'),
      filter: blur(6),
    });
  const floating = (i: number) => {
    const isMine = i % 2 === 0;
    const x = isMine ? roll() * (MIDDLE - 60) : MIDDLE + 60 + roll() * (MIDDLE - 60);
    const size = 18 + roll() * 40;
    const look = { fill: '#fff', opacity: 0.14 + roll() * 0.16 };
    const y = 120 + roll() * (feet - 260);
    return motif === 'heart' ? heart(x, y, size, look, roll() * 50 - 25) : star(x, y, size, look, roll() * 72);
  };
  const left = MIDDLE - PLACES.aside;
  const right = MIDDLE + PLACES.aside;
  return (
    backdrop(hers.deep, hers.main, hers.light) +
    path(`${BORDER} H0 V0Z`, { fill: down(mine.deep, mine.main, mine.light) }) +
    times(30, floating) +
    line(BORDER, '#fff', 26, { opacity: 0.35, filter: blur(8) }) +
    line(BORDER, '#fff', 9) +
    box(0, feet - 60, W, H - feet + 60, 0, { fill: down('#fff6fb/.95', `${cloth.light}/.95`, cloth.main) }) +
    box(0, feet - 64, W, 10, 0, { fill: '#fff' }) +
    joints(feet - 54, 9, { back: 92, front: 190 }, { 'stroke-width': 2.5, opacity: 0.55 }) +
    beam(MIDDLE - 250, 250 - PLACES.aside) +
    beam(MIDDLE + 250, PLACES.aside - 250) +
    each([left, right], (x) => oval(x, feet - 250, 170, 300, { fill: round(['#fff/.6', '#fff/0']), opacity: 0.9 })) +
    podium(left, feet, mine) +
    podium(right, feet, hers) +
    sparkles(12, 46, W, feet - 80) +
    onBothSides(drape, W) +
    swag(W, -6, 5, 54, cloth)
  );
}

/**
 * Only the two halves, for the moment in which both characters are shown large. The opponent's half is behind her; mine
 * is in front of her and behind me.
 */
export function versus(): { readonly back: string; readonly front: string } {
  const { pink: mine, lilac: hers } = tones;
  const low = H * 0.6;
  const high = H * 0.4;
  const slope = (low - high) / W;
  /** Rays around a point, each as long as its half allows. */
  const rays = (x: number, y: number, tone: Tone) =>
    times(20, (i) => {
      const to = (turn: number) => {
        const angle = (i / 20) * TURN + turn;
        const aside = Math.cos(angle);
        const below = Math.sin(angle);
        const border = (low - slope * x - y) / (below + slope * aside);
        const length = border > 0 ? Math.min(border, 1300) : 1300;
        return `${x + aside * length},${y + below * length}`;
      };
      return path(`M${x},${y} L${to(-0.08)} L${to(0.08)}Z`, { fill: tone.light, opacity: 0.3 });
    });
  const edge = `M0,${low} L${W},${high}`;
  const stars = (isLow: boolean) =>
    times(40, (i) => {
      const x = ((i * 97) % 100) * (W / 100);
      const y = ((i * 61) % 100) * (H / 100);
      return y > low - slope * x === isLow ? star4(x, y, 12 + (i % 5) * 6, '#fff', 0.7) : '';
    });
  return {
    back: backdrop(hers.deep, hers.main) + rays(W * 0.62, H * 0.28, hers) + stars(false),
    front:
      path(edge, { stroke: '#fff', 'stroke-width': 30, opacity: 0.4, filter: blur(9) }) +
      path(`${edge} V${H} H0Z`, { fill: rich(mine) }) +
      rays(W * 0.38, H * 0.74, mine) +
      path(edge, { stroke: '#fff', 'stroke-width': 12 }) +
      stars(true),
  };
}
