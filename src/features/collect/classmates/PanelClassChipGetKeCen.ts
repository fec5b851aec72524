import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../services/ads/placeRefusal';
import { withNodes } from '../../../ui/base/withNodes';
import { middleOf } from '../../../ui/helper/places';
import { ClassmatePanel } from './ClassmatePanel';

const CHIP = 'kecen_chip';
const CHIPS = 4;
const AD = 'get_kecen_chip';
/** Statistics event: the first chip follows this one. */
const GOT = 20002;
const REFUSED = 20007;
const LIGHT = { effect: '262', seconds: 1, linger: 0.5 } as const;
/** Half the distance between the two buttons. */
const BUTTON_X = 110;

const NODES = {
  cc_spriteChip: 'Sprite',
  cc_nodeEffect: 'Sprite',
  cc_nodeLayoutDesc: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonYes: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** A chip of 柯岑 was found. An ad lets the player keep it. No way leads here yet. */
export class PanelClassChipGetKeCen extends withNodes(ClassmatePanel<void>, NODES) {
  protected override readonly role = ROLEIDX_NAME_MAP.KC;
  private readonly ad = this.own(new AskedAd(AD, () => this.getChip()));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(LIGHT.effect);
  }
  private get count() {
    return models.mItem.getItemCount(CHIP);
  }

  override buildUi() {
    this.write(this.nodeLayoutDesc, '恭喜获得', '柯岑碎片', '，\n集齐碎片召唤柯岑');
    // A player who has all chips sees the last one again.
    const offered = Math.min(this.count + 1, CHIPS);
    this.spriteChip.loadImage(`res/ui/pnl_class_role_get/kecen/icon_${offered}.png`);
    this.buttonClose.node.visible = !placeRefusal(this.buttonCancel, this.buttonYes, { aside: BUTTON_X });
    mgrAdv.statisVideoShow(AD);
  }
  override onDialogOpenAnim(done: Done) {
    this.scheduleOnce(0, () => {
      mgrAlert.playParticleEffect(LIGHT.effect, middleOf(this.nodeEffect), LIGHT.seconds, LIGHT.linger);
    });
    super.onDialogOpenAnim(done);
  }

  private getChip() {
    models.mItem.addItem(CHIP, 1);
    const { count } = this;
    if (count <= CHIPS) GameStatistics.statisCommonEvent(GOT + count);
    // The ad counts even if the player has left meanwhile.
    this.closeWith(() => mgrAlert.openPanelLoading('PanelClassRoleGetKeCen', { bReward: true }));
  }
  on_click_buttonYes() {
    this.ad.play();
  }
  override on_click_buttonClose() {
    this.closeWith(() => GameStatistics.statisCommonEvent(REFUSED));
  }
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
}
