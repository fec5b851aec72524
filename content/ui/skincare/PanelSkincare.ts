/** The doll's face is in the middle of the screen. The tools are below, the chosen one is on a dish on the right. */
import {
  adFlag,
  atEdge,
  box,
  currencyPlace,
  feature,
  gridAdPlace,
  group,
  hidden,
  image,
  middle,
  root,
  roundButton,
  type Sized,
  screen,
  sprite,
  tappable,
  wholeScreen,
  withScript,
} from '../../kit';
import { TOOL_SIZE } from '../../skincare/tools';

const blocker = (name: string, extra: Sized) => tappable(box({ name, ...extra }));

/** Code slides the holder to x -139, where the dish is close to the right edge. It centres the tool on its place. */
const holder = group({ right: 0, centerY: 186 }, [
  group({ name: 'optItemNode', x: -139 }, [
    image('res/ui/pnl_skincare/dish.png', { x: 40, ...middle }),
    withScript(sprite(TOOL_SIZE, TOOL_SIZE, { name: 'itemIcon', x: 40 }), 'UIDrag'),
  ]),
]);

/** Code slides the bar to y -155. */
const toolBar = atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
  group({ name: 'skincareBottomNode', y: -155 }, [
    withScript(group({ name: 'skincareLayout', y: 50 }), 'UIHVLayout', { itemSize: 164, space: 18 }),
  ]),
]);

export default root([
  // The whole screen reacts to the finger.
  box({ ...wholeScreen, mouseEnabled: true }),
  currencyPlace(),
  // Code puts the coins of the game 210 below this corner.
  atEdge('topLeftNode', { left: 0, top: -116 }, [roundButton('back', { name: 'buttonClose', x: 48, y: 168 })]),
  gridAdPlace({ left: 0, centerY: -200 }),
  atEdge('bottomLeftNode', { left: 0, bottom: 0 }, [
    feature('mirror', '护肤', { name: 'buttonStartSkincare', x: 60, y: -260 }),
    hidden(adFlag(32, { name: 'spriteAdFlag', x: 80, y: -310 })),
  ]),
  hidden(
    box({ name: 'lockNode', ...wholeScreen, mouseEnabled: true }, [
      blocker('buttonEmpty2', { width: 110, height: 110 }),
    ]),
  ),
  toolBar,
  holder,
  hidden(blocker('buttonEmpty1', { width: screen.width, height: 210, centerX: 0, bottom: 0 })),
]);
