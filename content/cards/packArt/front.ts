/** Draws the foil of a card pack: its sky, the character, what flies around her, and the gloss over everything. */
import { around } from '../../art/arranged';
import { stuck } from '../../art/items/sticker';
import { STAR5, softShadow, star4 } from '../../art/motifs';
import { largeBustFile } from '../../art/portraits';
import { photo } from '../../art/services/pieces';
import {
  across,
  at,
  blur,
  box,
  clipped,
  disc,
  down,
  each,
  filled,
  group,
  inCorners,
  moved,
  path,
  ring,
  round,
  times,
} from '../../art/svg';
import { palette, tones } from '../../kit/theme/color';
import type { Drawing } from '../../models/file/pictures';
import type { PackLook } from './looks';

/** The front, in units of the picture; below it is a strip in the colour of the outline. */
export const FRONT = { width: 512, height: 740, line: 28 } as const;
/** The height of the pressed seams at the top and bottom, and of the strip that is torn off. */
export const SEAM = 54;
export const STRIP = 112;

const { width: W, height: H } = FRONT;
const MIDDLE = W / 2;
/** The middle of the light behind her head. */
const HALO = { y: 300, radius: 176 };

const rays = () => around(MIDDLE, HALO.y, 18, path('M0,0 L-61,-697 H61Z', { fill: '#fff', opacity: 0.16 }));

const halo = (line: string) =>
  disc(MIDDLE, HALO.y, HALO.radius + 60, { fill: round(['#fff/.95', '#fff/.5', '#fff/0']) }) +
  ring(MIDDLE, HALO.y, HALO.radius, '#fff', 12, { opacity: 0.9 }) +
  ring(MIDDLE, HALO.y, HALO.radius, line, 5) +
  ring(MIDDLE, HALO.y, HALO.radius - 16, tones.gold.main, 3, { 'stroke-dasharray': '2 12', 'stroke-linecap': 'round' });

/** Where the things fly: x, y, size and turn. */
const PLACES = [
  [70, 190, 88, -16],
  [446, 216, 92, 14],
  [62, 430, 78, 10],
  [452, 452, 80, -12],
  [104, 600, 92, -10],
  [410, 604, 92, 12],
] as const;

const GLINTS = [
  [120, 140, 44],
  [392, 134, 34],
  [40, 310, 30],
  [472, 330, 38],
  [150, 520, 26],
  [360, 540, 30],
] as const;

/** A golden frame with a flower of lines in each corner. */
function frame() {
  const left = 20;
  const top = STRIP + 12;
  const right = W - 20;
  const bottom = H - SEAM - 12;
  const line = { fill: 'none', stroke: tones.gold.main, 'stroke-linecap': 'round' };
  const corner = moved(
    left + 6,
    top + 6,
    path('M0,64 C2,30 30,2 64,0 M8,40 C26,36 36,26 40,8', { ...line, 'stroke-width': 5 }),
    disc(18, 18, 8, { fill: tones.gold.main, stroke: '#fff', 'stroke-width': 3 }),
  );
  return (
    box(left, top, right - left, bottom - top, 26, { ...line, 'stroke-width': 4, opacity: 0.9 }) +
    inCorners(corner, W, top + bottom)
  );
}

/** A seam is pressed into narrow folds. */
const folds = (y: number, light: string, dark: string) =>
  box(0, y, W, SEAM, 0, { fill: down(light, dark) }) +
  times(32, (i) => {
    const x = i * 16;
    return (
      box(x, y, 7, SEAM, 0, { fill: '#fff', opacity: 0.38 }) + box(x + 10, y, 4, SEAM, 0, { fill: dark, opacity: 0.6 })
    );
  });

/** The light on the foil: the cushion is bright on its left, dark at its edges, and crossed by two bands. */
const gloss = () =>
  filled(W, H, across(`${palette.shadow}/.42`, '#fff/0', '#fff/.3', '#fff/0', '#fff/0', `${palette.shadow}/.46`)) +
  group(
    { filter: blur(5) },
    path(`M${W * 0.5},0 L${W * 0.7},0 L${W * 0.1},${H} L${-W * 0.1},${H}Z`, { fill: '#fff', opacity: 0.16 }),
    path(`M${W * 0.78},0 L${W * 0.84},0 L${W * 0.24},${H} L${W * 0.18},${H}Z`, { fill: '#fff', opacity: 0.22 }),
  );

export function packFront({ tone, sky, character, things }: PackLook): Drawing {
  const { light, main, deep, line } = tones[tone];
  const scene = [
    filled(W, H, down(...sky)),
    rays(),
    times(26, (i) => star4((i * 197) % W, 120 + ((i * 331) % 560), 10 + ((i * 7) % 14), '#fff', 0.55)),
    halo(line),
    ...PLACES.slice(0, 4).map(([x, y, size, turn], i) => stuck(things[i % things.length]!, x, y, size, turn)),
    photo(largeBustFile(character), -46, H - SEAM - 566, 604, 604),
    box(0, H - 250, W, 250 - SEAM, 0, { fill: down(`${deep}/0`, `${deep}/.25`, `${line}/.85`) }),
    ...PLACES.slice(4).map(([x, y, size, turn], i) => stuck(things[(i + 2) % things.length]!, x, y, size, turn)),
  ];
  const body = [
    clipped(box(0, 0, W, H, 0), ...scene),
    frame(),
    // The strip that is torn off.
    box(0, SEAM, W, STRIP - SEAM, 0, { fill: down(deep, main, light) }),
    at(MIDDLE, (SEAM + STRIP) / 2, 0.42, 0, path(STAR5, { fill: '#fff', opacity: 0.95 })),
    each([-1, 1], (side) =>
      times(6, (i) => disc(MIDDLE + side * (46 + i * 34), (SEAM + STRIP) / 2, 5, { fill: '#fff', opacity: 0.85 })),
    ),
    path(`M0,${STRIP} H${W}`, { stroke: '#fff', 'stroke-width': 4, 'stroke-dasharray': '12 9', opacity: 0.9 }),
    folds(0, light, deep),
    folds(H - SEAM, light, deep),
    ...GLINTS.map(([x, y, size]) => star4(x, y, size, '#fff', 0.95)),
    gloss(),
    box(0, H, W, FRONT.line, 0, { fill: line }),
  ];
  return { width: W, height: H + FRONT.line, pixels: 512, body: body.join('') };
}

/** The pack as an icon, with a white edge and a shadow. */
export const smallPack = (look: PackLook, x: number, y: number, size: number, turn: number) =>
  at(
    x,
    y,
    size / H,
    turn,
    moved(
      -W / 2,
      -H / 2,
      box(6, 26, W, H, 20, softShadow(0.4, 16, palette.night)),
      box(-18, -18, W + 36, H + 36, 30, { fill: '#fff' }),
      clipped(box(0, 0, W, H, 16), packFront(look).body),
    ),
  );
