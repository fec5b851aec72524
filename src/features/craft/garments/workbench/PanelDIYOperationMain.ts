import type { AdPoints } from '../../../../contracts/ads';
import type { EffectId, GarmentId, ModelId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { mgrRes } from '../../../../core/load/mgrRes';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { SimpleFSM } from '../../../../core/states/SimpleFSM';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { type PointerInput, type Texture, Vector3, Vector4, type XY } from '../../../../platform';
import { CameraFollow } from '../../../../render/camera/CameraFollow';
import type { CartoonMaterial } from '../../../../render/materials/CartoonMaterial';
import type { GModel } from '../../../../render/models/GModel';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { PaintBrush } from '../../../../render/paint/PaintBrush';
import { clothOf } from '../../../../render/paint/paintedCloth';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../../tables/codes';
import type {
  MakeClothesModelRow,
  MakeClothesStyleRow,
  PaintColorRow,
  PaintHangingsRow,
  PaintPrintRow,
} from '../../../../tables/make-clothes';
import { createPart, hangOrnament, removeOrnament } from '../garmentModels';
import { mgrDIY } from '../mgrDIY';
import type { Choices } from './Choices';
import { CustomDIYPartColor } from './CustomDIYPartColor';
import { CustomDIYPartHangings } from './CustomDIYPartHangings';
import { CustomDIYPartModel } from './CustomDIYPartModel';
import { CustomDIYPartPrint } from './CustomDIYPartPrint';
import { GarmentPainting } from './GarmentPainting';
import { Stand } from './Stand';
import { ToolInHand } from './ToolInHand';
import { WorkbenchView } from './WorkbenchView';
import { hasNextStep, hasStep, STEP, type Step } from './wishes';

type Thing = MakeClothesModelRow | PaintColorRow | PaintPrintRow | PaintHangingsRow;

const AD = 'unlock_diy_part';
/** The styles with which the tutorials teach spraying and cutting. */
const TAUGHT = { spraying: 999, cutting: 2 };
const EFFECT = {
  petals: EFFECT_DB_ID.eff_ui_bg_hua,
  button: EFFECT_DB_ID.eff_ui_sure_icon,
  chosen: EFFECT_DB_ID.eff_ui_choose,
  done: EFFECT_DB_ID.eff_ui_choose_sj,
  coloured: EFFECT_DB_ID.eff_ui_choose_sj_2,
  spray: EFFECT_DB_ID.e_penwu,
  scraps: EFFECT_DB_ID['83_ui_loop_clothparticle_01'],
};
/** Drawing orders: the effects, and the lists over them. */
const ORDER = { effects: 1000, lists: 10_000 };

/** Statistics: the stage of own designs, and the events of the steps with the values of the two buttons. */
const OWN_DESIGN = 20212;
const BACK = 1;
const FORWARD = 2;
interface StepEvents {
  readonly step: number;
  /** Further events of the button that goes on: for the player herself, and for a customer. */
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

/** Where the stand is while ornaments are chosen: nearer, so that they can be seen. */
const NEAR = { x: -0.03, y: -0.55, z: 1.86 };
const HOME = { x: 0, y: 0, z: 0 };
/** The roll under the print: a plain colour. */
const ROLL_COLOUR = new Vector4(1, 201 / 255, 224 / 255, 1);
const ROLL_SPEED = 1 / 400;
/** Share of the tool's area at which the tutorial's finger takes the tool. */
const GRIP = 0.712;

/** The tailor's workbench: a garment is chosen, cut, sprayed, printed and adorned. */
export class PanelDIYOperationMain extends WorkbenchView {
  override resourceName = 'res/ui/PanelDIYOperationMain.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  private static instance: PanelDIYOperationMain | null = null;

  private readonly fsm = new SimpleFSM();
  private styleId = 0;
  private stand: Stand | null = null;
  private partModel: GModel | null = null;
  private painting: GarmentPainting | null = null;
  private tool: ToolInHand | null = null;
  /** Spray, or scraps, while the tool works. */
  private toolEffect: ParticleNode | null = null;
  private roll: CartoonMaterial | null = null;
  private bColoring = false;
  private isSprayReady = false;
  private isSubmitted = false;
  /** No thing is explained before this time. */
  private nextAlertTime = 0;
  private ad: AskedAd<typeof AD> | null = null;
  /** Successive frames cut successive layers of cloth. */
  private layer = 0;

  /** The place where the tutorial's finger takes the tool. */
  static getOperatePos(): XY {
    const area = PanelDIYOperationMain.instance?.comOperation;
    if (!area || area.destroyed) return { x: 0, y: 0 };
    return area.localToGlobal({ x: area.width / 2, y: area.height * GRIP });
  }

  protected get style(): Readonly<MakeClothesStyleRow> | undefined {
    return db.get_make_clothes_style_db_map()[this.styleId];
  }
  private get isOwn() {
    return this.context.bFree;
  }
  private get step() {
    return this.fsm.getState() as Step;
  }

  override addPreloadRes(loader: ResLoader) {
    for (const id of [EFFECT.petals, EFFECT.button, EFFECT.chosen, EFFECT.done, EFFECT.coloured]) {
      loader.addParticleId(id);
    }
    for (const url of PaintBrush.pictures) loader.addImage(url);
  }

  override buildUi() {
    PanelDIYOperationMain.instance = this;
    this.styleId = this.context.styleId;
    mgrGuide.registerGuideNode('PANELDIY_NEXT', this.buttonNext.node);
    mgrGuide.registerGuideNode('PANELDIY_PENGUAN', this.comOperation);
    if (!this.isOwn) {
      if (mgrGuide.dispatchGuide('ENTER_DIY')) this.styleId = TAUGHT.spraying;
      else if (mgrGuide.dispatchGuide('ENTER_DIY_CUT')) this.styleId = TAUGHT.cutting;
    }
    this.setUpNodes(this.isOwn);
    this.ad = new AskedAd(AD, (params) => this.onAdWatched(params));
    this.registerSteps();
    this.createScene();
    this.showWishes();
    mgrVideoRecorder.startRecordGameVideo();
    if (this.isOwn) GameStatistics.statisOnStageStart(OWN_DESIGN);
    this.addEffects();
    this.registerMsg({
      // The offer of a garment has a dialog of its own.
      ADV_SHOW_SUC: ({ advName, params }) => {
        const isPrompt = advName === AD && !!(params as AdPoints[typeof AD] | undefined)?.bPrompt;
        if (isPrompt) this.scheduleOnce(0.1, () => this.models.refreshList());
      },
    });
    this.startProcMsg();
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
    const follow = (id: EffectId, node: typeof this.pointEffectBg) => {
      const effect = this.addEffect(id);
      effect.followTarget(node, this.cameraEffect);
      effect.play();
    };
    this.createScene3DEffect();
    follow(EFFECT.petals, this.pointEffectBg);
    follow(EFFECT.button, this.buttonNext.node);
    follow(EFFECT.button, this.buttonSummit.node);
    this.scene3DEffect.zOrder = ORDER.effects;
    this.comModelList.parent!.parent!.zOrder = ORDER.lists;
  }
  /** Light on what has just been done. */
  private celebrate(id: EffectId) {
    const place = this.pointEffectBegin.localToGlobal({ x: 0, y: 0 });
    mgrAlert.playParticleEffect(id, place, 3, 1.5);
  }

  // The way through the steps.

  private registerSteps() {
    const { fsm } = this;
    fsm.registerState(STEP.in, this, this.inIn);
    fsm.registerState(STEP.model, this, this.inModel, null, this.outModel);
    fsm.registerState(STEP.cut, this, this.inCut, null, this.outCut);
    fsm.registerState(STEP.color, this, this.inColor, null, this.outColor);
    fsm.registerState(STEP.print, this, this.inPrint, null, this.outPrint);
    fsm.registerState(STEP.hangings, this, this.inHangings, null, this.outHangings);
    fsm.registerState(STEP.settlement, this, this.inSettlement);
  }
  override update() {
    this.fsm.updateState(0);
  }

  /** Goes to a step, or does by itself what the customer does not mind about. */
  private goNext(step: Step): void {
    if (this.isDisposed) return;
    if (hasStep(step, this.style, this.isOwn)) {
      if (step === STEP.model) mgrDIY.tryAlertPrompt();
      this.fsm.setNextState(step);
      return;
    }
    switch (step) {
      case STEP.model:
        this.setUpGarment(() => {
          this.outModel();
          if (this.cloth.length) this.goNext(STEP.cut);
        });
        break;
      case STEP.cut:
        this.goNext(STEP.color);
        break;
      case STEP.color:
        this.refreshBrush();
        this.randomColor();
        this.colorAll(() => this.goNext(STEP.print));
        break;
      case STEP.print:
        this.goNext(STEP.hangings);
        break;
      default:
        this.fsm.setNextState(STEP.settlement);
    }
  }
  /** Shows the button that goes on. */
  private nextIn() {
    if (hasNextStep(this.step, this.style, this.isOwn)) this.slides.next.comeIn();
    else this.slides.submit.comeIn();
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
    // A second tap comes before the switch.
    if (!next || this.fsm.isSwitching) return;
    this.countStep(FORWARD, EVENTS[this.step]);
    this.goNext(next);
    this.refreshGou();
  }
  on_click_buttonSummit() {
    if (this.step === STEP.settlement || this.fsm.isSwitching) return;
    this.countStep(FORWARD, SUBMITTED);
    this.refreshGou();
    this.fsm.setNextState(STEP.settlement);
  }
  on_click_btnBack() {
    if (this.isSubmitted) return;
    this.countStep(BACK);
    const leave = () => {
      if (!this.isSubmitted) mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES, () => this.close(), { bBack: true });
    };
    mgrAlert.alertDialog('退出将清空制作进度哦，是否退出？', '提示', leave, null, '确定', '取消');
  }

  private inIn() {
    this.stand = new Stand(this.scene3DBack, () => this.goNext(STEP.model));
    let last: number | null = null;
    this.comTouch.on('mousedown', this, ({ stageX }: PointerInput) => {
      last = stageX;
    });
    this.comTouch.on('mousemove', this, ({ stageX }: PointerInput) => {
      if (last === null) return;
      this.stand?.turn(stageX - last);
      last = stageX;
    });
    for (const end of ['mouseup', 'mouseout'] as const) {
      this.comTouch.on(end, this, () => {
        last = null;
      });
    }
  }

  // What all lists have in common.

  /** Whether the player may take a thing. If not, she is shown how she can get it. */
  private mayTake<Row extends Thing>(choices: Choices<Row>, row: Readonly<Row>, isTap: boolean): boolean {
    if (choices.isFree(row.id)) mgrAlert.openPanelLoading('PanelDIYPartFree', { partIcon: row.icon });
    else if (!mgrDIY.isPartUnlocked(row.id)) {
      const garment = 'questId' in row ? db.get_make_clothes_model_db(row.id as GarmentId) : undefined;
      if (garment?.questId && !garment.bAdv) {
        mgrAlert.openPanelLoading('PanelDIYPartUnlockDesc', { roleId: this.context.roleId, modelId: garment.id });
      } else this.ad?.play({ [choices.word]: row.id });
      return false;
    }
    if (isTap) this.tryExplain(row);
    return true;
  }
  private tryExplain(row: Readonly<Thing>) {
    if (Timer.time < this.nextAlertTime || !Mathf.randomEnable(db.cop.alert_diy_part_info_ratio)) return;
    this.nextAlertTime = Timer.time + db.cop.alert_diy_part_info_cd;
    const about = 'itemId' in row && 'cutIcons' in row ? db.get_item_db(row.itemId) : (row as PaintColorRow);
    const { name = '', icon = '', desc = '' } = about ?? {};
    mgrAlert.openPanelLoading('PanelDIYPartInfo', { name, icon, desc });
  }
  private onAdWatched(params: AdPoints[typeof AD] | null) {
    const { modelId, colorId, printId, hangingId } = params ?? {};
    if (modelId !== undefined) {
      const row = db.get_make_clothes_model_db(modelId);
      mgrDIY.addModelAdvCount(modelId, () => row && this.isWorkingAt(STEP.model) && this.chooseModel(row));
      if (!this.isDisposed) this.models.refreshList();
    }
    const unlock = <Row extends Thing>(row: Row | undefined, step: Step, choose: (row: Row) => void) => {
      if (!row) return;
      mgrDIY.unlockPart(row.id);
      if (this.isWorkingAt(step)) choose(row);
    };
    if (colorId !== undefined) unlock(db.get_paint_color_db(colorId), STEP.color, (row) => this.chooseColor(row));
    if (printId !== undefined) unlock(db.get_paint_print_db(printId), STEP.print, (row) => this.choosePrint(row));
    if (hangingId !== undefined) {
      unlock(db.get_paint_hangings_db(hangingId), STEP.hangings, (row) => this.chooseHanging(row));
    }
  }
  /** The player may have gone on while the ad played. */
  private isWorkingAt(step: Step) {
    return !this.isDisposed && this.step === step && !this.fsm.isSwitching;
  }

  // The garment.

  private inModel() {
    this.slides.models.comeIn();
    this.setUpGarment();
  }
  private setUpGarment(hung?: Done) {
    const garment = this.wishedGarment;
    if (garment) this.spritePart.loadImage(garment.icon);
    this.slides.back.comeIn();
    if (!this.isOwn) this.showCustomer();
    const isAdOpen = mgrAdv.checkActive(AD);
    this.models.open(({ questId, bAdv }) => !!questId || (!!bAdv && isAdOpen));
    this.models.fill(this.listModels, () => new CustomDIYPartModel((row) => this.chooseModel(row)));
    this.painting = new GarmentPainting(this.scene3DBack);
    this.painting.prepare(() => {
      const { firstUnlocked } = this.models;
      if (firstUnlocked && !this.isDisposed) this.chooseModel(firstUnlocked, false, hung);
    });
  }
  private chooseModel(row: Readonly<MakeClothesModelRow>, isTap = true, hung?: Done) {
    const isLoading = this.partModel !== null && !this.partModel.isLoaded;
    if (row.id === this.models.selected?.id || isLoading || !this.painting) return;
    if (!this.mayTake(this.models, row, isTap)) return;
    this.partModel?.dispose();
    this.models.select(row);
    const garment = createPart(row.modelId);
    this.partModel = garment;
    this.stand?.hang(garment);
    garment.callIfLoaded(() => {
      this.painting?.showOn(this.cloth);
      this.celebrate(EFFECT.chosen);
      hung?.();
      this.nextIn();
    });
  }
  /** The materials that take the paint. */
  private get cloth() {
    const { partModel, models } = this;
    return partModel?.callable ? clothOf(partModel.sharedMaterials, models.selected?.materialIndex ?? '') : [];
  }
  private outModel() {
    this.slides.models.goOut();
    this.slides.next.goOut();
    this.models.isOut = true;
    this.refreshGou();
  }

  // Tools.

  private takeTool(modelId: ModelId, lean: number, effectId: EffectId | null, ready: Done) {
    const tool = new ToolInHand(modelId, this.scene3DBack, this.camera, this.comOperation, lean);
    this.tool = tool;
    tool.model.callIfLoaded(() => {
      if (this.tool !== tool) return;
      if (effectId) {
        this.toolEffect = new ParticleNode(effectId);
        tool.tip?.addChild(this.toolEffect);
      }
      ready();
    });
  }
  private leaveTool() {
    this.toolEffect?.stop();
    this.toolEffect = null;
    this.tool?.leave();
    this.tool = null;
  }
  private runEffect(isRunning: boolean) {
    if (isRunning) this.toolEffect?.play();
    else this.toolEffect?.stop();
  }
  /** The stand turns on while the finger is beside the middle, and rises and sinks with it. */
  private turnUnderFinger({ x }: XY) {
    const half = _G.canvasWidth / 2;
    const aside = (half - x) / half;
    this.stand?.turn(8 * aside * Math.abs(aside));
  }
  private liftUnderFinger({ y }: XY) {
    this.stand?.lift(-0.1 * Mathf.clamp((_G.canvasHeight * 0.4 - y) / 200, -1, 1));
  }

  // Cutting.

  private inCut() {
    const { cutTextures = [], cutIcons = [] } = this.models.selected ?? {};
    const wanted = this.style?.cutTextureIdx;
    const places = cutTextures.map((_, index) => index);
    const index = this.isOwn ? randomOne(places) : wanted ? Number.parseInt(wanted, 10) : null;
    const pattern = index === null ? undefined : cutTextures[index];
    if (!pattern || index === null) return this.goNext(STEP.color);
    if (cutIcons[index]) this.spritePart.loadImage(cutIcons[index]);
    this.nextIn();
    this.painting?.beginCut(pattern, () => {
      if (this.isWorkingAt(STEP.cut)) this.takeTool('jiandao', -45, EFFECT.scraps, () => this.startDrawCut());
    });
  }
  private startDrawCut() {
    const { tool } = this;
    this.layer = 0;
    tool?.become({
      press: () => {
        mgrGuide.sendMsgKey('DIY_OPERATION');
        this.nextIn();
        tool.model.setSpeed(1);
        tool.model.playAnim('jiandan-jian', 0, true);
      },
      work: () => this.cut(),
      release: () => {
        this.runEffect(false);
        tool.model.setSpeed(0);
      },
    });
  }
  private cut() {
    const hits = this.partModel && this.tool ? this.tool.hits(this.partModel) : [];
    const nearest = hits[0];
    this.runEffect(!!nearest);
    if (!nearest) return;
    // Layers that face the same way lie on top of each other; the back of the garment does not.
    const layers = hits.filter(({ normal }) => normal.dot(nearest.normal) > 0);
    this.layer %= layers.length;
    this.painting?.cut(layers[this.layer]!.uv);
    this.layer += 1;
  }
  private outCut() {
    this.leaveTool();
    this.painting?.endCut();
    this.slides.next.goOut();
  }

  // Colours.

  private inColor() {
    const { colorId } = this.style ?? {};
    if (colorId) this.spritePart.loadImage(db.get_paint_color_db(colorId)?.icon ?? '');
    this.slides.next.goOut();
    this.slides.back.comeIn();
    this.slides.colors.comeIn();
    this.openMaterials(this.colors);
    this.colors.fill(this.listColors, () => new CustomDIYPartColor((row) => this.chooseColor(row)));
    this.scheduleFirst(
      STEP.color,
      () => this.colors.firstUnlocked && this.chooseColor(this.colors.firstUnlocked, false),
    );
    this.refreshBrush();
  }
  /** Lists locked materials only while ads can unlock them. */
  private openMaterials<Row extends Thing>(choices: Choices<Row>) {
    const isAdOpen = mgrAdv.checkActive(AD);
    choices.open(() => isAdOpen);
  }
  /** The first thing is chosen when the list stands. */
  private scheduleFirst(step: Step, choose: Done) {
    this.scheduleOnce(0.02, () => this.isWorkingAt(step) && choose());
  }

  /** Shows the two ways to colour: with the can, and all at once. */
  private refreshBrush() {
    this.slides.hard.comeIn();
    this.slides.soft.comeIn();
    if (this.isSprayReady) return;
    this.isSprayReady = true;
    this.buttonSoft.node.loadImage('res/ui/pnl_diy_operation_main/select.png');
    this.buttonHard.node.loadImage('res/ui/pnl_diy_operation_main/art06.png');
  }
  on_click_buttonSoft() {
    this.refreshBrush();
  }
  on_click_buttonHard() {
    if (this.isWorkingAt(STEP.color)) this.colorAll();
  }

  private chooseColor(row: Readonly<PaintColorRow>, isTap = true) {
    const isLoading = this.tool !== null && !this.tool.model.isLoaded;
    if (row.id === this.colors.selected?.id || isLoading || !this.mayTake(this.colors, row, isTap)) return;
    this.colors.select(row);
    if (!this.tool) this.takeTool('penguan', 0, EFFECT.spray, () => this.setPenguanColor());
    else this.setPenguanColor();
    this.painting?.takeColour();
    this.tool?.become(null);
    this.withPaint(
      row.paint,
      () => this.colors.selected === row,
      (paint) => this.startDrawColor(row, paint),
    );
  }
  /** Goes on with the picture of a paint, if it is still wanted. */
  private withPaint(url: string, isWanted: () => boolean, go: (paint: Texture) => void) {
    mgrRes.loadImage(url, (paint) => {
      if (!paint || this.isDisposed || !isWanted()) return;
      paint.lock = true;
      go(paint);
    });
  }
  private setPenguanColor() {
    const { selected } = this.colors;
    if (!selected) return;
    const label = clothOf(this.tool?.model.sharedMaterials ?? [], 'pt_c');
    mgrRes.loadImage(selected.paint, (paint) => {
      if (paint) for (const material of label) if (!material.destroyed) material.paintLayer1Texture = paint;
    });
    const [red, green, blue] = selected.color.map((part) => part / 255) as [number, number, number];
    this.toolEffect?.setColor(new Vector4(red, green, blue, 1));
  }
  private startDrawColor(row: Readonly<PaintColorRow>, paint: Texture) {
    const { tool } = this;
    tool?.become({
      press: () => {
        mgrGuide.sendMsgKey('DIY_OPERATION');
        this.colors.used.push(row.id);
        this.nextIn();
        this.refreshGou();
        this.runEffect(true);
      },
      work: () => {
        this.liftUnderFinger(tool.finger);
        const hit = this.partModel && tool.hits(this.partModel)[0];
        if (hit) this.painting?.spray(hit.uv, row, paint);
        this.turnUnderFinger(tool.finger);
      },
      release: () => this.runEffect(false),
    });
  }
  private colorAll(done?: Done) {
    const { selected } = this.colors;
    if (!selected) {
      mgrAlert.alertDialog('请先选择一个你喜欢的颜色哦~');
      return;
    }
    if (this.bColoring) return;
    this.bColoring = true;
    this.withPaint(
      selected.paint,
      () => true,
      (paint) => {
        this.painting?.colourAll(selected, paint);
        this.celebrate(EFFECT.coloured);
        this.bColoring = false;
        this.colors.used.push(selected.id);
        this.nextIn();
        this.refreshGou();
        done?.();
      },
    );
  }
  private randomColor() {
    this.colors.open(() => false);
    this.colors.selected = randomOne(this.colors.rows);
  }
  private outColor() {
    this.colors.isOut = true;
    this.refreshGou();
    this.slides.colors.goOut();
    this.slides.next.goOut();
    this.leaveTool();
    this.slides.hard.goOut();
    this.slides.soft.goOut();
    this.stand?.moveTo(HOME, 0.3);
  }

  // Prints.

  private inPrint() {
    const { printingId } = this.style ?? {};
    if (printingId) this.spritePart.loadImage(db.get_paint_print_db(printingId)?.icon ?? '');
    for (const slide of ['next', 'hard', 'soft'] as const) this.slides[slide].goOut();
    this.slides.prints.comeIn();
    this.openMaterials(this.prints);
    this.prints.fill(this.listPrints, () => new CustomDIYPartPrint((row) => this.choosePrint(row)));
    this.scheduleFirst(
      STEP.print,
      () => this.prints.firstUnlocked && this.choosePrint(this.prints.firstUnlocked, false),
    );
  }
  private choosePrint(row: Readonly<PaintPrintRow>, isTap = true) {
    const isLoading = this.tool !== null && !this.tool.model.isLoaded;
    if (row.id === this.prints.selected?.id || isLoading || !this.mayTake(this.prints, row, isTap)) return;
    this.prints.select(row);
    if (!this.tool) this.takeTool('guntong', 0, null, () => this.setGuntongColor());
    else this.setGuntongColor();
    this.painting?.takePrint();
    this.tool?.become(null);
    this.withPaint(
      row.paint,
      () => this.prints.selected === row,
      (paint) => this.startDrawPrint(row, paint),
    );
  }
  /** Puts the print on the roll. */
  private setGuntongColor() {
    const [roll] = clothOf(this.tool?.model.sharedMaterials ?? [], 'sz_st');
    const { selected } = this.prints;
    if (!roll || !selected) return;
    if (this.roll !== roll) {
      this.roll = roll;
      roll.paintLayer1Texture = PaintBrush.createPureColorTexture(ROLL_COLOUR);
      roll.paintLayer2TilingOffset = new Vector4(1, 1, 0, 1);
    }
    mgrRes.loadImage(selected.paint, (paint) => {
      if (!paint || roll.destroyed) return;
      paint.wrapModeU = paint.wrapModeV = 'repeat';
      roll.paintLayer2Texture = paint;
    });
  }
  private startDrawPrint(row: Readonly<PaintPrintRow>, paint: Texture) {
    const { tool } = this;
    let lastY = 0;
    tool?.become({
      press: () => {
        lastY = tool.finger.y;
        this.nextIn();
        this.prints.used.push(row.id);
        this.refreshGou();
      },
      work: () => {
        if (this.roll) this.roll.paintLayer2TilingOffset.w += (tool.finger.y - lastY) * ROLL_SPEED;
        lastY = tool.finger.y;
        this.liftUnderFinger(tool.finger);
        const hit = this.partModel && tool.hits(this.partModel)[0];
        if (hit) this.painting?.roll(hit.uv, row, paint);
        this.turnUnderFinger(tool.finger);
      },
    });
  }
  private outPrint() {
    this.prints.isOut = true;
    this.refreshGou();
    this.slides.prints.goOut();
    this.slides.next.goOut();
    this.leaveTool();
    this.roll = null;
    this.stand?.moveTo(HOME, 0.3);
  }

  // Ornaments.

  private inHangings() {
    const { decorativeId } = this.style ?? {};
    if (decorativeId) this.spritePart.loadImage(db.get_paint_hangings_db(decorativeId)?.icon ?? '');
    for (const slide of ['next', 'hard', 'soft'] as const) this.slides[slide].goOut();
    this.slides.submit.comeIn();
    this.slides.hangings.comeIn();
    this.openMaterials(this.hangings);
    this.hangings.fill(this.listHangings, () => new CustomDIYPartHangings((row) => this.chooseHanging(row)));
    this.stand?.moveTo(NEAR, 0.8);
  }
  private chooseHanging(row: Readonly<PaintHangingsRow>) {
    if (!this.partModel || !this.mayTake(this.hangings, row, true)) return;
    this.hangings.select(row);
    this.hangings.used.push(row.id);
    this.refreshGou();
    hangOrnament(this.partModel, row.id);
  }
  private outHangings() {
    this.hangings.isOut = true;
    this.refreshGou();
    this.slides.hangings.goOut();
    this.slides.submit.goOut();
  }

  // The end.

  private inSettlement() {
    this.isSubmitted = true;
    for (const slide of ['models', 'colors', 'prints', 'hangings', 'next', 'submit'] as const)
      this.slides[slide].goOut();
    this.stand?.moveTo(HOME, 0.5);
    this.scheduleOnce(0.3, () => {
      this.celebrate(EFFECT.done);
      this.scheduleOnce(2, () => {
        mgrAlert.openPanelLoading('PanelSaveTip', {
          saveCallback: () => this.saveDesign(),
          closeCallback: () => this.showResult(),
        });
      });
    });
  }
  private saveDesign() {
    const { selected } = this.models;
    if (!selected || !this.painting) return;
    mgrDIY.cacheDiy(selected.itemId, this.painting.recorder.commands, this.hangings.selected?.id, selected.id);
  }
  private showResult() {
    const { selected } = this.models;
    const { roleId, rewardsData } = this.context;
    if (!selected) return;
    const close = () => this.close();
    const result = { roleId, partId: selected.itemId, rewardsData: rewardsData as never, fOnClick: close };
    const used = {
      styleId: this.styleId,
      usedModelId: selected.id,
      usedColors: this.colors.used,
      usedPrints: this.prints.used,
      usedHangings: this.hangings.used,
    };
    const isHerself = roleId === mgrGame.contractIndex;
    mgrAlert.openGameLoading('PanelDIYResultShow', isHerself ? result : { ...result, ...used }, close);
  }

  override dispose() {
    if (PanelDIYOperationMain.instance === this) PanelDIYOperationMain.instance = null;
    this.fsm.dispose();
    this.ad?.dispose();
    mgrGuide.forceClose();
    if (this.context.bFree) GameStatistics.statisOnStageEnd(OWN_DESIGN);
    mgrVideoRecorder.stopRecordGameVideo();
    mgrDIY.clearStatisPointDiyPartGroup();
    this.tool?.dispose();
    if (this.partModel) removeOrnament(this.partModel);
    this.partModel?.dispose();
    this.stand?.dispose();
    this.painting?.dispose();
    super.dispose();
  }
}

registry.PanelDIYOperationMain = PanelDIYOperationMain;
declare module '../../../../core/registry' {
  interface Registry {
    PanelDIYOperationMain: typeof PanelDIYOperationMain;
  }
}
