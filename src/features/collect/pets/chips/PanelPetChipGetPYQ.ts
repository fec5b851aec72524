/*
 * Shows the bird's chips and, when opened for a reward, gives one or offers it. The first reward
 * is tried for free; after that, or if the free one is not given, the chip is offered.
 * `PetChipPanel` supplies the count and the giving, while this class adds the buttons, the effect
 * and the statistics.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId } from '../../../../contracts/rows';
import { registry } from '../../../../core/registry';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../../tables/codes';
import { withNodes } from '../../../../ui/base/withNodes';
import { type Got, PetChipPanel } from './PetChipPanel';
import { showPetChips } from './shownChips';

/**
 * Statistics event of the panel. When a chip is given, the number of chips is added, and the value says how the chip
 * was paid for.
 */
const EVENT = 44001;
/**
 * These values go with `EVENT` itself; those in `HOW` go with `EVENT` plus the number of chips.
 */
const LEFT = { opened: 0, closed: 1, toTailor: 2 };
const HOW = { free: 0, bought: 1, watched: 2 };

const EFFECTS: readonly EffectId[] = [
  '83_ui_once_pyqsp_01',
  '83_ui_once_pyqsp_02',
  '83_ui_once_pyqsp_03',
  '83_ui_once_pyqsp_04',
];
const EFFECT_AFTER = 0.1;

/** The chips of the bird. Making clothes gives more of them, and the very first one is free. */
export class PanelPetChipGetPYQ extends withNodes(PetChipPanel<PanelContexts['PanelPetChipGetPYQ'] | undefined>, {
  cc_buttonToGo: 'UIButton',
}) {
  override openAndCloseAnimEnabled = false;
  protected readonly revealsAfter = 0.6;

  constructor(context?: PanelContexts['PanelPetChipGetPYQ']) {
    // The last argument is true only for `bAd` without `bJump`. No context, or both flags
    // together, gives false.
    super(PETID_NAME_MAP.PYQ, 'get_pet_pyq_chip', context, context?.bAd === true && !context.bJump);
  }

  override buildUi() {
    super.buildUi();
    GameStatistics.statisCommonEvent(EVENT, LEFT.opened);
    showPetChips(this, this.count);
    this.createScene3DEffect();
    const { bJump = false } = this.context ?? {};
    // Shown only without a context. With `bAd` alone, neither this button nor `buttonToGo` is
    // visible.
    this.buttonSure.node.visible = !this.context;
    this.buttonToGo.node.visible = bJump;
    this.buttonContract.node.visible = false;
    if (!this.isReward) {
      this.hidePrice();
      return;
    }
    const { mgrMakeClothMain } = registry;
    const isFirst = mgrMakeClothMain.getOpenPetGetChipCount() === 0;
    // Counted before the chip is given, so the free try happens once, whatever `getReward`
    // returns. Later openings skip `getReward` here and go straight to the offer.
    if (isFirst) mgrMakeClothMain.addOpenPetGetChipCount();
    if (!isFirst || !this.getReward('free')) this.offerChip();
  }
  protected playChipEffect(count: number) {
    // `count` runs from 1 to 4, so the fourth chip plays the entry at index 3. Any other count
    // finds no effect, and the `!` hides that from the type check.
    this.scheduleOnce(EFFECT_AFTER, () => this.playEffectOn(EFFECTS[count - 1]!, this.nodeParticle));
  }
  /**
   * A second chip got by watching is event 44001 + 2 = 44003 with the value 2.
   */
  protected report(count: number, how: Got) {
    GameStatistics.statisCommonEvent(EVENT + count, HOW[how]);
  }

  on_click_buttonSure() {
    this.on_click_buttonClose();
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENT, LEFT.closed);
    this.close();
  }
  on_click_buttonToGo() {
    GameStatistics.statisCommonEvent(EVENT, LEFT.toTailor);
    this.closeWith(() => mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES));
  }
  on_click_buttonContract() {
    this.closeWith(() => mgrJumpPanel.jumpTo(JUMP_PANEL.PET_PYQ));
  }
}
