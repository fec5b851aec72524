/** What several screens of the magic dolls show. */
import { CRADLE_PLACE } from '../art/scenes/nursery';
import { backButton, group, holding, image, middle, panel, ribbon, root, type ViewNode } from '../kit';
import { screen } from '../kit/theme/metrics';

export const picture = (name: string) => `res/ui/pnl_make_baby/${name}.png`;

/** Where the cradle is in the picture of the room. */
export const cradleAt = { x: screen.maxWidth / 2 + CRADLE_PLACE.x, y: screen.maxHeight / 2 + CRADLE_PLACE.y };

/** The nursery from close up; one baby sits on the rug and is looked after. */
export const careRoom = (title: string, pieces: readonly ViewNode[]) =>
  root([
    holding(image('res/ui/pnl_make_baby/bg.jpg', { ...middle, scale: 1.12, centerX: 0, centerY: -72 }), [
      image(picture('cradle'), { ...middle, ...cradleAt, width: 132, height: 148 }),
    ]),
    group({ centerX: 0, centerY: 0 }, pieces),
    ribbon(title, { width: 330, top: 30 }),
    backButton(),
  ]);

/** The panel with things to choose from. */
export const chest = (height: number, pieces: readonly ViewNode[]) =>
  panel('dialog_lilac', { width: 560, height, x: -280, y: 238 }, pieces);
