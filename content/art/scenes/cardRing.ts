/** The place of a card fight: evening above and morning below, with a ring of stars for each of the two cards. */

import { palette, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { onOval } from '../arranged';
import { heart, star } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { blur, box, disc, down, group, path, ring, round, times } from '../svg';
import { cloud, sparkles, starDust } from './nature';
import { cloudBank } from './showcase';

/** How far above and below the middle the cards are. */
export const CARD_WAY = 232;

/** A ring of light with twelve stars or hearts on it. */
function cardPlace(y: number, isMine: boolean): string {
  const sign = isMine ? heart : star;
  return (
    disc(MIDDLE, y, 250, { fill: round(['#fff/.55', '#fff/.22', '#fff/0']) }) +
    ring(MIDDLE, y, 206, '#fff', 4, { opacity: 0.55 }) +
    ring(MIDDLE, y, 186, '#fff', 2, { opacity: 0.5 }) +
    ring(MIDDLE, y, 220, '#fff', 7, { opacity: 0.4, 'stroke-dasharray': '2 20' }) +
    onOval(MIDDLE, y, 196, 196, 12, (signX, signY, index) =>
      sign(signX, signY, index % 3 ? 15 : 26, { fill: '#fff', opacity: 0.85 }),
    )
  );
}

/** Soft bands of light across the sky. */
const bands = () =>
  group(
    { filter: blur(38), opacity: 0.5, transform: `rotate(-24 ${MIDDLE} ${H / 2})` },
    box(-200, 120, W + 400, 90, 45, { fill: '#8fd4ff' }),
    box(-200, 400, W + 400, 70, 35, { fill: '#ffc1ec' }),
    box(-200, 720, W + 400, 90, 45, { fill: '#fff0b8' }),
    box(-200, 1010, W + 400, 80, 40, { fill: '#ff9fcb' }),
  );

export function cardRing(): string {
  return (
    backdrop('#6f7fe6', '#8f8cf0', '#b79af2', '#e3a6ea', '#ffb4d6', '#ffc9cf') +
    bands() +
    group(
      { opacity: 0.2, transform: `translate(${MIDDLE} ${H / 2})` },
      times(16, (index) =>
        path('M0,0 L-46,-900 L46,-900Z', { fill: down('#fff', '#fff/.2'), transform: `rotate(${index * 22.5 + 8})` }),
      ),
    ) +
    starDust(23, 70, W, 560) +
    cloud(90, 500, 74, 0.5) +
    cloud(690, 760, 84, 0.55) +
    cardPlace(H / 2 - CARD_WAY, false) +
    cardPlace(H / 2 + CARD_WAY, true) +
    sparkles(31, 34, W, H - 200, 40) +
    cloudBank(6, H - 74, 84, '#fff3fa', '#f3c0e6') +
    cloudBank(15, H - 16, 76, '#ffffff', '#ffd9ee')
  );
}

/** The player's half of the meeting: a wide stripe of morning with a bright edge, below a slanted line. */
export const MEETING = { width: W, height: 760, rise: 150 };
export function morningHalf(): string {
  const { width, height, rise } = MEETING;
  const edge = `M0,${rise + 20} L${width},20`;
  const roll = dice(8);
  return (
    path(edge, { stroke: palette.shadow, 'stroke-width': 26, opacity: 0.3, filter: blur(8) }) +
    path(`${edge} V${height} H0Z`, { fill: down('#ffe0ef', '#ffb4d8', '#ff93c4') }) +
    times(26, () => {
      const x = roll() * width;
      const y = rise + 60 + roll() * (height - rise - 80);
      return heart(x, y, 14 + roll() * 34, { fill: '#fff', opacity: 0.18 + roll() * 0.3 }, (roll() - 0.5) * 50);
    }) +
    path(edge, { stroke: '#fff', 'stroke-width': 14 }) +
    path(`M0,${rise + 31} L${width},31`, { stroke: tones.gold.main, 'stroke-width': 5 })
  );
}
