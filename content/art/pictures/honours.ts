/** Armbands, certificates and the red flowers that students collect for them. */
import { armbandPicture, certificatePicture, honours } from '../../classroom/honours';
import { tones } from '../../kit/theme/color';
import { CERTIFICATE, certificate, rankSign } from '../items/honours';
import { flower } from '../motifs';
import type { Picture } from '../picture';
import { at, group, path } from '../svg';

const SIGN = { width: 42, height: 53 };
const FLOWER = 84;
const { rose, mint, lilac } = tones;

const leaves = path('M0,16 Q-10,42 -34,34 Q-26,14 0,16 Q26,14 34,34 Q10,42 0,16Z', {
  fill: mint.main,
  stroke: mint.line,
  'stroke-width': 3,
});

export default [
  ...honours.flatMap((honour): Picture[] => [
    {
      path: armbandPicture(honour),
      ...SIGN,
      draw: () => at(SIGN.width / 2, SIGN.height / 2 + (honour.level === 4 ? 4 : -1), 0.48, 0, rankSign(honour)),
    },
    // The certificate is also a thing that stands in a room.
    { path: certificatePicture(honour), ...CERTIFICATE, draw: () => certificate(honour), in3D: true },
  ]),
  {
    path: 'res/ui/pnl_class_reward/flower.png',
    width: FLOWER,
    height: FLOWER,
    draw: () => at(FLOWER / 2, FLOWER / 2 - 1, 0.98, 0, leaves, flower(0, -5, 74, 0, rose)),
  },
  {
    path: 'res/ui/pnl_class_reward/no_flower.png',
    width: FLOWER,
    height: FLOWER,
    draw: () =>
      group(
        { opacity: 0.45 },
        at(
          FLOWER / 2,
          FLOWER / 2 - 1,
          0.94,
          0,
          flower(0, -5, 74, 0, { light: lilac.light, main: lilac.light, deep: lilac.main, line: lilac.main }),
        ),
      ),
  },
] satisfies Picture[];
