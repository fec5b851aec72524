/** The background of the stage on which the doll shows an outfit: evening sky over a sea of clouds. */

import { tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { backdrop, H, MIDDLE, W } from '../picture';
import { blur, box, disc, downFrom, group, oval, round, times } from '../svg';
import { castle, sparkles } from './nature';

/** A bank of clouds from edge to edge, lit by the sun behind it. */
export function cloudBank(seed: number, y: number, size: number, top: string, foot: string): string {
  const roll = dice(seed);
  const fill = downFrom(y - size, y + size * 1.3, top, foot);
  const count = Math.ceil((W / size) * 1.5) + 2;
  return (
    times(count, (i) => {
      const radius = size * (0.55 + roll() * 0.5);
      return oval((i - 0.5) * (size / 1.5), y + (roll() - 0.5) * size * 0.5, radius, radius * 0.9, { fill });
    }) + box(0, y + size * 0.2, W, H - y, 0, { fill })
  );
}

export function showcase(): string {
  const roll = dice(41);
  return (
    backdrop('#a99bf0', '#c9a9f0', '#f0b6e0', '#ffc6cf', '#ffdcc0', '#ffeccc') +
    disc(MIDDLE, 560, 560, { fill: round(['#fffbe8', '#fff0cf/.85', '#ffdcc4/.4', '#ffd0d8/0']) }) +
    times(26, () => {
      const radius = 8 + roll() * 30;
      const fill = roll() > 0.5 ? '#fff6dc' : '#ffe3f0';
      return disc(roll() * W, 60 + roll() * 760, radius, { fill, opacity: 0.12 + roll() * 0.2 });
    }) +
    group(
      { filter: blur(1.2), opacity: 0.75 },
      castle(W - 150, 748, 190, tones.pink),
      castle(96, 760, 120, tones.lilac),
    ) +
    cloudBank(5, 770, 84, '#fff7ee', '#ffd6e0') +
    cloudBank(9, 860, 110, '#ffffff', '#ffcfe0') +
    cloudBank(14, 980, 140, '#ffffff', '#f7c6e4') +
    sparkles(29, 36, W, 700, 20)
  );
}
