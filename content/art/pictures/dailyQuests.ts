/** The balcony of the daily quests, where two girls wear the suits that can be won. */
import { tones } from '../../kit/theme/color';
import { bow, heart, rich, softShadow } from '../motifs';
import { backdrop, FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { cloud, flowerBank, sparkles, sunGlow } from '../scenes/nature';
import { cloudBank } from '../scenes/showcase';
import { box, down, each, line, moved, onBothSides, oval, path, round, times } from '../svg';

/** The floor of the balcony. */
const FLOOR = 540;
const { gold, lilac, pink } = tones;

/** The right curtain, drawn from the middle. */
const curtain = () =>
  path(`M400,0 H150 Q190,210 316,318 Q300,430 318,${FLOOR} q14,16 28,2 q14,16 28,0 q14,14 28,-4Z`, {
    fill: down('#ffc2dc', '#f795c2', '#e989c9'),
    stroke: '#fff',
    'stroke-width': 5,
  }) +
  each(
    [
      [212, 326],
      [270, 344],
      [330, 362],
    ],
    ([top, waist]) => line(`M${top},0 Q${top + 30},200 ${waist},312`, '#fff', 7, { 'stroke-opacity': 0.3 }),
  ) +
  bow(336, 322, 74, gold);

/** A cushion of light on which a girl stands. */
const stand = (x: number) =>
  oval(x, FLOOR - 26, 118, 30, softShadow(0.35, 5, lilac.deep)) +
  box(x - 112, FLOOR - 48, 224, 24, 12, { fill: lilac.main }) +
  oval(x, FLOOR - 28, 112, 21, { fill: rich(lilac) }) +
  oval(x, FLOOR - 48, 112, 21, { fill: down('#fff', lilac.light), stroke: '#fff', 'stroke-width': 3 });

const balcony = () =>
  backdrop('#93a6f5', '#bfb2fb', '#f3c0ea', '#ffdfe0') +
  sunGlow(MIDDLE, 330, 330) +
  cloud(MIDDLE - 190, 150, 74) +
  cloud(MIDDLE + 170, 110, 86) +
  cloudBank(8, 460, 70, '#ffffff', '#ffdcec') +
  sparkles(17, 34, W, 430, 20) +
  box(0, FLOOR - 36, W, H, 0, { fill: down('#ffe9f6', '#f3d4f4', '#d5c0f6') }) +
  times(9, (index) => heart(index * 96, FLOOR + 150, 34, { fill: '#fff', opacity: 0.5 })) +
  moved(MIDDLE, 0, onBothSides(curtain())) +
  times(13, (index) => {
    const x = MIDDLE - 390 + index * 65;
    return path(`M${x},0 q32,66 65,0Z`, { fill: rich(pink), stroke: '#fff', 'stroke-width': 3 });
  }) +
  oval(MIDDLE, FLOOR + 20, 330, 50, { fill: round(['#fff/.9', '#fff/0']) }) +
  stand(MIDDLE - 168) +
  stand(MIDDLE + 168) +
  flowerBank(41, -20, W + 20, H - 8, 74);

export default [{ path: 'res/ui/daily_quest/balcony.jpg', ...FULL_SCREEN, draw: balcony }] satisfies Picture[];
