/** The small picture of each puzzle stage: a piece of its scene, round the thing with which it ends. */
import type { NodeRecord } from '../../../src/features/rolehouse/scene/NodeRecord';
import { drawScene } from '../../houses/build/drawing';
import { STAGE } from '../../houses/scene';
import { sceneSources, scenes } from '../../houses/scenes';
import { iconOf } from '../../houses/stageRows';
import { inside } from '../../people/pen';
import type { Picture } from '../picture';
import { at } from '../svg';

const SIZE = 200;
/** So much of the scene shows. */
const VIEW = 470;
const SCALE = SIZE / VIEW;
const FRAME = `M34,0 H${SIZE - 34} a34,34 0 0 1 34,34 V${SIZE - 34} a34,34 0 0 1 -34,34 H34 a-34,34 0 0 1 -34,-34 V34 a34,34 0 0 1 34,-34Z`;
const within = (middle: number, length: number) => Math.min(Math.max(middle - VIEW / 2, 0), length - VIEW);

/** What would show less of itself is left out. */
const LEAST_SHOWN = 0.7;
/** How much of a thing lies in the view with this upper left corner. */
function shareIn([left, top]: readonly [number, number], { pos, pivot, size: [width, height] }: NodeRecord): number {
  const x = pos[0] - pivot[0] - left;
  const y = pos[1] - pivot[1] - top;
  const across = Math.min(x + width, VIEW) - Math.max(x, 0);
  const down = Math.min(y + height, VIEW) - Math.max(y, 0);
  return (Math.max(across, 0) * Math.max(down, 0)) / (width * height);
}

/** The renderer breaks off at a faint shape that just touches the edge of a picture, unless only its colour is faint. */
const faintByColour = (drawing: string) =>
  drawing.replace(
    /<(path|ellipse|rect)(?![^>]*-opacity=)([^>]*) opacity="([^"]*)"/g,
    '<$1$2 fill-opacity="$3" stroke-opacity="$3"',
  );

const puzzles = Object.keys(scenes).filter((id) => sceneSources[id]!.solution.length);

export default puzzles.map((id): Picture => {
  const { record } = scenes[id]!;
  return {
    path: iconOf(id),
    width: SIZE,
    height: SIZE,
    draw: () => {
      const last = sceneSources[id]!.solution.at(-1)!;
      const goal = record.child.find(({ name }) => name === ('tap' in last ? last.tap : last.onto));
      const [x, y] = goal ? [goal.pos[0], goal.pos[1] - goal.size[1] / 2] : [STAGE.width / 2, STAGE.height / 2];
      const corner = [within(x, STAGE.width), within(y, STAGE.height)] as const;
      const shown = record.child.filter((each) => shareIn(corner, each) > LEAST_SHOWN);
      const drawing = drawScene({ ...scenes[id]!, record: { ...record, child: shown } });
      return inside(FRAME, at(-corner[0] * SCALE, -corner[1] * SCALE, SCALE, 0, faintByColour(drawing)));
    },
  };
});
