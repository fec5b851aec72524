import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { EffectId, ModelId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type KeyInput, Sprite3D, Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { Model } from '../../../render/models/Model';
import { Particle } from '../../../render/models/Particle';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { ActPropModel } from './ActPropModel';
import { ACT_LOOKS, COUPLET_PICTURES, coupletPicture, UNROLLS_COUPLET } from './actProps';
import type { IntroAndLoop, PairResult, PartnerResult } from './results';

const FIELD_OF_VIEW = 45;
/** The view of the picking screen, from which the show's camera glides in. */
const START = { x: 0.02, y: 0.7, z: 3.04, tilt: -11 };
const GLIDE = 1;
/** Seconds until the camera begins to circle, and those that a round takes. */
const CIRCLE = { delay: 1, round: 15 };
/** How long a partner takes from one clip to the next, as a share of the clip. */
const FADE = 0.1;

const MAGIC_CIRCLE: EffectId = '171';
const STAGE: ModelId = 'showcase';

/** Developers turn and move the camera with these keys. */
const KEYS = { Q: 81, E: 69, R: 82, T: 84, F: 70, G: 71, P: 80 };
const KEY_STEP = { degrees: 1, metres: 0.01 };

export type Result = PartnerResult | PairResult;
const isPair = (result: Result): result is PairResult => 'nanBodyModelId' in result;

/** The 3D side of the partner test: the player's character while the symbols are picked, and then the act of two. */
export class PartnerShow {
  private readonly pivot: Sprite3D;
  private readonly stage = new Model(STAGE);
  /** The player's character on the picking screen. */
  private readonly showAvatar: RoleAvatar;
  private readonly avatars: (RoleAvatar | NpcAvatar)[] = [];
  private readonly extraModels: ActPropModel[] = [];
  private readonly effects: Particle[] = [];

  static addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    loader.addModelId(STAGE);
    loader.addAnimationId(MODEL_ANIM.MAIN_IDLE);
  }

  constructor(private readonly panel: PanelBase3D) {
    panel.createScene3DBack(1, fieldOfViewFor(FIELD_OF_VIEW));
    const { root } = panel.scene3DBack;
    this.pivot = root.addChild(new Sprite3D());
    this.pivot.addChild(panel.camera);
    this.resetCamera();
    this.stage.create();
    this.stage.setParent(root);
    this.showAvatar = root.addChild(new RoleAvatar(mgrPart.partsWear));
    this.showAvatar.playAnimation(MODEL_ANIM.MAIN_IDLE);
    this.showAvatar.playZaYang();
    this.showAvatar.checkPowerState();
  }
  private resetCamera() {
    this.panel.camera.transform.localPosition = new Vector3(START.x, START.y, START.z);
    this.pivot.transform.localRotationEuler = new Vector3(START.tilt, 0, 0);
  }

  /** She is glad about a picked symbol. */
  enjoyPick() {
    this.showAvatar.playAnimation(MODEL_ANIM.MAIN_HUDONG3, false, MODEL_ANIM.MAIN_IDLE);
  }
  /** She looks forward to her partner. */
  enjoyDraw() {
    this.showAvatar.playAnimation(MODEL_ANIM.MAIN_HUDONG2, false, MODEL_ANIM.MAIN_IDLE);
  }
  hidePicking() {
    this.showAvatar.active = false;
  }

  /** Loads all that the act needs. */
  load(result: Result, done: Done) {
    const loader = new ResLoader();
    if (isPair(result)) addPair(loader, result);
    else addPartner(loader, result);
    loader.addParticleId(MAGIC_CIRCLE);
    mgrAlert.openWait(loader, done);
  }

  play(result: Result) {
    this.resetCamera();
    const intro = isPair(result) ? result.nanBodyAnimIds[0] : result.npcBodyAnimIds[0];
    if (isPair(result)) this.playPair(result);
    else this.playPartner(result);
    this.moveCamera(result);
    this.playEffect(ACT_LOOKS[intro]?.effect ?? result.effectId);
    this.playEffect(MAGIC_CIRCLE);
  }

  private playPartner(result: PartnerResult) {
    // The two couplets show different pictures.
    const couplets = [...COUPLET_PICTURES];
    Mathf.shuffle(couplets);
    const { roleBodyAnimIds, roleFaceAnimIds, npcBodyAnimIds, npcFaceAnimIds } = result;
    const role = this.panel.scene3DBack.root.addChild(new RoleAvatar(mgrPart.partsWear));
    this.avatars.push(role);
    const begin = () => {
      role.playAnimations(roleBodyAnimIds, true, 0);
      role.playFaceAnims(...roleFaceAnimIds, 0, true);
      if (roleBodyAnimIds[0] === UNROLLS_COUPLET) role.playChunLian(true, couplets.pop());
    };
    if (role.isInit) begin();
    else role.once('LOADED', this, begin);
    const npc = this.addNpc(result.npcBodyModelId, result.npcFaceModelId, result.npcHairModelId);
    this.act(npc, npcBodyAnimIds, npcFaceAnimIds, couplets.pop());
  }
  private playPair(result: PairResult) {
    const boy = this.addNpc(result.nanBodyModelId, result.nanFaceModelId, result.nanHairModelId);
    const girl = this.addNpc(result.nvBodyModelId, result.nvFaceModelId, result.nvHairModelId);
    this.act(boy, result.nanBodyAnimIds, result.nanFaceAnimIds);
    this.act(girl, result.nvBodyAnimIds, result.nvFaceAnimIds);
  }
  private addNpc(body: ModelId, face: ModelId, hair: ModelId) {
    const npc = this.panel.scene3DBack.root.addChild(new NpcAvatar(body, face, hair));
    this.avatars.push(npc);
    return npc;
  }
  private act(npc: NpcAvatar, body: IntroAndLoop, face: IntroAndLoop, couplet?: (typeof COUPLET_PICTURES)[number]) {
    npc.playAnimations(body, face, true, FADE);
    for (const prop of ACT_LOOKS[body[0]]?.props ?? []) {
      const picture = prop.isCouplet && couplet && coupletPicture(couplet);
      this.extraModels.push(new ActPropModel(prop, npc.body, this.panel.scene3DBack.root, picture));
    }
  }

  private moveCamera({ bRotate, cameraX, cameraY, cameraZ, cameraNodeEulerX, cameraNodeEulerY }: Result) {
    const { transform } = this.pivot;
    transform.localRotationEuler = new Vector3(cameraNodeEulerX, cameraNodeEulerY, 0);
    if (bRotate) {
      const turn = tween(transform).by(CIRCLE.round, { localRotationEulerY: -360 });
      tween(transform).delay(CIRCLE.delay).repeatForever(turn).start();
    }
    const place = this.panel.camera.transform;
    place.localPosition = new Vector3(cameraX, cameraY, START.z);
    tween(place).to(GLIDE, { localPositionZ: cameraZ }).start();
  }
  private playEffect(id: EffectId) {
    const effect = _G.poolManager.get(Particle, id);
    this.effects.push(effect);
    effect.play(null, undefined, undefined, this.panel.scene3DBack.root);
  }

  /** The developers' keys for the camera. */
  onKeyDown({ keyCode }: KeyInput) {
    const { transform } = this.pivot;
    const camera = this.panel.camera.transform;
    switch (keyCode) {
      case KEYS.Q:
        transform.localRotationEulerY += KEY_STEP.degrees;
        break;
      case KEYS.E:
        transform.localRotationEulerY -= KEY_STEP.degrees;
        break;
      case KEYS.R:
        transform.localRotationEulerX += KEY_STEP.degrees;
        break;
      case KEYS.T:
        transform.localRotationEulerX -= KEY_STEP.degrees;
        break;
      case KEYS.F:
        camera.localPositionZ += KEY_STEP.metres;
        break;
      case KEYS.G:
        camera.localPositionZ -= KEY_STEP.metres;
        break;
      case KEYS.P:
        Logger.log('camera', transform.localRotationEulerX, transform.localRotationEulerY);
    }
  }

  dispose() {
    clearTween(this.pivot.transform);
    clearTween(this.panel.camera.transform);
    for (const prop of this.extraModels) prop.dispose();
    for (const avatar of [this.showAvatar, ...this.avatars]) avatar.destroy();
    for (const effect of this.effects) _G.poolManager.put(effect);
    this.stage.dispose();
  }
}

function addClips(loader: ResLoader, ...clips: readonly IntroAndLoop[]) {
  for (const id of clips.flat()) loader.addAnimationId(id);
}
/** The props and the effect of an act, by the clip that begins it. */
function addLook(loader: ResLoader, intro: string, effect?: EffectId) {
  const look = ACT_LOOKS[intro];
  for (const { model, clips = [] } of look?.props ?? []) {
    loader.addModelId(model);
    for (const clip of clips) if (clip) loader.addAnimationId(clip);
  }
  if (effect) loader.addParticleId(look?.effect ?? effect);
}
function addPartner(loader: ResLoader, result: PartnerResult) {
  const { roleBodyAnimIds, roleFaceAnimIds, npcBodyAnimIds, npcFaceAnimIds } = result;
  mgrPart.addPartResList(mgrPart.partsWear, loader);
  for (const id of [result.npcBodyModelId, result.npcFaceModelId, result.npcHairModelId]) loader.addModelId(id);
  addClips(loader, roleBodyAnimIds, roleFaceAnimIds, npcBodyAnimIds, npcFaceAnimIds);
  addLook(loader, npcBodyAnimIds[0], result.effectId);
  if (roleBodyAnimIds[0] !== UNROLLS_COUPLET) return;
  loader.addModelId(db.MODEL_DB_ID.chunlian);
  loader.addAnimationId(db.ANIMATION_DB_ID.chunlian_chunlian);
  for (const number of COUPLET_PICTURES) loader.addTexture2D(coupletPicture(number));
}
function addPair(loader: ResLoader, result: PairResult) {
  const { nanBodyModelId, nanFaceModelId, nanHairModelId, nvBodyModelId, nvFaceModelId, nvHairModelId } = result;
  const models = [nanBodyModelId, nanFaceModelId, nanHairModelId, nvBodyModelId, nvFaceModelId, nvHairModelId];
  for (const id of models) loader.addModelId(id);
  const { nanBodyAnimIds, nanFaceAnimIds, nvBodyAnimIds, nvFaceAnimIds } = result;
  addClips(loader, nanBodyAnimIds, nanFaceAnimIds, nvBodyAnimIds, nvFaceAnimIds);
  addLook(loader, nanBodyAnimIds[0], result.effectId);
  addLook(loader, nvBodyAnimIds[0]);
}
