/*
 * Shows how many chips of one staff the player holds and lets her get the next one, call the
 * finished staff or leave. The board class it extends handles buying and ads, while the methods
 * here report each choice to the statistics. After a chip has arrived, the panel shows its full
 * state if the set is complete and closes otherwise. Calling the staff hands the panel to
 * callStaff, which closes it once the film has ended.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { LEVEL_STAGE } from '../../../data/statistics/levels';
import { ShownChipOffer } from '../../../hub/chips/dueOffers';
import type { ValueOf } from '../../../tables/types';
import { withNodes } from '../../../ui/base/withNodes';
import { ChipBoardPanel } from '../boards/ChipBoardPanel';
import { staffInChips } from '../chips';
import { callStaff } from './callStaff';

type Context = PanelContexts['PanelZongZiOver'];

const STAFF = STAFFID_NAME_MAP.TGH;
const PIECES = 'res/icon_staff_fragment/26008/';

/** Statistics event: what the player does about the next chip. Her number of chips is added. */
const NEXT_CHIP = 67007;
const CHOICE = { leaves: 0, buys: 1, watches: 2 } as const;

const NODES = { cc_imageChip4: 'Sprite' } as const;

/**
 * After the rice dumplings, shows how close the player is to the candy box. The fourth chip gives her the staff at
 * once.
 */
export class PanelZongZiOver extends withNodes(ChipBoardPanel<Context>, NODES) {
  override openAndCloseAnimEnabled = false;
  protected override readonly advName = 'get_candy_box_chip';
  protected override readonly whole = staffInChips(STAFF);
  protected override readonly isTarget = false;
  protected override readonly offer = this.own(new ShownChipOffer(this.whole.chipId!));

  constructor(context?: Context) {
    super(context ?? {});
  }

  protected override refreshChip() {
    this.showPieces(this.imageChip4, PIECES, this.chips[0]);
  }
  protected override countChip() {}
  protected override afterChip() {
    if (this.isFull) this.showFull();
    else this.close();
  }

  private count(choice: ValueOf<typeof CHOICE>, chips = this.chips[0]) {
    GameStatistics.statisCommonEvent(NEXT_CHIP + chips, choice);
  }
  /**
   * The number of chips is read before the purchase, which may already raise it. A player who buys
   * while holding 2 chips is counted under 67007 + 2 = 67009, not under the event of the following
   * chip.
   */
  override on_click_buttonBuyUnlock() {
    const [chips] = this.chips;
    super.on_click_buttonBuyUnlock();
    this.count(CHOICE.buys, chips);
  }
  override on_click_buttonAdvUnlock() {
    this.count(CHOICE.watches);
    super.on_click_buttonAdvUnlock();
  }
  override on_click_buttonClose() {
    this.context.fOnClick2?.();
    this.count(CHOICE.leaves);
    this.close();
  }
  on_click_buttonToUnlock() {
    // A second tap would start the film again, since callStaff itself does not check whether one
    // is playing.
    this.buttonToUnlock.interactable = false;
    callStaff(STAFF, this);
  }

  override dispose() {
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.candyBoxTalk, 1);
    super.dispose();
  }
}
