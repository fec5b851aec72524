/** The nose strip and the face mask are painted on in the same way. */
import type { AnimationId, ModelId, PartId } from '../../../contracts/rows';
import { mgrSound } from '../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { db } from '../../../data/tables/db';
import { OperateBase } from '../../../render/paint/OperateBase';
import { FaceOperation } from './FaceOperation';

/** The tool can be heard again after this many seconds. */
const SOUND_PAUSE = 0.4;
/** When more than this share is painted, the rest is filled in automatically. */
const ENOUGH = 0.6;

interface Sheet {
  /** The view that shows the sheet before it is painted, and the row of the picture that appears under the tool. */
  readonly blank: ModelId;
  readonly picture: ModelId;
  /** The size of the paint mask, as a share of the picture's. */
  readonly resolution: number;
  /** What the doll wears and does when the sheet is on. */
  readonly part: PartId;
  readonly animation: AnimationId;
}

type Place = ConstructorParameters<typeof OperateBase>;

/** A sheet appears on the face wherever the tool passes. */
abstract class OptPaintSheet extends FaceOperation {
  constructor(
    place: Place,
    private readonly sheet: Sheet,
  ) {
    super(...place);
    const view = this.avatar.getView(sheet.blank);
    const url = db.get_model_db(sheet.picture)?.resPath;
    if (!view?.depModel || !url) return;
    OperateBase.renderMask?.setPaintMaterail(view.depModel, view.viewDb?.matIndex ?? 0, url, sheet.resolution);
  }

  protected override onTouchMove() {
    mgrSound.playSoundIfTimeout('fx_brush', 'sheet', SOUND_PAUSE);
    if ((OperateBase.renderMask?.fillPercent ?? 0) > ENOUGH) this.finish();
  }
  protected override onFinish() {
    this.avatar.setPart(this.sheet.part);
    this.avatar.playAnimation(this.sheet.animation);
  }
}

/** Puts on the nose strip. */
export class OptHeiTouTie extends OptPaintSheet {
  constructor(...place: Place) {
    super(place, {
      blank: 'heitou',
      picture: 'heitoutie',
      resolution: 0.5,
      part: 'heitoutie',
      animation: MODEL_ANIM.HUFU_ZANTONG1,
    });
  }
}

/** Puts on the face mask. */
export class OptFuMianMo extends OptPaintSheet {
  constructor(...place: Place) {
    super(place, {
      blank: 'mianmo_empty',
      picture: 'mianmo_fill',
      resolution: 0.7,
      part: 'mianmo',
      animation: MODEL_ANIM.HUFU_ZANTONG2,
    });
  }
}
