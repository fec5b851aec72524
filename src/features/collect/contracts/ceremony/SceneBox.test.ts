import { expect, test } from 'vitest';
import { _G } from '../../../../core/_G';
import { Box, stage } from '../../../../platform';
import { SceneBox } from './SceneBox';

test('a ceremony covers a tall screen, even from a panel that is smaller', () => {
  Object.assign(_G, { canvasHeight: 1252, canvasFitHeight: 1152 });
  const size = { width: _G.canvasWidth, height: _G.canvasFitHeight };
  const panel = stage.addChild(Object.assign(new Box(), size, { y: _G.top }));
  const ceremony = panel.addChild(new (class extends SceneBox {})());
  const { width, height } = ceremony;
  expect(ceremony.localToGlobal({ x: 0, y: 0 })).toEqual({ x: 0, y: 0 });
  expect(ceremony.localToGlobal({ x: width, y: height })).toEqual({ x: _G.canvasWidth, y: _G.canvasHeight });
});
