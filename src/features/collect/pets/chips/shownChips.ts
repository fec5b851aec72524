/** The four chips of a pet, as its small panels show them. */
import { showChips } from '../../../../hub/chips/ChipOffer';
import type { FieldsOf } from '../../../../ui/base/withNodes';

export const CHIPS = 4;

export const CHIP_NODES = {
  cc_spriteChip1: 'Sprite',
  cc_spriteChip2: 'Sprite',
  cc_spriteChip3: 'Sprite',
  cc_spriteChip4: 'Sprite',
} as const;

export function showPetChips(panel: FieldsOf<typeof CHIP_NODES>, count: number) {
  showChips([panel.spriteChip1, panel.spriteChip2, panel.spriteChip3, panel.spriteChip4], count);
}
