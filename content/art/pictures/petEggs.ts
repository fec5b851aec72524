/** The wall of the deer's eggs: the clearing at night, the magic circle, its gems, and the eggs as pictures. */
import { tones } from '../../kit/theme/color';
import { namesOf } from '../../pipeline/namesOf';
import { alongFront, inCircle } from '../arranged';
import { GEM_EGGS, gemEgg, roundGem } from '../items/gemEggs';
import { stuck } from '../items/sticker';
import { flower, heart, rimmed, softShadow, star, star4 } from '../motifs';
import { backdrop, FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { eightPointed } from '../polygons';
import { bush, castle, flowerBank, sparkles, starDust, sunGlow } from '../scenes/nature';
import { at, box, disc, down, each, group, line, moved, onBothSides, oval, path, ring, round, times } from '../svg';

const { gold, lilac, pink } = tones;
const CIRCLE = 380;
const eggs = namesOf(GEM_EGGS);

/** A tree at the edge of the clearing. Lanterns like stars hang from its crown. */
const tree = () =>
  moved(
    40,
    0,
    path('M-70,950 C-34,880 -30,740 -34,560 L-26,340 H30 L34,560 C34,740 44,880 84,950Z', {
      fill: down('#a597e8', '#b9a6ee', '#c7b4f2'),
    }),
    line('M-10,930 C0,820 -4,640 -2,430', '#dccffb', 9, { opacity: 0.7 }),
    bush(6, 950, 120, ['#a9e6d6', '#9bd6df']),
    bush(-60, 150, 340, ['#7f86dc', '#7573cf']),
    bush(60, 210, 250, ['#9aa6ee', '#8387dd']),
    bush(-50, 320, 230, ['#b4c0f7', '#9aa0ea']),
    each(
      [
        [66, 330, 120],
        [140, 268, 70],
        [8, 400, 90],
      ],
      ([lampX, y, length]) =>
        line(`M${lampX},${y} v${length}`, '#fff', 2, { opacity: 0.7 }) +
        disc(lampX, y + length + 14, 34, { fill: round(['#fff3b8/.8', '#fff3b8/0']) }) +
        star(lampX, y + length + 14, 34, { fill: gold.light, stroke: '#fff', 'stroke-width': 3 }),
    ),
  );
/** A hill; the middle of its edge is at this height. */
const hill = (y: number, rise: number, ...colors: string[]) =>
  path(`M0,${y + rise} Q${MIDDLE},${y - rise} ${W},${y + rise} V${H} H0Z`, { fill: down(...colors) });
const mushroom = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size / 100,
    0,
    path('M-16,0 Q-12,-30 -14,-46 H14 Q12,-30 16,0 Q0,8 -16,0Z', { fill: down('#fff', '#e7d8fb') }),
    path('M-50,-40 C-48,-92 48,-92 50,-40 Q0,-22 -50,-40Z', rimmed(pink, 3)),
    each(
      [
        [-24, -56, 8],
        [4, -68, 10],
        [28, -52, 7],
      ],
      ([cx, cy, r]) => disc(cx, cy, r, { fill: '#fff' }),
    ),
  );
/** A moonlit clearing. The eggs lie on its meadow, and the magic circle hangs in front of the moon. */
function glade(): string {
  return (
    backdrop('#4f52b8', '#7b74da', '#b79bee', '#f3c6ea') +
    starDust(9, 60, W, 560) +
    sunGlow(MIDDLE, 370, 470) +
    disc(MIDDLE, 370, 212, { fill: round(['#fffdf0', '#fff3cf', '#ffe6c9']), opacity: 0.55 }) +
    castle(MIDDLE + 190, 690, 190, lilac, 0.6) +
    group(
      { opacity: 0.8 },
      times(9, (index) => bush(index * 96, 690 - (index % 3) * 22, 120, ['#a9a6ee', '#b9b4f4'])),
    ) +
    hill(664, 26, '#b5d7f6', '#a9c3f2', '#b3b3ee') +
    hill(786, 34, '#b2ecdd', '#a3dbe6', '#a9c3ee', '#b9b0ec') +
    path(
      `M${MIDDLE - 16},754 C${MIDDLE - 80},880 ${MIDDLE + 70},960 ${MIDDLE - 110},${H} H${MIDDLE + 130} C${MIDDLE + 190},960 ${MIDDLE - 10},880 ${MIDDLE + 14},754Z`,
      { fill: down('#fff6e4', '#ffe9f3'), opacity: 0.6 },
    ) +
    onBothSides(tree(), W) +
    mushroom(150, 1010, 92) +
    mushroom(106, 1034, 60) +
    mushroom(W - 132, 906, 76) +
    flowerBank(17, -10, 190, 1132, 70) +
    flowerBank(23, W - 190, W + 10, 1132, 70) +
    flowerBank(31, -10, W + 10, H - 10, 84) +
    sparkles(27, 36, W, H - 200, 40)
  );
}

/** A wreath of leaves and flowers, in which an egg lies. */
const nest = () =>
  oval(120, 62, 104, 26, softShadow(0.25, 5)) +
  oval(120, 46, 102, 32, { fill: down('#fff3d6', '#f3cf9b'), stroke: '#c98f5c', 'stroke-width': 3 }) +
  oval(120, 38, 82, 19, { fill: down('#d9a56f', '#f0c992') }) +
  alongFront(120, 44, 98, 26, 13, (x, y, index) =>
    at(
      x,
      y,
      1,
      60 - index * 10,
      oval(0, 0, 9, 20, { fill: down('#a9ecc0', '#62c795'), stroke: '#3c9f78', 'stroke-width': 1.5 }),
    ),
  ) +
  alongFront(120, 46, 98, 28, 7, (x, y, index) => flower(x, y, 30, index * 25, [pink, gold, lilac][index % 3]));

const circle = () => {
  const middle = CIRCLE / 2;
  return moved(
    middle,
    middle,
    disc(0, 0, 184, { fill: round(['#fff6d8/.9', '#ffe9f6/.5', '#d9c6ff/.35']) }),
    ring(0, 0, 182, '#fff', 5),
    ring(0, 0, 172, gold.main, 2.5),
    ring(0, 0, 128, '#fff', 3, { 'stroke-dasharray': '3 9' }),
    ring(0, 0, 104, gold.main, 2.5),
    line(eightPointed(170), '#fff', 2.5, { opacity: 0.8 }),
    inCircle(12, (i) => {
      if (i % 3 === 0) return flower(0, -150, 26);
      return i % 3 === 1 ? star(0, -150, 17, { fill: gold.main }) : heart(0, -150, 15, { fill: pink.main });
    }),
  );
};

const SOCKET = 88;
const socket = () =>
  disc(44, 44, 40, { fill: round(['#5b4bb0', '#7a66cf']), stroke: gold.main, 'stroke-width': 6 }) +
  ring(44, 44, 43, '#fff', 2) +
  star4(44, 44, 34, '#fff', 0.35);

const bubble = () =>
  box(4, 4, 212, 54, 24, { fill: down('#fff', '#f6ecff'), stroke: lilac.main, 'stroke-width': 3 }) +
  path('M96,56 L110,74 L124,56Z', { fill: '#f6ecff', stroke: lilac.main, 'stroke-width': 3 }) +
  box(92, 50, 36, 8, 0, { fill: '#f7eeff' });

export default [
  { path: 'res/ui/pnl_pet/glade.jpg', ...FULL_SCREEN, isSoft: true, draw: glade },
  { path: 'res/ui/pnl_pet/circle.png', width: CIRCLE, height: CIRCLE, draw: circle },
  { path: 'res/ui/pnl_pet/nest.png', width: 240, height: 96, draw: nest },
  { path: 'res/ui/pnl_pet/socket.png', width: SOCKET, height: SOCKET, draw: socket },
  { path: 'res/ui/pnl_pet/bubble.png', width: 220, height: 78, draw: bubble },
  ...eggs.map(
    (egg): Picture => ({
      path: `res/ui/pnl_pet/gem_${egg}.png`,
      width: 72,
      height: 72,
      draw: () => at(36, 36, 0.72, 0, roundGem(egg)),
    }),
  ),
  ...eggs.map(
    (egg): Picture => ({
      path: `res/texture/color_eggs/egg_${egg}.png`,
      width: 480,
      height: 560,
      draw: () => stuck(() => gemEgg(egg), 240, 274, 460),
    }),
  ),
] satisfies Picture[];
