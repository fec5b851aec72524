/** The trial of the right part: a badge for each title, and the cards of the fortune teller. */
import { type Tone, tones } from '../../kit/theme/color';
import { badgePicture, keyCards, keyPicture, STARTS, startPicture, titles } from '../../trial/cards';
import { inCircle } from '../arranged';
import { emoji } from '../items/emoji';
import { type Drawing, sticker, stuck } from '../items/sticker';
import { edged, rimmed, shaded, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { box, disc, down, each, moved, ring, round, times } from '../svg';
import { speechBubble } from './stories';

const BADGE = 130;
const { gold } = tones;
const STARS = 5;

/** A medal with its sign, and below it a star for every three levels. */
function badge({ light, main, deep, line }: Tone, sign: Drawing, count: number): string {
  const middle = BADGE / 2;
  const lit = shaded(gold);
  return (
    disc(middle, middle - 4, 59, { fill: lit, ...edged(gold, 3) }) +
    disc(middle, middle - 4, 49, { fill: down(light, main, deep), stroke: '#fff', 'stroke-width': 3 }) +
    stuck(sign, middle, middle - 10, 66) +
    times(count, (index) =>
      star(middle + (index - (count - 1) / 2) * 21, BADGE - 17, 26, { fill: lit, stroke: line, 'stroke-width': 2.5 }),
    )
  );
}

const CARD = { width: 220, height: 310 };
/** A wish card: the sign in its light, with stars all around. */
function wishCard({ light, main, deep, line }: Tone, sign: Drawing): string {
  const { width, height } = CARD;
  const x = width / 2;
  const y = height / 2;
  return (
    box(3, 3, width - 6, height - 6, 24, rimmed(gold, 3)) +
    box(14, 14, width - 28, height - 28, 16, { fill: down(deep, main, light), stroke: '#fff', 'stroke-width': 3 }) +
    disc(x, y, 88, { fill: round(['#ffffff/.95', '#ffffff/.5', '#ffffff/0']) }) +
    ring(x, y, 76, '#fff', 2.5) +
    moved(
      x,
      y,
      inCircle(12, (index) => star4(0, -89, index % 3 ? 12 : 24)),
    ) +
    stuck(sign, x, y, 116) +
    each(
      [48, height - 48],
      (level) =>
        star(x, level, 34, { fill: gold.light, stroke: line, 'stroke-width': 2.5 }) +
        star4(x - 48, level, 20) +
        star4(x + 48, level, 20),
    )
  );
}
const card = (path: string, tone: Tone, sign: string): Picture => ({
  path,
  ...CARD,
  draw: () => wishCard(tone, emoji(sign)),
});

const thing = (name: string, sign: string, size: number) =>
  sticker(`res/ui/pnl_select_part_game/${name}.png`, emoji(sign), size);

export default [
  speechBubble('res/ui/pnl_select_part_game/bubble.png'),
  thing('ball', 'crystal-ball', 170),
  thing('up', 'glowing-star', 110),
  thing('down', 'mending-heart', 110),
  thing('prize', 'wrapped-gift', 140),
  ...titles.map(
    ({ sign, tone }, level): Picture => ({
      path: badgePicture(level),
      width: BADGE,
      height: BADGE,
      draw: () => badge(tones[tone], emoji(sign), Math.min(STARS, 1 + Math.floor(level / 3))),
    }),
  ),
  ...STARTS.map((level, index) => {
    const { tone, sign } = titles[level]!;
    return card(startPicture(index), tones[tone], sign);
  }),
  ...keyCards.map(({ tone, sign }, index) => card(keyPicture(index + 1), tones[tone], sign)),
] satisfies Picture[];
