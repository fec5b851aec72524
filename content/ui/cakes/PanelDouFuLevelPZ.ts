/** The page that leads to the endless cakes. In its middle, code lets a dancer practise. */
import { atEdge, backButton, button, group, image, label, middle, panel, ribbon, root } from '../../kit';
import { energyBar, land, STAFF, way } from './scene';

/**
 * The dancer's gameRoot comes after the cake and so stands in front of it. Both are in one group,
 * so a shift of the group keeps her feet on the cake. At the bottom everything counts up from the
 * edge: the dialog ends at -316 + 124 = -192, and the links of 120 pixels around y -84 begin at
 * -144, which leaves 48 between them.
 */
export default root([
  land('night'),
  group({ centerX: 0, centerY: 60 }, [
    image('res/ui/cakes/cake.png', { width: 392, height: 176, x: -196, y: -14 }),
    group({ name: 'gameRoot' }),
  ]),
  atEdge('spriteNodeTitle', { centerX: 0, top: 0 }, [
    ribbon('跳糕糕', { tone: 'lilac', width: 320, y: 26 }),
    label('裴筝篇', 'caption', 200, { x: -100, y: 100, height: 32, fontSize: 22 }),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    panel('dialog_lilac', { width: 420, height: 124, x: -210, y: -316 }, [
      label('能量积满可领', 'name', 290, { x: 20, y: 16, height: 34, fontSize: 23 }),
      energyBar(290, { x: 20, y: 60 }),
      image(STAFF, { width: 76, height: 76, x: 350, y: 42, ...middle }),
      label('完成奖励', 'note', 100, { x: 296, y: 78 }),
    ]),
    way('buttonPiece', '法杖', STAFF, { size: 88, x: -220, y: -84 }),
    button('开始游戏', { name: 'buttonStart', size: 'large', width: 260, y: -80 }),
    way('buttonDaiRong', '黛溶篇', 'res/ui/cakes/level7.png', { size: 88, x: 220, y: -84 }),
  ]),
  backButton({ name: 'buttonBack' }),
]);
