import type { AdPoints } from '../../../../contracts/ads';
import type { EffectId, ModelId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { Draft } from '../../../../core/save/Draft';
import { FileRecord } from '../../../../core/save/FileRecord';
import { SimpleFSM } from '../../../../core/states/SimpleFSM';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { stage, Vector3, type XY } from '../../../../platform';
import { CameraFollow } from '../../../../render/camera/CameraFollow';
import type { GModel } from '../../../../render/models/GModel';
import { isModelLoaded } from '../../../../render/models/isModelLoaded';
import { PaintBrush } from '../../../../render/paint/PaintBrush';
import { clothOf } from '../../../../render/paint/paintedCloth';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../../tables/codes';
import type {
  MakeClothesModelRow,
  PaintColorRow,
  PaintHangingsRow,
  PaintPrintRow,
} from '../../../../tables/make-clothes';
import { followPointer } from '../../../../ui/helper/followPointer';
import { drawExtraReward } from '../../tailor/extraReward';
import { mgrMakeClothMain } from '../../tailor/mgrMakeClothMain';
import type { Settled } from '../../tailor/result/pay';
import { countDesign, settle } from '../../tailor/result/settle';
import { mgrDIY } from '../mgrDIY';
import { type BegunGarment, GARMENT_DRAFT, type Order } from '../saved';
import type { Choices } from './Choices';
import { COLORED, ColorStep } from './ColorStep';
import { CutStep } from './CutStep';
import type { GarmentPainting } from './GarmentPainting';
import { HangingStep } from './HangingStep';
import { CHOSEN, ModelStep } from './ModelStep';
import { PrintStep } from './PrintStep';
import { HOME, Stand } from './Stand';
import { type Look, ToolInHand } from './ToolInHand';
import { WorkbenchView } from './WorkbenchView';
import { hasNextStep, hasStep, PAINTED_STEPS, STEP, type Step } from './wishes';

type Thing = MakeClothesModelRow | PaintColorRow | PaintPrintRow | PaintHangingsRow;

const AD = 'unlock_diy_part';
/** The styles that the tutorials for spraying and cutting use. */
const TAUGHT = { spraying: 999, cutting: 2 };
const EFFECT = {
  petals: EFFECT_DB_ID.eff_ui_bg_hua,
  button: EFFECT_DB_ID.eff_ui_sure_icon,
  done: EFFECT_DB_ID.eff_ui_choose_sj,
};
/** Drawing orders: the lists are in front of the effects. */
const ORDER = { effects: 1000, lists: 10_000 };

/** Statistics: the stage for the player's own designs, and the values for the two buttons. */
const OWN_DESIGN = 20212;
const BACK = 1;
const FORWARD = 2;
interface StepEvents {
  readonly step: number;
  /** Further statistics events of the button that goes on: for the player's own garment, and for a customer's. */
  readonly own?: number;
  readonly job?: number;
}
const EVENTS: Partial<Record<Step, StepEvents>> = {
  [STEP.model]: { step: 26009, own: 20213, job: 20208 },
  [STEP.cut]: { step: 26010 },
  [STEP.color]: { step: 26011, own: 20214, job: 20209 },
  [STEP.print]: { step: 26012, own: 20215, job: 20210 },
  [STEP.hangings]: { step: 26013 },
};
const SUBMITTED = { own: 20216, job: 20211 };

/**
 * Milliseconds between two checks whether there is something new on the garment. They are rare, because a painting is
 * long and must be packed for storage.
 */
const DRAFT_PAUSE = 10_000;

/** Where the tutorial's finger holds the tool, as a share of the tool's area. */
const GRIP = 0.712;

/** The tailor's workbench: the player chooses a garment, cuts, sprays and prints it, and adds an ornament. */
export class PanelDIYOperationMain extends WorkbenchView {
  override panelStyle = PANEL_STYLE.fullScreen;

  private static instance: PanelDIYOperationMain | null = null;

  private readonly fsm = this.own(new SimpleFSM());
  private readonly ad = this.own(new AskedAd(AD, (params) => this.onAdWatched(params)));
  /** What the player has left on the stand. */
  private begun: BegunGarment | null = null;
  stand: Stand | null = null;
  /** The garment on the stand. */
  partModel: GModel | null = null;
  painting: GarmentPainting | null = null;
  tool: ToolInHand | null = null;
  private readonly choosing = new ModelStep(this);
  private readonly cutting = new CutStep(this);
  private readonly coloring = new ColorStep(this);
  private readonly printing = new PrintStep(this);
  private readonly adorning = new HangingStep(this);
  private isSubmitted = false;
  /** What the customer has paid. */
  private settled: Settled | null = null;
  /** Before this time, nothing is explained. */
  private nextAlertTime = 0;
  private draft: Draft<BegunGarment> | null = null;

  /** Where the tutorial's finger holds the tool. */
  static getOperatePos(): XY {
    const area = PanelDIYOperationMain.instance?.comOperation;
    if (!area || area.destroyed) return { x: 0, y: 0 };
    return area.localToGlobal({ x: area.width / 2, y: area.height * GRIP });
  }

  /** Whether the player makes the garment for herself. */
  get isOwn() {
    return this.order.bFree;
  }
  private get step() {
    return this.fsm.getState() as Step;
  }
  /** Whether this step is still going on. The player may have left it while something loaded, or while an ad played. */
  isWorkingAt(step: Step) {
    return !this.isDisposed && this.step === step && !this.fsm.isSwitching;
  }
  get isColoring() {
    return this.coloring.isColoring;
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(EFFECT.petals, EFFECT.button, EFFECT.done, CHOSEN, COLORED);
    loader.addTexture2D(...PaintBrush.pictures);
    // The tools show the chosen paint, which is only in memory while something shows it.
    loader.addModelId(Stand.model, 'penguan', 'guntong');
  }
  protected override get canStand() {
    return isModelLoaded(Stand.model);
  }

  override buildUi() {
    PanelDIYOperationMain.instance = this;
    mgrGuide.registerGuideNode('PANELDIY_PENGUAN', this.comOperation);
    this.begun = FileRecord.getDataFromFile(GARMENT_DRAFT);
    const order = this.begun ?? this.takeOrder();
    // The player may have changed her doll since she began a garment of her own.
    this.order = order.bFree ? { ...order, roleId: mgrGame.contractIndex ?? order.roleId } : order;
    this.setUpNodes();
    this.registerSteps();
    this.createScene();
    this.showWishes();
    this.own(mgrVideoRecorder.record());
    if (this.isOwn) this.own(GameStatistics.stay(OWN_DESIGN));
    this.addEffects();
    this.registerMsg({
      ADV_SHOW_SUC: () => {
        for (const list of [this.models, this.colors, this.prints, this.hangings]) list.refreshList();
      },
    });
  }

  /** Takes a new order. The first customers come for the tutorials, with wishes of their own. */
  private takeOrder(): Order {
    const { roleId, rewardsData, bFree } = this.context;
    let { styleId } = this.context;
    if (!bFree) {
      if (mgrGuide.dispatchGuide('ENTER_DIY')) styleId = TAUGHT.spraying;
      else if (mgrGuide.dispatchGuide('ENTER_DIY_CUT')) styleId = TAUGHT.cutting;
    }
    const { rewardPartId } = mgrMakeClothMain;
    return { roleId, styleId, rewardsData, extraReward: drawExtraReward(), rewardPartId, bFree, isCounted: false };
  }

  private createScene() {
    this.createScene3DBack(1, 30);
    const follow = this.camera.addComponent(CameraFollow);
    Object.assign(follow, { fov: 30, distance: 4, offset: new Vector3(0, 0.5, 0), lerpValue: 1 });
    follow.endRotation = new Vector3(0, -1, 0);
    follow.updateToEnd();
    this.fsm.setNextState(STEP.in);
  }
  private addEffects() {
    this.playEffectOn(EFFECT.petals, this.pointEffectBg);
    this.playEffectOn(EFFECT.button, this.buttonNext.node);
    this.playEffectOn(EFFECT.button, this.buttonSummit.node);
    this.scene3DEffect.zOrder = ORDER.effects;
    this.bottomNode.zOrder = ORDER.lists;
  }
  /** Shows a light on what has just been done. */
  celebrate(id: EffectId) {
    const place = this.pointEffectBegin.localToGlobal({ x: 0, y: 0 });
    mgrAlert.playParticleEffect(id, place, 3, 1.5);
  }

  // Going through the steps.

  private registerSteps() {
    const { fsm, choosing, cutting, coloring, printing, adorning } = this;
    fsm.registerState(STEP.in, this, this.inIn);
    fsm.registerState(STEP.model, choosing, choosing.enter, null, choosing.leave);
    fsm.registerState(STEP.cut, cutting, cutting.enter, null, cutting.leave);
    fsm.registerState(STEP.color, coloring, coloring.enter, null, coloring.leave);
    fsm.registerState(STEP.print, printing, printing.enter, null, printing.leave);
    fsm.registerState(STEP.hangings, adorning, adorning.enter, null, adorning.leave);
    fsm.registerState(STEP.settlement, this, this.inSettlement);
  }
  override update() {
    this.fsm.updateState(0);
  }

  /** Goes to a step. If the customer has no wish for it, does the step without the player, and goes on. */
  goNext(step: Step): void {
    if (this.isDisposed) return;
    if (hasStep(step, this.style, this.isOwn)) {
      if (step === STEP.model) mgrDIY.tryAlertPrompt();
      this.fsm.setNextState(step);
      return;
    }
    switch (step) {
      case STEP.model:
        this.choosing.open(() => {
          this.choosing.leave();
          if (this.cloth.length) this.goNext(STEP.cut);
        });
        break;
      case STEP.cut:
        this.goNext(STEP.color);
        break;
      case STEP.color:
        this.coloring.colorByChance(() => this.goNext(STEP.print));
        break;
      case STEP.print:
        this.goNext(STEP.hangings);
        break;
      default:
        this.fsm.setNextState(STEP.settlement);
    }
  }
  /** Shows the button that goes on. Until then, the tutorial waits for it. */
  nextIn() {
    if (!hasNextStep(this.step, this.style, this.isOwn)) return this.slides.submit.slideIn();
    this.slides.next.slideIn();
    mgrGuide.registerGuideNode('PANELDIY_NEXT', this.buttonNext.node);
  }
  private countStep(value: number, more?: { own?: number; job?: number }) {
    const events = EVENTS[this.step];
    if (events) GameStatistics.statisCommonEvent(events.step, value);
    const event = this.isOwn ? more?.own : more?.job;
    if (event) GameStatistics.statisCommonEvent(event);
  }

  on_click_buttonNext() {
    const after: Partial<Record<Step, Step>> = {
      [STEP.model]: STEP.cut,
      [STEP.cut]: STEP.color,
      [STEP.color]: STEP.print,
      [STEP.print]: STEP.hangings,
    };
    const next = after[this.step];
    // The second of two taps can come before the step has changed, or while a colour for the whole garment still loads.
    if (!next || this.fsm.isSwitching || this.isColoring) return;
    this.countStep(FORWARD, EVENTS[this.step]);
    this.draft?.keep();
    this.tool?.become(null);
    this.goNext(next);
    this.refreshGou();
  }
  on_click_buttonSummit() {
    // It appears where "next" was. Who is still tapping there has not seen the last step.
    if (stage.isTapRepeated) return;
    if (this.step === STEP.settlement || this.fsm.isSwitching || this.isColoring) return;
    this.countStep(FORWARD, SUBMITTED);
    if (this.isOwn) this.countOwn();
    this.draft?.keep();
    this.refreshGou();
    this.fsm.setNextState(STEP.settlement);
  }
  /**
   * The player's own garment stays unfinished until she has seen it and can keep it. If the page closes before, she
   * finishes it once more.
   */
  private countOwn() {
    if (this.order.isCounted) return;
    this.order = { ...this.order, isCounted: true };
    countDesign(this.order.roleId);
  }
  on_click_buttonSoft() {
    if (this.isWorkingAt(STEP.color)) this.coloring.refreshBrush();
  }
  on_click_buttonHard() {
    if (this.isWorkingAt(STEP.color)) this.coloring.colorAll();
  }
  on_click_btnBack() {
    if (this.isSubmitted) return;
    this.countStep(BACK);
    const leave = () => {
      if (this.isSubmitted) return;
      this.draft?.end();
      mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES, () => this.close(), { bBack: true });
    };
    mgrAlert.askBeforeLeaving('退出将清空制作进度哦，是否退出？', leave, '确定', '取消');
  }

  private inIn() {
    this.stand = this.own(new Stand(this.scene3DBack, () => this.scheduleOnce(0, this.begin)));
    let last = 0;
    followPointer(this.comTouch, {
      press: ({ stageX }) => {
        last = stageX;
      },
      drag: ({ stageX }) => {
        this.stand?.turn(stageX - last);
        last = stageX;
      },
    });
  }

  /** Hangs up the player's unfinished garment, or lets her choose one. */
  private begin() {
    const { begun } = this;
    const row = begun && db.get_make_clothes_model_db_map()[begun.modelId];
    this.draft = this.own(new Draft(GARMENT_DRAFT, () => this.begunGarment, DRAFT_PAUSE));
    if (!row) return this.goNext(STEP.model);
    const isOver = (step: BegunGarment['step']) => PAINTED_STEPS.indexOf(begun.step) > PAINTED_STEPS.indexOf(step);
    this.models.isOut = true;
    Object.assign(this.colors, { used: begun.colors, isOut: isOver(STEP.color) });
    Object.assign(this.prints, { used: begun.prints, isOut: isOver(STEP.print) });
    const ornament = db.get_paint_hangings_db_map()[begun.hangings.at(-1) ?? ''] ?? null;
    Object.assign(this.hangings, { used: begun.hangings, selected: ornament });
    // If something has been cut already, the step ends, because the scissors would start with another pattern.
    const hasCut = begun.step === STEP.cut && begun.paintCommands.some(([name]) => name === 'DG2');
    this.choosing.goOnWith(begun, row, () => {
      this.refreshGou();
      this.goNext(hasCut ? STEP.color : begun.step);
    });
  }
  /** What the player has made so far. If she has only chosen a garment, there is nothing to save. */
  private get begunGarment(): BegunGarment | null {
    const { painting, models } = this;
    const step = PAINTED_STEPS.find((each) => each === this.step);
    if (!step || !painting || !models.selected) return null;
    return {
      ...this.order,
      step,
      modelId: models.selected.id,
      paintCommands: painting.recorder.commands,
      colors: this.colors.used,
      prints: this.prints.used,
      hangings: this.hangings.used,
    };
  }

  // What all lists share.

  /** Whether the player may use a thing. If not, shows how she can get it. */
  mayTake<Row extends Thing>(choices: Choices<Row>, row: Readonly<Row>, isTap: boolean): boolean {
    // The list can still be tapped while it slides out.
    if (choices.isOut || (isTap && this.fsm.isSwitching)) return false;
    if (choices.isFree(row.id)) mgrAlert.openPanelLoading('PanelDIYPartFree', { partIcon: row.icon });
    else if (!mgrDIY.isPartUnlocked(row.id)) {
      const thing: Readonly<Thing> = row;
      if ('questId' in thing && thing.questId && !thing.bAdv) {
        mgrAlert.openPanelLoading('PanelDIYPartUnlockDesc', { modelId: thing.id });
      } else this.ad.play({ [choices.word]: row.id });
      return false;
    }
    if (isTap) this.tryExplain(row);
    return true;
  }
  private tryExplain(row: Readonly<Thing>) {
    if (Timer.time < this.nextAlertTime || !Mathf.randomEnable(db.cop.alert_diy_part_info_ratio)) return;
    this.nextAlertTime = Timer.time + db.cop.alert_diy_part_info_cd;
    const about = 'cutIcons' in row ? db.get_item_db(row.itemId) : row;
    const { name = '', icon = '', desc = '' } = about ?? {};
    mgrAlert.openPanelLoading('PanelDIYPartInfo', { name, icon, desc });
  }
  private onAdWatched({ modelId, colorId, printId, hangingId }: AdPoints[typeof AD]) {
    if (modelId !== undefined) {
      const row = db.get_make_clothes_model_db(modelId);
      mgrDIY.addModelAdvCount(modelId, () => row && this.isWorkingAt(STEP.model) && this.choosing.choose(row));
    }
    const unlock = <Row extends Thing>(row: Row | undefined, step: Step, work: { choose(row: Row): void }) => {
      if (!row) return;
      mgrDIY.unlockPart(row.id);
      if (this.isWorkingAt(step)) work.choose(row);
    };
    unlock(db.get_paint_color_db(colorId), STEP.color, this.coloring);
    unlock(db.get_paint_print_db(printId), STEP.print, this.printing);
    unlock(db.get_paint_hangings_db(hangingId), STEP.hangings, this.adorning);
  }

  // What the steps share.

  /** The materials that carry the paint. */
  get cloth() {
    const { partModel, models } = this;
    return partModel?.callable ? clothOf(partModel.sharedMaterials, models.selected?.materialIndex ?? '') : [];
  }

  takeTool(modelId: ModelId, look?: Look): ToolInHand {
    this.tool = new ToolInHand(modelId, this.scene3DBack, this.camera, this.comOperation, look);
    return this.tool;
  }
  leaveTool() {
    this.tool?.leave();
    this.tool = null;
  }

  // The end.

  private inSettlement() {
    this.isSubmitted = true;
    this.cacheDesign();
    if (!this.isOwn) {
      this.settled = this.settleOrder();
      this.draft?.end();
    }
    const { back, wishes, ...others } = this.slides;
    for (const slide of Object.values(others)) slide.slideOut();
    this.stand?.moveTo(HOME, 0.5);
    this.scheduleOnce(0.3, () => {
      this.celebrate(EFFECT.done);
      this.scheduleOnce(2, () => {
        const closeCallback = () => whenInFront(this, () => this.showResult());
        whenInFront(this, () => mgrAlert.openPanelLoading('PanelSaveTip', { closeCallback }));
      });
    });
  }
  private cacheDesign() {
    const { selected } = this.models;
    if (!selected || !this.painting) return;
    mgrDIY.cacheDiy(selected.itemId, this.painting.recorder.commands, this.hangings.selected?.id, selected.id);
  }
  private settleOrder() {
    return settle(this.order, {
      modelId: this.models.selected?.modelId,
      colors: this.colors.used,
      prints: this.prints.used,
      hangings: this.hangings.used,
    });
  }
  private showResult() {
    const { selected } = this.models;
    if (!selected) return;
    const close = () => this.close();
    const { order, settled } = this;
    const result = { roleId: order.roleId, partId: selected.itemId, settled, promised: order, fOnClick: close };
    mgrAlert.openGameLoading('PanelDIYResultShow', result, close);
  }

  override dispose() {
    if (PanelDIYOperationMain.instance === this) PanelDIYOperationMain.instance = null;
    mgrDIY.clearStatisPointDiyPartGroup();
    this.tool?.dispose();
    super.dispose();
  }
}

registry.PanelDIYOperationMain = PanelDIYOperationMain;
declare module '../../../../core/registry' {
  interface Registry {
    PanelDIYOperationMain: typeof PanelDIYOperationMain;
  }
}
