/** The choice of the character whose chip the player gets. The character who was tapped is shown above the list. */
import {
  button,
  group,
  hidden,
  image,
  kit,
  label,
  list,
  mask,
  middle,
  panel,
  plate,
  root,
  roundButton,
  sizeOf,
} from '../../kit';
import characterItem from '../../prefab/anniversaries/AnniversarReviewRoleItem1';

const WIDTH = 552;
const CELL = sizeOf(characterItem);
const BUTTON = { x: WIDTH / 2, y: 446, width: 230, ...middle };

export default root([
  mask(),
  group({ centerX: 0, centerY: 0 }, [
    image(kit('shine'), { ...middle, y: -250, width: 500, height: 460 }),
    // Nobody is chosen yet. Code replaces the shadow with the character.
    image('res/ui/pnl_dream_test/shadow.png', { name: 'spriteRoleIcon', width: 294, height: 420, x: -147, y: -470 }),
    panel('dialog', { name: 'bg', width: WIDTH, height: 510, x: -WIDTH / 2, y: -44 }, [
      label('想要谁的碎片呢？', 'name', 400, { x: 76, y: 22, height: 40 }),
      list('listRole', 330, { cell: CELL, columns: 4, x: 24, y: 68 }),
      // The buttons cover it when somebody is chosen.
      label('点一位伙伴吧', 'note', 200, { x: WIDTH / 2 - 100, y: 428, height: 36, fontSize: 24 }),
      hidden(button('选好了', { name: 'buttonSure', textName: 'textSure', ...BUTTON })),
      hidden(button('我没有遗憾', { name: 'buttonSure2', ...BUTTON })),
      hidden(plate('pill', '已拥有角色', BUTTON.width, 54, { name: 'spriteTip', ...BUTTON, fontSize: 24 })),
      hidden(roundButton('close', { name: 'buttonClose', x: WIDTH - 14, y: 12 })),
    ]),
  ]),
]);
