/** How the doll looks during skincare: a smudged face, sheets that are painted and peeled off, a robe and a towel. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { namesOf } from '../../pipeline/namesOf';
import { slotOf } from '../face/layers';
import { designViews, skinOf } from './designs';
import { dyes } from './dyes';
import { hairViews } from './hair';
import type { ModelView, PictureView, View, Wear } from './wear';

export const sheetPicture = (name: string) => `res/texture/skincare/${name}.webp`;

/** The types of what is painted on or peeled off. From 18 on, things on a node can be painted. */
const TYPE = { noseStrip: 18, mask: 19, smudges: 20, paintedStrip: 21, paintedMask: 22 };

/**
 * Quality is 0 unless `more` brings its own, because `more` is spread last.
 */
const part = (id: string, name: string, type: number, views: readonly View[], more: Wear['more'] = {}): Wear => ({
  id,
  name,
  type,
  views,
  more: { quality: 0, ...more },
});
const picture = (id: string, on: string, slot: number, name: string): PictureView => ({
  id,
  on,
  slot,
  picture: sheetPicture(name),
});
/**
 * `sheet` has to be the id of a model view, since `modelRow` passes it on as `modelId`; the
 * picture goes on slot 0 of that model.
 */
const onSheet = (id: string, sheet: string, name: string) => picture(id, sheet, 0, name);
const sheet = (id: string): ModelView => ({
  id,
  file: `res/model/skincare/${id}.lh`,
  surfaces: [],
  attachNode: 'Guadian_toufa',
});
/**
 * Only the first view of each design is used. The parts below copy it under a new id, because
 * `views` in `wardrobe.ts` is keyed by id and a repeated id would replace the earlier view.
 */
const [robe] = designViews('robe', 'pink');
const [turban] = designViews('turban', 'pink');

/**
 * A sheet and its painted state are separate parts: `ty_heitou` brings the model with an empty
 * picture, while `heitoutie` brings only another picture for the same slot 0 and so depends on
 * that model.
 */
export const skincareParts: readonly Wear[] = [
  part('mianwen_zang', '脏脏的脸', TYPE.smudges, [picture('mianwen_zang', 'face', slotOf('sparkles'), 'dirt')]),
  part('ty_heitou', '鼻贴', TYPE.noseStrip, [sheet('ty_heitou'), onSheet('heitou', 'ty_heitou', 'empty')]),
  part('heitoutie', '贴好的鼻贴', TYPE.paintedStrip, [onSheet('heitoutie', 'ty_heitou', 'strip')]),
  part('ty_mianmo', '面膜纸', TYPE.mask, [sheet('ty_mianmo'), onSheet('mianmo_empty', 'ty_mianmo', 'empty')]),
  part('mianmo', '敷好的面膜', TYPE.paintedMask, [onSheet('mianmo_fill', 'ty_mianmo', 'mask')]),
  part('hf_taozhuang', '绵绵浴袍', PART_TYPE.dress, [{ ...robe, id: 'hf_yifu' }], skinOf('robe')),
  part('hf_toushi', '干发帽', PART_TYPE.headdress, [{ ...turban, id: 'hf_toushi' }]),
  ...namesOf(dyes).map((dye) => part(`hf_toufa_${dye}`, '盘起的头发', PART_TYPE.hair, hairViews('tucked', dye))),
];
