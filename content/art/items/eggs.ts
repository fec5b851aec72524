/** Painted eggs, drawn around 0, 0 in a box of 100. */
import type { Tone } from '../../kit/theme/color';
import { eyeLights, heart, shaded, star4 } from '../motifs';
import { at, box, clipped, disc, oval, path, round, times } from '../svg';
import type { Drawing } from './sticker';

/** The outline of an egg. */
export const SHELL = 'M0,-50 C23,-50 39,-15 39,10 C39,35 21,50 0,50 C-21,50 -39,35 -39,10 C-39,-15 -23,-50 0,-50Z';

/** An egg with two painted bands and, between them, a picture of what it hides. */
export function paintedEgg(shell: Tone, band: Tone, hidden: Drawing): string {
  const scallops = (y: number, height: number) =>
    box(-42, y, 84, height, 0, { fill: shaded(band) }) +
    times(7, (index) => oval(-36 + index * 12, y + height, 6, 4.5, { fill: band.deep })) +
    times(7, (index) => disc(-36 + index * 12, y + height / 2, 2, { fill: '#fff' }));
  return (
    clipped(
      path(SHELL),
      path(SHELL, { fill: round(['#ffffff', shell.light, shell.main, shell.deep], 0.36, 0.28, 0.85) }),
      scallops(-33, 9),
      scallops(29, 8),
      times(5, (index) => heart(-28 + index * 14, -42 + (index % 2) * 3, 6, { fill: '#fff', opacity: 0.8 })),
      path('M-44,30 Q0,62 44,30 V60 H-44Z', { fill: shell.line, opacity: 0.14 }),
    ) +
    at(0, 3, 0.42, 0, hidden()) +
    eyeLights(-17, -20, 20, 0.85) +
    star4(24, -14, 9)
  );
}
