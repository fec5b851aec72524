import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { ACCOMPANY_GAMES } from '../../../data/constants/features';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { GConfig } from '../../../sdk/GConfig';
import { withNodes } from '../../../ui/base/withNodes';
import { AccompanyPanel } from '../frame/AccompanyPanel';
import { mgrOutside } from '../mgrOutside';
import { ButterflyGame } from './ButterflyGame';
import { LaJiMaker } from './LaJiMaker';
import { RoomOutside } from './RoomOutside';

/** Statistics events: the player presses start for one of these games. */
const STARTS = { butterflies: 3051, waste: 3041 };

/** Seconds until the result, after the last butterfly and after the last thing is in its bin. */
const BUTTERFLIES_END = 2;
const WASTE_ENDS = 3.3;

const NODES = {
  /** Its parent is fixed to the middle of the bottom edge. */
  cc_bottomNode: 'Sprite',
  cc_spriteCountdown: 'Sprite',
  cc_timeCountdown: 'Label',
  cc_buttonLaJiType: 'UIButton',
  /** Only guides show this bubble. */
  cc_buttonMyDialog: 'UIButton',
} as const;

/** The street, where the doll and the player catch butterflies and sort waste. */
export class PanelOutside extends withNodes(AccompanyPanel, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  protected override readonly gridSlot = 4;

  private readonly room = this.own(new RoomOutside());
  private butterflies: ButterflyGame | null = null;
  private laJiMaker: LaJiMaker | null = null;

  /** For guides: releases the butterflies, if the street is open. */
  static startButteryfly() {
    mgrPanel.findPanel(PanelOutside)?.butterflies?.start();
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModel(this.room.resourceName);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    loader.addAnimationId(MODEL_ANIM.ZHUAN_SHEN);
  }
  override buildUi() {
    super.buildUi();
    this.room.load(() => this.onRoomLoaded());
    this.resNode.on('click', this, (input) => {
      input?.stopPropagation();
      this.butterflies?.onTouchDown();
    });
    this.switchToHome();
    this.registerMsg({
      ADD_SCORE: () => {
        if (this.butterflies) mgrOutside.decideLingGan();
        this.scheduleOnce(BUTTERFLIES_END, this.onLingGanFinish);
      },
      LAJI_OVER: (isSorted) => {
        if (!isSorted) return this.onLaJiFinish();
        mgrOutside.decideLaJi();
        this.scheduleOnce(WASTE_ENDS, this.onLaJiFinish);
      },
    });
    mgrSound.playSound('zlv_23');
  }
  override regGuide() {
    if (_G.isGuiding) mgrGuide.registerGuideNode('PanelOutside.dialog', this.buttonMyDialog.node);
  }

  private onRoomLoaded() {
    this.resNode.addChildAt(this.room.scene, 0);
    this.room.changeToMain();
    const avatar = new RoleAvatar();
    this.avatar = this.own(avatar);
    this.room.root.addChild(avatar);
    avatar.on('Exit', this, (id) => {
      if (id === MODEL_ANIM.MAIN_IDLE) avatar.playHuDie();
    });
    this.standBy();
  }

  protected override switchToHome(afterGame = false) {
    super.switchToHome(afterGame);
    this.showCountdown(false);
  }
  private showCountdown(isShown: boolean) {
    for (const node of [this.timeCountdown, this.spriteCountdown, this.buttonLaJiType.node]) node.visible = isShown;
  }

  protected override startGame(gameId: string) {
    if (gameId === ACCOMPANY_GAMES.LAJI) {
      GameStatistics.statisCommonEvent(STARTS.waste);
      mgrOutside.checkLaJiPlayable(() => this.switchToLaJi());
    } else {
      GameStatistics.statisCommonEvent(STARTS.butterflies);
      mgrOutside.checkLingGanPlayable(() => this.switchToLingGan());
    }
  }
  /** Without its files a game would have no end, so the doll stays where she is. */
  private startOrStay(isReady: boolean, start: Done) {
    if (this.isDisposed || !this.avatar) return;
    if (isReady) return start();
    this.switchToHome();
    this.room.moveToMain();
  }

  // Butterflies.

  private switchToLingGan() {
    const onLoaded = (isReady: boolean) => this.startOrStay(isReady, () => this.startLingGan());
    this.leaveHome(() => this.own(mgrOutside.loadLingGanRes(onLoaded)));
  }
  private startLingGan() {
    mgrOutside.startLingGan();
    this.butterflies?.dispose();
    this.butterflies = new ButterflyGame(this.room, this.avatar!);
  }
  private onLingGanFinish() {
    if (!this.butterflies) return;
    this.showResult(mgrOutside.lingGanCoins, mgrOutside.finishLingGan());
    this.butterflies.finish();
    this.butterflies = null;
    this.switchToHome(true);
  }

  // Waste.

  private switchToLaJi() {
    this.leaveHome(() => mgrOutside.loadLajiGame((isReady) => this.startOrStay(isReady, () => this.startLaJi())));
    this.timeCountdown.text = '';
    this.timeCountdown.font = GConfig.bmf_laji;
    this.showCountdown(true);
    this.avatar?.playAnimation(MODEL_ANIM.LAJI_IDLE, true);
    this.room.moveToLaji();
  }
  private startLaJi() {
    mgrOutside.startLaJi();
    this.laJiMaker?.dispose();
    this.laJiMaker = new LaJiMaker(this, this.avatar!, this.room.camera);
    this.bottomNode.parent!.addChild(this.laJiMaker.root);
    this.laJiMaker.create(false);
  }
  private onLaJiFinish() {
    if (!this.laJiMaker) return;
    this.showResult(mgrOutside.lajiCoins, mgrOutside.finishLaJi());
    this.laJiMaker.dispose();
    this.laJiMaker = null;
    this.switchToHome(true);
    this.room.moveToMain();
  }
  on_click_buttonLaJiType() {
    mgrAlert.openPanelLoading('PanelLaJiType');
  }

  /** A panel in front of the street pauses its games. */
  override update() {
    if (!this.isInFront) return;
    this.butterflies?.update(Timer.deltaTime);
    if (!this.laJiMaker) return;
    const left = this.laJiMaker.updateTime(Timer.deltaTime);
    this.timeCountdown.text = _G.isGuiding || left === Infinity ? '' : `${Math.ceil(left)}`;
  }

  override dispose() {
    this.butterflies?.dispose();
    this.laJiMaker?.dispose();
    super.dispose();
  }
}

registry.PanelOutside = PanelOutside;
declare module '../../../core/registry' {
  interface Registry {
    PanelOutside: typeof PanelOutside;
  }
}
