/** A class stage. A hidden one is under a cover with an egg until it is found. */
import { box, hidden, image, label, middle, panel, place } from '../../kit';
import { photo } from '../../ui/houseStages/energy';
import { sign } from '../../ui/houseStages/window';

/**
 * The stage and its cover share this place, so the cover lies exactly on the stage.
 */
const card = { width: 168, height: 206, x: 88, y: 106, ...middle };
/**
 * Each of the two nodes has an egg of its own at the same spot, under its own name, so it does not
 * move when the cover goes.
 */
const egg = (name: string) => hidden(image(sign('egg'), { name, x: 112, y: 104, width: 54, height: 54 }));

/**
 * The cover comes second and so hides the stage when it is shown. The solved mark is at the left
 * and the egg at the right, so both can be seen together, which the shared stage marks would not
 * allow.
 */
export default box({ width: 176, height: 214 }, [
  box({ name: 'nodeAll', ...card }, [
    place(8, 8, photo(136)),
    panel('pill', { x: 4, y: 162, width: 160, height: 38 }),
    label('', 'name', 148, { name: 'labelName', x: 10, y: 164, height: 32, fontSize: 19 }),
    egg('spriteColorEgg'),
    hidden(image(sign('solved'), { name: 'spriteFinished', x: 4, y: 104, width: 54, height: 54 })),
  ]),
  hidden(
    box({ name: 'nodeUnknown', ...card }, [
      panel('card_sky', { x: 8, y: 8, width: 152, height: 152 }),
      image(sign('unknown'), { x: 34, y: 30, width: 100, height: 100 }),
      panel('pill', { x: 4, y: 162, width: 160, height: 38 }),
      label('？？？', 'name', 148, { x: 10, y: 164, height: 32, fontSize: 22 }),
      egg('spriteColorEgg2'),
    ]),
  ),
]);
