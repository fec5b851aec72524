import type { PanelContexts } from '../../../contracts/panels';
import type { SpineId } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import type { ResLoader } from '../../../core/load/ResLoader';
import { tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { SHOE_TYPE, type ShoeType } from '../../../data/constants/features';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { gridAd } from '../../../services/ads/gridAd';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { playBreathe } from '../../../ui/effects/loops';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { mgrShoe } from './mgrShoe';
import { openFitting } from './openFitting';

/** Statistics: the time spent here, and the player going on to the princesses. */
const STAGE = 13007;
const CHOOSES_PRINCESS = 2603;

const GRID_AD = 'grid_ad_shoe';
const OTHER_GAMES = { slot: 8, height: 250 };

/** The characters who look for the owner of the slipper, and who can be won here. */
const HOSTS: Readonly<Record<ShoeType, { readonly spine: SpineId; readonly title: string }>> = {
  [SHOE_TYPE.WAN_JUN]: { spine: 'cartoon', title: '与契约婉筠' },
  [SHOE_TYPE.RUI_QIAO]: { spine: 'cartoon1', title: '与水之芮荞' },
  [SHOE_TYPE.SHAO_NV_QIONG_QU]: { spine: 'cartoon2', title: '与少女琼蕖' },
};

/** Seconds for which the host speaks before the buttons appear. */
const SPEAKS = 1.3;

const NODES = {
  cc_nodeSpine: 'Sprite',
  cc_spriteDialog: 'Sprite',
  cc_nodeBtn: 'Sprite',
  cc_buttonFind: 'UIButton',
  cc_topCenterNode: 'Sprite',
  cc_labelTitle: 'Label',
  cc_buttonClose: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

function askedFor(context: PanelContexts['PanelShoe'] | undefined): ShoeType {
  if (context?.bWanJun) return SHOE_TYPE.WAN_JUN;
  return context?.bShaoNvQiongQu ? SHOE_TYPE.SHAO_NV_QIONG_QU : SHOE_TYPE.RUI_QIAO;
}

/** The hall in which a slipper was lost. The player looks for the princess who owns it. */
export class PanelShoe extends withNodes(PanelBase<PanelContexts['PanelShoe'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private get type() {
    return mgrShoe.characterToWin(askedFor(this.context));
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(HOSTS[this.type].spine);
  }

  override buildUi() {
    this.own(gridAd(GRID_AD));
    for (const id of Object.keys(db.get_shoe_part_db_map())) {
      if (!db.get_shoe_config_data_map()[id]) Logger.log('shoe_config_data中不存在', id);
    }
    this.slideIn();
    mgrVideoRecorder.startRecordGameVideo();
    this.own(GameStatistics.stay(STAGE));
    mgrSound.playTalk('shoe_1');
    this.registerMsg({ START_CONTRACT: () => this.close() });
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (isFocused) this.showHost();
  }
  /** After a character's last piece, the next one looks for the princess. */
  private showHost() {
    const { spine, title } = HOSTS[this.type];
    if (title === this.labelTitle.text) return;
    this.labelTitle.text = title;
    this.nodeSpine.destroyChildren();
    this.nodeSpine.addChild(new SpineNode(spine)).play('idle', false);
  }
  private slideIn() {
    playUiBackOutFrom(this.buttonClose.node, -200);
    playUiBackOutFrom(this.topCenterNode, 0, -200);
    this.nodeBtn.scaleY = 0;
    const callForTap = () => playBreathe(this.buttonFind.node);
    tween(this.nodeBtn).delay(SPEAKS).to(0.3, { scaleY: 1 }).call(callForTap).start();
    growIn(this.spriteDialog, { delay: SPEAKS, seconds: 0.4 });
  }

  on_click_buttonFind() {
    GameStatistics.statisCommonEvent(CHOOSES_PRINCESS);
    mgrAlert.openPanelLoading('PanelShoeSelectRole', { fOnClick: (princess) => openFitting(this.type, princess) });
  }

  override on_click_buttonClose() {
    mgrVideoRecorder.stopRecordGameVideo();
    const { mgrCollect } = registry;
    const characters = Object.values(SHOE_TYPE).map((type) => mgrShoe.contractOf(type));
    const sought = characters.find((role) => role === mgrCollect.getCollectRoleIdx());
    const close = () => this.close();
    if (sought !== undefined && mgrCollect.getRoleSystemType()) backToCollection(sought, close);
    else mgrAlert.askToLeave('slippers', () => mgrGame.tryEnterMain(close));
  }
}
