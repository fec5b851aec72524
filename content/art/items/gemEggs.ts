/**
 * The deer's four eggs. Each hides a gem of its colour, and breaks open along a zigzag. Around 0, 0 in a box of 100.
 */
import { type ToneName, tones } from '../../kit/theme/color';
import { eyeLights, flower, heart, shaded, star, star4 } from '../motifs';
import { facet, octagon } from '../polygons';
import { at, clipped, line, oval, path, round, times } from '../svg';
import { SHELL } from './eggs';

/** The colours of the eggs, by their names in pictures and clips. */
export const GEM_EGGS = { red: 'rose', blue: 'sky', green: 'mint', gold: 'gold' } as const satisfies Record<
  string,
  ToneName
>;
export type GemEgg = keyof typeof GEM_EGGS;

const CRACK = 'M-44,4 L-30,-6 L-18,6 L-6,-7 L6,6 L18,-7 L30,5 L44,-5';

/** The whole painted shell. */
function shell(egg: GemEgg): string {
  const tone = tones[GEM_EGGS[egg]];
  const band = (y: number, height: number) =>
    path(`M-46,${y} Q0,${y + 16} 46,${y} V${y + height} Q0,${y + height + 16} -46,${y + height}Z`, {
      fill: shaded(tone),
      stroke: '#fff',
      'stroke-width': 1.5,
    });
  return (
    clipped(
      path(SHELL),
      path(SHELL, { fill: round(['#ffffff', '#fffaf2', tone.light, tone.main], 0.38, 0.3, 0.85) }),
      band(12, 11),
      band(-34, 7),
      times(5, (i) => heart(-28 + i * 14, 25 + 6 * (1 - ((i - 2) / 2) ** 2), 8, { fill: '#fff' })),
      times(4, (i) => star(-21 + i * 14, -12 + (i % 2) * 7, 8, { fill: tone.main })),
    ) +
    line(SHELL, tone.line, 2) +
    eyeLights(-17, -22, 20, 0.85)
  );
}
const half = (egg: GemEgg, isTop: boolean) =>
  clipped(path(`${CRACK} V${isTop ? -60 : 60} H-44Z`), shell(egg)) +
  clipped(path(SHELL), line(CRACK, '#fff', 1.5, { opacity: 0.8 }));

export const eggTop = (egg: GemEgg) => half(egg, true);
export const eggBottom = (egg: GemEgg) => half(egg, false);
/** What is visible in an open egg: a nest of light and flowers. */
export const eggInside = (egg: GemEgg) =>
  oval(0, 0, 36, 13, { fill: round(['#fffbe0', tones[GEM_EGGS[egg]].light, tones[GEM_EGGS[egg]].main]) }) +
  flower(-16, -3, 22, 10) +
  flower(15, -2, 20, 40, tones.pink) +
  flower(0, 2, 22, 0, tones.lilac);
export const gemEgg = (egg: GemEgg) => shell(egg) + star4(26, -16, 11);

/** A round gem with facets. */
export function roundGem(egg: GemEgg): string {
  const tone = tones[GEM_EGGS[egg]];
  return (
    path(octagon(44), { fill: shaded(tone), stroke: '#fff', 'stroke-width': 5, 'stroke-linejoin': 'round' }) +
    times(8, (i) =>
      path(facet(i, 44, 25), { fill: i < 2 || i > 6 ? '#fff' : tone.line, opacity: i % 2 ? 0.12 : 0.28 }),
    ) +
    path(octagon(25), { fill: tone.light, opacity: 0.75 }) +
    at(-9, -10, 1, -35, oval(0, 0, 9, 5, { fill: '#fff' }))
  );
}
