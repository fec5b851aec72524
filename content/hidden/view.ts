/** The view of a picture: invisible buttons cover the things that are asked for. */
import { box, group, image, pressable, type ViewNode } from '../kit';
import { areasOf, type HiddenPicture, PICTURE } from './hidden';

export const hiddenView = (picture: HiddenPicture, file: string): ViewNode =>
  group({}, [
    image(file, { name: 'bg', x: -PICTURE.width / 2, y: -PICTURE.height / 2, ...PICTURE }),
    ...[...areasOf(picture).values()].map(({ id, ...area }) => pressable(box({ name: `button${id}`, ...area }), 1.2)),
  ]);
