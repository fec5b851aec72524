/** The princess: her foot, her toenails and the hem of her skirt. */
import type { Drawing } from '../art/items/sticker';
import { rimmed, star4 } from '../art/motifs';
import { at, blur, disc, down, each, group, line, moved, oval, path, times } from '../art/svg';
import type { Tone } from '../kit/theme/color';
import { mix } from '../models/shape/numbers';
import { skinTones } from '../people/colors';
import { outline, within } from './outline';

export type Skin = keyof typeof skinTones;
/**
 * The straight step from -116,66 to -70,128 is where the toes join. The outline in `foot` repeats
 * this shape by hand but leaves that step and the top open, so a change here must be made there
 * too.
 */
const LEG =
  'M64,-344 C68,-250 92,-170 88,-104 C84,-62 28,-18 -14,16 C-44,40 -84,56 -116,66 L-70,128 C-36,130 -4,116 26,90 ' +
  'C54,66 84,48 122,46 C162,44 184,24 182,-4 C180,-34 154,-62 152,-104 C150,-172 176,-250 180,-344Z';

/** From the big toe to the little one, which is the nearest: root, tip and width. */
const TOES = [
  [-112, 80, -180, 96, 40],
  [-100, 92, -168, 107, 28],
  [-90, 100, -150, 114, 26],
  [-78, 106, -130, 120, 25],
  [-64, 110, -108, 124, 24],
] as const;

/**
 * Three strokes on nearly the same way, widest first, so that the dark one stays visible as an
 * edge. The big toe, 40 wide, gets 45, 40 and 16, with the light one raised by 8 at the root.
 */
const toe = (skin: Tone, [rootX, rootY, tipX, tipY, width]: (typeof TOES)[number]) => {
  const way = `M${rootX},${rootY} L${tipX},${tipY}`;
  const light = `M${rootX},${rootY - width * 0.2} L${tipX + 4},${tipY - width * 0.22}`;
  return line(way, skin.line, width + 5) + line(way, skin.main, width) + line(light, skin.light, width * 0.4);
};

/**
 * The toes come first so that the leg covers their roots. Princesses without a `skin` in their
 * looks pass undefined here and get 'fair'.
 */
export function foot(skin: Skin = 'fair'): string {
  const tone = skinTones[skin];
  return (
    each(TOES, (place) => toe(tone, place)) +
    path(LEG, { fill: down(tone.light, tone.main, tone.main) }) +
    within(
      LEG,
      group(
        { filter: blur(7) },
        path('M180,-344 C176,-250 150,-172 152,-104 C154,-62 180,-34 182,-4 L210,0 V-344Z', { fill: tone.deep }),
        path('M26,100 C54,70 84,56 122,54 C162,52 184,30 182,-4 L200,60 L20,130Z', { fill: tone.deep }),
      ),
      line('M104,-70 C112,-58 124,-58 130,-68', tone.deep, 4),
    ) +
    outline(
      'M64,-344 C68,-250 92,-170 88,-104 C84,-62 28,-18 -14,16 C-44,40 -84,56 -112,62 M-76,126 C-36,130 -4,116 26,90 ' +
        'C54,66 84,48 122,46 C162,44 184,24 182,-4 C180,-34 154,-62 152,-104 C150,-172 176,-250 180,-344',
      tone,
    )
  );
}

/** Varnish in the princess's colour; the big nail shows her motif. */
export const nails = (tone: Tone, motif: Drawing) =>
  each(TOES, ([, , x, y, width], index) => {
    // The nail is drawn for the big toe, whose width of 40 gives 1; the little toe gets 24 / 40 =
    // 0.6.
    const size = width / 40;
    return at(
      x - 2,
      y - width * 0.1,
      size,
      8,
      path('M-17,-2 C-17,-13 -6,-16 6,-14 C13,-12 13,4 6,7 C-6,10 -17,9 -17,-2Z', rimmed(tone, 2.6)),
      index === 0 ? at(-4, -4, 0.17, 0, motif()) : oval(-7, -7, 4, 2.6, { fill: '#fff', opacity: 0.9 }),
    );
  });

/** The hem of the princess's skirt. Its top edge stays behind the curtain. */
export function hem(tone: Tone, accent: Tone, motif: Drawing): string {
  const half = 256;
  const top = -294;
  const folds = 9;
  const width = (2 * half) / folds;
  // Each fold is a relative curve that ends at the height where it began, so nine of them lead
  // from -256 to 256. The control point at 34 makes a fold sag by 17.
  const edge = (y: number) => `M${-half},${y} ${times(folds, () => `q${width / 2},34 ${width},0 `)}`;
  const cloth = `${edge(0)} L${half * 0.62},${top} H${-half * 0.62}Z`;
  const frill = `${edge(24)} L${half - 8},-30 H${8 - half}Z`;
  // Dividing by `beads - 1` below puts the first of the 27 beads at -246 and the last at 246.
  const beads = folds * 3;
  // Frill and beads lie under the cloth. They still show, because the cloth reaches down to 17 at
  // most, while the beads begin at 22.
  return moved(
    62,
    -176,
    path(frill, { fill: '#fff', stroke: tone.line, 'stroke-width': 3 }),
    times(beads, (index) => disc(mix(10 - half, half - 10, index / (beads - 1)), 26, 4, { fill: accent.light })),
    path(cloth, { fill: down(tone.deep, tone.main, tone.main, tone.light) }),
    within(
      cloth,
      times(folds + 1, (index) => {
        // One more pleat than folds, as both ends count. The factor 0.62 narrows the pleats just
        // as the cloth narrows towards its top.
        const x = index * width - half;
        return path(`M${x - 9},30 L${x * 0.62},${top} L${x + 13},30Z`, { fill: tone.deep, opacity: 0.55 });
      }),
      line(edge(-34), accent.line, 13),
      line(edge(-34), accent.main, 8),
      times(folds, (index) => at(width * (index + 0.5) - half, (index % 2) * 8 - 66, 0.5, index * 20 - 80, motif())),
      times(12, (index) => star4(30 - half + index * 43, -130 - (index % 3) * 40, 20, '#fff', 0.8)),
    ),
    outline(edge(0), tone),
  );
}
