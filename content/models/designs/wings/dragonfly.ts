/** Two pairs of long, narrow wings. */
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { film } from '../../sewing/wingPaint';
import { beating, bothWings, sail, wingBones } from '../../sewing/wings';
import { Shape } from '../../shape/Shape';

/**
 * Makes a long upper and a shorter lower sail, joins them into one shape and lets bothWings make
 * the pair. Each sail shows the swatch of its own name, and the picture fills that swatch with a
 * film of outline, veins and sparks. The path numbers are in swatch units, so a change of the 512
 * by 320 size means redrawing them.
 */
const cloth = new Swatches({ upper: [512, 320], lower: [512, 320] });

export default {
  bones: wingBones,
  animator: beating(1.1, 6),
  // The proportions stay near the swatch's 512 / 320 = 1.6: the upper sail has 0.5 / 0.3 = 1.67,
  // the lower 0.44 / 0.28 = 1.57.
  shapes: () => ({
    sheer: bothWings(
      Shape.join(
        sail({ width: 0.5, height: 0.3, bottom: 1.06, picture: cloth.on('upper') }),
        sail({ width: 0.44, height: 0.28, bottom: 0.83, lean: 0.7, picture: cloth.on('lower') }),
      ),
    ),
  }),
  picture: ({ main, light, accent }) => {
    // Shared by both films; the lower one sets outer again after the spread, so light replaces
    // main there.
    const colors = { inner: '#d8fff2', outer: main, edge: accent };
    return cloth.drawLayer(
      {
        upper: film({
          ...colors,
          outline: 'M4,300 C140,180 300,40 440,14 C510,4 516,60 470,110 C390,190 180,290 4,314Z',
          veins: [
            'M8,304 C180,200 330,90 470,40',
            'M8,306 C200,230 350,150 470,84',
            'M200,190 L236,220 M290,130 L330,168 M370,84 L410,122',
          ],
          sparks: [
            [420, 52, 1.2],
            [320, 128, 1],
            [200, 214, 0.8],
          ],
        }),
        lower: film({
          ...colors,
          outer: light,
          outline: 'M4,10 C160,0 360,90 450,190 C500,250 470,300 410,290 C280,270 90,110 4,24Z',
          veins: [
            'M8,16 C180,50 330,140 440,240',
            'M8,20 C150,90 280,190 400,272',
            'M190,66 L176,100 M286,120 L264,160 M370,186 L344,222',
          ],
          sparks: [
            [390, 230, 1.2],
            [290, 150, 0.9],
            [170, 74, 0.8],
          ],
        }),
      },
      1024,
    );
  },
} satisfies Design;
