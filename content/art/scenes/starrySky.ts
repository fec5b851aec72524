/** The home of the star signs: a deep violet night with a wheel of stars, over clouds with a round floor. */
import { tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';
import { pale, star, star4 } from '../motifs';
import { backdrop, MIDDLE, W } from '../picture';
import { blur, disc, each, group, line, oval, ring, round, times } from '../svg';
import { sparkles, starDust } from './nature';
import { cloudBank } from './showcase';

const WHEEL = { y: 430, radius: 300, color: '#ffe9b8' };

/** Twelve stars on a double ring, joined by the lines of a star chart. */
function wheel(): string {
  const places = Array.from({ length: 12 }, (_, i) => {
    const angle = ((i + 0.5) / 12) * TURN;
    return [MIDDLE + WHEEL.radius * Math.sin(angle), WHEEL.y - WHEEL.radius * Math.cos(angle)] as const;
  });
  const chart = [0, 5, 10, 3, 8, 1, 6, 11, 4, 9, 2, 7, 0].map((i) => places[i]).join(' L');
  return (
    ring(MIDDLE, WHEEL.y, WHEEL.radius + 34, WHEEL.color, 3, { opacity: 0.45 }) +
    ring(MIDDLE, WHEEL.y, WHEEL.radius - 34, WHEEL.color, 3, { opacity: 0.45 }) +
    ring(MIDDLE, WHEEL.y, WHEEL.radius + 48, WHEEL.color, 6, { opacity: 0.3, 'stroke-dasharray': '2 22' }) +
    line(`M${chart}`, '#fff', 1.5, { opacity: 0.16 }) +
    each(
      places,
      ([x, y]) =>
        disc(x, y, 34, { fill: round(['#fff3c9/.6', '#fff3c9/0']) }) + star(x, y, 34, { fill: pale(tones.gold) }),
    )
  );
}

export function starrySky(): string {
  return (
    backdrop('#3d2f92', '#5a45b8', '#8562d8', '#bd83e6', '#f0a9dc', '#ffd0dc') +
    group(
      { filter: blur(46), opacity: 0.55 },
      oval(MIDDLE - 190, 250, 260, 90, { fill: '#ff9fdc', transform: `rotate(-28 ${MIDDLE - 190} 250)` }),
      oval(MIDDLE + 210, 520, 280, 90, { fill: '#7fd0ff', transform: `rotate(-28 ${MIDDLE + 210} 520)` }),
    ) +
    starDust(12, 150, W, 760) +
    sparkles(17, 46, W, 700, 26) +
    disc(MIDDLE, WHEEL.y, 420, { fill: round(['#ffe3f6/.5', '#d9b8ff/.22', '#d9b8ff/0']) }) +
    wheel() +
    times(3, (i) => {
      const x = W * (0.2 + 0.28 * i);
      const y = 90 + 46 * ((i * 2) % 3);
      return line(`M${x},${y} L${x + 96},${y - 44}`, '#fff', 3, { opacity: 0.5 }) + star4(x, y, 26);
    }) +
    cloudBank(4, 800, 80, '#e6d2ff', '#e79fd8') +
    cloudBank(9, 900, 110, '#f6e6ff', '#f0b0de') +
    cloudBank(13, 1020, 140, '#ffffff', '#e6bdf2')
  );
}
