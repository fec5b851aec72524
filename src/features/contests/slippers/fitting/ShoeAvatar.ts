import type { SpineId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { OPTION, tween } from '../../../../core/motion/tween';
import { db } from '../../../../data/tables/db';
import { Image, Sprite } from '../../../../platform';
import type { ShoePartId, ShoeSuitRow } from '../../../../tables/shoes';
import type { ValueOf } from '../../../../tables/types';
import { SpineNode } from '../../../../ui/spine/SpineNode';

/** The layers of the figure. Those of the shoe have the same numbers as the steps in which they are made. */
export const LAYER = { foot: 0, sole: 1, vamp: 2, decoration: 3, skirt: 4 } as const;
type Layer = ValueOf<typeof LAYER>;

/** The drawing order of pictures that have none of their own. */
const ZORDER: Readonly<Record<Layer, number>> = {
  [LAYER.sole]: 10,
  [LAYER.foot]: 20,
  [LAYER.vamp]: 30,
  [LAYER.decoration]: 40,
  [LAYER.skirt]: 50,
};
const IN_FRONT = 100;
/** The bare foot, which is drawn below every princess's nails. */
export const BARE_FOOT: ShoePartId = '100001';

const FALL = { height: 1000, seconds: 1.5 };
/** A foot that does not fit stops above the shoe, jumps up and stays in the air. */
const BOUNCE = { above: 50, leap: 250, drop: 100 };

/** A shoe, and the foot that tries it on. The pictures of its parts must already be loaded. */
export class ShoeAvatar extends Sprite {
  readonly curWearParts: Partial<Record<Layer, readonly ShoePartId[]>> = {};
  readonly partViews: Record<Layer, Sprite[]> = { 0: [], 1: [], 2: [], 3: [], 4: [] };

  setFoot(nailParts: readonly ShoePartId[], skirtParts: readonly ShoePartId[]) {
    this.setParts(LAYER.foot, [BARE_FOOT, ...nailParts]);
    this.setParts(LAYER.skirt, skirtParts);
  }
  setSole(parts: readonly ShoePartId[]) {
    this.setParts(LAYER.sole, parts);
  }
  setVamp(parts: readonly ShoePartId[]) {
    this.setParts(LAYER.vamp, parts);
  }
  setDecoration(parts: readonly ShoePartId[]) {
    this.setParts(LAYER.decoration, parts);
  }
  /** The shoe that belongs to a princess. */
  setShoeOf({ soleParts, vampParts, decorationParts }: ShoeSuitRow) {
    this.setSole(soleParts);
    this.setVamp(vampParts);
    this.setDecoration(decorationParts);
  }

  setParts(layer: Layer, parts: readonly ShoePartId[]) {
    this.clearType(layer);
    for (const part of parts) this.addPart(layer, part);
    this.curWearParts[layer] = [...parts];
  }
  clearType(layer: Layer) {
    delete this.curWearParts[layer];
    for (const view of this.partViews[layer].splice(0)) view.destroy();
  }
  addPart(layer: Layer, part: ShoePartId) {
    const { viewList = [], zOrderList } = db.get_shoe_part_db(part) ?? {};
    const { layoutList = [] } = db.get_shoe_config_data(part) ?? {};
    for (const [index, source] of viewList.entries()) {
      if (!source) continue;
      const view: Sprite = this.addChild(
        source.endsWith('.png') ? makePicture(source) : new SpineNode(source as SpineId),
      );
      const place = layoutList[index];
      if (place) {
        view.pos(place.pos.x, place.pos.y);
        Object.assign(view, { scaleX: place.scl, scaleY: place.scl, rotation: place.rot });
      }
      view.zOrder = zOrderList?.[index] || ZORDER[layer];
      this.partViews[layer].push(view);
    }
  }

  private get princess() {
    return [...this.partViews[LAYER.foot], ...this.partViews[LAYER.skirt]];
  }
  /** The foot slips into the shoe. */
  playTrySucAnim(done?: Done | null) {
    for (const [index, view] of this.princess.entries()) {
      const { y } = view;
      view.y = y - FALL.height;
      const motion = tween(view, true).to(FALL.seconds, { y }, OPTION.SINE_IN_OUT);
      if (index === 0 && done) motion.call(done);
      motion.start();
    }
  }
  /** The foot does not fit. */
  playTryFailAnim(done?: Done | null) {
    for (const [index, view] of this.princess.entries()) {
      const stop = view.y - BOUNCE.above;
      const top = stop - BOUNCE.leap;
      view.zOrder = IN_FRONT;
      view.y -= FALL.height;
      const motion = tween(view, true)
        .to(FALL.seconds, { y: stop }, OPTION.SINE_IN_OUT)
        .to(0.4, { y: top }, OPTION.SINE_OUT)
        .to(0.2, { y: top + BOUNCE.drop }, OPTION.SINE_IN)
        .delay(0.3);
      if (index === 0 && done) motion.call(done);
      motion.start();
    }
  }
}

const makePicture = (skin: string) => Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5, skin });
