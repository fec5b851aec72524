import type { ModelId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { tween } from '../../../core/motion/tween';
import { Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { GModel } from '../../../render/models/GModel';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { clipOf, type Deed, FADE_SECONDS, type Scene, STARS, type Step, showPart, type ToyName } from './deeds';
import { scenes } from './scenes';

interface Role {
  readonly model: ModelId;
  readonly x: number;
  readonly turn: number;
  /** The parts that the toy lacks at first, by the names of their nodes. */
  readonly lacks: readonly string[];
  readonly waits: number;
  /** The number of clips that the toy has. */
  readonly clips: number;
}
const ROLES: Readonly<Record<ToyName, Role>> = {
  robot: { model: 'story_mtr', x: -0.7, turn: 30, lacks: ['mtr_t'], waits: 1, clips: 16 },
  kitten: { model: 'story_tz', x: -0.2, turn: 0, lacks: ['tz_s', 'tz_t'], waits: 2, clips: 15 },
  pig: { model: 'story_jz', x: 0.5, turn: -30, lacks: ['jz_s'], waits: 1, clips: 9 },
};
const TOYS = Object.keys(ROLES) as ToyName[];

const CAMERA = { fieldOfView: 30, y: 1, z: 8 };
/** A thing falls from above the screen. Halfway down, the toys see it. */
const FALL = { from: 3.7, seenAt: 2.7, until: 0.4, after: 0.6 };

/**
 * The stage of the toy theatre: three figures, and the thing that is handed out. It plays scenes as long as its panel
 * is open.
 */
export class ToyStage {
  static addPreloadRes(loader: ResLoader) {
    for (const toy of TOYS) {
      const { model, clips } = ROLES[toy];
      loader.addModelId(model);
      for (let clip = 1; clip <= clips; clip++) loader.addAnimationId(clipOf(toy, clip));
    }
    for (const { thing } of Object.values(scenes)) loader.addModelId(thing);
    loader.addParticleId(STARS.effect);
  }

  readonly toys: Readonly<Record<ToyName, GModel>>;
  /**
   * The things that are falling or in somebody's hand. Scenes use the last one; the box with plasters stays below it
   * until the end.
   */
  readonly things: GModel[] = [];

  /** `index` is the place of the stage among the nodes of the panel. */
  constructor(
    private readonly panel: PanelBase3D,
    index: number,
  ) {
    panel.createScene3DBack(index, fieldOfViewFor(CAMERA.fieldOfView), new Vector3(0, CAMERA.y, CAMERA.z));
    this.toys = { robot: this.putUp('robot'), kitten: this.putUp('kitten'), pig: this.putUp('pig') };
  }
  private add(id: ModelId): GModel {
    return new GModel(id).addTo(this.panel.scene3DBack.root);
  }
  private putUp(name: ToyName): GModel {
    const { model, x, turn, lacks, waits } = ROLES[name];
    const toy = this.add(model);
    toy.setPosition(x, 0, 0);
    toy.setRotation(0, turn, 0);
    for (const part of lacks) showPart(toy, part, false);
    toy.playAnim(clipOf(name, waits), FADE_SECONDS, true);
    return toy;
  }

  /** Hands out a thing. `done` runs at the end of its scene. */
  play({ thing, x, z = 0, turn = [0, 0, 0], caughtAt, seen, caught, next }: Scene, done: Done) {
    const model = this.add(thing);
    this.things.push(model);
    model.setPosition(x, FALL.from, z);
    model.setRotation(...turn);
    model.callIfLoaded(() =>
      tween(model.transform)
        .to(FALL.until, { localPositionY: FALL.seenAt })
        .call(() => this.doAll(seen))
        .to(FALL.after, { localPositionY: caughtAt })
        .call(() => {
          this.doAll(caught);
          this.goOn(next, done);
        })
        .start(),
    );
  }
  /** Plays steps one after the other. If the panel was closed while a thing was falling, the scene stops here. */
  goOn(steps: readonly Step[], done: Done) {
    if (this.panel.isDisposed) return;
    const [step, ...rest] = steps;
    if (!step) return done();
    const [seconds, ...deeds] = step;
    this.panel.scheduleOnce(seconds, () => {
      this.doAll(deeds);
      this.goOn(rest, done);
    });
  }
  private doAll(deeds: readonly Deed[]) {
    if (this.panel.isDisposed) return;
    for (const deed of deeds) deed(this);
  }

  dispose() {
    for (const model of [...this.things, ...Object.values(this.toys)]) model.dispose();
  }
}
