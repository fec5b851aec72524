import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import type { HubHandover } from '../../contracts/panels';
import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { clearTween, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../data/constants/resourceIds';
import { isHuman } from '../../data/tables/characters';
import { type Camera, type Material, Vector3, Vector4 } from '../../platform';
import { fieldOfViewFor } from '../../render/camera/fieldOfViewFor';
import { GModel } from '../../render/models/GModel';
import { Particle } from '../../render/models/Particle';
import { ParticleNode } from '../../render/models/ParticleNode';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { findAllMeshRenderers } from '../../ui/helper/nodes';
import { mgrGame } from '../game/mgrGame';
import type { GemPlace } from './ContractGem';
import type { FilmPlan } from './DollFilm';
import { GATE, HubStage } from './HubStage';
import type { PanelMain } from './PanelMain';

const FIELD_OF_VIEW = 35;
const HER_PLACE = new Vector3(0.06, 0.12, -1.12);

/** How bright the room is. */
const DAY = 1;
const NIGHT = 0.2;
/** How much the moon adds to red, green and blue at night. Without it, everything pink would look black. */
const MOONLIGHT = [0.14, 0.1, 0.3];
const FADE = 1.5;

/** The effect that rises around a character when she comes out of a book. */
const BOOK_GLITTER = '279';

/** The doll in her bedroom, which is dark while she sleeps. */
export class HubRoom extends HubStage {
  private readonly mainScene = this.hub.own(new GModel(MODEL_DB_ID.MainScene));
  private background!: Material;
  private readonly light = { level: DAY };
  private glitter: ParticleNode | null = null;

  /** `arrival` is what a contract's ceremony hands over. */
  constructor(
    hub: PanelMain,
    private readonly arrival?: HubHandover,
  ) {
    super(hub);
    // If the bedroom or the doll fails to load, the player still gets the buttons to everything else.
    this.mainScene.create((success) => success || hub.setUiMenuVisible());
    this.mainScene.callIfLoaded(() => this.onSceneLoaded());
  }

  private onSceneLoaded() {
    const { hub, mainScene } = this;
    hub.createScene3DBack();
    mainScene.setParent(hub.scene3DBack.root);
    this.background = findAllMeshRenderers(mainScene.findChild('bj')!, null, true)[0]!.sharedMaterials[0]!;
    this.setLight(DAY);
    hub.camera = mainScene.findChild('MainCamera') as Camera;
    // On the tallest phones she keeps within the panel, so that no button lies over her shoes.
    hub.camera.fieldOfView = fieldOfViewFor(FIELD_OF_VIEW, _G.canvasFitHeight);
    hub.lightBack = hub.camera.addChild(PanelBase3D.createLight());

    this.avatar = this.arrival?.avatar ?? new RoleAvatar();
    this.place(HER_PLACE);
    this.listenToTaps();
    if (this.arrival) this.arrive();
    else this.startState();
    registry.mgrGuide.sendMsgKey('START_MAIN');
    this.avatar.tryShowXiuBiao();
  }

  protected get ground() {
    return this.mainScene.node;
  }
  protected placeOfGem(isBook: boolean): GemPlace {
    if (isBook) return { parent: this.ground, at: [0.07, 0.02, -1] };
    return { parent: this.mainScene.findChild('gemstone')!, turn: 180 };
  }

  private setLight(level: number) {
    this.light.level = level;
    const [red, green, blue] = MOONLIGHT.map((light) => level + (1 - level) * light);
    this.background.albedoColor = new Vector4(red, green, blue, level);
  }
  protected showNight(isNight: boolean, isSoft: boolean) {
    const level = isNight ? NIGHT : DAY;
    if (!isSoft) return this.setLight(level);
    tween(this.light, true)
      .to(FADE, { level }, { onUpdate: () => this.setLight(this.light.level) })
      .start();
  }
  protected openGate(effect: EffectId) {
    const place = this.mainScene.findChild('menEffect')!;
    _G.poolManager.get(Particle, effect).play(null, GATE.open, GATE.lingers, place);
  }

  protected wakeupPlan(): Pick<FilmPlan, 'body' | 'face' | 'cues'> {
    const cues = [[76 / 120, () => this.showNight(false, true)]] as const;
    if (!isHuman(mgrGame.character)) return { body: MODEL_ANIM.XING_LAI, cues };
    this.glitter = this.ground.addChild(new ParticleNode(BOOK_GLITTER));
    this.glitter.play();
    const { rl_ruchang_rl_ruchang, face_rl_ruchang_face_rl_ruchang } = ANIMATION_DB_ID;
    return { body: rl_ruchang_rl_ruchang, face: face_rl_ruchang_face_rl_ruchang, cues };
  }
  protected override stand() {
    this.glitter?.dispose();
    this.glitter = null;
    super.stand();
  }
  protected answerTap(avatar: RoleAvatar) {
    avatar.playHuDong();
  }

  override dispose() {
    clearTween(this.light);
    super.dispose();
  }
}
