/** Clear wings with fine veins. */
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { film } from '../../sewing/wingPaint';
import { beating, bothWings, sail, wingBones } from '../../sewing/wings';
import { Shape } from '../../shape/Shape';

/**
 * Joins a large upper and a smaller lower sail into one shape, doubled by bothWings, and paints a
 * film for each. The swatch names link sail and drawing, and both drawings use coordinates of a
 * 512 by 512 square. In both, outline and veins begin at the left edge, near the bottom for the
 * upper wing and near the top for the lower, so that the two fan out from neighbouring roots.
 */
const cloth = new Swatches({ upper: [512, 512], lower: [512, 512] });

export default {
  bones: wingBones,
  animator: beating(),
  shapes: () => ({
    sheer: bothWings(
      Shape.join(
        sail({ width: 0.42, height: 0.46, bottom: 1.02, picture: cloth.on('upper') }),
        sail({ width: 0.3, height: 0.3, bottom: 0.8, lean: 0.75, picture: cloth.on('lower') }),
      ),
    ),
  }),
  // The two films mirror each other's colours: the fixed pale blue is the inner colour above and
  // the outer colour below, with main and light taking the other place. Only the edge is accent in
  // both.
  picture: ({ main, light, accent }) =>
    cloth.drawLayer(
      {
        upper: film({
          outline:
            'M4,496 C120,470 170,330 210,210 C250,100 330,30 420,26 C500,24 506,110 480,180 C456,240 470,290 446,350 C410,430 240,486 4,508Z',
          veins: [
            'M10,500 C190,450 250,220 410,80',
            'M10,501 C210,450 320,300 462,160',
            'M12,503 C210,470 330,410 440,320',
            'M236,300 C250,200 300,120 370,70',
          ],
          sparks: [
            [380, 120, 1.5],
            [300, 210, 1],
            [420, 240, 0.9],
            [210, 330, 0.8],
            [340, 350, 1.1],
            [440, 90, 0.8],
          ],
          inner: '#bfe9ff',
          outer: main,
          edge: accent,
        }),
        lower: film({
          outline:
            'M4,18 C120,8 300,28 400,98 C480,158 470,228 410,248 C400,318 330,388 270,448 C220,498 170,488 165,418 C150,328 60,168 4,48Z',
          veins: ['M6,28 C140,68 280,108 420,178', 'M6,34 C120,128 240,228 330,348', 'M6,40 C90,168 160,288 210,448'],
          sparks: [
            [330, 138, 1.2],
            [250, 218, 0.9],
            [300, 308, 1.2],
            [200, 338, 0.8],
            [390, 188, 0.7],
          ],
          inner: light,
          outer: '#bfe9ff',
          edge: accent,
        }),
      },
      1024,
    ),
} satisfies Design;
