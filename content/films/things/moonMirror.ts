/** The round mirror in which a staff is kept. It floats where the standing mirror has its glass. */
import type { ToneName } from '../../kit/theme/color';
import { tones } from '../../kit/theme/color';
import { modelOf } from '../../models/file/model';
import { ball, flower, sheet, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { Ramps } from '../../rooms/props/ramps';
import type { Thing } from '../language/things';
import { GLASS } from './mirrorCracks';

export const mirrorRamps = new Ramps(
  {
    glass: ['#8f8ff0', '#b8c8ff', '#e6f0ff', '#ffffff'],
    gold: ['#e0903c', '#ffd25c', '#fff6c8'],
    pearl: ['#dccdfa', '#ffffff'],
    rose: [tones.rose.deep, tones.rose.main, tones.rose.light],
  },
  tones.lilac.line,
);
export const MIRROR_PICTURE = 'res/texture/prop/moon_mirror.webp';

const onRim = (share: number, out: number, ahead = 0) =>
  v(Math.sin(share * TURN) * (GLASS.radius + out), GLASS.y + Math.cos(share * TURN) * (GLASS.radius + out), ahead);
const ring = (out: number, radius: number, ahead = 0) =>
  tube(
    Array.from({ length: 48 }, (_, i) => onRim(i / 48, out, ahead)),
    radius,
    { rings: 65, sides: 8, isClosed: true },
  );

export function moonMirror(tone: ToneName = 'lilac'): Thing {
  const glass = sheet((u, out) => onRim(u, GLASS.radius * (out - 1)).setZ(-0.01), { columns: 40, rows: 6 });
  const streaks = (corner: number) => {
    const { x, y } = glass.corners[corner]!.place;
    const across = (x + y - GLASS.y) / GLASS.radius;
    return 0.36 + 0.36 * Math.exp(-((across - 0.45) ** 2) / 0.05) + 0.24 * Math.exp(-((across + 0.35) ** 2) / 0.02);
  };
  const shape = mirrorRamps.outlined(
    mirrorRamps.paint('glass', glass, streaks),
    mirrorRamps.paint('gold', ring(0.03, 0.042)),
    mirrorRamps.paint('gold', ring(-0.012, 0.012, 0.03)),
    ...Array.from({ length: 28 }, (_, i) =>
      mirrorRamps.paint('pearl', ball(onRim(i / 28, 0.1), 0.02, { columns: 7, rows: 5 })),
    ),
    ...[0.07, 0, 0.93, 0.43, 0.5, 0.57].map((share, i) =>
      mirrorRamps.paint(
        i % 3 === 1 ? 'rose' : 'pearl',
        flower(onRim(share, 0.05, 0.06), v(0, 0, 1), i % 3 === 1 ? 0.11 : 0.075),
      ),
    ),
  );
  const slots = [{ shape, material: { type: 'unlit', texture: MIRROR_PICTURE } as const }];
  const model = modelOf({ name: 'mirror', meshes: [{ name: 'mirror', slots }] });
  return { model, tone, height: 1.36, middle: GLASS.y };
}
