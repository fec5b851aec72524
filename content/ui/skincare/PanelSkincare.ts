/** The doll's face is in the middle of the screen. The tools are below, the chosen one is on a dish on the right. */
import {
  adFlag,
  box,
  type Extra,
  feature,
  group,
  hidden,
  image,
  middle,
  pressable,
  root,
  roundButton,
  sprite,
  type ViewNode,
  withScript,
} from '../../kit';
import { TOOL_SIZE } from '../../skincare/tools';

/** The named node stops at 0, 0 of a holder that is tied to the screen; code slides it from there. */
const edge = (name: string, edges: Extra, children: readonly ViewNode[]) => group(edges, [group({ name }, children)]);
const blocker = (name: string, extra: Extra & { width: number; height: number }) =>
  pressable(box({ name, ...extra }), 0);

/** Code slides the holder to x -139, where the dish is close to the right edge. It centres the tool on its place. */
const holder = group({ right: 0, centerY: 186 }, [
  group({ name: 'optItemNode', x: -139 }, [
    image('res/ui/pnl_skincare/dish.png', { x: 40, ...middle }),
    withScript(sprite(TOOL_SIZE, TOOL_SIZE, { name: 'itemIcon', x: 40 }), 'UIDrag'),
  ]),
]);

/** Code slides the bar to y -155. */
const toolBar = edge('bottomNode', { centerX: 0, bottom: 0 }, [
  group({ name: 'skincareBottomNode', y: -155 }, [
    withScript(group({ name: 'skincareLayout', y: 50 }), 'UIHVLayout', { itemSize: 164, space: 18 }),
  ]),
]);

export default root([
  // The whole screen reacts to the finger.
  box({ width: 576, height: 1024, left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
  group({ right: 0, top: 0 }, [group({ name: 'topNode', x: -318, y: 14 })]),
  // Code puts the coins of the game 210 below this corner.
  group({ left: 0, top: -116 }, [
    group({ name: 'topLeftNode' }, [roundButton('back', { name: 'buttonClose', x: 48, y: 168 })]),
  ]),
  group({ name: 'nodeGridAdNode', left: 0, centerY: -200 }),
  edge('bottomLeftNode', { left: 0, bottom: 0 }, [
    feature('mirror', '护肤', { name: 'buttonStartSkincare', x: 60, y: -260 }),
    hidden(adFlag(32, { name: 'spriteAdFlag', x: 80, y: -310 })),
  ]),
  hidden(
    box({ name: 'lockNode', width: 576, height: 1024, left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }, [
      blocker('buttonEmpty2', { width: 110, height: 110 }),
    ]),
  ),
  toolBar,
  holder,
  hidden(blocker('buttonEmpty1', { width: 576, height: 210, centerX: 0, bottom: 0 })),
]);
