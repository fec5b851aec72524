import type { AnimationId, ModelId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { GModel } from '../../../render/models/GModel';
import { Particle } from '../../../render/models/Particle';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { clipOf, type Deed, type Scene, type Step, type ToyName } from './deeds';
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
const FADE_SECONDS = 0.1;
const MOVE_SECONDS = 0.3;
const TIPPED = { localPositionY: 0.03, localPositionZ: 0.03, localRotationEulerY: 180 };
const STARS = { effect: EFFECT_DB_ID.eff_role_mtr_cure, seconds: 5, linger: 1 };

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

  private readonly toys: Readonly<Record<ToyName, GModel>>;
  /**
   * The things that are falling or in somebody's hand. Scenes use the last one; the box with plasters stays below it
   * until the end.
   */
  private readonly things: GModel[] = [];

  /** `index` is the place of the stage among the nodes of the panel. */
  constructor(
    private readonly panel: PanelBase3D,
    index: number,
  ) {
    panel.createScene3DBack(index, fieldOfViewFor(CAMERA.fieldOfView));
    panel.camera.transform.localPosition = new Vector3(0, CAMERA.y, CAMERA.z);
    this.toys = { robot: this.putUp('robot'), kitten: this.putUp('kitten'), pig: this.putUp('pig') };
  }
  private add(id: ModelId): GModel {
    const model = new GModel(id);
    model.create();
    model.setParent(this.panel.scene3DBack.root);
    return model;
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
    for (const deed of deeds) this.do(deed);
  }
  private do(deed: Deed) {
    switch (deed.does) {
      case 'plays':
        return playInTurn(this.toys[deed.toy], deed.clips);
      case 'turns': {
        const turning = tween(this.toys[deed.toy].transform);
        for (const [localRotationEulerY, seconds] of deed.way) turning.to(seconds, { localRotationEulerY });
        return turning.start();
      }
      case 'moves': {
        const { x, z } = deed;
        const to = { ...(x !== undefined && { localPositionX: x }), ...(z !== undefined && { localPositionZ: z }) };
        return tween(this.toys[deed.toy].transform).to(MOVE_SECONDS, to).start();
      }
      case 'getsPart':
        return showPart(this.toys[deed.toy], deed.part, true);
      case 'takes': {
        const thing = this.things.at(-1);
        thing?.setParent(this.toys[deed.toy].findChild(`Bip001 ${deed.hand} Hand`));
        thing?.setPosition(...deed.at);
        return thing?.setRotation(...deed.turn);
      }
      case 'tips':
        return tween(this.things.at(-1)!.transform).to(MOVE_SECONDS, TIPPED).start();
      case 'vanishes':
        return this.things.pop()?.dispose();
      case 'sounds':
        return mgrSound.playSound(deed.sound);
      case 'getsWell': {
        const stars = _G.poolManager.get(Particle, STARS.effect);
        return stars.play(new Vector3(...deed.at), STARS.seconds, STARS.linger, this.toys[deed.toy].resNode);
      }
    }
  }

  dispose() {
    for (const model of [...this.things, ...Object.values(this.toys)]) model.dispose();
  }
}

function showPart(toy: GModel, name: string, isShown: boolean) {
  toy.callIfLoaded(() => {
    const part = toy.getChild(name);
    if (part) part.active = isShown;
  });
}

/**
 * Plays clips one after the other, and repeats the last one. A model measures a fade as a share of the current clip.
 */
function playInTurn(toy: GModel, clips: readonly AnimationId[]) {
  const present = toy.getAnimationDuration(toy.lastAnimationId) || 1;
  toy.playAnims(FADE_SECONDS / present, clips, true);
}
