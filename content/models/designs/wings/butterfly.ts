/** A butterfly's wings with a dark rim and bright spots. */
import type { Triple } from '../../../../src/tables/types';
import { contour, disc, down, each, path } from '../../../art/svg';
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { beating, bothWings, sail, wingBones } from '../../sewing/wings';
import { Shape } from '../../shape/Shape';

/**
 * Builds butterfly wings from two flat sails a side and paints their outlines, veins and spots.
 * The wing's form comes from the picture: the sails are plain panels, and `UPPER` and `LOWER` draw
 * the wings on them. `picture` fills the two swatches that the sails refer to by name.
 */
const cloth = new Swatches({ upper: [512, 512], lower: [512, 512] });
/**
 * Both outlines start and end at x = 6, the root: low in the picture for the upper wing, high for
 * the lower one.
 */
const UPPER = 'M6,470 C40,330 90,150 230,60 C330,4 470,6 494,70 C514,140 450,250 390,330 C330,420 150,480 6,496Z';
const LOWER =
  'M6,20 C130,10 330,40 400,110 C450,170 420,250 350,262 C330,330 300,420 240,470 C200,500 176,470 178,410 C120,360 40,200 6,60Z';

export default {
  bones: wingBones,
  animator: beating(2.8, 12),
  // The lower sail's 0.74 + 0.34 = 1.08 reaches past the upper one's bottom at 1.02, so the two
  // roots come together in the shared strip.
  shapes: () => ({
    sheer: bothWings(
      Shape.join(
        sail({ width: 0.4, height: 0.42, bottom: 1.02, picture: cloth.on('upper') }),
        sail({ width: 0.3, height: 0.34, bottom: 0.74, lean: 0.7, picture: cloth.on('lower') }),
      ),
    ),
  }),
  picture: ({ deep, main, light, accent }) => {
    const rim = '#4a3a7c';
    // The outline is filled in the rim's colour and a smaller pane is laid over it, so the dark
    // border is what the pane leaves uncovered. Its round stroke adds 5 outside the path, which
    // the 6 at the root leaves room for.
    const wing = (outline: string, inner: string) =>
      path(outline, { fill: rim, stroke: rim, 'stroke-width': 10, 'stroke-linejoin': 'round' }) +
      path(inner, { fill: down(light, main, deep), opacity: 0.96 });
    // The highlight sits up and to the left at 0.3 of the radius. For 300, 190, 26 it lands at
    // 292.2, 182.2 with radius 7.8, well inside the spot.
    const spots = (...places: readonly Triple[]) =>
      each(
        places,
        ([x, y, r]) => disc(x, y, r, { fill: accent }) + disc(x - r * 0.3, y - r * 0.3, r * 0.3, { fill: '#fff' }),
      );
    // The order matters: veins go over the pane, and spots over the veins, or the dark lines would
    // cross the spots.
    return cloth.drawLayer(
      {
        upper:
          wing(
            UPPER,
            'M26,462 C70,330 120,180 240,100 C320,50 420,50 436,96 C446,150 396,230 340,304 C290,384 150,446 26,462Z',
          ) +
          path(
            'M20,476 C160,380 250,240 330,90 M20,478 C190,400 300,300 400,190 M20,480 C180,440 270,390 340,320',
            contour(rim, 9),
          ) +
          spots([300, 190, 26], [228, 262, 20], [354, 150, 16], [180, 350, 14]) +
          each(
            [
              [462, 70],
              [470, 112],
              [452, 160],
              [428, 206],
              [398, 254],
            ],
            ([x, y]) => disc(x, y, 8, { fill: '#fff' }),
          ),
        lower:
          wing(
            LOWER,
            'M24,36 C130,34 300,62 366,122 C400,166 380,222 330,232 C308,300 280,384 236,430 C214,444 206,420 206,388 C150,340 62,190 24,36Z',
          ) +
          path('M16,34 C130,120 240,150 360,160 M16,38 C110,170 190,260 250,420', contour(rim, 9)) +
          spots([262, 186, 24], [210, 280, 18]),
      },
      1024,
    );
  },
} satisfies Design;
