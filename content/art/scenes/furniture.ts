/** Cloth, mirrors and lamps of the rooms. */
import { type Tone, tones } from '../../kit/theme/color';
import { mix, smooth } from '../../models/shape/numbers';
import { alongCord, around, cord, onOval } from '../arranged';
import { pale, shaded, softShadow } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import {
  type Attributes,
  across,
  at,
  box,
  contour,
  disc,
  down,
  each,
  line,
  oval,
  path,
  ring,
  round,
  times,
} from '../svg';

const CLOTHS: readonly Tone[] = [tones.pink, tones.sky, tones.gold, tones.mint, tones.lilac, tones.peach, tones.rose];
/** The colours of goods on shelves, in turn. */
export const toneAt = (index: number) => CLOTHS[index % CLOTHS.length]!;

type Profile = [y: number, width: number][];

function widthAt(profile: Profile, y: number): number {
  const next = Math.max(
    1,
    profile.findIndex(([py]) => py >= y),
  );
  const [y0, w0] = profile[next - 1]!;
  const [y1, w1] = profile[next]!;
  return mix(w0, w1, smooth(y0, y1, y));
}

/** How far the hem of each fold swings out. */
const SWING = 22;

/**
 * A hanging curtain in folds, drawn for the left side; mirror it for the right. At its end it has a hem and a shadow.
 */
export function curtain(profile: Profile, folds: number, tone: Tone): string {
  const top = profile[0]![0];
  const bottom = profile.at(-1)![0];
  const steps = Array.from({ length: 33 }, (_, i) => top + ((bottom - top) * i) / 32);
  const endOf = (share: number, y: number) => widthAt(profile, y) * share + Math.sin(y / 90 + share * 9) * 2.5;
  const edge = (share: number) => steps.map((y) => `${endOf(share, y).toFixed(1)},${y.toFixed(0)}`);
  /** The bottom end of a fold. */
  const swing = (i: number) => {
    const left = endOf(i / folds, bottom);
    const right = endOf((i + 1) / folds, bottom);
    return `${left},${bottom} Q${(left + right) / 2},${bottom + SWING} ${right},${bottom}`;
  };
  const strips = times(folds, (i) =>
    path(
      `M${edge(i / folds).join(' L')} L${swing(i)} L${edge((i + 1) / folds)
        .reverse()
        .join(' L')}Z`,
      { fill: across(tone.deep, tone.main, tone.light, tone.main), stroke: tone.deep, 'stroke-width': 0.8 },
    ),
  );
  const white = contour('#fff', 7, { opacity: 0.85 });
  const width = endOf(1, bottom);
  const shadow = oval(width / 2, bottom + SWING / 2, width / 2 + 12, 12, softShadow(0.35, 6, tone.deep));
  return (
    shadow +
    strips +
    path(`M${edge(1).join(' L')}`, white) +
    path(
      times(folds, (i) => `M${swing(i)}`),
      white,
    )
  );
}

/** Cloth in straight folds from the top edge down to this height, behind a swag. */
export const pleats = (width: number, height: number, { light, main, deep }: Tone): string =>
  times(24, (i) => box((i * width) / 24, 0, width / 24 + 0.5, height, 0, { fill: across(main, light, main, deep) }));

/** The stripes of a wallpaper, from the top edge down to this height. Each is half as wide as a `step`. */
export const stripes = (step: number, height: number, paint: Attributes, width: number = W) =>
  times(Math.ceil(width / step), (i) => box(i * step, 0, step / 2, height, 0, paint));

const RAINBOW: readonly Tone[] = [tones.pink, tones.gold, tones.mint, tones.sky, tones.lilac];
/** The colours of flags and other bright things in a row, in turn. */
export const rainbowTone = (index: number) => RAINBOW[index % RAINBOW.length]!;
/** Pennants on a string from one point to another. */
export const pennants = (x0: number, y0: number, x1: number, y1: number, count: number, sag = 28) =>
  line(cord([x0, y0], [x1, y1], sag), '#fff', 4) +
  alongCord([x0, y0], [x1, y1], sag, count, (x, y, i) => {
    const tone = rainbowTone(i);
    return path(`M${x - 17},${y - 2} H${x + 17} L${x},${y + 34}Z`, {
      fill: pale(tone),
      stroke: '#fff',
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    });
  });

/** The gathered cloth above a window. */
export function swag(width: number, y: number, drops: number, depth: number, tone: Tone): string {
  const w = width / drops;
  const one = (i: number) => {
    const x = i * w;
    return (
      path(`M${x},${y} H${x + w} V${y + 34} Q${x + w / 2},${y + depth * 2} ${x},${y + 34}Z`, { fill: shaded(tone) }) +
      each([0.3, 0.55, 0.8], (t) =>
        line(`M${x},${y + 34 * t} Q${x + w / 2},${y + depth * 2 * t} ${x + w},${y + 34 * t}`, tone.deep, 2, {
          opacity: 0.45,
        }),
      ) +
      line(`M${x},${y + 34} Q${x + w / 2},${y + depth * 2} ${x + w},${y + 34}`, '#fff', 8) +
      line(`M${x},${y + 40} Q${x + w / 2},${y + depth * 2 + 7} ${x + w},${y + 40}`, tones.gold.main, 3)
    );
  };
  return times(drops, one);
}

/** A round lamp with its glow. */
export const lamp = (x: number, y: number, size: number) =>
  disc(x, y, size * 2.6, { fill: round(['#fff6c8/.95', '#ffe79a/0']) }) +
  disc(x, y, size, {
    fill: round(['#ffffff', '#fffbe0', '#ffdf7e']),
    stroke: tones.gold.deep,
    'stroke-width': 1.5,
  });

/** A round mirror with lamps, which looks like a halo behind the doll's head. */
export function lampMirror(x: number, y: number, r: number): string {
  return (
    disc(x, y + 10, r + 44, softShadow(0.25, 12, '#8a62c9')) +
    disc(x, y, r + 42, { fill: down('#ffe3f0', tones.pink.light, '#ffa9cd') }) +
    ring(x, y, r + 42, '#fff', 5) +
    disc(x, y, r, { fill: down('#dbe8ff', '#efe2ff', '#ffe6f3'), stroke: tones.gold.main, 'stroke-width': 6 }) +
    path(
      `M${x - r * 0.72},${y + r * 0.1} L${x + r * 0.05},${y - r * 0.78} L${x + r * 0.3},${y - r * 0.7} L${x - r * 0.6},${y + r * 0.36}Z`,
      { fill: '#fff', opacity: 0.32 },
    ) +
    path(
      `M${x - r * 0.5},${y + r * 0.52} L${x + r * 0.46},${y - r * 0.6} L${x + r * 0.54},${y - r * 0.52} L${x - r * 0.43},${y + r * 0.6}Z`,
      { fill: '#fff', opacity: 0.25 },
    ) +
    around(x, y, 18, lamp(0, -r - 20, 12.5))
  );
}

/** The joints between the boards of a floor, which run from its top edge `y` towards the viewer. */
export const joints = (y: number, count: number, apart: { back: number; front: number }, look: Attributes) =>
  times(count, (i) => {
    const place = i - (count - 1) / 2;
    return path(`M${MIDDLE + place * apart.back},${y} L${MIDDLE + place * apart.front},${H}`, {
      stroke: '#fff',
      ...look,
    });
  });

export const rug = (x: number, y: number, width: number) =>
  at(
    x,
    y,
    width / 400,
    0,
    oval(0, 8, 204, 60, softShadow(0.22, 6, '#8a62c9')),
    onOval(0, 0, 196, 55, 40, (x, y) => oval(x, y, 14, 6, { fill: '#fff' })),
    oval(0, 0, 192, 53, { fill: down('#ffd3e6', '#ffb9d8') }),
    oval(0, 0, 166, 44, contour('#fff', 4, { 'stroke-dasharray': '12 8' })),
    oval(0, 0, 128, 33, { fill: down('#ffe6f1', '#ffd0e4') }),
  );
