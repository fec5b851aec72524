import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import type { HubHandover } from '../../contracts/panels';
import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import type { ResLoader } from '../../core/load/ResLoader';
import { tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import type { PetName } from '../../data/constants/collectIds';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import type { GPet } from '../../features/collect/pets/GPet';
import { Sprite3D, Vector3 } from '../../platform';
import { CameraFollow } from '../../render/camera/CameraFollow';
import { fieldOfViewFor } from '../../render/camera/fieldOfViewFor';
import { ParticleNode } from '../../render/models/ParticleNode';
import { becomeSpark } from '../../ui/effects/motions3d';
import type { GemPlace } from './ContractGem';
import type { FilmPlan } from './DollFilm';
import { GATE, HubStage } from './HubStage';
import type { PanelMain } from './PanelMain';
import { actOf, type PetAct, petNames } from './petActs';

const FIELD_OF_VIEW = 47;
/** The camera looks down so far that no button lies over her shoes. */
const VIEWS = {
  near: { distance: 2.5, offset: new Vector3(0.05, 0.837, 0.031), endRotation: new Vector3(-11.5, 0, 0) },
  far: { distance: 2.9, offset: new Vector3(0.1, 0.879, 0.015), endRotation: new Vector3(-7, 0, 0) },
} as const;

const GATE_PLACE = new Vector3(-0.46, 1.14, -6);
/** Seconds until the pet follows the doll out of the gate. */
const PET_FOLLOWS = 0.5;
/** The pet becomes a spark where the doll has gone into her gem, in this many seconds. */
const VANISHING = 0.6;
const GEM = new Vector3(0, 1.1, 0);
/** How many seconds must pass before pet and doll play together again. */
const PLAY_PAUSE = 10;

/** The doll and her pet, under the pet's own sky. */
export class HubPet extends HubStage {
  readonly pet: GPet;
  private readonly act: PetAct;
  private readonly petPlace: Sprite3D;
  private nextPlayTime = 0;

  /** The pet that stands beside the character under contract, if there is one. */
  static findShown(): PetName | undefined {
    return petNames.find((pet) => registry.mgrPet.isShow(pet));
  }
  static addPreloadRes(pet: PetName, loader: ResLoader) {
    const { sky, idle, comes, plays, dollPlays, isReady } = actOf(pet);
    loader.addModelId(pet);
    loader.addParticleId(sky);
    loader.addAnimationId(MODEL_ANIM.MAIN_IDLE, idle);
    if (isReady) loader.addAnimationId(comes, plays, dollPlays);
  }

  /** `arrival` comes from the scene in which the pet or the character has arrived. */
  constructor(hub: PanelMain, arrival?: HubHandover) {
    super(hub);
    hub.createScene3DBack(0, arrival?.cameraFov ?? FIELD_OF_VIEW);
    this.pet = hub.own(arrival?.petModel ?? new registry.GPet(HubPet.findShown()));
    this.act = actOf(this.pet.modelId);
    this.avatar = arrival?.avatar ?? new RoleAvatar();
    this.place();
    this.ground.addChild(new ParticleNode(this.act.sky)).play();
    this.petPlace = this.ground.addChild(new Sprite3D());
    this.showPet(arrival !== undefined);
    this.listenToTaps();

    if (arrival) {
      const { cameraPos, cameraRot } = arrival;
      if (cameraPos) hub.camera.transform.position = cameraPos;
      if (cameraRot) hub.camera.transform.rotationEuler = cameraRot;
      this.look(this.act.firstView, true);
      this.look(this.act.view);
      this.arrive();
    } else {
      this.look(this.act.view, true);
      this.startState();
    }
  }

  private showPet(isNew: boolean) {
    const { pet, act } = this;
    const [x, y, z] = act.at ?? [0, 0, 0];
    pet.setParent(this.petPlace);
    pet.setPosition(x, y, z);
    pet.setRotation(0, 0, 0);
    pet.setScale(act.size);
    // The rabbit hops in here. The other pets have already arrived in the scene before.
    if (isNew && act.loops) pet.playAnims(0.1, [act.comes, act.idle], true);
    else pet.playAnim(act.idle, 0.1, act.loops ?? false);
    pet.initRandomAnim();
  }
  /** Moves the camera to a view, or with `isAtOnce` puts it there. */
  private look(view: keyof typeof VIEWS, isAtOnce = false) {
    const { camera } = this.hub;
    const follow = camera.getOrAddComponent(CameraFollow);
    Object.assign(follow, VIEWS[view], { fov: fieldOfViewFor(FIELD_OF_VIEW, _G.canvasFitHeight) });
    if (isAtOnce) follow.updateToEnd();
  }

  protected get ground() {
    return this.hub.scene3DBack.root;
  }
  protected placeOfGem(isBook: boolean): GemPlace {
    const isNear = this.act.view === 'near';
    if (isBook) return { parent: this.ground, at: isNear ? [0.07, -0.08, -0.1] : [0.12, -0.08, 0.3] };
    return { parent: this.ground, at: isNear ? [0.05, 1.22, 1.45] : [0.1, 1.22, 1.85] };
  }
  protected openGate(effect: EffectId) {
    const gate = this.ground.addChild(new ParticleNode(effect));
    gate.transform.position = GATE_PLACE;
    gate.playAndAutoDestroy(GATE.open, GATE.lingers);
  }
  protected showNight(isNight: boolean, isSoft: boolean) {
    const { pet, petPlace } = this;
    if (!isNight) pet.show();
    else if (isSoft) {
      tween(petPlace, true)
        .then(becomeSpark(petPlace, VANISHING, GEM))
        .call(() => pet.hide())
        .start();
    } else pet.hide();
  }

  protected wakeupPlan(): Pick<FilmPlan, 'body' | 'more' | 'cues'> {
    const { comes, idle, loops } = this.act;
    const follow = () => {
      this.pet.show();
      this.pet.playAnims(0, [comes, idle], loops);
    };
    return {
      body: MODEL_ANIM.XING_LAI,
      more: [comes, idle],
      cues: [[0, () => this.hub.scheduleOnce(PET_FOLLOWS, follow)]],
    };
  }
  /** Sometimes the two play together. */
  protected answerTap(avatar: RoleAvatar) {
    if (Timer.time < this.nextPlayTime) {
      avatar.playHuDong();
      return;
    }
    const { plays, idle, loops, dollPlays } = this.act;
    this.nextPlayTime = Timer.time + PLAY_PAUSE;
    avatar.playAnimation(dollPlays, false, MODEL_ANIM.MAIN_IDLE);
    this.pet.playAnims(0.1, [plays, idle], loops);
  }
}
