/** Where the chips of each staff are won. Staves that are missing here have screens of their own for that. */
import type { ItemId } from '../../../contracts/rows';
import { STAFFID_NAME_MAP as STAFF } from '../../../data/constants/collectIds';
import { JUMP_PANEL, type JumpId } from '../../../tables/codes';
import { type ChipSource, FOR_AD_OR_DIAMONDS } from '../ChipSourcePanel';

interface Source extends ChipSource {
  /**
   * Names the panel to which the player is sent for the chips, beside the texts that describe it.
   */
  readonly jump: JumpId;
}
const note = FOR_AD_OR_DIAMONDS;

/**
 * A lookup gives undefined for a staff without an entry, such as ALZS, YGZFZ or TGH, so test the
 * result before using it. ZYQ and YRY lead to the same panel and differ only in their description.
 */
export const STAFFID_DICT: Readonly<Record<ItemId, Source>> = {
  [STAFF.KCFZ]: {
    title: '前往食堂值日',
    desc: '完成食堂值日，即可获得柯岑法杖碎片！',
    note,
    jump: JUMP_PANEL.CANTEEN,
  },
  [STAFF.PZFZ]: {
    title: '前往跳糕糕',
    desc: '在跳糕糕裴筝篇积累能量，即可获得裴筝法杖！',
    jump: JUMP_PANEL.DOU_FU_GAME_PZ,
  },
  [STAFF.ZYQ]: {
    title: '前往仙子侦探2',
    desc: '通关仙子侦探2的指定关卡，即可获得泽衍权！',
    jump: JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT,
  },
  [STAFF.YRY]: {
    title: '前往仙子侦探2',
    desc: '通关仙子侦探2的指定关卡，即可获得玉如意！',
    jump: JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT,
  },
  [STAFF.JHWS]: {
    title: '前往冰场纨扇',
    desc: '通关冰场纨扇，即可获得霁晖纨扇！',
    note,
    jump: JUMP_PANEL.FASHION_SKATING_2ND_PHASE,
  },
};
