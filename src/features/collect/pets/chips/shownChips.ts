/** The four chips of a pet, as its small panels show them. */
import { type FieldsOf, numbered } from '../../../../ui/base/withNodes';
import { showUpTo } from '../../../../ui/helper/showUpTo';

export const CHIPS = 4;

export const CHIP_NODES = numbered('cc_spriteChip', [1, 2, 3, 4], 'Sprite');

export function showPetChips(panel: FieldsOf<typeof CHIP_NODES>, count: number) {
  showUpTo([panel.spriteChip1, panel.spriteChip2, panel.spriteChip3, panel.spriteChip4], count);
}
