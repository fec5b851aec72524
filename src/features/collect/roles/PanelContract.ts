import type { AdPoint } from '../../../contracts/ads';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { ROLE_SYSTEM_TYPE } from '../../../data/constants/collectIds';
import { MUSIC } from '../../../data/constants/MUSIC';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { gridAd } from '../../../services/ads/gridAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CONTRACT_TYPE } from '../../../tables/roles';
import { withNodes } from '../../../ui/base/withNodes';
import { FINGER_EFFECT } from '../../../ui/effects/GuideFinger';
import { ContractAnim } from '../contracts/ContractAnim';
import type { ContractItem } from './ContractItem';
import { listedRoles } from './listedRoles';
import { RoleListPanel } from './RoleListPanel';

/** The ad that gives a doll who is still locked. */
const DOLL_AD = 'switch_role';
const GRID_ADS: readonly AdPoint[] = ['grid_ad_contract_left', 'grid_ad_contract_right'];

/** The place in `b_show_advget_dialog_ratio` that has the chance of the recommendation. */
const RECOMMENDATION_SLOT = 4;

/** The statistics stage that lasts while the screen is open. */
const STAGE = 13001;
/** Statistics events: the screen opens; a character is called (her index is added), and the value says how. */
const OPENS = 9101;
const CALLS = 9102;
const CALLED = { again: 0, anew: 1, withPower: 2 };

/** After this many seconds without a tap, a finger points at the button. */
const HESITATION = 5;
const FINGER_OFFSET = 100;

const NODES = { cc_buttonCancel: 'UIButton' } as const;

/** The player changes the character who lives with her. */
export class PanelContract extends withNodes(RoleListPanel, NODES) {
  protected override readonly systemType = ROLE_SYSTEM_TYPE.PanelContract;
  protected override readonly offersDolls = db.cop.b_contract_show_adv === 1;

  private bClickOk = false;
  private readonly dollAd = this.own(new AskedAd(DOLL_AD, () => this.bringDoll()));
  /** The doll for whom the ad plays. The player may look at others until it has ended. */
  private askedDoll: ContractItem | null = null;

  /** What the screen and the ceremony need. @public For code that loads them in advance. */
  static getResLoader(): ResLoader {
    const loader = new ContractAnim().getResLoader();
    loader.addPrefab2D('res/ui/PanelContract.json');
    return loader;
  }
  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    new ContractAnim().getResLoader(loader);
  }

  override buildUi() {
    for (const point of GRID_ADS) this.own(gridAd(point));
    this.own(GameStatistics.stay(STAGE));
    super.buildUi();
    whenInFront(this, () => this.recommend());
    if (this.contractItems.some(({ isAdv }) => isAdv)) mgrAdv.statisVideoShow(DOLL_AD);
    GameStatistics.statisCommonEvent(OPENS);
    this.registerMsg({ GUIDE_SELECT_ROLE: () => this.scheduleOnce(HESITATION, () => this.pointAtOk()) });
  }

  /** Sometimes offers an ad for one of the locked dolls in a dialog. */
  private recommend() {
    if (!Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[RECOMMENDATION_SLOT])) return;
    if (_G.isGuiding || !mgrGuide.isAllGuideFinished() || !mgrAdv.checkActive(DOLL_AD)) return;
    const { dolls } = listedRoles();
    const doll = randomOne(
      dolls.filter(({ type, contractIdx }) => type === CONTRACT_TYPE.doll && !mgrGame.isContractUnlock(contractIdx)),
    );
    if (!doll) return;
    const text = `宁蘅店长给你推荐了${doll.name}，是否立即解锁娃娃？`;
    const accept = () => {
      const item = this.contractItems.find(({ contractIndex }) => contractIndex === doll.contractIdx);
      if (!item) return;
      this.select(item);
      this.askForDoll(item, false);
    };
    mgrAlert.alertAdvDialog2(this.dollAd, text, '恭喜', accept, '免费获取', doll.contractImage, 1);
  }

  /** A tap on a locked doll can start her ad at once. */
  protected override onClickContract(item: ContractItem) {
    super.onClickContract(item);
    if (item.isAdv && !mgrGame.isContractUnlock(item.contractIndex)) this.askForDoll(item);
  }
  protected override select(item: ContractItem) {
    this.buttonCancel.node.visible = item.isAdv && mgrAdv.isStrict;
    super.select(item);
  }
  private askForDoll(item: ContractItem, skipCheck = true) {
    if (this.dollAd.isPlaying) return;
    this.askedDoll = item;
    this.dollAd.play(undefined, skipCheck);
  }
  private bringDoll(): boolean {
    const doll = this.askedDoll;
    if (!doll || mgrGame.isContractUnlock(doll.contractIndex)) return false;
    // The doll is paid for, whether the ceremony comes or the player leaves before it.
    mgrGame.contractUnlock(doll.contractIndex);
    whenInFront(this, () => {
      this.select(doll);
      this.startContract();
    });
    return true;
  }

  private pointAtOk() {
    if (this.bClickOk || !this.buttonOk.node.visible) return;
    this.playEffectOn(FINGER_EFFECT, this.buttonOk.node, FINGER_OFFSET);
  }
  protected override confirmContract() {
    this.bClickOk = true;
    this.removeEffect(FINGER_EFFECT);
    super.confirmContract();
  }

  protected override beginCeremony(ceremony: ContractAnim) {
    const { selectIndex } = this;
    const way = selectIndex === mgrGame.contractIndex ? 'again' : 'anew';
    GameStatistics.statisCommonEvent(CALLS + selectIndex, CALLED[this.heldPower ? 'withPower' : way]);
    ceremony.startAnim();
    this.fadeOut();
  }

  override on_click_buttonClose() {
    const leave = () => mgrGame.tryEnterMain(() => this.close());
    mgrAlert.askToLeave('characters', leave);
  }
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }

  override dispose() {
    mgrSound.playMusic(MUSIC.bedroom);
    super.dispose();
  }
}
