/** A winter coat with fur at neck, wrists and hem, and a small cape. */
import { path } from '../../../art/svg';
import { ARM, inHand } from '../../doll/bones';
import { onBust } from '../../doll/figure';
import { bodyWeights, trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { fur } from '../../sewing/fur';
import { lacquer, satin, soft } from '../../sewing/materials';
import { skirt, sleeves } from '../../sewing/pieces';
import { hangFromHips, skirtBones } from '../../sewing/skirtBones';
import { fade, scattered } from '../../sewing/swatches';
import { blouse, buttonPlaces, cape, necklines } from '../../sewing/tops';
import { ball, bow, strip } from '../../shape/forms';
import { curve, degrees, smooth } from '../../shape/numbers';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { along, axesOf, v } from '../../shape/vectors';

const HEM = 0.52;
const cloth = new Swatches({
  coat: [512, 384],
  cape: [512, 128],
  sleeve: [128, 256],
  fur: solid,
  button: solid,
  bow: solid,
});
const radius = curve([0, 0.078], [0.2, 0.112], [0.6, 0.168], [1, 0.215]);

export default {
  bones: skirtBones(HEM, 0.2),
  triangles: 8000,
  shapes: () => {
    const white = cloth.on('fur');
    const wrist = axesOf(ARM, v(0, 0, 1));
    const cuff = fur(
      ringOf(12, (angle) => along(inHand(-0.028, 0), wrist, Math.cos(angle) * 0.023, Math.sin(angle) * 0.025, 0)),
      0.0105,
      white,
    );
    const hemline = fur(
      ringOf(40, (angle) => v(Math.sin(angle) * 0.214, HEM + 0.006, Math.cos(angle) * 0.198)),
      0.017,
      white,
    );
    return {
      cloth: Shape.join(
        // It reaches a little below the top of the skirt, so its picture does too: no star is cut at the waist.
        blouse({ neck: necklines.high, bottom: 0.935, picture: strip(cloth.on('coat'), 0, 0.273), off: 0.009 }),
        sleeves({ to: 0.295, off: 0.0085, flare: 0.006, picture: cloth.on('sleeve') }),
        cape(cloth.on('cape')),
        fur(
          ringOf(30, (angle) => onBust(angle, degrees(-21), 0.05)),
          0.012,
          white,
        ).lead(trunkWeights),
        skirt({
          top: 0.95,
          bottom: HEM,
          radius,
          folds: 8,
          depth: (down) => 0.008 * smooth(0.2, 1, down),
          picture: strip(cloth.on('coat'), 0.25, 1),
          columns: 56,
        }),
        hangFromHips(hemline, HEM),
        fur(
          ringOf(22, (angle) => onBust(angle, degrees(57), 0.014)),
          0.0155,
          white,
        ).lead(trunkWeights),
        cuff.withTwin().lead(bodyWeights),
        Shape.join(
          ...buttonPlaces(0.99, 0.96, 2, 0.013).map((place) => ball(place, 0.0068, { picture: cloth.on('button') })),
          bow(onBust(0, degrees(34), 0.036), v(0, 0.2, 1), 0.036, { tails: 1.1, picture: cloth.on('bow') }),
        ).lead(trunkWeights),
      ),
    };
  },
  picture: ({ deep, main, light, accent }) =>
    cloth.draw(
      {
        coat:
          fade(384, main, deep) +
          scattered(512, 330, 'star', 26, [12, 26], '#fff', light) +
          // The strip with the buttons. The stars continue under it.
          path('M0,0 V384 M512,0 V384', { stroke: deep, 'stroke-width': 36 }) +
          path('M0,0 V384 M512,0 V384', { stroke: main, 'stroke-width': 28 }),
        cape: fade(128, '#fff', light),
        sleeve: fade(256, main, deep),
        fur: soft('#ffffff'),
        button: lacquer(accent),
        bow: satin(deep),
      },
      1024,
    ),
} satisfies Design;
