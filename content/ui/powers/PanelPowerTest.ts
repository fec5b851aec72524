/** The fire trial: the messenger between two bowls of fire, her quests, and the button that leads to the contract. */
import {
  atEdge,
  backButton,
  backdrop,
  button,
  group,
  image,
  list,
  otherGamesPlace,
  panel,
  ribbon,
  root,
  sizeOf,
} from '../../kit';
import questItem from '../../prefab/powers/PowerTestQuestItem';
import { picture } from './scene';

const BOARD = { width: 540, height: 342, y: 40 };

export default root([
  backdrop('res/ui/bg/trial_fire_bg.jpg', { name: 'bg' }),
  atEdge('nodeAll', { centerX: 0, centerY: 0 }, [
    image(picture('messenger_fire'), { x: -176, y: -458, width: 352, height: 475 }),
    panel('dialog', { ...BOARD, centerX: 0 }, [list('scrollView', 276, { cell: sizeOf(questItem), x: 20, y: 46 })]),
    // Two fiery gems are on the corners of the board.
    group({ name: 'nodeEffect1', x: -226, y: BOARD.y - 34 }),
    group({ name: 'nodeEffect2', x: 226, y: BOARD.y - 34 }),
    ribbon('火之试炼', { width: 330, y: BOARD.y - 34 }),
    button('契约升级', { name: 'buttonUpContract', size: 'large', width: 300, y: 440 }),
  ]),
  backButton(),
  otherGamesPlace({ left: 0, centerY: -380 }),
]);
