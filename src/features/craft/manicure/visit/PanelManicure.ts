import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, scaleTo, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Mathf } from '../../../../core/tools/Mathf';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { type Image, stage, type XY } from '../../../../platform';
import { MPartType } from '../../../../tables/manicure';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { playBreathe } from '../../../../ui/effects/loops';
import { MoveHint } from '../../../../ui/effects/MoveHint';
import { getSelfGlobalPos } from '../../../../ui/helper/places';
import { ManicureAvatar } from '../hand/ManicureAvatar';
import { preloadHand } from '../hand/preloadHand';
import { sManicureAvatar } from '../hand/sManicureAvatar';
import { Dragging } from '../stage/Dragging';

/** Statistics events: a part is put on (0), or the player leaves at this part (1); all nails are done. */
const EVENT = { firstPart: 2586, done: 2589 };
const LEFT = 1;
const HAND = { scale: 0.85, y: -50, seconds: 0.5 };
/** A thing is put on if it is dropped this close to the middle of the hand. A brush paints a nail from this close. */
const REACH = { thing: 350, brush: 50 };
/** Where the carried picture and the tip of the brush are, relative to the finger. */
const CARRIED = { x: -30, y: -30 };
const TIP = { x: -40, y: -40 };
const NAILS = [1, 2, 3, 4, 5];
const HOME = { x: 0, y: 0 };
const CHEER = { effect: '194', seconds: 4, linger: 2 } as const;

const NODES = {
  cc_nodeAvatar: 'Sprite',
  cc_nodeIcon: 'Sprite',
  cc_imageIcon: 'Image',
  cc_imageBrush: 'Image',
  cc_nodeOperate: 'Sprite',
  cc_buttonOk: 'UIButton',
} as const;

/** The nails of a visitor. The things that she wants are ready, one after the other. */
export class PanelManicure extends withNodes(PanelBase<PanelContexts['PanelManicure']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly structAvatar = new sManicureAvatar();
  private readonly viewAvatar = this.own(new ManicureAvatar({ structAvatar: this.structAvatar }));
  private dragging!: Dragging;
  private hint!: MoveHint;
  private curIndex = 0;
  /** The nails that were painted with the current part. */
  private readonly showPartFlag = new Set<number>();

  private get curPartDb() {
    return db.get_manicure_part_db(this.context.stageData.partIds[this.curIndex]);
  }
  private get isBrush() {
    return !!this.curPartDb?.brushIcon;
  }

  override addPreloadRes(loader: ResLoader) {
    preloadHand(loader);
  }
  override buildUi() {
    this.nodeIcon.visible = false;
    this.buttonOk.node.visible = false;
    Object.assign(this.nodeAvatar, { ...scaleTo(HAND.scale), y: HAND.y - stage.height });
    this.viewAvatar.create(() => {
      this.viewAvatar.setParent(this.nodeAvatar);
      this.viewAvatar.refreshAll();
      const ready = () => this.refreshUi(true);
      tween(this.nodeAvatar).to(HAND.seconds, { y: HAND.y }, OPTION.SINE_OUT).call(ready).start();
    });
    this.hint = new MoveHint(this.resNode, () => [
      getSelfGlobalPos(this.nodeIcon),
      ...NAILS.map((nail) => this.placeOf(nail)),
    ]);
    this.dragging = this.own(
      new Dragging(this.imageIcon, {
        press: (point) => {
          this.imageIcon.visible = !this.isBrush;
          this.imageBrush.visible = this.isBrush;
          this.carry(point);
        },
        move: (point) => {
          this.carry(point);
          if (this.checkFinger(point)) this.dragging.release();
        },
        release: () => this.drop(),
      }),
    );
  }

  private placeOf(nail: number) {
    return getSelfGlobalPos(this.viewAvatar.getPart(MPartType.SHAPE, nail).nodes[0]);
  }

  /** Puts the next thing on the dish. */
  private refreshUi(pop = false) {
    const part = this.curPartDb;
    this.nodeIcon.visible = !!part;
    this.buttonOk.node.visible = !part;
    if (!part) return this.finish();
    this.showPartFlag.clear();
    this.imageIcon.skin = part.icon;
    this.imageBrush.skin = part.brushIcon ?? part.icon;
    this.putBack();
    if (pop) growIn(this.nodeIcon, { grown: () => mgrSound.playTalk('mj_02') });
  }
  private putBack() {
    for (const node of [this.imageIcon, this.imageBrush]) node.pos(HOME.x, HOME.y);
    this.imageIcon.visible = true;
    this.imageBrush.visible = false;
  }
  private finish() {
    playBreathe(this.buttonOk.node);
    mgrAlert.playParticleEffect(CHEER.effect, _G.center, CHEER.seconds, CHEER.linger);
  }

  // Dragging.

  private get carried(): Image {
    return this.isBrush ? this.imageBrush : this.imageIcon;
  }
  private carry({ x, y }: XY) {
    const place = this.nodeIcon.globalToLocal({ x, y });
    this.carried.pos(place.x + CARRIED.x, place.y + CARRIED.y);
  }
  private drop() {
    const { carried, dragging } = this;
    const { last } = dragging;
    const isOnHand = (point: XY) => Mathf.distance(point, getSelfGlobalPos(this.nodeOperate)) < REACH.thing;
    if (last && (this.isBrush ? this.checkFinger(last) : isOnHand(last))) this.nextAction(getSelfGlobalPos(carried));
    else dragging.flyBack(carried, HOME, () => this.putBack());
  }

  /** Paints the nail under the brush, and returns whether all nails are painted. */
  private checkFinger({ x, y }: XY): boolean {
    const part = this.curPartDb;
    if (!part?.brushIcon) return false;
    // Some players aim with the finger itself.
    const aims = [
      { x: x + TIP.x, y: y + TIP.y },
      { x, y },
    ];
    for (const slot of db.get_manicure_part_type_db(part.type)?.shopDisplaySlotIndexes ?? []) {
      const place = this.placeOf(slot);
      const isNear = aims.some((aim) => Mathf.distance(aim, place) < REACH.brush);
      if (this.showPartFlag.has(slot) || !isNear) continue;
      this.showPartFlag.add(slot);
      const order = { partType: part.type, index: slot, partId: part.id };
      this.structAvatar.onCmd('CMD_AVATAR_PART_REPLACE', order);
      this.viewAvatar.onCmd('CMD_AVATAR_PART_REPLACE', order);
      this.viewAvatar.fadeIn(part.type, slot);
    }
    return NAILS.every((slot) => this.showPartFlag.has(slot));
  }

  /** The current part is on the hand, or flies there now. */
  private nextAction(worldPosition: XY) {
    const part = this.curPartDb;
    if (!part) return;
    GameStatistics.statisCommonEvent(EVENT.firstPart + this.curIndex);
    if (!part.brushIcon) {
      for (const order of this.structAvatar.showPart(part.id)) {
        this.viewAvatar.onCmd('CMD_AVATAR_PART_REPLACE', { ...order, worldPosition });
      }
    }
    this.hint.destroy();
    this.curIndex += 1;
    this.refreshUi();
  }

  on_click_buttonOk() {
    const { stageData } = this.context;
    models.mGoal.commit('MANICURE');
    GameStatistics.statisCommonEvent(EVENT.done);
    mgrGame.setUsedManicureStageData(stageData);
    mgrAlert.openPanelLoading('PanelManicureResult', { stageData });
    _G.sendMsg('MANICURE_STAGE_FINISH');
    this.close();
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENT.firstPart + this.curIndex, LEFT);
    this.closeWith(this.context.fOnCancel);
  }
}
