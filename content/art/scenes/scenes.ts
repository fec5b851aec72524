/** The painted backgrounds, as large as the largest screen (768 x 1252). A 576 x 1024 screen shows the middle. */

import { tones } from '../../kit/theme/color';
import { screen } from '../../kit/theme/metrics';
import { heart } from '../motifs';
import { blur, box, down, effect, group, oval, path, round } from '../svg';
import { curtain, lampMirror, rug, swag } from './furniture';
import { bush, castle, cloud, flowerBank, haze, lightSpots, sky, sparkles, sunGlow } from './nature';

const W = screen.maxWidth;
const H = screen.maxHeight;
const middle = W / 2;
const mirrored = (part: string) => `<g transform="translate(${W} 0) scale(-1 1)">${part}</g>`;

const wallpaper = (colours: string[]) =>
  box(0, 0, W, H, 0, { fill: down(...colours) }) +
  Array.from({ length: 13 }, (_, i) => box(i * 64, 0, 32, H, 0, { fill: '#fff', opacity: 0.16 })).join('') +
  Array.from({ length: 60 }, (_, i) =>
    heart((i % 6) * 128 + (Math.floor(i / 6) % 2 ? 112 : 48), 40 + Math.floor(i / 6) * 92, 17, {
      fill: '#fff',
      opacity: 0.4,
    }),
  ).join('');

export function bedroom(): string {
  const half = 176;
  const top = 176;
  const height = 730;
  const arch = `M${middle - half},${top + height} V${top + half} A${half},${half} 0 0 1 ${middle + half},${top + half} V${top + height}Z`;
  const clip = effect('window', (id) => `<clipPath id="${id}"><path d="${arch}"/></clipPath>`);
  const bars = path(`M${middle},${top} V${top + height} M${middle - half},${top + half + 10} H${middle + half}`, {
    stroke: '#fff',
    'stroke-width': 7,
    opacity: 0.7,
  });
  const cloth = { light: '#ded0ff', main: '#c8b4fb', deep: '#ae96ee', line: '#7a5cc8' };
  const drape = curtain(
    [
      [90, 196],
      [700, 178],
      [1000, 150],
      [H, 168],
    ],
    6,
    cloth,
  );
  return (
    wallpaper(['#f6dcf2', '#fbe2ee', '#ffeaea']) +
    group(
      { 'clip-path': clip },
      sky(W, H * 0.82),
      sunGlow(middle, 400, 300),
      castle(middle - 96, 810, 230, tones.lilac, 0.5),
      castle(middle + 112, 820, 190, tones.pink, 0.5),
      cloud(250, 350, 70),
      cloud(520, 300, 60),
      cloud(250, 850, 120),
      cloud(400, 880, 140),
      cloud(550, 850, 110),
      sparkles(7, 26, W, 600, 180),
      bars,
    ) +
    path(arch, { fill: 'none', stroke: '#fff', 'stroke-width': 18 }) +
    path(arch, { fill: 'none', stroke: tones.gold.main, 'stroke-width': 4 }) +
    box(0, 900, W, H - 900, 0, { fill: down('#eedcfb', '#dccbf7', '#cdbdf3') }) +
    box(0, 884, W, 20, 0, { fill: down('#ffffff', '#f3e6fd') }) +
    path(`M0,905 H${W}`, { stroke: '#c3a6e6', 'stroke-width': 2.5 }) +
    Array.from({ length: 15 }, (_, i) =>
      path(`M${middle + (i - 7) * 70},905 L${middle + (i - 7) * 150},${H}`, {
        stroke: '#fff',
        'stroke-width': 2.5,
        opacity: 0.45,
      }),
    ).join('') +
    [946, 1012, 1110]
      .map((y) => path(`M0,${y} H${W}`, { stroke: '#fff', 'stroke-width': 2.5, opacity: 0.45 }))
      .join('') +
    oval(middle, 980, 330, 110, { fill: round(['#fff/.7', '#fff/0']) }) +
    rug(middle, 980, 400) +
    group(
      { opacity: 0.28, filter: blur(9), transform: 'translate(12 8)' },
      path(`M0,90 H196 L150,1000 L168,${H} H0Z`, { fill: '#7a5cc8' }),
    ) +
    group(
      { opacity: 0.28, filter: blur(9), transform: `translate(${W - 12} 8) scale(-1 1)` },
      path(`M0,90 H196 L150,1000 L168,${H} H0Z`, { fill: '#7a5cc8' }),
    ) +
    drape +
    mirrored(drape) +
    box(0, 0, W, 104, 0, { fill: down('#fff2f8', '#ffe0ee') }) +
    box(0, 92, W, 14, 0, { fill: down('#fff', '#ffe3f1') }) +
    swag(W, 104, 4, 52, cloth)
  );
}

export function vanity(): string {
  const shelf = (y: number) =>
    box(0, y, W, 16, 4, { fill: down('#fff', '#ffe3f1') }) +
    box(0, y + 16, W, 8, 0, { fill: '#c99be0', opacity: 0.35 });
  return (
    wallpaper(['#cfe0ff', '#dcd6fd', '#f4d7f1', '#ffe0ea']) +
    lightSpots(11, 14, W, 700) +
    shelf(330) +
    shelf(600) +
    lampMirror(middle, 430, 268) +
    sparkles(5, 16, W, 700, 90) +
    haze(W, 700, 400, '#ffeaf6') +
    box(0, 820, W, H - 820, 0, { fill: down('#ffd9ea', '#f3c8ea') })
  );
}

export function garden(): string {
  const arc = (r: number, colour: string) =>
    path(`M${middle - r},700 A${r},${r} 0 0 1 ${middle + r},700`, {
      fill: 'none',
      stroke: colour,
      'stroke-width': 17,
      opacity: 0.42,
    });
  return (
    sky(W, H) +
    sunGlow(middle, 440, 430) +
    ['#ffb3cf', '#ffd9a8', '#fff3b0', '#c5f3d6', '#bfd9ff', '#d9c6ff']
      .map((colour, i) => arc(368 - i * 17, colour))
      .join('') +
    lightSpots(21, 12, W, 800) +
    cloud(120, 250, 110, 0.9) +
    cloud(668, 210, 90, 0.85) +
    cloud(700, 470, 80, 0.7) +
    cloud(60, 520, 80, 0.7) +
    castle(middle - 200, 860, 330, tones.lilac, 0.85) +
    castle(middle + 214, 850, 290, tones.pink, 0.85) +
    castle(middle, 830, 210, tones.sky, 0.5) +
    cloud(90, 850, 150, 0.95) +
    cloud(384, 852, 170, 0.95) +
    cloud(690, 850, 150, 0.95) +
    path(`M0,900 C140,840 260,860 384,880 C520,850 640,840 ${W},890 V${H} H0Z`, { fill: down('#c9f2cf', '#9fe0b8') }) +
    path(`M0,980 C200,920 560,920 ${W},990 V${H} H0Z`, { fill: down('#b3eac3', '#82d2a8') }) +
    path(
      `M${middle - 40},900 C${middle - 60},980 ${middle - 190},1080 ${middle - 230},${H} H${middle + 230} C${middle + 190},1080 ${middle + 60},980 ${middle + 40},900Z`,
      { fill: down('#fff3e4', '#ffe1d8') },
    ) +
    bush(70, 940, 120) +
    bush(700, 940, 120) +
    flowerBank(3, 0, 210, 1010, 58) +
    flowerBank(9, 560, W, 1010, 58) +
    sparkles(13, 46, W, 860, 60) +
    flowerBank(17, -10, 170, 1120, 92) +
    flowerBank(23, 610, W + 10, 1120, 92)
  );
}

/** Calm ground for full-screen panels. */
export const page = () =>
  sky(W, H) +
  lightSpots(31, 18, W, H) +
  cloud(90, 1130, 190, 0.7) +
  cloud(400, 1180, 230, 0.7) +
  cloud(720, 1120, 200, 0.7) +
  sparkles(41, 46, W, H);
