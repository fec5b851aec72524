import type { ItemRow, PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { DbExt } from '../../data/tables/DbExt';
import { db } from '../../data/tables/db';
import type { GModel } from '../models/GModel';
import { OperateBase } from './OperateBase';

/** Seconds between two looks at how much is painted. */
const CHECK_PAUSE = 0.1;

// Halves: the right one is 2.
const LEFT = 1;
const BOTH = 3;

const EFFECT = '104';
/** Where the halves of a part sparkle, by its type, in stage units from the middle of the screen. */
const PLACES: Readonly<Record<number, { readonly aside: number; readonly y: number }>> = {
  0: { aside: 90, y: -80 },
  1: { aside: 90, y: -60 },
  2: { aside: 90, y: -60 },
  4: { aside: 50, y: 0 },
};
/** Lips sparkle once, as a whole. */
const LIPS = 5;
const LIPS_PLACE = { aside: 0, y: 80 };

/** Paints makeup on the doll's face. A half that is painted well enough is completed by itself. */
export class OptPaintPart extends OperateBase {
  private partDb: Readonly<ItemRow> | null = null;
  /** The halves that are done. */
  private checkState = 0;
  private _checkTime = 0;

  /** Null puts the brush away. */
  setPaintPart(partId: PartId | null) {
    this.partDb = partId === null ? null : (db.get_item_db(partId) ?? null);
    if (!this.partDb) return this.setBrush(null);
    this.isFinish = false;
    this.checkState = 0;
    OperateBase.renderMask?.clear();
    this.setBrush(DbExt.getBrushId(this.partDb));
    this.uncover(this.partDb);
  }
  /** The new part comes through where the worn one is. */
  private uncover(part: Readonly<ItemRow>) {
    const worn = this.avatar.getPartByType(part.gid ?? 0)?.views[0];
    const url = db.get_model_db(part.viewList?.[0] ?? '')?.resPath;
    if (!worn?.depModel || !url) return;
    const slot = db.get_model_db(worn.viewId)?.matIndex ?? 0;
    const model = worn.depModel as GModel;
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
    const state = OperateBase.renderMask?.checkPercent(checkLeft, checkRight) ?? 0;
    const before = this.checkState;
    if (state === before) return;
    this.checkState = state;
    if (state === BOTH) {
      this.playFinish(gid, before);
      this.finish();
      this.tellGuide('PAINT_FINISH_A');
      return;
    }
    // Otherwise it is painted as one area.
    if (checkRight) {
      OperateBase.renderMask?.fillMask(state === LEFT);
      this.play(PLACES[gid], state);
    }
    if (state === LEFT) this.tellGuide('PAINT_FINISH_L');
  }
  protected override onFinish() {
    if (this.partDb) _G.sendMsg('PAINT_FINISH', this.partDb.id);
    this.partDb = null;
  }
  private tellGuide(key: 'PAINT_FINISH_L' | 'PAINT_FINISH_A') {
    if (_G.isGuiding) registry.mgrGuide.sendMsgKey(key);
  }

  /** Where the half that came last is. */
  private playFinish(type: number, before: number) {
    if (type === LIPS) this.play(LIPS_PLACE, BOTH);
    else if (before) this.play(PLACES[type], BOTH - before);
  }
  private play(place: { readonly aside: number; readonly y: number } | undefined, half: number) {
    if (!place) return;
    const x = _G.canvasWidth / 2 + (half === LEFT ? -place.aside : place.aside);
    registry.mgrAlert.playParticleEffect(EFFECT, { x, y: _G.canvasHeight / 2 + place.y }, 1, 0.5);
  }

  override dispose() {
    this.partDb = null;
    super.dispose();
  }
}
