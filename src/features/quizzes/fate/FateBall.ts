import type { SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { jumpTo, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { EFFECT_DB_ID, SPINE_DB_ID } from '../../../data/constants/resourceIds';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite, Vector3 } from '../../../platform';
import { createPart } from '../../../render/models/createPart';
import type { GModel } from '../../../render/models/GModel';
import { Particle } from '../../../render/models/Particle';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { addEffectCamera } from '../../../ui/effects/effectCamera';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { BOTTLES } from './bottles';

const BEHIND = EFFECT_DB_ID['83_ui_loop_middleball_01'];
const BEFORE = EFFECT_DB_ID['83_ui_loop_middleball_02'];
const GLITTER = EFFECT_DB_ID['83_ui_loop_particle_01'];
/** The effect with which the ball reacts to each drop. */
const ANSWER = { effect: '177', rise: 50, seconds: 2, linger: 1, scale: 0.3 };
/** The ball's sound gets a little higher with each colour, and the last one ends the tune. */
const CHIMES: readonly SoundId[] = ['fate_drop1', 'fate_drop2', 'fate_drop3', 'fate_drop4', 'fate_drop5', 'fate_drop6'];

/** How many seconds a drop flies. */
export const FLIGHT = 0.5;
/** How many gems a full wheel has. */
const WHEEL = 6;
/** The scale of the glass for a moment when a drop falls in. */
const SWELL = 1.06;

interface Places {
  readonly back: Sprite;
  readonly front: Sprite;
  /** The middle of the tree, where the fairy floats. */
  readonly figures: Sprite;
  readonly glass: Sprite;
  readonly progress: Sprite;
}

/** The ball in the tree of fate, with the fairy inside. Whatever falls in keeps circling there. */
export class FateBall {
  private readonly fairy = new SpineNode(SPINE_DB_ID.ceshinv);
  /** The gems, one for each drop. */
  private readonly particleModels: GModel[] = [];
  /** When the first drop fell in, in game time. */
  private firstTime: number | null = null;
  private isDisposed = false;

  static addPreloadRes(loader: ResLoader) {
    loader.addSpine(SPINE_DB_ID.ceshinv, SPINE_DB_ID.ceshishu);
    loader.addParticleId(BEHIND, BEFORE, GLITTER, ANSWER.effect);
    for (const { trail, model, clip } of BOTTLES) {
      loader.addParticleId(trail);
      loader.addModelId(model);
      loader.addAnimationId(clip);
    }
  }

  constructor(
    private readonly panel: PanelBase3D,
    private readonly places: Places,
  ) {
    this.addFigures();
    panel.createScene3DBack(1);
    panel.camera = addEffectCamera(panel.scene3DBack, 0.1, 100);
    const light = panel.takeFromPool(Particle, BEHIND);
    light.setParent(panel.scene3DBack.root);
    light.followTarget(places.back, panel.camera);
    light.play();
    panel.playEffectOn(BEFORE, places.front);
  }
  private addFigures() {
    const tree = new SpineNode(SPINE_DB_ID.ceshishu);
    Object.assign(tree, { x: 0, y: 300, scaleX: 0.9, scaleY: 0.8, zOrder: 1 });
    Object.assign(this.fairy, { x: -15, y: -30, ...scaleTo(0.8), zOrder: 2 });
    for (const figure of [tree, this.fairy]) this.places.figures.addChild(figure);
    tree.play('idle2');
    this.fairy.play('idle');
  }
  glitterOver(bottle: Sprite) {
    this.panel.playEffectOn(GLITTER, bottle);
  }

  /**
   * Two drops leave the bottle: one falls into the ball, the other shows the progress. There were `count` drops before.
   */
  drop(color: number, bottle: Sprite, count: number) {
    this.fly(color, bottle, this.places.front, () => this.answer(color, count));
    this.fly(color, bottle, this.places.progress);
  }
  private fly(color: number, from: Sprite, to: Sprite, landed?: Done) {
    const { panel } = this;
    const place = panel.node2Camera(from);
    const goal = panel.node2Camera(to);
    const effect = _G.poolManager.get(Particle, BOTTLES[color]!.trail);
    effect.play(place, FLIGHT, FLIGHT, panel.scene3DEffect.root);
    const flight = {
      x: place.x,
      y: place.y,
      pos(x: number, y: number) {
        Object.assign(flight, { x, y });
        effect.setPosition(x, y, 0);
      },
    };
    tween(flight)
      .then(jumpTo(FLIGHT, goal.x, goal.y, -Mathf.random(2)))
      .call(() => landed?.())
      .start();
  }

  private answer(color: number, count: number) {
    if (this.isDisposed) return;
    const { figures, glass, front } = this.places;
    const { x, y } = getSelfGlobalPos(figures);
    const { effect, rise, seconds, linger, scale } = ANSWER;
    mgrAlert.playParticleEffect(effect, { x, y: y - rise }, seconds, linger, scale);
    mgrSound.playSound(CHIMES[count]!);
    this.fairy.playAnims('enjoy', 'idle');
    Object.assign(glass, PROP.SCALE1);
    tween(glass, true).to(0.12, scaleTo(SWELL)).to(0.4, PROP.SCALE1, OPTION.BACK_OUT).start();
    this.keep(color, this.panel.node2Camera(front), count);
  }
  private keep(color: number, place: Vector3, count: number) {
    const { model: id, clip } = BOTTLES[color]!;
    const model = createPart(id);
    model.setParent(this.panel.scene3DEffect.root);
    model.setPosition(place);
    model.playAnim(clip, 0, true);
    // The gem gets its own place in the wheel, which has turned since the first one came.
    this.firstTime ??= Timer.time;
    const round = model.getAnimationDuration(clip);
    if (round) model.getAnimator()?.play(clip, 0, ((Timer.time - this.firstTime) / round + count / WHEEL) % 1);
    this.particleModels.push(model);
  }

  dispose() {
    this.isDisposed = true;
    for (const model of this.particleModels.splice(0)) model.dispose();
  }
}
