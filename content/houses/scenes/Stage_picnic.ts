/** The bear is hungry, but its plant must flower before there is a picnic. The can is in the chest. */
import { opens, reveals, solved, sound, turns, wobble } from '../deeds';
import { outdoors } from '../rooms';
import { drag, eats, inside, keeps, stage, tap, thing, uses } from '../scene';

/**
 * No recipe fits here, so the moves in `solution` are written by hand and must agree with the
 * `tap` and `takes` of the things. The can stays unseen in the chest until a tap reveals it, so
 * that tap must come first. Both the plant and the bear report `solved`.
 */
export default stage({
  theme: 'candy',
  // The scenery is made only when this function is called, not when the scene is loaded.
  backdrop: () => outdoors(555, 903, 420),
  things: {
    tree: thing('tree', [96, 470], { tap: [sound('zlvsd_01'), wobble] }),
    lamp: thing('lamp', [486, 500], { tap: [turns, sound('zlvsd_01')] }),
    plant: thing('plant', [430, 640], { takes: { can: uses(opens, sound('zlvsd_24'), wobble, solved) } }),
    chest: thing('chest', [262, 540], { tap: [opens, sound('zlvsd_11'), reveals('can')] }),
    can: thing('wateringCan', inside('chest', 'inside'), { drags: true, isUnseen: true }),
    table: thing('table', [180, 720], { takes: { '*': keeps('top', sound('zlvsd_01')) } }),
    cake: thing('cupcake', inside('table', 'top', 30), { drags: true }),
    bear: thing('teddy', [340, 800], { theme: 'sun', takes: { cake: eats(sound('zlvsd_25'), wobble, solved) } }),
  },
  solution: [tap('chest'), drag('can', 'plant'), drag('cake', 'bear')],
});
