/*
 * Lets the player watch ads towards three gifts and claim each gift once its goal is reached. An
 * ad button plays its AskedAd, whose callback counts the ad in mgrWelfare. When
 * WELFARE_ADV_COUNT_CHANGE arrives, the rows are redrawn, and a finished pet or fire gift opens
 * its own panel without another tap. The panel keeps no counts of its own but asks the managers at
 * each redraw.
 */
import type { AdPoint } from '../../../contracts/ads';
import { POWER } from '../../../contracts/shared';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { FIRE_CONTRACT_ADV_COUNT, NINGHENG_UNLOCK_CONTRACT_IDX } from '../../../data/constants/features';
import { askBeforeContract, callCharacter } from '../../../hub/game/callCharacter';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Label } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import type { UIButton } from '../../../ui/components/UIButton';
import { CALL_PET_ADV_COUNT, CONTRACT_NINGHENG_ADV_COUNT } from './constants';
import { mgrWelfare } from './mgrWelfare';

const NODES = {
  cc_buttonPetPreview: 'UIButton',
  cc_buttonPetAdv: 'UIButton',
  cc_labelPetAdvProgress: 'Label',
  cc_buttonPetCall: 'UIButton',
  cc_buttonNingHengAdv: 'UIButton',
  cc_labelNingHengAdvProgress: 'Label',
  cc_buttonNingHengContract: 'UIButton',
  cc_buttonFirePreview: 'UIButton',
  cc_buttonFireAdv: 'UIButton',
  cc_labelFireAdvProgress: 'Label',
  cc_buttonFireContract: 'UIButton',
} as const;

interface Row {
  readonly point: AdPoint;
  readonly count: number;
  readonly goal: number;
  /** Whether the player has the gift. The button then leads to it without ads. */
  readonly isOwned: boolean;
  readonly take: UIButton;
  readonly watch: UIButton;
  readonly progress: Label;
}

/** Three gifts for watching ads: the deer, a character, and the power of fire. No way leads here yet. */
export class PanelWelfare extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * The ad points named in these three fields appear again in `rows`, where the showing of the
   * offer is reported. Change both places together.
   */
  private readonly petAd = this.own(new AskedAd('welfare_pet', () => mgrWelfare.countAd('pet')));
  private readonly ningHengAd = this.own(new AskedAd('welfare_ningheng', () => mgrWelfare.countAd('ningheng')));
  private readonly fireAd = this.own(new AskedAd('welfare_fire_contract', () => mgrWelfare.countAd('fire')));

  override buildUi() {
    this.refresh();
    this.registerMsg({
      WELFARE_ADV_COUNT_CHANGE: (gift) => {
        this.refresh();
        // The gift is compared as well as the count: a pet count that is already full must not
        // open the pet panel when an ad for another gift is counted. The ningheng gift has no such
        // step and waits for its button.
        if (gift === 'pet' && mgrWelfare.getPetAdvCount() >= CALL_PET_ADV_COUNT) this.on_click_buttonPetCall();
        if (gift === 'fire' && mgrWelfare.getFireAdvCount() >= FIRE_CONTRACT_ADV_COUNT) {
          this.on_click_buttonFireContract();
        }
      },
      JUMP_PANEL: () => this.close(),
    });
  }
  /**
   * Built anew at each call, so that the counts and the ownership are current; a stored array
   * would keep the numbers from when it was made.
   */
  private get rows(): readonly Row[] {
    return [
      {
        point: 'welfare_pet',
        count: mgrWelfare.getPetAdvCount(),
        goal: CALL_PET_ADV_COUNT,
        isOwned: mgrWelfare.isAllUnlockRoleHasPet(),
        take: this.buttonPetCall,
        watch: this.buttonPetAdv,
        progress: this.labelPetAdvProgress,
      },
      {
        point: 'welfare_ningheng',
        count: mgrWelfare.getNingHengAdvCount(),
        goal: CONTRACT_NINGHENG_ADV_COUNT,
        isOwned: mgrGame.isContractUnlock(NINGHENG_UNLOCK_CONTRACT_IDX),
        take: this.buttonNingHengContract,
        watch: this.buttonNingHengAdv,
        progress: this.labelNingHengAdvProgress,
      },
      {
        point: 'welfare_fire_contract',
        count: mgrWelfare.getFireAdvCount(),
        goal: FIRE_CONTRACT_ADV_COUNT,
        isOwned: mgrWelfare.isAllUnlockRoleHasFire(),
        take: this.buttonFireContract,
        watch: this.buttonFireAdv,
        progress: this.labelFireAdvProgress,
      },
    ];
  }
  private refresh() {
    for (const { point, count, goal, isOwned, take, watch, progress } of this.rows) {
      // The page may have closed after the last ad, before the player could choose who gets the gift.
      const isOpen = isOwned || count >= goal;
      // Exactly one of the two buttons shows. With a goal of 4, a count of 3 shows the ad button
      // and "3/4", and a count of 4 shows the button that takes the gift.
      take.node.visible = isOpen;
      watch.node.visible = !isOpen;
      // A gift that can be taken offers no ad, so its progress is not written and no ad is
      // reported as shown.
      if (isOpen) continue;
      progress.text = `${count}/${goal}`;
      mgrAdv.statisVideoShowOnce(this, point);
    }
  }

  on_click_buttonPetPreview() {
    mgrAlert.openPanelLoading('PanelWelfarePet');
  }
  on_click_buttonPetAdv() {
    this.petAd.play();
  }
  on_click_buttonPetCall() {
    // This runs on a tap and also from the message handler. PanelWelfarePet counts ads for the
    // same gift, so it may be open already when the last one is counted; the check keeps a second
    // copy from opening.
    if (!mgrPanel.findViewByName('PanelWelfarePet')) mgrAlert.openPanelLoading('PanelWelfarePet');
  }

  on_click_buttonNingHengAdv() {
    this.ningHengAd.play();
  }
  on_click_buttonNingHengContract() {
    // The character is called in the callback, so the tap alone does not start it;
    // askBeforeContract decides whether it runs.
    askBeforeContract(NINGHENG_UNLOCK_CONTRACT_IDX, () => callCharacter(this, NINGHENG_UNLOCK_CONTRACT_IDX));
  }

  on_click_buttonFirePreview() {
    this.openFireContract();
  }
  on_click_buttonFireAdv() {
    this.fireAd.play();
  }
  on_click_buttonFireContract() {
    // As with the pet, the message can bring the player here while the panel is already open.
    if (!mgrPanel.findViewByName('PanelPowerTestContract')) this.openFireContract();
  }
  private openFireContract() {
    mgrAlert.openPanelLoading('PanelPowerTestContract', { powerId: POWER.fire, bWelfare: true });
  }
}
