import type { RoleAvatar } from '../../../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../../../avatar/parts/mgrPart';
import { partsOf } from '../../../../../avatar/parts/outfits';
import type { EffectId, RoleContractRow } from '../../../../../contracts/rows';
import { type Done, POWER, type Power } from '../../../../../contracts/shared';
import { tween } from '../../../../../core/motion/tween';
import { mgrSound } from '../../../../../core/sound/mgrSound';
import { Sprite3D } from '../../../../../platform';
import type { Model } from '../../../../../render/models/Model';
import type { ParticleNode } from '../../../../../render/models/ParticleNode';
import { becomeSpark, comeFromSpark } from '../../../../../ui/effects/motions3d';
import type { Gemstone } from '../../../Gemstone';
import { atEnd, atFrame, type Stage } from '../Stage';
import { awaitContract, CALM, GEM_HEIGHT, lightBook, openCarrier, putGem, SKY, SURPRISE } from '../steps';
import { BOOK_LIGHT, ELEMENTS, formOf } from './forms';
import type { Act, Cue, PowerForm, Spot } from './PowerForm';

const BACK = 'Bip001 Spine';
/** Seconds for which an effect stays on a body, and in which any effect fades out. */
const ON_BODY = 10;
const DIES_OUT = 2;
/** Where the spirit flies at the end: behind the character's heart. */
const BEHIND_HER = { x: 0, y: 1, z: -0.5 };
const BONES: Readonly<Record<Exclude<Spot, 'scene' | 'spirit' | 'spiritsBack'>, readonly string[]>> = {
  fingers: ['Bip001 L Finger1', 'Bip001 R Finger1'],
  leftFingers: ['Bip001 L Finger1'],
  hands: ['Bip001 L Hand', 'Bip001 R Hand'],
};

/**
 * A spirit of fire or water comes to the character and gives her its magic. Dolls and human characters play the same
 * scene; a `PowerForm` has the clips and effects.
 */
export class PowerScene {
  private readonly form: PowerForm;
  private readonly carrier: Model | null;
  private readonly spirit: NpcAvatar;
  /** Where the spirit stands. */
  private readonly place = new Sprite3D();
  private readonly effects: ParticleNode[] = [];
  private gem: Gemstone | null = null;

  constructor(
    private readonly stage: Stage,
    private readonly role: Readonly<RoleContractRow>,
    private readonly power: Power,
    private readonly done: Done,
  ) {
    this.form = formOf(role, power);
    const { carrier, camera, fieldOfView, air, comes, spirit } = this.form;
    this.carrier = stage.put(carrier);
    stage.film(camera, fieldOfView);
    // The sky of the power replaces that of the camera.
    stage.switch(SKY, false);
    stage.switch(SURPRISE, false);
    for (const effect of air) this.addEffect(effect);

    stage.add(this.place);
    const [x, y, z] = spirit.place ?? [0, 0, 0];
    const [width, height, depth] = spirit.scale ?? [1, 1, 1];
    this.place.transform.localPosition = { x, y, z };
    this.place.transform.localScale = { x: width, y: height, z: depth };
    this.spirit = this.place.addChild(new NpcAvatar(...ELEMENTS[power].spirit));
    this.spirit.active = false;
    if (power === POWER.fire) this.spirit.changeToFireRim();
    else this.spirit.changeToWaterRim();
    this.spirit.showWhole();

    openCarrier(stage, this.carrier, comes, this.form.tapToOpen, () => this.open());
  }

  private open() {
    const { stage, carrier, form } = this;
    const [ofCarrier, ofCamera] = form.opens;
    const remove = () => stage.remove(carrier);
    stage.switch(SURPRISE, true);
    stage.play([[carrier, ofCarrier]], form.goneAt ? atFrame(form.goneAt, remove) : atEnd(remove));
    stage.play([[stage.camera, ofCamera]]);
    const worn = partsOf(mgrPart.partsWear);
    const ofPower = partsOf(mgrPart.powerParts);
    // Before she has the clothes of the power, the character wears her own.
    const plain = { worn, default: worn.filter((partId) => !ofPower.includes(partId)) };
    stage.dress(form.looksPlain ? plain[form.looksPlain] : null, false, (avatar) => this.arrive(avatar));
  }
  private arrive(avatar: RoleAvatar | null) {
    const { stage, form } = this;
    if (form.looksPlain) avatar?.changeToNormalState();
    avatar?.inactiveCol(CALM);
    const wait = () => {
      avatar?.playAnimation(form.her.waits[0], true);
      if (form.greeting) mgrSound.playTalk(form.greeting);
      awaitContract(
        stage,
        form.tapToContract,
        () => this.makeContract(avatar),
        () => this.hideGem(),
      );
    };
    stage.play(playsOf(avatar, form.her.arrives), ...this.marksOf(form.arrival), atFrame(form.waitsFrom, wait));
  }

  private makeContract(avatar: RoleAvatar | null) {
    const { stage, form, gem } = this;
    if (form.gem.opens) {
      lightBook(stage, gem, BOOK_LIGHT);
      stage.play(
        [[gem, form.gem.opens]],
        atEnd(() => stage.remove(gem)),
      );
    }
    this.sendSpiritHome();
    avatar?.stopAnimation();
    stage.play(
      [...playsOf(avatar, form.her.contracts), [stage.camera, form.contractCamera]],
      ...this.marksOf(form.contract),
      atEnd(() => {
        avatar?.activeCol();
        this.done();
      }),
    );
  }
  /** A gem vanishes as soon as the player takes it. A book opens first. */
  private hideGem() {
    if (!this.form.gem.opens) this.gem?.hide();
  }

  private showSpirit() {
    const { arrives, waits } = this.form.spirit;
    this.spirit.active = true;
    this.spirit.playAnimations([arrives[0], waits[0]], [arrives[1], waits[1]]);
    // The spirit of water comes from outside of the picture.
    if (this.power === POWER.water) return;
    tween(this.spirit)
      .then(comeFromSpark(this.spirit, ELEMENTS[this.power].vanishes, BEHIND_HER))
      .start();
  }
  private sendSpiritHome() {
    const [body, face] = this.form.spirit.leaves;
    const { vanishes } = ELEMENTS[this.power];
    this.spirit.playAnimations([body], [face], false);
    this.spirit.onAnimExit(this, (clip) => {
      if (clip !== body) return;
      const vanish = () => {
        this.spirit.active = false;
      };
      tween(this.spirit)
        .then(becomeSpark(this.spirit, vanishes, BEHIND_HER))
        .call(vanish)
        .start();
    });
  }
  private showGem() {
    const { comes, waits, opens, shinesIn } = this.form.gem;
    this.gem = putGem(this.stage, this.role);
    if (!opens) this.gem?.setPosition(0, GEM_HEIGHT, 0);
    this.gem?.playAnims(0.1, [comes, waits], true);
    if (shinesIn) lightBook(this.stage, this.gem, shinesIn);
  }
  private wearPower() {
    const { avatar } = this.stage;
    avatar?.dress(mgrPart.partsWear);
    avatar?.checkPowerState();
  }

  private marksOf(cues: readonly Cue[]) {
    return cues.map((cue) => atFrame(cue.frame, () => this.follow(cue)));
  }
  private follow({ adds, on, ends, does, says }: Cue) {
    if (does) this[does]();
    if (adds) this.addEffect(adds, on);
    for (const effect of this.effects) if (ends?.includes(effect.effectId)) effect.stopAndPutback(DIES_OUT);
    if (says) mgrSound.playTalk(says);
  }
  private addEffect(effect: EffectId, on: Spot = 'scene') {
    const isOnBody = on !== 'scene' && on !== 'spirit';
    for (const parent of this.parentsOf(on)) {
      const added = this.stage.addEffect(effect, parent);
      this.effects.push(added);
      if (isOnBody) this.stage.later(ON_BODY, () => added.stopAndPutback(DIES_OUT));
    }
  }
  private parentsOf(on: Spot): readonly Sprite3D[] {
    const { stage, place, spirit } = this;
    if (on === 'scene') return [stage.root];
    if (on === 'spirit') return [place];
    const body = on === 'spiritsBack' ? spirit.body : stage.avatar?.baseBody;
    const bones = on === 'spiritsBack' ? [BACK] : BONES[on];
    return bones.flatMap((bone) => (body?.callable && body.findChild(bone)) || []);
  }
}

const playsOf = (avatar: RoleAvatar | null, [body, face]: Act) =>
  [
    [avatar?.baseBody, body],
    [avatar?.baseFace, face],
  ] as const;
