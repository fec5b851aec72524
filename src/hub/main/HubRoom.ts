import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../avatar/parts/mgrPart';
import { typeOf } from '../../avatar/parts/outfits';
import type { EffectId } from '../../contracts/rows';
import type { PartMap } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { clearTween, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { Mathf } from '../../core/tools/Mathf';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { db } from '../../data/tables/db';
import { type Camera, type Material, type PointerInput, Vector3, Vector4 } from '../../platform';
import { GModel } from '../../render/models/GModel';
import { Particle } from '../../render/models/Particle';
import { ParticleNode } from '../../render/models/ParticleNode';
import { CONTRACT_TYPE } from '../../tables/roles';
import { FINGER_EFFECT } from '../../ui/effects/GuideFinger';
import { findAllMeshRenderers } from '../../ui/helper/nodes';
import { ROLE_STATE } from '../constants';
import { mgrGame } from '../game/mgrGame';
import { mgrOffline } from '../game/mgrOffline';
import { ContractGem } from './ContractGem';
import { DollFilm, type FilmPlan } from './DollFilm';
import type { PanelMain } from './PanelMain';
import { tryOpenTips } from './prompts';

const FIELD_OF_VIEW = 35;
const HER_PLACE = new Vector3(0.06, 0.12, -1.12);

/** How bright the room is. */
const DAY = 1;
const NIGHT = 0.2;
const FADE = 1.5;

/** The effects of the gates through which the doll flies in and out. */
const GATE_OF_DAY = '119';
const GATE_OF_NIGHT = '120';
/** Seconds that a gate stays open, that it lingers, and that pass before she flies in. */
const GATE_TIME = 5;
const GATE_LINGERS = 0.5;
const BEFORE_GATE = 0.5;
/** This effect rises round a character who comes out of a book. */
const BOOK_GLITTER = '279';

/** Pixels from the middle of the screen in which a tap wakes her. */
const WAKING_DISTANCE = 200;

/** The glow round the doll while she flies to sleep, and while she wakes. */
const SLEEP_GLOW = '122';
const WAKE_GLOW = '121';

/** The doll in her room. By day she stands there; after a long absence she sleeps in her gem until she is woken. */
export class HubRoom {
  private readonly mainScene = new GModel(db.MODEL_DB_ID.MainScene);
  // These are set once the room has loaded.
  avatar: RoleAvatar | null = null;
  private background!: Material;
  private readonly light = { level: DAY };
  private gem: ContractGem | null = null;
  private film: DollFilm | null = null;

  constructor(private readonly hub: PanelMain) {
    this.mainScene.create();
    this.mainScene.callIfLoaded(() => this.onSceneLoaded());
  }

  private onSceneLoaded() {
    const { hub, mainScene } = this;
    hub.createScene3DBack();
    mainScene.setParent(hub.scene3DBack.root);
    this.background = findAllMeshRenderers(mainScene.findChild('bj')!, null, true)[0]!.sharedMaterials[0]!;
    this.setLight(DAY);
    hub.camera = mainScene.findChild('MainCamera') as Camera;
    hub.camera.fieldOfView = FIELD_OF_VIEW;
    hub.lightBack = hub.camera.addChild(hub.createLight());

    this.avatar = new RoleAvatar(lookOnHub(), (avatar) => avatar.checkPowerState());
    mainScene.addChild(this.avatar);
    this.avatar.transform.localPosition = HER_PLACE;
    this.startState();
    hub.touchNode.on('click', this, this.onTap);
    registry.mgrGuide.sendMsgKey('START_MAIN');
    this.avatar.tryShowXiuBiao();
  }
  private startState() {
    const isBackAfterLong = this.hub.context?.bFromSceneMain && !_G.isGuiding && mgrOffline.offlineProfit > 0;
    if (isBackAfterLong) mgrGame.roleState = ROLE_STATE.asleep;
    if (mgrGame.roleState === ROLE_STATE.wakingUp) mgrGame.roleState = ROLE_STATE.awake;
    if (mgrGame.roleState === ROLE_STATE.awake) this.stand();
    else if (mgrGame.roleState === ROLE_STATE.asleep) this.sleep();
    else this.gotoSleep();
  }

  /** Lets the doll stand idle, and brings the menus. */
  private stand() {
    this.avatar?.playIdle();
    this.avatar?.playZaYang();
    this.hub.setUiMenuVisible();
  }
  private sleep() {
    this.avatar!.active = false;
    this.setLight(NIGHT);
    this.showGemstone();
  }
  /** Shows the gem, and a finger that tells how to wake the doll. */
  private showGemstone() {
    this.gem?.dispose();
    const contract = db.get_role_contract_db_map()[mgrGame.contractIndex ?? -1];
    this.gem = contract ? new ContractGem(contract, this.mainScene) : null;
    const { hub } = this;
    hub.nodeSleep.visible = true;
    const finger = hub.getEffect(FINGER_EFFECT);
    finger.followTarget(hub.nodeSleep, hub.cameraEffect);
    finger.play();
  }

  private setLight(level: number) {
    this.light.level = level;
    this.background.albedoColor = new Vector4(level, level, level, level);
  }
  private fadeLight(level: number) {
    tween(this.light, true)
      .to(FADE, { level }, { onUpdate: () => this.setLight(this.light.level) })
      .start();
  }
  private openGate(effect: EffectId) {
    const place = this.mainScene.findChild('menEffect')!;
    _G.poolManager.get(Particle, effect).play(null, GATE_TIME, GATE_LINGERS, place);
  }
  /** A new film ends the one before. */
  private play(plan: FilmPlan) {
    this.film?.dispose();
    this.film = new DollFilm(this.avatar!, this.mainScene.node, plan);
  }

  gotoSleep() {
    mgrGame.roleState = ROLE_STATE.asleep;
    this.play({
      body: MODEL_ANIM.CHEN_SHUI,
      glow: SLEEP_GLOW,
      talk: 'zlv_29',
      colliders: 0.006,
      cues: [
        [0.05, () => this.openGate(GATE_OF_NIGHT)],
        [0.8, () => this.fadeLight(NIGHT)],
      ],
      end: () => {
        this.avatar!.active = false;
        this.fadeLight(NIGHT);
        this.showGemstone();
        this.gem?.dissolveIn();
        this.hub.setUiMenuVisible();
      },
    });
  }

  /** Wakes the doll, also when there is no gem or it could not be loaded: she must never be locked in. */
  wakeup() {
    mgrGame.roleState = ROLE_STATE.wakingUp;
    this.hub.nodeSleep.visible = false;
    this.hub.removeEffect(FINGER_EFFECT);
    if (this.gem) this.gem.open(() => this.comeOut());
    else this.comeOut();
  }
  private comeOut() {
    this.openGate(GATE_OF_DAY);
    const isHuman = db.get_role_contract_db_map()[mgrGame.contractIndex ?? -1]?.type === CONTRACT_TYPE.human;
    this.hub.scheduleOnce(BEFORE_GATE, () => this.playWakeup(isHuman));
  }
  private playWakeup(isHuman: boolean) {
    const { rl_ruchang_rl_ruchang, face_rl_ruchang_face_rl_ruchang } = db.ANIMATION_DB_ID;
    const glitter = isHuman ? this.mainScene.node.addChild(new ParticleNode(BOOK_GLITTER)) : null;
    glitter?.play();
    this.play({
      body: isHuman ? rl_ruchang_rl_ruchang : MODEL_ANIM.XING_LAI,
      face: isHuman ? face_rl_ruchang_face_rl_ruchang : undefined,
      glow: WAKE_GLOW,
      talk: 'zlv_30',
      colliders: 0.03,
      cues: [[76 / 120, () => this.fadeLight(DAY)]],
      end: () => {
        glitter?.dispose();
        this.avatar!.active = true;
        this.fadeLight(DAY);
        mgrGame.roleState = ROLE_STATE.awake;
        tryOpenTips();
        this.stand();
      },
    });
  }

  private onTap(tap?: PointerInput) {
    if (mgrGame.roleState === ROLE_STATE.awake) {
      this.avatar?.stopJingZi();
      this.avatar?.clearShouChiWuAnim();
      this.avatar?.playHuDong();
    } else if (mgrGame.roleState === ROLE_STATE.asleep && !this.gem?.isLoading) {
      const { stageX = 0, stageY = 0 } = tap ?? {};
      if (Mathf.distance2(stageX - _G.centerX, stageY - _G.centerY) <= WAKING_DISTANCE) this.wakeup();
    }
  }

  /** Pauses the doll while another screen covers the hub. */
  pause() {
    this.avatar?.pauseAnim();
  }
  resume() {
    this.avatar?.resumeAnim();
    if (mgrGame.roleState === ROLE_STATE.awake) this.avatar?.playIdle();
  }

  dispose() {
    clearTween(this.light);
    this.film?.dispose();
    this.gem?.dispose();
    // A film may leave her small, and her body goes back to the pool.
    const hips = this.avatar?.baseBody?.findChild('Bip001');
    if (hips) hips.transform.localScale = new Vector3(1, 1, 1);
    this.avatar?.destroy();
    this.mainScene.dispose();
  }
}

/** What the doll wears, and the clothes of her power over it. With wings she wears exactly what the player chose. */
function lookOnHub(): PartMap {
  const look = { ...mgrPart.partsWear };
  const { curRolePowerId } = mgrGame;
  if (look[PART_TYPE.wings] || !curRolePowerId) return look;
  for (const partId of db.get_power_test_db(curRolePowerId)?.parts ?? []) {
    const type = typeOf(partId);
    if (type !== undefined) look[type] = partId;
  }
  return look;
}
