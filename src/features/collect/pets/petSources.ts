/** Where the chips of the deer are won. The other pets have their own screens for that. */
import { PETID_NAME_MAP as PET } from '../../../data/constants/collectIds';

export const PETID_DICT = {
  [PET.BWCL]: {
    title: '前往仙子侦探',
    desc: '完成仙子侦探关卡，即可获得斑纹澄鹿碎片！',
    note: '每玩完3关，看广告就能领到',
  },
} as const;
