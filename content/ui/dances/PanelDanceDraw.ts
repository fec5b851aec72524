/** The magic ball. Its host invites the player to draw; then the partner dances in the hall behind these nodes. */
import { atEdge, backdrop, feature, group, image, label, middle, otherGamesPlace, root, roundButton } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { cheerButtons, drawBoard, drawingPlace, recordingBadge, resultCard } from './pad';

/** The character whom the ball is named after. */
const HOST = 9;
const FIGURE = { width: 294, height: 420 };

export default root([
  backdrop('res/ui/pnl_dance/bg.jpg', { name: 'bg', ...middle }),
  atEdge('nodeNpc', { centerX: 0, bottom: 0 }, [
    image(largeFigureOf(HOST), { name: 'spriteNpc', ...FIGURE, x: -13, y: -990 }),
    // The bubble grows from its tip.
    group({ name: 'nodeTalk', x: -14, y: -760 }, [
      group({ x: -262, y: -86 }, [
        image('res/ui/pnl_dance/bubble.png'),
        label('画出魔法阵，\n召唤仙子参加\n舞会！', 'name', 200, {
          x: 16,
          y: 16,
          height: 118,
          fontSize: 25,
          wordWrap: true,
        }),
      ]),
    ]),
  ]),
  drawingPlace,
  drawBoard('跳出任意舞步，都有几率掉落套装部件！'),
  resultCard,
  cheerButtons('nodeInteraction', 1, ['stars', 'hearts', 'flowers']),
  recordingBadge,
  group({ left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonClose', x: 48, y: 62 }),
    feature('dance', '新舞步', { name: 'buttonDancePre', x: 138, y: 66, size: 66 }),
  ]),
  // On the left it would hide a colour.
  otherGamesPlace({ right: 101, top: 76 }),
]);
