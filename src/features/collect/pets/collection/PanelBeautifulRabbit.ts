import type { PanelContexts } from '../../../../contracts/panels';
import { PROP, scaleTo, tween } from '../../../../core/motion/tween';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { showUpTo } from '../../../../ui/helper/showUpTo';
import { chipsOfPet } from '../../chips';
import { callPet } from '../visits';

/** Statistics event of the board; the number of chips is added. */
const OPENED = 61006;

const NODES = {
  cc_spriteFragment: 'Sprite',
  cc_labelDesc: 'Label',
  cc_buttonOk: 'UIButton',
  cc_buttonUnlock: 'UIButton',
} as const;

/** The rabbit's chips, shown after a dream has given one. The fourth unlocks the rabbit. */
export class PanelBeautifulRabbit extends withNodes(
  PanelBase<PanelContexts['PanelBeautifulRabbit'] | undefined>,
  NODES,
) {
  override buildUi() {
    const [count, needed] = chipsOfPet(PETID_NAME_MAP.TUZI);
    const pieces = this.spriteFragment.children;
    showUpTo(pieces, count);
    this.buttonOk.node.visible = count < needed;
    this.buttonUnlock.node.visible = count >= needed;
    if (count >= needed) this.labelDesc.text = '来召唤柚眠兔吧！';
    GameStatistics.statisCommonEvent(OPENED + count);
    const newest = pieces[count - 1];
    if (newest) tween(newest).to(0.3, scaleTo(1.1)).to(0.3, PROP.SCALE1).union().repeat(2).start();
  }

  on_click_buttonOk() {
    this.closeWith(this.context?.fOnClose);
  }
  override on_click_buttonClose() {
    this.closeWith(this.context?.fOnClose);
  }
  /** The rabbit arrives in its film, and then stands on the hub. */
  on_click_buttonUnlock() {
    callPet(PETID_NAME_MAP.TUZI, () => this.closeWith(this.context?.fOnClose));
  }
}
