/** Signs of rank and certificates of the fairy school. */
import { type Honour, toneOf } from '../../classroom/honours';
import { tones } from '../../kit/theme/color';
import { letters } from '../letters';
import { bow, crown, flower, heart, rimmed, star, star4 } from '../motifs';
import { at, box, contour, down, path, times } from '../svg';

const { gold, rose } = tones;

/** A white shield around 0, 0 in a box of 100, with a star or red bars. The highest rank has a crown. */
export function rankSign({ bars, level, tone }: Honour): string {
  const { light, deep } = tones[tone];
  const outline = 'M-34,-40 H34 Q40,-40 40,-33 V22 Q40,34 0,50 Q-40,34 -40,22 V-33 Q-40,-40 -34,-40Z';
  const step = 21;
  const first = -((bars - 1) * step) / 2 + (level === 4 ? 5 : 0);
  return (
    path(outline, { fill: down('#ffffff', '#fffafd', light), stroke: deep, 'stroke-width': 7 }) +
    (bars === 0
      ? star(0, 2, 60, rimmed(gold, 5))
      : times(bars, (bar) => box(-25, first + bar * step - 7, 50, 14, 5, rimmed(rose, 2.5)))) +
    (level === 4 ? crown(0, -42, 44) : '')
  );
}

export const CERTIFICATE = { width: 300, height: 214 };
/** A certificate in its frame, drawn from its top left corner. */
export function certificate(honour: Honour): string {
  const { width, height } = CERTIFICATE;
  const tone = toneOf(honour);
  const corner = (x: number) => flower(x, 34, 44, x + 34, { ...tone, light: '#fff' });
  return (
    box(4, 4, width - 8, height - 8, 18, rimmed(gold, 3)) +
    box(15, 15, width - 30, height - 30, 10, { fill: down('#ffffff', '#fffaf0', '#fff0dc') }) +
    box(22, 22, width - 44, height - 44, 7, contour(tone.main, 2.5, { 'stroke-dasharray': '9 6' })) +
    heart(150, 112, 150, { fill: tone.light, opacity: 0.35 }) +
    letters('奖状', 150, 66, 34, rose) +
    letters(honour.title, 150, 128, honour.title.length > 3 ? 46 : 54, tone) +
    times(3, (line) =>
      box(70 + line * 10, 148 + line * 11, 110 - line * 16, 4, 2, { fill: tone.main, opacity: 0.45 }),
    ) +
    at(238, 162, 0.62, 8, rankSign(honour)) +
    bow(52, 172, 52, tone, -12) +
    corner(34) +
    corner(width - 34) +
    star4(96, 52, 16, gold.main) +
    star4(206, 50, 20, gold.main)
  );
}
