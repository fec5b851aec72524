import type { ItemId } from '../../contracts/rows';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { iconOf } from '../../data/tables/items';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import type { Chips } from './chips';
import { showChipCount } from './showChipCount';

/** Where the chips of a character are won. */
export interface ChipSource {
  readonly title: string;
  readonly desc: string;
  /** How the player gets the chip, if finishing the game is not enough. */
  readonly note?: string;
}
/** Most games only offer the chip at the end. */
export const FOR_AD_OR_DIAMONDS = '玩完后，看广告或用钻石就能领到';

const NODES = {
  cc_labelTitle: 'Label',
  cc_spriteChipIcon: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelUnlockProgress: 'Label',
  cc_labelDescCankao: 'Label',
  cc_labelNote: 'Label',
  cc_labelBtn: 'Label',
  cc_buttonGo: 'UIButton',
} as const;

/** A dialog that shows where chips are won, and leads there. A player who has all of them can make the call here. */
export abstract class ChipSourcePanel<Context> extends withNodes(PanelBase, NODES)<Context> {
  override panelStyle = PANEL_STYLE.overlay;

  protected showSource(source: ChipSource | undefined, chipId: ItemId | undefined, chips: Chips, name = '') {
    const [held, needed] = chips;
    this.labelTitle.text = source?.title ?? '';
    this.labelDescCankao.text = source?.desc ?? '';
    this.labelNote.text = held < needed ? (source?.note ?? '') : '';
    if (chipId) this.spriteChipIcon.loadImage(iconOf(chipId));
    this.labelBtn.text = held >= needed ? `召唤${name}` : '立即前往';
    this.barMaskProgress.progress = 0;
    showChipCount(this.barMaskProgress, this.labelUnlockProgress, chips);
  }

  abstract on_click_buttonGo(): void;
}
