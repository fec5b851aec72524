/** Pressing and dragging on the SDK's nodes. */
import { TAP_DISTANCE } from '../../core/TAP_DISTANCE';
import { Mathf } from '../../core/tools/Mathf';
import { Rectangle, type Sprite, stage, type XY } from '../../platform';
import { type Area, addBox } from './nodes';

/** Runs `call` when the node is tapped. The nodes behind it do not receive the tap. */
export function onTap(node: Sprite, call: () => void) {
  let start: XY | null = null;
  node.on('mousedown', node, ({ stageX, stageY }) => {
    start = { x: stageX, y: stageY };
  });
  node.on('click', node, (input) => {
    input?.stopPropagation();
    const distance = input && start ? Math.hypot(input.stageX - start.x, input.stageY - start.y) : 0;
    if (distance < TAP_DISTANCE) call();
  });
}

/** Blocks taps on the node for the nodes behind it. */
export function swallowTaps(node: Sprite) {
  node.on('click', node, (input) => input?.stopPropagation());
}

/** Reports when a finger presses the node, and when it is lifted or leaves. */
export function onPress(node: Sprite, show: (isPressed: boolean) => void) {
  node.on('mousedown', node, () => show(true));
  node.on('mouseup', node, () => show(false));
  node.on('mouseout', node, () => show(false));
}

/** Adds a window whose content follows a finger or the mouse wheel up and down, and returns the node for it. */
export function addScrollArea(parent: Sprite, area: Area): Sprite {
  const frame = addBox(parent, area);
  frame.scrollRect = new Rectangle(0, 0, area.width, area.height);
  const content = addBox(frame, { width: area.width, height: 0 });

  const moveTo = (y: number) => {
    const bottom = Math.max(area.height, ...content.children.map((child) => child.y + child.height));
    content.y = Mathf.clamp(y, area.height - bottom, 0);
  };
  let grip: number | null = null;
  onPress(frame, (isPressed) => {
    grip = isPressed ? stage.mouseY - content.y : null;
  });
  frame.on('mousemove', frame, ({ stageY }) => {
    if (grip !== null) moveTo(stageY - grip);
  });
  frame.on('wheel', frame, ({ way }) => moveTo(content.y - way.y));
  return content;
}
