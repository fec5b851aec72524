/** The stages against the clock, with the skater who waits for a partner. */
import { backButton, backdrop, button, group, image, list, panel, plate, root, sizeOf } from '../../kit';
import stageItem from '../../prefab/skating/SkatingStageItem';

/**
 * The list's 540 is the dialog's 600 less 30 above and below. As both have a top and a bottom,
 * they stretch with the screen, and a taller screen shows more of the stages.
 */
export default root([
  backdrop('res/ui/scene/snow.jpg'),
  group({ centerX: 0, top: 40 }, [
    image('res/ui/pnl_skating_stage/role.png', { x: -250, width: 210, height: 300 }),
    plate('dialog', '一起来滑冰吧！', 250, 84, { x: -30, y: 60, style: 'body', fontSize: 26 }),
    button('套装奖励', { name: 'buttonReward', tone: 'gold', width: 190, x: 96, y: 212 }),
  ]),
  panel('dialog', { width: 540, height: 600, centerX: 0, top: 330, bottom: 40 }, [
    list('scrollView', 540, { x: 24, top: 30, bottom: 30, cell: sizeOf(stageItem) }),
  ]),
  backButton({ y: 48 }),
]);
