/** The four chips of a pet, as its small panels show them. */
import type { FieldsOf } from '../../../../ui/base/withNodes';
import { showUpTo } from '../../../../ui/helper/showUpTo';

export const CHIPS = 4;

export const CHIP_NODES = {
  cc_spriteChip1: 'Sprite',
  cc_spriteChip2: 'Sprite',
  cc_spriteChip3: 'Sprite',
  cc_spriteChip4: 'Sprite',
} as const;

export function showPetChips(panel: FieldsOf<typeof CHIP_NODES>, count: number) {
  showUpTo([panel.spriteChip1, panel.spriteChip2, panel.spriteChip3, panel.spriteChip4], count);
}
