/** The four chips of a pet, as its small panels show them. */
import type { FieldsOf } from '../../../../ui/base/withNodes';

export const CHIPS = 4;

export const CHIP_NODES = {
  cc_spriteChip1: 'Sprite',
  cc_spriteChip2: 'Sprite',
  cc_spriteChip3: 'Sprite',
  cc_spriteChip4: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

export function showChips(panel: FieldsOf<typeof CHIP_NODES>, count: number) {
  const chips = [panel.spriteChip1, panel.spriteChip2, panel.spriteChip3, panel.spriteChip4];
  for (const [index, chip] of chips.entries()) chip.visible = index < count;
}
