/** The SDK draws by itself, above the game and without its panels and pictures: this is what it draws with. */
import { Label, Rectangle, Sprite, stage, type XY } from '../../platform';

const ABOVE_ALL = 40_000;
/** A press that moves further is no tap. */
const TAP_DISTANCE = 20;

let root: Sprite | null = null;

/** Lies over the stage; all the SDK draws hangs on it. */
export function getRootNode(): Sprite {
  if (!root || root.destroyed) {
    root = stage.addChild(new Sprite());
    root.name = '__cvsdk_ui_node_root__';
    root.zOrder = ABOVE_ALL;
  }
  return root;
}

export function addBox(parent: Sprite, x: number, y: number, width: number, height: number, color: string): Sprite {
  const box = parent.addChild(new Sprite());
  box.pos(x, y);
  box.width = width;
  box.height = height;
  box.graphics.drawRect(0, 0, width, height, color);
  return box;
}
/** Covers the game and takes its touches. */
export function addShade(color: string): Sprite {
  const shade = addBox(getRootNode(), 0, 0, stage.width, stage.height, color);
  shade.mouseEnabled = true;
  return shade;
}
export function addLabel(parent: Sprite, text: string, look: Partial<Label>): Label {
  return parent.addChild(Object.assign(new Label(), { fontSize: 20, color: '#FFFFFF' }, look, { text }));
}

/** The nodes behind it hear nothing of the tap. */
export function onTap(node: Sprite, call: () => void) {
  let start: XY = { x: 0, y: 0 };
  node.on('mousedown', node, ({ stageX: x, stageY: y }) => {
    start = { x, y };
  });
  node.on('click', node, (input) => {
    if (!input) return;
    input.stopPropagation();
    if (Math.hypot(input.stageX - start.x, input.stageY - start.y) < TAP_DISTANCE) call();
  });
}

/** A part of the parent whose content is moved up and down by dragging. Put into it what shall be seen. */
export function addScrollArea(parent: Sprite, x: number, y: number, width: number, height: number): Sprite {
  const area = parent.addChild(new Sprite());
  area.pos(x, y);
  area.width = width;
  area.height = height;
  area.scrollRect = new Rectangle(0, 0, width, height);
  const content = area.addChild(new Sprite());
  let grip: number | null = null;
  area.on('mousedown', area, ({ stageY }) => {
    grip = stageY - content.y;
  });
  area.on('mousemove', area, ({ stageY }) => {
    if (grip === null) return;
    const lowest = Math.min(0, height - content.getBounds().height);
    content.y = Math.min(0, Math.max(lowest, stageY - grip));
  });
  const letGo = () => {
    grip = null;
  };
  area.on('mouseup', area, letGo);
  area.on('mouseout', area, letGo);
  return content;
}
