/** Drawings of cloth, each in the units of its piece. */
import { HEART, star4 } from '../../art/motifs';
import { across, at, box, down, each, oval, path } from '../../art/svg';
import type { ClothColours } from './colours';

export const flat = (colour: string) => box(0, 0, 512, 512, 0, { fill: colour });

const stitches = { stroke: '#fff', 'stroke-width': 3.4, 'stroke-linecap': 'round' } as const;

/** 512 x 256, its middle in front at both ends: laces in front and a lace border above. */
export function bodice({ deep, main, accent }: ClothColours): string {
  const seams = Array.from({ length: 9 }, (_, i) => path(`M${i * 64},0 V256`, { stroke: '#fff', 'stroke-width': 2, opacity: 0.35 }));
  const laces = Array.from({ length: 6 }, (_, i) => {
    const y = 60 + i * 30;
    return path(`M-10,${y} L10,${y + 18} M10,${y} L-10,${y + 18} M502,${y} L522,${y + 18} M522,${y} L502,${y + 18}`, stitches);
  });
  const lace = Array.from(
    { length: 32 },
    (_, i) => oval(i * 16 + 8, 20, 8.5, 8.5, { fill: '#fff' }) + oval(i * 16 + 8, 19, 2.6, 2.6, { fill: main }),
  );
  return [
    box(0, 0, 512, 256, 0, { fill: down(main, deep) }),
    ...seams,
    ...laces,
    box(0, 0, 512, 20, 0, { fill: '#fff' }),
    ...lace,
    box(0, 244, 512, 12, 0, { fill: accent }),
  ].join('');
}

/** 256 x 128. */
export const sleeve = ({ main, light }: ClothColours) =>
  box(0, 0, 256, 128, 0, { fill: down(main, light, main) }) +
  box(0, 0, 256, 10, 0, { fill: '#fff' }) +
  box(0, 112, 256, 16, 0, { fill: '#fff' });

/** 256 x 256, its tip below. An open sheet has no dark line behind its rim, so one is drawn. */
export function petalCloth({ deep, main, light }: ClothColours): string {
  const veins = [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((i) =>
    path(`M${128 + i * 6},0 C${128 + i * 16},90 ${128 + i * 26},150 ${128 + i * 24},246`, {
      fill: 'none',
      stroke: deep,
      'stroke-width': i ? 2.2 : 3.4,
      opacity: 0.45,
    }),
  );
  return [
    box(0, 0, 256, 256, 0, { fill: down(deep, main, light) }),
    ...veins,
    box(0, 0, 256, 256, 0, { fill: across(`${deep}/.5`, `${deep}/0`, '#fff/.16', `${deep}/0`, `${deep}/.5`) }),
    path('M3,30 V253 H253 V30', { fill: 'none', stroke: '#fff', 'stroke-width': 16, opacity: 0.7 }),
    path('M0,20 V256 H256 V20', { fill: 'none', stroke: deep, 'stroke-width': 7, opacity: 0.7 }),
  ].join('');
}

/** 256 x 512, repeated round her: scallops with hearts at the hem. */
export const tulle = ({ under, underDeep }: ClothColours) =>
  box(0, 0, 256, 512, 0, { fill: down(under, under, underDeep) }) +
  each([[50, 330], [190, 280], [120, 220], [215, 372], [30, 250]], (x, y) => star4(x, y, 26, '#fff')) +
  each([[0], [64], [128], [192]], (x) =>
    path(`M${x},512 V452 A32,24 0 0 1 ${x + 64},452 V512Z`, { fill: '#fff' }) +
    at(x + 32, 466, 0.2, 0, path(HEART, { fill: underDeep })),
  ) +
  box(0, 494, 256, 5, 0, { fill: underDeep }) +
  box(0, 420, 256, 4, 0, { fill: '#fff' });
