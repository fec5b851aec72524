import type { ItemRow, PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { DbExt } from '../../data/tables/DbExt';
import { db } from '../../data/tables/db';
import { OperateBase } from './OperateBase';
import { HALVES } from './RenderMask';

/** Seconds between two checks of how much is painted. */
const CHECK_PAUSE = 0.1;

const SPARKLE = '104';
/** Where the halves of a part sparkle, by its type, in stage units from the middle of the screen. */
const PLACES: Readonly<Record<number, { readonly aside: number; readonly y: number }>> = {
  [PART_TYPE.eyebrows]: { aside: 90, y: -80 },
  [PART_TYPE.lashes]: { aside: 90, y: -60 },
  [PART_TYPE.eyeShadow]: { aside: 90, y: -60 },
  [PART_TYPE.blush]: { aside: 50, y: 0 },
};
/** Lips sparkle once, as a whole. */
const LIPS_PLACE = { aside: 0, y: 80 };

/** Paints makeup on the doll's face. A half that is mostly painted is completed automatically. */
export class OptPaintPart extends OperateBase {
  private partDb: Readonly<ItemRow> | null = null;
  /** The halves that are done. */
  private checkState: number = HALVES.none;
  private _checkTime = 0;

  /** Selects the part to paint. Null puts the brush away. */
  setPaintPart(partId: PartId | null) {
    this.partDb = partId === null ? null : (db.get_item_db(partId) ?? null);
    if (!this.partDb) return this.setBrush(null);
    this.isFinish = false;
    this.checkState = HALVES.none;
    OperateBase.renderMask?.clear();
    this.setBrush(DbExt.getBrushId(this.partDb));
    this.uncover(this.partDb);
  }
  /** The new part appears through the worn one. */
  private uncover(part: Readonly<ItemRow>) {
    const worn = this.avatar.getPartByType(part.gid ?? 0)?.views[0];
    const url = db.get_model_db(part.viewList?.[0])?.resPath;
    if (!worn?.depModel || !url) return;
    const slot = db.get_model_db(worn.viewId)?.matIndex ?? 0;
    const model = worn.depModel;
    registry.mgrAlert.openResWait(url, RES_TYPE.TEXTURE2D, () => {
      if (this.partDb === part) OperateBase.renderMask?.setPaintMaterail(model, slot, url);
    });
  }
  syncCamera() {
    OperateBase.renderMask?.syncCamera();
  }

  protected override onTouchDown() {
    this.isTouched = !!this.partDb;
  }
  protected override onTouchMove() {
    if (!this.partDb || Timer.time <= this._checkTime) return;
    this._checkTime = Timer.time + CHECK_PAUSE;
    this.checkArea(this.partDb);
  }
  private checkArea({ gid = 0, checkLeft = 0, checkRight = 0 }: Readonly<ItemRow>) {
    const state = OperateBase.renderMask?.checkPercent(checkLeft, checkRight) ?? HALVES.none;
    const before = this.checkState;
    if (state === before) return;
    this.checkState = state;
    if (state === HALVES.both) {
      this.playFinish(gid, before);
      this.finish();
      this.tellGuide('PAINT_FINISH_A');
      return;
    }
    // A part without `checkRight` is painted as one area.
    if (checkRight) {
      OperateBase.renderMask?.fillMask(state === HALVES.left);
      this.play(PLACES[gid], state);
    }
    if (state === HALVES.left) this.tellGuide('PAINT_FINISH_L');
  }
  protected override onFinish() {
    if (this.partDb) _G.sendMsg('PAINT_FINISH', this.partDb.id);
    this.partDb = null;
  }
  private tellGuide(key: 'PAINT_FINISH_L' | 'PAINT_FINISH_A') {
    if (_G.isGuiding) registry.mgrGuide.sendMsgKey(key);
  }

  /** Makes the half sparkle that was finished last. */
  private playFinish(type: number, before: number) {
    if (type === PART_TYPE.lips) this.play(LIPS_PLACE, HALVES.both);
    else if (before) this.play(PLACES[type], HALVES.both - before);
  }
  private play(place: (typeof PLACES)[number] | undefined, half: number) {
    if (!place) return;
    const x = _G.centerX + (half === HALVES.left ? -place.aside : place.aside);
    registry.mgrAlert.playParticleEffect(SPARKLE, { x, y: _G.centerY + place.y }, 1, 0.5);
  }

  override dispose() {
    this.partDb = null;
    super.dispose();
  }
}
