/** A little imp's wings. */
import { contour, down, path } from '../../../art/svg';
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { beating, bothWings, sail, wingBones } from '../../sewing/wings';

/**
 * Hangs one sail on each side and paints it as a scalloped skin with ribs and a small claw. There
 * is a single swatch, so nothing needs joining before bothWings.
 */
const cloth = new Swatches({ wing: [512, 512] });

export default {
  bones: wingBones,
  animator: beating(1.6, 10),
  shapes: () => ({ sheer: bothWings(sail({ width: 0.36, height: 0.36, bottom: 0.98, picture: cloth.on('wing') })) }),
  // Later paths cover earlier ones, so skin, ribs and claw must stay in this order. The ribs fan
  // out from 190,44 and stop just inside the scallop points: 282,362 against 282,366. Move both
  // together.
  picture: ({ deep, main, accent }) =>
    cloth.drawLayer(
      {
        wing:
          path(
            'M6,330 C60,250 120,150 190,40 C300,60 420,130 500,260 C450,250 410,270 392,320 C350,290 300,310 282,366 C240,336 190,350 168,404 C120,370 60,370 6,400Z',
            {
              fill: down('#6a4aa6', deep, main),
              stroke: '#4a3180',
              'stroke-width': 10,
              'stroke-linejoin': 'round',
            },
          ) +
          path(
            'M190,44 C210,180 250,300 282,362 M190,44 C280,160 360,260 392,316 M190,44 C180,200 170,320 168,400',
            contour('#4a3180', 9),
          ) +
          path('M190,40 C180,24 186,10 200,4 C204,20 202,32 196,44Z', {
            fill: accent,
            stroke: '#4a3180',
            'stroke-width': 5,
          }),
      },
      512,
    ),
} satisfies Design;
