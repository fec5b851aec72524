/** Painted backgrounds, as large as the largest screen: "res/ui/scene/NAME.jpg". */
import { screen } from '../../kit/theme/metrics';
import type { Picture } from '../picture';
import { bedroom, garden, page, vanity } from '../scenes/scenes';

const scene = (name: string, draw: () => string): Picture => ({
  path: `res/ui/scene/${name}.jpg`,
  width: screen.maxWidth,
  height: screen.maxHeight,
  draw,
});

export default [
  scene('bedroom', bedroom),
  scene('vanity', vanity),
  scene('garden', garden),
  { ...scene('page', page), isSoft: true },
] satisfies Picture[];
