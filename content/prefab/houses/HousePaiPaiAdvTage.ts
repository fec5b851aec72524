/** The mark on a part of a house that an ad makes better. */
import { adFlag, box, image, label, panel } from '../../kit';

const SIZE = { width: 96, height: 112 } as const;

export default box({ ...SIZE, anchorX: 0.5, anchorY: 0.5 }, [
  image('res/icon_role_house_item/paipai.png', { x: 8, y: 0, width: 80, height: 80 }),
  panel('pill', { x: 0, y: 74, width: SIZE.width, height: 36 }, [
    label('升级', 'note', 52, { x: 36, y: 3, height: 28, fontSize: 20 }),
    adFlag(30, { name: 'spriteAdFlag', x: 6, y: 3 }),
  ]),
]);
