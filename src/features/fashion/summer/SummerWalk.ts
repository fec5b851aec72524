import type { EffectId, SoundId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { registerTouchHander, type Touch, unRegisterTouchHander } from '../../../core/tools/nodes';
import { ANIMATION_DB_ID, EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { db } from '../../../data/tables/db';
import { Vector3 } from '../../../platform';
import { ParticleNode } from '../../../render/models/ParticleNode';
import { MoveHint, toBothSides } from '../../../ui/effects/MoveHint';
import { EffectSlots } from '../track/EffectSlots';
import { frameStep } from '../track/frameStep';
import type { TrackThing } from '../track/TrackThing';
import { mgrSummerParkour } from './mgrSummerParkour';
import type { PanelSummerParkour } from './PanelSummerParkour';
import type { SummerGate } from './SummerGate';

const SOUND = { gate: 'gyfm', coin: 'cjb', butterfly: 'cml', obstacle: 'csk' } as const satisfies Record<
  string,
  SoundId
>;
const { zouxiu_diedao_zouxiu_diedao: FALL, zouxiu_move_zouxiu_move: STEP } = ANIMATION_DB_ID;
const EFFECT = {
  pickUp: EFFECT_DB_ID['83_e_once_flash_04'],
  pickUp2: EFFECT_DB_ID['83_e_once_flash_05'],
  hit: EFFECT_DB_ID['83_e_once_flash_06'],
  fall: EFFECT_DB_ID['83_e_once_ring_01'],
};
export const WALK_EFFECTS: readonly EffectId[] = Object.values(EFFECT);
export const WALK_CLIPS = [FALL, STEP];

/** In units of the track per second. */
const WALKING_SPEED = 2;
const PIXELS_A_UNIT = 100;
/** How far from the middle of the way the doll can go. */
const FARTHEST_X = 1.5;
/** A finger that taps does not take her this far. */
const STEERED = 0.3;
const roleCollideHeight = 1.5;
const STUMBLE_SECONDS = 1.1;

const BUTTERFLY_CHARM = 5;
const OBSTACLE_CHARM = -2;
/** What the summer fairy gets at a gate, because she has no clothes to choose. */
const EGG_SCORE = 20;

/**
 * The walk along the track: the finger steers the doll, and the things on her way change her clothes, coins and charm.
 */
export class SummerWalk {
  private SPEED = WALKING_SPEED;
  private bCanOperate = false;
  private hasArrived = false;
  private fingerX = 0;
  private hint: MoveHint | null = null;
  private readonly effects: EffectSlots<'pickUp' | 'pickUp2' | 'fall'>;

  constructor(private readonly panel: PanelSummerParkour) {
    this.effects = new EffectSlots(panel.avatar);
  }

  begin() {
    const { avatar, boxBackPanel, resNode } = this.panel;
    this.bCanOperate = true;
    this.hint = new MoveHint(resNode, () => toBothSides(_G.center));
    registerTouchHander(boxBackPanel, (touch) => this.onTouchSpriteBg(touch));
    avatar.playAnimation(STEP, true, null, 0.1);
    // The clip is made for a speed of one unit per second.
    avatar.baseBody.setSpeed(this.SPEED);
  }
  private onTouchSpriteBg({ isMove, pos }: Touch) {
    const way = (pos.x - this.fingerX) / PIXELS_A_UNIT;
    this.fingerX = pos.x;
    if (!isMove || !this.bCanOperate) return;
    const { transform } = this.panel.avatar;
    transform.localPositionX = Mathf.clamp(transform.localPositionX + way, -FARTHEST_X, FARTHEST_X);
    if (Math.abs(transform.localPositionX) > STEERED) this.hint?.destroy();
  }

  /** Moves the doll on for one frame, with the camera behind her. */
  advance() {
    const { avatar, camera, track } = this.panel;
    const way = frameStep() * this.SPEED;
    for (const { transform } of [avatar, camera]) transform.localPositionZ -= way;
    track.follow(avatar.transform.localPositionZ);
  }
  /** After the last garment the finger no longer steers, and the doll goes back to the middle of the way. */
  goToMiddle() {
    const { avatar, boxBackPanel, track } = this.panel;
    unRegisterTouchHander(boxBackPanel);
    this.hint?.destroy();
    const way = avatar.transform.localPositionZ - track.marks.stop;
    tween(avatar.transform, true)
      .to(way / this.SPEED, { localPositionX: 0 })
      .start();
  }
  /** The doll stops here. */
  arrive() {
    this.hasArrived = true;
    this.panel.avatar.baseBody.setSpeed(1);
  }

  meetThings() {
    const { score, track } = this.panel;
    for (const gate of this.metOf(track.gates)) this.passGate(gate);
    for (const coin of this.metOf(track.coins)) {
      this.pickUp(coin, SOUND.coin);
      this.panel.collectCoin();
    }
    for (const butterfly of this.metOf(track.butterflies)) {
      this.pickUp(butterfly, SOUND.butterfly);
      const row = db.get_summer_parkour_energy_level_db_map()[mgrSummerParkour.getEnergyLevel()];
      score.addCharm(Math.round(BUTTERFLY_CHARM * (1 + (row?.charmAddition ?? 0))));
    }
    for (const obstacle of this.metOf(track.obstacles)) this.runInto(obstacle);
  }
  /** The things that the doll touches now for the first time. */
  private metOf<Thing extends TrackThing>(things: readonly Thing[]): Thing[] {
    const { x, y, z } = this.panel.avatar.transform.position;
    const body = { x, z, bottom: y, top: y + roleCollideHeight };
    const touched = things.filter((thing) => !thing.isTouched && thing.touches(body));
    for (const thing of touched) thing.isTouched = true;
    return touched;
  }

  private pickUp(thing: TrackThing, sound: SoundId) {
    mgrSound.playSound(sound);
    thing.vanish();
    this.effects.show('pickUp', EFFECT.pickUp);
    this.effects.show('pickUp2', EFFECT.pickUp2);
  }
  private passGate(gate: SummerGate) {
    const { avatar, bColorEgg, score } = this.panel;
    const answer = gate.answerAt(avatar.transform.position);
    this.pickUp(gate, SOUND.gate);
    if (answer && !bColorEgg) avatar.setParts([answer.partId]);
    const percent = bColorEgg ? EGG_SCORE : (answer?.score ?? 0);
    score.addCharm(Math.round((score.charmNum * percent) / 100));
  }
  private runInto(obstacle: TrackThing) {
    mgrSound.playSound(SOUND.obstacle);
    const { x, z } = obstacle.position;
    const burst = this.panel.scene3DBack.root.addChild(new ParticleNode(EFFECT.hit));
    burst.transform.localPosition = new Vector3(x, 0, z);
    burst.playAndAutoDestroy(0.5, 1);
    this.effects.show('fall', EFFECT.fall);
    this.stumble();
    this.panel.score.addCharm(OBSTACLE_CHARM);
  }
  private stumble() {
    const { avatar } = this.panel;
    this.SPEED /= 2;
    this.bCanOperate = false;
    avatar.baseBody.setSpeed(1);
    avatar.playAnimations([FALL, STEP], true);
    this.panel.scheduleOnce(STUMBLE_SECONDS, () => {
      this.SPEED = WALKING_SPEED;
      this.bCanOperate = true;
      if (!this.hasArrived) avatar.baseBody.setSpeed(WALKING_SPEED);
    });
  }
}
