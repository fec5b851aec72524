/** Dishes that come to a table, are put on a plate, pile up there, and are eaten. */
import { PROP, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import type { Sprite, XY } from '../../platform';
import type { ViewBase } from '../base/ViewBase';
import { type FieldsOf, numbered } from '../base/withNodes';
import { middleOf } from '../helper/places';

/** How many dishes are piled on top of each other. */
export const HEAP = 6;
const SERVED = '296';

const PLACES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
/** The places of a table, one for each dish. */
export const TABLE_NODES = numbered('cc_nodeFood', PLACES, 'Sprite');
export const tablePlaces = (table: FieldsOf<typeof TABLE_NODES>): readonly Sprite[] =>
  PLACES.map((place) => table[`nodeFood${place}`]);

/** Brings the dish of a place to the table, after the previous ones. */
export function bringDish(place: Sprite, index: number) {
  place.visible = false;
  tween(place, true)
    .delay(0.1 * index)
    .set(PROP.ALPHA0)
    .show()
    .to(0.3, PROP.ALPHA1)
    .start();
}

/** The place of a dish in the pile on its plate: each one is a little higher and looks smaller. */
export const placeInHeap = (index: number, rise: number) => {
  const height = index % HEAP;
  const scale = 1 - 0.05 * height;
  return { x: 0, y: -rise * height, scaleX: scale, scaleY: scale };
};

/** Flies a dish from where it was tapped to its place on a plate. `index` counts the dishes served before. */
export function serveDish(dish: ViewBase, plate: Sprite, from: Sprite, index: number) {
  const { mgrAlert } = registry;
  dish.callIfLoaded(() => {
    Object.assign(plate.addChild(dish.node), middleOf(from, plate));
    const land = () => mgrAlert.playParticleEffect(SERVED, dish.node.localToGlobal({ x: 0, y: 0 }));
    tween(dish.node).to(0.3, placeInHeap(index, 13)).call(land).start();
  });
}

/** Flies a dish into somebody's mouth, which is a point of the stage. */
export function eatDish(dish: ViewBase, mouth: XY, seconds: number) {
  dish.callIfLoaded(() => {
    const { x, y } = (dish.node.parent ?? dish.node).globalToLocal({ ...mouth });
    tween(dish.node, true).to(seconds, { x, y, scaleX: 0.2, scaleY: 0.2, rotation: 300 }).hide().start();
  });
}
