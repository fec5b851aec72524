import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../avatar/parts/mgrPart';
import { isBodyLoaded } from '../../avatar/parts/partFiles';
import type { AnimationId, ModelId, PartType } from '../../contracts/rows';
import type { Done, Outfit } from '../../contracts/shared';
import { _G } from '../../core/_G';
import type { ResLoader } from '../../core/load/ResLoader';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { MAKEUP_TYPES } from '../../data/constants/makeupTypes';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../data/constants/resourceIds';
import { isHuman } from '../../data/tables/characters';
import { mgrGame } from '../../hub/game/mgrGame';
import { Camera, type Scene3D, type Sprite3D, type Texture2D, timer, Vector3 } from '../../platform';
import { fieldOfViewFor } from '../../render/camera/fieldOfViewFor';
import { AnimatorFixedPlayer } from '../../render/models/AnimatorFixedPlayer';
import { Model } from '../../render/models/Model';
import { Particle } from '../../render/models/Particle';
import { photograph, putUpWall, WALL } from './photos';

/** Models and clips of a film: dolls step out of their box, human characters come through a door. */
interface Film {
  readonly camera: ModelId;
  readonly cameraClip: AnimationId;
  readonly box: ModelId;
  readonly boxClip: AnimationId;
  /** Each of these holds a clip for the body and one for the face. */
  readonly change: readonly [AnimationId, AnimationId];
  readonly poses: readonly [AnimationId, AnimationId];
  readonly isBoxHidden: boolean;
}
const DOLL: Film = {
  camera: MODEL_DB_ID.shexiangji_gj_jiesuan,
  cameraClip: MODEL_ANIM.SHEXIANGJI_GJ_JIESUAN,
  box: MODEL_DB_ID.wawahe,
  boxClip: MODEL_ANIM.WAWAHE_GJ_JIESUAN,
  change: [MODEL_ANIM.GJ_JIESUAN, MODEL_ANIM.FACE_GJ_JIESUAN],
  poses: [MODEL_ANIM.SANLIANPAI, MODEL_ANIM.FACE_SANLIANPAI],
  isBoxHidden: true,
};
const HUMAN: Film = {
  camera: MODEL_DB_ID.shexiangji_rl_gjjiesuan,
  cameraClip: ANIMATION_DB_ID.shexiangji_rl_gjjiesuan_rl_gjjiesuan,
  box: MODEL_DB_ID.tmzm,
  boxClip: ANIMATION_DB_ID.tmzm_rl_gjjiesuan_rl_gjjiesuan,
  change: [ANIMATION_DB_ID.rl_gjjiesuan_rl_gjjiesuan, ANIMATION_DB_ID.face_rl_gjjiesuan_rl_gjjiesuan],
  poses: [ANIMATION_DB_ID.rl_gjjiesuan_rl_sanlianpai, ANIMATION_DB_ID.face_rl_gjjiesuan_rl_sanlianpai],
  isBoxHidden: false,
};
const chooseFilm = (): Film => (isHuman(mgrGame.character) ? HUMAN : DOLL);

/** The doll changes in three steps, at these shares of the film: face, then hair and jewellery, then clothes. */
const CHANGES: readonly (readonly [share: number, types: readonly PartType[]])[] = [
  [62 / 210, [...MAKEUP_TYPES, PART_TYPE.sticker]],
  [100 / 210, [PART_TYPE.headdress, PART_TYPE.hair, PART_TYPE.earrings, PART_TYPE.necklace, PART_TYPE.gloves]],
  [180 / 210, [PART_TYPE.dress, PART_TYPE.wings, PART_TYPE.shoes, PART_TYPE.heldInHand]],
];
const BOX_GOES = 100 / 210;
/** The moments at which the doll holds still for a photo, as shares of the clip with her poses. */
const MOMENTS = [0, 55 / 180, 115 / 180];
const ONLY_MOMENT = MOMENTS[1]!;

const FIELD_OF_VIEW = 40;
/** Metres from the camera to the wall, which must stay behind the door. */
const WALL_DISTANCE = 8;
/** Where the camera stands for the photos. */
const PORTRAIT_PLACE = { x: 0, y: 1.36, z: 2 };
const SPARKLE = '124';

/** The doll changes into the finished look in front of a moving camera, and strikes poses for photos. */
export class PhotoShoot {
  static addFiles(loader: ResLoader) {
    const { camera, cameraClip, box, boxClip, change, poses } = chooseFilm();
    loader.addAnimationId(cameraClip, boxClip, ...change, ...poses);
    loader.addModelId(camera, box);
    loader.addParticleId(SPARKLE);
    loader.addTexture2D(WALL);
    mgrPart.addPartResList(mgrPart.partsLevel, loader, true);
  }

  /** Whether the doll has loaded. The film works without its camera model and without the box. */
  static get isLoaded() {
    return isBodyLoaded();
  }

  private readonly film = chooseFilm();
  private readonly cameraModel: Model;
  private readonly box: Model;
  private readonly sparkle: Particle;
  private readonly avatar: RoleAvatar;
  private readonly player = new AnimatorFixedPlayer();
  private readonly camera: Camera;
  private readonly wall: Sprite3D;

  /** The doll starts in the first look; `changed` runs when she wears the finished one. */
  constructor(
    private readonly scene: Scene3D,
    firstLook: Outfit,
    private readonly changed: Done,
  ) {
    const { film } = this;
    this.cameraModel = this.put(film.camera);
    this.camera = this.findCamera();
    Object.assign(this.camera, { nearPlane: 0.01, farPlane: 30, fieldOfView: fieldOfViewFor(FIELD_OF_VIEW) });
    this.wall = putUpWall(this.camera, WALL_DISTANCE);
    this.box = this.put(film.box);
    this.box.playAnim(film.boxClip);
    this.sparkle = _G.poolManager.get(Particle, SPARKLE);
    this.sparkle.setParent(scene.root);
    this.avatar = scene.root.addChild(new RoleAvatar(firstLook, (avatar) => this.change(avatar)));
  }
  private put(modelId: ModelId): Model {
    const model = _G.poolManager.get(Model, modelId);
    model.setParent(this.scene.root);
    model.show();
    return model;
  }

  /**
   * If the camera's model is missing, a still camera shoots the film, so that the player still gets the photo and the
   * reward.
   */
  private findCamera(): Camera {
    const moving = this.cameraModel.callable && this.cameraModel.findChild('camera');
    if (moving instanceof Camera) return moving;
    const still = this.scene.root.addChild(new Camera());
    still.transform.localPosition = new Vector3().set(PORTRAIT_PLACE);
    return still;
  }

  private change(avatar: RoleAvatar) {
    const { film, player } = this;
    avatar.checkPowerState();
    this.play(avatar, film.change);
    player.addModelAnim(this.cameraModel, film.cameraClip);
    for (const [share, types] of CHANGES) player.addTimeCallback(share, () => this.dress(types));
    if (film.isBoxHidden) player.addTimeCallback(BOX_GOES, () => this.box.hide());
    player.addTimeCallback(1, this.changed);
    player.play();
    this.sparkle.play();
  }
  private dress(types: readonly PartType[]) {
    const look = mgrPart.checkDefaultParts(mgrPart.partsLevel);
    for (const type of types) if (!look[type]) this.avatar.removePartType(type);
    this.avatar.setParts(types.flatMap((type) => look[type] || []));
  }
  private play({ baseBody, baseFace }: RoleAvatar, [body, face]: readonly [AnimationId, AnimationId]) {
    this.player.addModelAnim(baseBody, body);
    this.player.addModelAnim(baseFace, face);
  }

  /** Lets the doll repeat her poses until `rest`. `shoot` runs at each moment for a photo. */
  pose(count: number, shoot: Done) {
    this.player.clear();
    this.play(this.avatar, this.film.poses);
    // The bones are updated later in the frame. Until then the doll stands as in the last frame, however long ago that
    // was.
    const shootLater = () => timer.callLater(this, shoot);
    for (const moment of count === 1 ? [ONLY_MOMENT] : MOMENTS) this.player.addTimeCallback(moment, shootLater);
    this.player.play(true);
  }
  /** Lets the doll stand idle once all photos are taken. */
  rest() {
    this.player.clear();
    this.avatar.playIdle();
  }
  hideDoll() {
    this.avatar.active = false;
  }

  /** Takes a picture of what the camera sees. */
  takeShot(): Texture2D {
    return photograph(this.camera);
  }

  dispose() {
    this.player.dispose();
    this.avatar.destroy();
    // The camera returns to its pool as it was.
    this.wall.destroy();
    for (const thing of [this.box, this.sparkle, this.cameraModel]) _G.poolManager.put(thing);
  }
}
