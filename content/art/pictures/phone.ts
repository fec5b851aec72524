/** The player's phone: its case, the clients' messages, the bubbles of chats, and a kind sign for "not yet". */
import { palette, type Tone, tones } from '../../kit/theme/color';
import { heart, pale, softShadow } from '../motifs';
import type { Picture } from '../picture';
import { seal } from '../seal';
import { blur, box, contour, down, mirrored, moved, path } from '../svg';

/** White glass in a pink case; code stretches it to the height of the screen. */
const phone: Picture = {
  path: 'res/ui/kit/phone.png',
  width: 240,
  height: 260,
  bleed: 14,
  grid: [98, 70, 60, 70],
  draw: () => {
    const { light, main, deep, line } = tones.pink;
    return moved(
      14,
      14,
      box(4, 10, 204, 222, 46, softShadow(0.42, 5)),
      box(1.5, 7, 209, 224, 46, { fill: deep, stroke: line, 'stroke-width': 3 }),
      box(1.5, 1.5, 209, 224, 46, { fill: down(light, main), stroke: line, 'stroke-width': 3 }),
      box(6, 6, 200, 214, 42, contour('#fff', 2.5, { opacity: 0.85 })),
      box(14, 14, 184, 198, 34, { fill: down('#fff6fc', '#f3edff'), stroke: deep, 'stroke-width': 2 }),
      box(82, 6, 48, 7, 3.5, { fill: deep, opacity: 0.7 }),
    );
  },
};

/** A message in the list. The one that is waiting glows. */
const message = (name: string, tone: Tone, paper: readonly string[], isLit = false): Picture => ({
  path: `res/ui/pnl_phone/${name}.png`,
  width: 120,
  height: 120,
  grid: [40, 40, 40, 40],
  draw: () =>
    box(5, 8, 110, 110, 28, { fill: isLit ? tone.main : palette.shadow, opacity: isLit ? 0.6 : 0.2, filter: blur(3) }) +
    box(5, 5, 110, 108, 28, { fill: down(...paper), stroke: tone.main, 'stroke-width': isLit ? 4 : 2.5 }) +
    box(9.5, 9.5, 101, 99, 24, contour('#fff', 2.5, { opacity: 0.9 })),
});

const bubble = (side: 'left' | 'right', tone: Tone, paper: readonly string[]): Picture => {
  const width = 100;
  const height = 76;
  const tail = 16;
  const shape = `M${tail + 24},3 H${width - 27} A24,24 0 0 1 ${width - 3},27 V${height - 29} A24,24 0 0 1 ${width - 27},${height - 5} H${tail + 24} A24,24 0 0 1 ${tail},${height - 29} V44 C${tail - 4},38 ${tail - 10},34 3,32 C${tail - 8},30 ${tail - 2},28 ${tail},25 A24,24 0 0 1 ${tail + 24},3Z`;
  const body =
    path(shape, { ...softShadow(0.22, 1.6), transform: 'translate(0 3)' }) +
    path(shape, { fill: down(...paper), stroke: tone.main, 'stroke-width': 2.5, 'stroke-linejoin': 'round' });
  const edge = tail + 26;
  return {
    path: `res/ui/kit/talk_${side}.png`,
    width,
    height,
    grid: side === 'left' ? [46, 30, 28, edge] : [46, edge, 28, 30],
    draw: () => (side === 'left' ? body : moved(width, 0, mirrored(body))),
  };
};

/** Paper around a small photo, which is placed behind it. */
const photoFrame = (name: string, tone: Tone, isLit: boolean): Picture => ({
  path: `res/ui/pnl_phone/${name}.png`,
  width: 126,
  height: 132,
  draw: () => {
    const paper =
      'M18,4 H108 A14,14 0 0 1 122,18 V112 A14,14 0 0 1 108,126 H18 A14,14 0 0 1 4,112 V18 A14,14 0 0 1 18,4Z';
    const hole = 'M24,18 A8,8 0 0 0 16,26 V104 A8,8 0 0 0 24,112 H102 A8,8 0 0 0 110,104 V26 A8,8 0 0 0 102,18Z';
    return (
      path(paper + hole, {
        fill: isLit ? pale(tone) : down('#fff', '#f8efff'),
        'fill-rule': 'evenodd',
        stroke: tone.deep,
        'stroke-width': isLit ? 4 : 2.5,
      }) + (isLit ? heart(108, 112, 34, { fill: tones.rose.main, stroke: '#fff', 'stroke-width': 10 }) : '')
    );
  },
});

/** The paper under a photo that flies into its frame. */
const photoPaper: Picture = {
  path: 'res/ui/pnl_phone/photo_paper.png',
  width: 269,
  height: 264,
  draw: () =>
    path('M12,2 H257 A10,10 0 0 1 267,12 V252 A10,10 0 0 1 257,262 H12 A10,10 0 0 1 2,252 V12 A10,10 0 0 1 12,2Z', {
      fill: '#fff',
      stroke: tones.lilac.deep,
      'stroke-width': 2,
    }),
};

export default [
  phone,
  message('art_01', tones.pink, ['#fff4fa', '#ffe0ef'], true),
  message('art_02', tones.lilac, ['#ffffff', '#f6f0ff']),
  bubble('left', tones.lilac, ['#ffffff', '#f7f2ff']),
  bubble('right', tones.pink, ['#ffe9f4', '#ffd3e8']),
  photoPaper,
  photoFrame('photo_on', tones.pink, true),
  photoFrame('photo_off', tones.lilac, false),
  seal('res/ui/pnl_phone/seal_served.png', '完成', tones.mint),
  seal('res/ui/pnl_phone/seal_again.png', '再试试', tones.sky),
] satisfies Picture[];
