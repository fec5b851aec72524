/** The window that shows a puzzle, and the board behind it. */
import { STAGE } from '../../houses/scene';
import { backdrop, group, panel, sprite, type ViewNode } from '../../kit';

const BORDER = 7;

export const sign = (name: string) => `res/ui/house_stage/${name}.png`;
export const board: ViewNode = backdrop('res/ui/bg/detective_bg.jpg');

/** The scene is in "nodeCenter", in the middle of the window; "spriteContent" is as large as the visible part. */
export function sceneWindow(scale = 1): readonly ViewNode[] {
  const width = STAGE.width * scale;
  const height = STAGE.height * scale;
  const x = -width / 2;
  const y = -height / 2;
  return [
    panel('card', { x: x - BORDER, y: y - BORDER, width: width + 2 * BORDER, height: height + 2 * BORDER }),
    sprite(width, height, { name: 'spriteContent', x, y }),
    group({ name: 'nodeCenter', scale }),
  ];
}
