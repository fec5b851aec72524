/** What several screens of the magic dolls show. */
import { group, image, middle, panel, ribbon, root, roundButton, type ViewNode } from '../kit';

export const picture = (name: string) => `res/ui/pnl_make_baby/${name}.png`;

/** A place near the cradle, where one baby sits on the carpet and is looked after. The pieces stand about its middle. */
export const careRoom = (title: string, pieces: readonly ViewNode[]) =>
  root([
    image(picture('near'), { ...middle, centerX: 0, centerY: -70, scaleX: 1.15, scaleY: 1.15 }),
    group({ centerX: 0, centerY: 0 }, pieces),
    ribbon(title, { width: 330, centerX: 0, top: 30 }),
    group({ left: 0, top: 0 }, [roundButton('back', { name: 'buttonClose', x: 48, y: 62 })]),
  ]);

/** The panel in which things to choose from lie. */
export const chest = (y: number, height: number, pieces: readonly ViewNode[]) =>
  panel('dialog_lilac', { width: 560, height, x: -280, y }, pieces);
