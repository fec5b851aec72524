/*
 * Shows the entry screen of the life story and starts a round from it. buildUi fills in the
 * numbers once and then lets openWaiting bring up a card or a chip offer that is still due. After
 * that, messages refresh the chips, the ending count and the red dot. The counts of plays and
 * refills live in mgrGame, and showPlays reads them again to decide which of the two buttons is
 * visible.
 */
import type { AdPoint } from '../../../contracts/ads';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToPageOrHome } from '../../../hub/wayBack/backToCollection';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { Spine } from '../../../ui/spine/Spine';
import { UITip } from '../../../ui/widgets/UITip';
import { countEndings, countRewards, GIRL, openWaiting } from './lifeStory';

/** Seconds until the girl moves by herself again. */
const ACTS_AGAIN = 8;

const CHIP = 'smttzz_chip';
const REFILL_AD: AdPoint = 'zhenzhen_life_count_get';
const REFILL = 3;
/** Seconds between two checks whether the red dot must show. */
const LOOKS_AGAIN = 60;

const CHIPS = [1, 2, 3, 4, 5] as const;
const NODES = {
  cc_nodeRole: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_buttonAddAd: 'UIButton',
  cc_labelCount: 'Label',
  ...numbered('cc_spriteChip', CHIPS, 'Sprite'),
  cc_buttonEnding: 'UIButton',
  cc_labelEnding: 'Label',
} as const;

/** The way into the life story, with today's plays, the girl's chips, and the endings seen so far. */
export class PanelZhenZhenLife extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private tip!: UITip;
  private readonly refillAd = this.own(new AskedAd(REFILL_AD, () => this.refill()));

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(GIRL);
  }
  override buildUi() {
    mgrSound.playMusic('bj_zzrs');
    const girl = this.takeFromPool(Spine, GIRL);
    girl.setParent(this.nodeRole);
    girl.setPosition(0, 0);
    girl.play('idle');
    this.schedule(ACTS_AGAIN, () => girl.playAnims(Mathf.trueOrFalse() ? 'happy' : 'huanhu', 'idle'));

    // The tip must exist before showEndings runs, because that method updates it.
    this.tip = this.own(new UITip(this.buttonEnding.node, () => countRewards() > 0, LOOKS_AGAIN));
    this.showChips();
    this.showEndings();
    this.showPlays();
    openWaiting();
    this.registerMsg({
      START_CONTRACT: () => this.close(),
      ITEM_CHANGE: () => this.showChips(),
      ZHENZHEN_LIFE_ENDING_SHOW: () => this.showEndings(),
      ZHENZHEN_LIFE_ENDING_REWARD_GET: () => this.tip.updateTip(),
    });
  }

  private showChips() {
    const chips = CHIPS.map((chip) => this[`spriteChip${chip}`]);
    showUpTo(chips, models.mItem.getItemCount(CHIP));
  }
  private showEndings() {
    this.labelEnding.text = countEndings();
    this.tip.updateTip();
  }
  /** Shows the plays that are left. If there are none, an ad replaces the start button. */
  private showPlays() {
    const count = mgrGame.zhenzhenLifeCount;
    this.labelCount.text = `今日剩余免费${count}次`;
    // The ad is offered last, only when no play is left and a refill remains. With 0 plays and 1
    // refill, the ad button appears if the offer succeeds. Otherwise the start button stays, and a
    // tap on it explains that the plays are used up.
    const hasAd = count <= 0 && mgrGame.zhenzhenLifeCountAd > 0 && mgrAdv.offer(REFILL_AD);
    this.buttonStart.node.visible = !hasAd;
    this.buttonAddAd.node.visible = hasAd;
  }

  on_click_buttonStart() {
    if (mgrGame.zhenzhenLifeCount <= 0) {
      // If goToNewDay returns true, the tap ends here without a message and without starting a
      // game.
      if (!goToNewDay()) mgrAlert.alertText('免费次数不足，明日再来吧~');
      return;
    }
    // The game panel calls this from its buildUi, so a game that never gets that far costs no
    // play.
    const fOnBegin = () => {
      mgrGame.zhenzhenLifeCount -= 1;
      this.showPlays();
    };
    mgrAlert.openGameLoading('PanelZhenZhenLifeGame', { fOnBegin });
  }
  on_click_buttonAddAd() {
    if (!goToNewDay()) this.refillAd.play();
  }
  private refill() {
    // Both counters change before the check for a closed panel, so the player keeps her plays even
    // if she left during the ad. From 0 plays and 2 refills she gets to 3 and 1, and showPlays
    // brings the start button back.
    mgrGame.zhenzhenLifeCount += REFILL;
    mgrGame.zhenzhenLifeCountAd -= 1;
    if (!this.isDisposed) this.showPlays();
  }
  on_click_buttonEnding() {
    mgrAlert.openPanelLoading('PanelZhenZhenLifeEndingCollect');
  }
  override on_click_buttonClose() {
    backToPageOrHome(() => this.close());
  }
}
