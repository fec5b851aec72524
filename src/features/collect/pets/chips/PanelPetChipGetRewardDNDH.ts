/*
 * Shows the fox's chips and gets one to the player in one of two ways: at once and free when the
 * context has bTest, otherwise through the diamond and ad buttons of PetChipPanel. Both ways meet
 * in the inherited getReward, which calls back report and playChipEffect here with the count that
 * includes the new chip. buildUi therefore has to draw the old count before it asks for the free
 * chip. On closing, the player goes on either to the context's callback or to the fox.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../../tables/codes';
import { withNodes } from '../../../../ui/base/withNodes';
import { middleOf } from '../../../../ui/helper/places';
import { type Got, PetChipPanel } from './PetChipPanel';
import { CHIPS, showPetChips } from './shownChips';

/**
 * Statistics events: a chip is given (the number of chips is added), the player chooses how to pay, the fox can be
 * unlocked.
 */
const EVENTS = { chip: 36004, chosen: 36009, toFox: 36010 };
/**
 * Sent as the value of the chip event, with one number for each way in Got.
 */
const HOW = { bought: 0, watched: 1, free: 2 };
const CAT_SLOT = 42;

const RING: EffectId = '83_ui_loop_hlfragmentring_01';
const FLASHES: readonly EffectId[] = [
  '83_ui_once_hlfragmentflash_01',
  '83_ui_once_hlfragmentflash_02',
  '83_ui_once_hlfragmentflash_03',
  '83_ui_once_hlfragmentflash_04',
];

/** The fox's reward. A chip for a decorated room costs diamonds or an ad; one for a test is free. */
export class PanelPetChipGetRewardDNDH extends withNodes(
  PetChipPanel<PanelContexts['PanelPetChipGetRewardDNDH'] | undefined>,
  { cc_labelTips: 'Label' },
) {
  protected readonly revealsAfter = 0.5;

  /**
   * Without a context, !context?.bTest is true, so the panel counts as a reward and the base class
   * makes its ShownChipOffer. With bTest it makes none.
   */
  constructor(context?: PanelContexts['PanelPetChipGetRewardDNDH']) {
    super(PETID_NAME_MAP.DNDH, 'get_pet_dndh_chip', context, !context?.bTest);
  }
  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(RING);
  }

  override buildUi() {
    super.buildUi();
    // Drawn before getReward runs, so a free chip stays out of sight until the base class reveals
    // it after revealsAfter.
    showPetChips(this, this.count);
    this.createScene3DEffect();
    this.playEffectOn(RING, this.nodeParticle);
    this.buttonContract.node.visible = this.count >= CHIPS;
    if (this.context?.bTest) {
      // Hidden until the delayed step in getReward shows either this button or the one to the fox.
      this.buttonSure.node.visible = false;
      this.getReward('free');
    } else this.buttonSure.node.visible = !this.offerChip() && !this.buttonContract.node.visible;
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }
  protected playChipEffect(count: number) {
    // The count already includes the new chip and so starts at 1: the third chip plays FLASHES[2].
    mgrAlert.playParticleEffect(FLASHES[count - 1]!, middleOf(this.nodeParticle), 2, 1);
    if (count >= CHIPS) return;
    if (this.context?.bTest) this.labelTips.text = '再去祈福，获得更多缎狐碎片吧';
    else if (this.context?.bDressUpRoom) this.labelTips.text = '再去装扮，获得更多缎狐碎片吧';
  }
  protected report(count: number, how: Got) {
    // Chips one to four give the events 36005 to 36008, which end just below EVENTS.chosen. A
    // higher count would run into that event.
    GameStatistics.statisCommonEvent(EVENTS.chip + count, HOW[how]);
  }

  override on_click_buttonBuyUnlock() {
    // Counted at the tap, before payment is tried, so a refused payment is in the figure too.
    GameStatistics.statisCommonEvent(EVENTS.chosen, 0);
    super.on_click_buttonBuyUnlock();
  }
  override on_click_buttonAdvUnlock() {
    GameStatistics.statisCommonEvent(EVENTS.chosen, 1);
    super.on_click_buttonAdvUnlock();
  }
  on_click_buttonSure() {
    this.on_click_buttonClose();
  }
  override on_click_buttonClose() {
    this.closeWith(this.context?.fOnBackToCollect);
  }
  on_click_buttonContract() {
    GameStatistics.statisCommonEvent(EVENTS.toFox);
    // The jump takes the place of fOnBackToCollect, which is not called on this way out.
    this.closeWith(() => mgrJumpPanel.jumpTo(JUMP_PANEL.PET_DNDH));
  }
}
