/** A chapter of the detectives: its hero and the prize at the top, its cases below. */
import { box, icon, image, list, middle, panel, plate, progress, sizeOf, sprite, tappable } from '../../kit';
import caseItem from './RoleHouseStageItem2';

const SIZE = { width: 532, height: 432 };

const card = box({ ...SIZE, x: 8, y: 6 }, [
  panel('card', { x: -6, y: -6, width: SIZE.width + 12, height: SIZE.height + 12 }),
  sprite(SIZE.width, SIZE.height, { name: 'spriteBg' }),
  sprite(200, 210, { name: 'spriteRole', x: 16, y: 2 }),
  plate('card', '', 292, 52, { x: 226, y: 18, textName: 'labelDesc', fontSize: 21 }),
  progress(186, 'gold', { name: 'barMask', countName: 'labelProgress', x: 226, y: 112, height: 36 }),
  tappable(box({ name: 'nodeReward', width: 96, height: 96, x: 466, y: 130, ...middle }, [image(icon('gift'))])),
  panel('veil', { x: 8, y: 204, width: 516, height: 220 }),
  list('scroll', 208, { cell: sizeOf(caseItem), columns: 5, x: 11, y: 210 }),
]);

// The list is a little wider, so that it cuts nothing off.
export default box({ width: SIZE.width + 16, height: SIZE.height + 12 }, [card]);
