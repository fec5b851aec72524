/** The wall of the deer's eggs: the glade at night, the magic circle, its gems, and the eggs as pictures. */
import { tones } from '../../kit/theme/color';
import { screen } from '../../kit/theme/metrics';
import { GEM_EGGS, type GemEgg, gemEgg, roundGem } from '../items/gemEggs';
import { stickerFilter } from '../items/sticker';
import { flower, heart, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { bush, dice, flowerBank, lightSpots, sparkles, sunGlow } from '../scenes/nature';
import { at, blur, box, down, group, oval, path, round, times } from '../svg';

const { gold, lilac, pink } = tones;
const W = screen.maxWidth;
const H = screen.maxHeight;
const CIRCLE = 380;
const eggs = Object.keys(GEM_EGGS) as GemEgg[];

const tree = (x: number, size: number, turn: number) =>
  at(
    x,
    H - 330,
    size,
    turn,
    path('M-34,340 C-22,180 -30,60 -18,-120 H18 C30,60 22,180 34,340Z', { fill: down('#a88be0', '#8a6fca') }),
    bush(0, -190, 230, ['#b7a4f2', '#8fa5ea']),
    bush(-90, -90, 150, ['#c7b2f5', '#9eb0ee']),
    bush(96, -100, 160, ['#c7b2f5', '#9eb0ee']),
  );
function glade(): string {
  const roll = dice(9);
  return (
    box(0, 0, W, H, 0, { fill: down('#4a4cae', '#6f67d0', '#a58be4', '#e3b6ea') }) +
    times(70, () => oval(roll() * W, roll() * 640, 1 + roll() * 2.6, 1 + roll() * 2.6, { fill: '#fff' })) +
    sunGlow(W / 2, 360, 420) +
    group({ opacity: 0.75, filter: blur(1.5) }, tree(60, 0.9, -3), tree(W - 60, 0.95, 3)) +
    lightSpots(19, 26, W, H) +
    path(`M0,${H - 420} Q${W / 2},${H - 500} ${W},${H - 420} V${H} H0Z`, {
      fill: down('#a6c9f0', '#bfa9ee', '#e7bfe9'),
    }) +
    flowerBank(17, -10, 170, H - 22, 84) +
    flowerBank(23, W - 170, W + 10, H - 22, 84) +
    sparkles(27, 50, W, H - 200, 40)
  );
}

const circle = () => {
  const middle = CIRCLE / 2;
  const ring = (radius: number, width: number, colour: string, dash?: string) =>
    oval(0, 0, radius, radius, { fill: 'none', stroke: colour, 'stroke-width': width, 'stroke-dasharray': dash });
  return at(
    middle,
    middle,
    1,
    0,
    oval(0, 0, 184, 184, { fill: round(['#fff6d8/.9', '#ffe9f6/.5', '#d9c6ff/.35']) }),
    ring(182, 5, '#fff'),
    ring(172, 2.5, gold.main),
    ring(128, 3, '#fff', '3 9'),
    ring(104, 2.5, gold.main),
    path(
      `${times(8, (i) => {
        const angle = ((i * 3) / 8) * 2 * Math.PI;
        return `${i ? 'L' : 'M'}${170 * Math.sin(angle)},${-170 * Math.cos(angle)}`;
      })}Z`,
      { fill: 'none', stroke: '#fff', 'stroke-width': 2.5, opacity: 0.8 },
    ),
    times(12, (i) => {
      const angle = (i / 12) * 2 * Math.PI;
      const [x, y] = [150 * Math.sin(angle), -150 * Math.cos(angle)];
      if (i % 3 === 0) return flower(x, y, 26, i * 30);
      return i % 3 === 1 ? star(x, y, 17, { fill: gold.main }, i * 30) : heart(x, y, 15, { fill: pink.main }, i * 30);
    }),
  );
};

const SOCKET = 88;
const socket = () =>
  oval(44, 44, 40, 40, { fill: round(['#5b4bb0', '#7a66cf']), stroke: gold.main, 'stroke-width': 6 }) +
  oval(44, 44, 43, 43, { fill: 'none', stroke: '#fff', 'stroke-width': 2 }) +
  star4(44, 44, 34, '#fff', 0.35);

const bubble = () =>
  box(4, 4, 212, 54, 24, { fill: down('#fff', '#f6ecff'), stroke: lilac.main, 'stroke-width': 3 }) +
  path('M96,56 L110,74 L124,56Z', { fill: '#f6ecff', stroke: lilac.main, 'stroke-width': 3 }) +
  box(92, 50, 36, 8, 0, { fill: '#f7eeff' });

export default [
  { path: 'res/ui/pnl_pet/glade.jpg', width: W, height: H, isSoft: true, draw: glade },
  { path: 'res/ui/pnl_pet/circle.png', width: CIRCLE, height: CIRCLE, draw: circle },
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
      draw: () => at(240, 280, 4.9, 0, group({ filter: stickerFilter() }, gemEgg(egg))),
    }),
  ),
] satisfies Picture[];
