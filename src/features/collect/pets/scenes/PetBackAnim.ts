import { ResLoader } from '../../../../core/load/ResLoader';
import { registry } from '../../../../core/registry';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { addFiles } from '../../contracts/ceremony/files';
import { GPet } from '../GPet';
import { DeerScene, RIG } from './DeerScene';

const SKY = '234';
const GOODBYE = '237';
const TRAIL = '239';

/** Seconds since the start: the deer starts to fade, its trail ends, the hub opens. */
const MARK = { fades: 1, trailEnds: 2.3, ends: 3.33 };
const FADING = 1.5;
const TRAIL_LINGERS = 0.3;

/** The deer says goodbye, and fades away. */
export class PetBackAnim extends DeerScene {
  private deer: GPet | null = null;

  protected getResLoader() {
    const loader = new ResLoader('PetBackAnim');
    addFiles(loader, {
      models: [RIG, MODEL_DB_ID.bxcl],
      clips: [MODEL_ANIM.BXCL_XIAO_SHI, MODEL_ANIM.SHEXIANGJI_BXCL_XIAO_SHI],
      effects: [TRAIL, SKY, GOODBYE],
    });
    return loader;
  }

  protected build() {
    this.film(MODEL_ANIM.SHEXIANGJI_BXCL_XIAO_SHI);
    const deer = new GPet();
    this.deer = deer;
    deer.setParent(this.root);
    deer.playAnim(MODEL_ANIM.BXCL_XIAO_SHI, 0, false);
    this.addEffect(SKY);
    this.addEffect(GOODBYE);
    this.addEffect(TRAIL).playAndAutoDestroy(MARK.trailEnds, TRAIL_LINGERS);
    this.later(MARK.fades, () => {
      deer.setTransparent();
      deer.playFadoutAnim(FADING);
    });
    this.later(MARK.ends, () => {
      // The sky of the scene stays until the hub covers it.
      mgrGame.tryEnterMain(() => {
        this.destroy();
        this.context.finishCallback?.();
      });
    });
  }

  override destroy() {
    if (this.destroyed) return;
    this.deer?.dispose();
    super.destroy();
  }
}

registry.PetBackAnim = PetBackAnim;
declare module '../../../../core/registry' {
  interface Registry {
    PetBackAnim: typeof PetBackAnim;
  }
}
