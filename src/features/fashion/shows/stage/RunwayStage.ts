import type { AnimationId, ModelId } from '../../../../contracts/rows';
import { Logger } from '../../../../core/Logger';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, tween } from '../../../../core/motion/tween';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { type Sprite3D, type Transform, Vector3 } from '../../../../platform';
import { Model } from '../../../../render/models/Model';

const { paizi01, paizi02, paizi03, paizi04, paizi05, fx_orange_line, fx_green_line } = MODEL_DB_ID;
const SIGNS: readonly ModelId[] = [paizi01, paizi02, paizi03, paizi04, paizi05];
const FLIP: AnimationId = ANIMATION_DB_ID.paizi_fan;

/** The z of the stage in the scene. */
const DEPTH = -10;

/** The two halves of the audience, which jump by turns. */
const FANS = ['fansA', 'fansB'] as const;
const CHEER = { height: 0.12, seconds: 0.42 };
const jumpUp = () =>
  tween<Transform>()
    .to(CHEER.seconds / 2, { localPositionY: CHEER.height }, OPTION.SINE_OUT)
    .to(CHEER.seconds / 2, { localPositionY: 0 }, OPTION.SINE_IN);

interface Light {
  readonly z: number;
  /** The light that shines until the walkers have passed. */
  readonly before: Model;
  readonly after: Model;
}

/** The stage of a show: a model with named places, and on a runway also with signs and lights. */
export class RunwayStage {
  private readonly model: Model;
  private readonly signs: readonly Model[];
  private readonly lights: readonly Light[];
  /** Where each round starts and ends on the runway. */
  readonly ranges: readonly (readonly [start: number, end: number])[];

  static addPreloadRes(loader: ResLoader, stage: ModelId) {
    loader.addModelId(stage, ...SIGNS, fx_orange_line, fx_green_line);
    loader.addAnimationId(FLIP);
  }

  constructor(
    private readonly root: Sprite3D,
    id: ModelId,
  ) {
    this.model = this.put(id, new Vector3(0, 0, DEPTH));
    this.signs = this.placesOf('paiziNodes').map((place, i) => {
      const sign = this.put(SIGNS[i]!, place);
      sign.initAnimator();
      return sign;
    });
    this.ranges = this.childrenOf('eventRanges').map((range) => {
      const zOf = (name: string) => range.getChildByName(name)?.transform.position.z ?? 0;
      return [zOf('size1'), zOf('size2')];
    });
    this.lights = this.placesOf('lineLightNodes').map((place) => {
      const after = this.put(fx_green_line, place);
      after.hide();
      return { z: place.z, before: this.put(fx_orange_line, place), after };
    });
  }
  private put(id: ModelId, place: Vector3): Model {
    const model = new Model(id);
    model.create();
    model.setPosition(place);
    model.setParent(this.root);
    return model;
  }
  private childrenOf(name: string): readonly Sprite3D[] {
    return this.model.findChild(name)?.children ?? [];
  }
  private placesOf(name: string): Vector3[] {
    return this.childrenOf(name).map(({ transform }) => transform.position);
  }

  /** The place of a named node in the scene. */
  placeOf(name: string): Vector3 {
    const node = this.model.findChild(name);
    if (!node) Logger.error('找不到子节点：', name);
    return node?.transform.position ?? new Vector3();
  }

  /** The first sign behind a camera at this z. */
  signBehind(z: number): Model | undefined {
    return this.signs[this.placesOf('paiziNodes').findIndex((place) => place.z > z)];
  }
  /** Spins the sign of a round, or all of them. */
  flipSigns(round?: number) {
    const signs = round === undefined ? this.signs : this.signs.slice(round, round + 1);
    for (const sign of signs) sign.playAnim(FLIP, 0, false);
  }
  /** Changes the colour of the lights that the walkers have passed. */
  lightUpTo(z: number) {
    for (const light of this.lights) {
      if (light.z > z || light.after.enable) continue;
      light.after.show();
      light.before.hide();
    }
  }
  /** Makes the audience jump this many times. */
  cheer(jumps = 2) {
    FANS.forEach((name, half) => {
      const fans = this.model.findChild(name);
      if (!fans) return;
      const { transform } = fans;
      transform.localPositionY = 0;
      tween(transform, true)
        .delay((half * CHEER.seconds) / 2)
        .repeat(jumps, jumpUp())
        .start();
    });
  }

  dispose() {
    for (const { before, after } of this.lights) for (const light of [before, after]) light.dispose();
    for (const sign of this.signs) sign.dispose();
    this.model.dispose();
  }
}
