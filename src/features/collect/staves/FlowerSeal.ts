import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { ANIMATION_DB_ID as CLIP, EFFECT_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite3D } from '../../../platform';
import { Particle } from '../../../render/models/Particle';
import { playOnce } from './playOnce';
import { StaffProp } from './StaffProp';

const SIZE = 0.8;
const FLOWER_SIZE = 1.25;
/** The flowers, each with the burst that ends it. */
const FLOWERS = [
  [EFFECT_DB_ID['83_e_loop_hua01'], EFFECT_DB_ID['83_e_once_hua01']],
  [EFFECT_DB_ID['83_e_loop_hua02'], EFFECT_DB_ID['83_e_once_hua02']],
  [EFFECT_DB_ID['83_e_loop_hua03'], EFFECT_DB_ID['83_e_once_hua03']],
] as const;

/** The seal around a staff: a magic circle with three flowers. */
export class FlowerSeal extends StaffProp {
  private readonly flowers = new Map<number, Particle>();

  static addPreloadRes(loader: ResLoader, broken: number) {
    loader.addModelId(MODEL_DB_ID.tm_fzbk);
    loader.addAnimationId(CLIP.tm_fzbk_tm_idle, CLIP.tm_fzbk_tm_atk, CLIP.tm_fzbk_tm_out);
    for (const effects of FLOWERS.slice(broken)) loader.addParticleId(...effects);
  }
  /** `broken` flowers are already missing. */
  constructor(parent: Sprite3D, broken: number) {
    super(MODEL_DB_ID.tm_fzbk, parent);
    this.setScale(SIZE);
    this.playAnim(CLIP.tm_fzbk_tm_idle, 0, true);
    this.callIfLoaded(() => {
      for (const [index, [loop]] of FLOWERS.entries()) {
        if (index < broken) continue;
        const flower = _G.poolManager.get(Particle, loop);
        flower.setScale(FLOWER_SIZE);
        flower.setParent(this.resNode);
        flower.play();
        this.flowers.set(index + 1, flower);
      }
    });
  }

  shake() {
    this.playAnim(CLIP.tm_fzbk_tm_atk, 0.1, false);
  }
  burst(number: number) {
    this.playAnim(CLIP.tm_fzbk_tm_idle, 0.1, false);
    this.putBack(number);
    const opening = FLOWERS[number - 1]?.[1];
    if (opening) this.callIfLoaded(() => playOnce(opening, this.resNode, undefined, FLOWER_SIZE));
  }
  fade() {
    this.playAnim(CLIP.tm_fzbk_tm_out, 0.1, false);
  }
  private putBack(number: number) {
    this.flowers.get(number)?.putBack();
    this.flowers.delete(number);
  }

  override dispose() {
    for (const number of [...this.flowers.keys()]) this.putBack(number);
    super.dispose();
  }
}
