/** The small picture of each puzzle stage: a part of its scene, around the thing with which it ends. */
import type { NodeRecord } from '../../../src/features/rolehouse/scene/NodeRecord';
import { drawScene } from '../../houses/build/drawing';
import { STAGE } from '../../houses/scene';
import { sceneSources, scenes } from '../../houses/scenes';
import { iconOf } from '../../houses/stageRows';
import { clamp } from '../../models/shape/numbers';
import type { Picture } from '../picture';
import { box, clipped, moved, toSvg } from '../svg';

const SIZE = 200;
/** How many pixels of the scene are visible, depending on how large the thing is. */
const CLOSEST = 330;
const WIDEST = 470;
const viewOf = ([width, height]: NodeRecord['size']) => clamp(1.4 * Math.max(width, height), CLOSEST, WIDEST);
const within = (middle: number, view: number, length: number) => clamp(middle - view / 2, 0, length - view);

/** A thing is left out if less than this of it would be visible. */
const LEAST_SHOWN = 0.7;
/** How much of a thing is inside the view with this top left corner. */
function shareIn(
  view: number,
  [left, top]: readonly [number, number],
  { pos, pivot, size: [width, height] }: NodeRecord,
): number {
  const x = pos[0] - pivot[0] - left;
  const y = pos[1] - pivot[1] - top;
  const across = Math.min(x + width, view) - Math.max(x, 0);
  const down = Math.min(y + height, view) - Math.max(y, 0);
  return (Math.max(across, 0) * Math.max(down, 0)) / (width * height);
}

/**
 * A square of the drawing as a separate picture. Without this, the renderer fails to cut a rounded piece out of a large
 * scene: it stops at things that are far outside the cut.
 */
const crop = (drawing: string, [left, top]: readonly [number, number], view: number) => {
  const svg = toSvg(view, view, moved(-left, -top, drawing));
  const data = Buffer.from(svg).toString('base64');
  return `<image width="${SIZE}" height="${SIZE}" href="data:image/svg+xml;base64,${data}"/>`;
};

const puzzles = Object.entries(scenes).filter(([id]) => sceneSources[id]!.solution.length);

export default puzzles.map(
  ([id, scene]): Picture => ({
    path: iconOf(id),
    width: SIZE,
    height: SIZE,
    draw: () => {
      const { icon, solution, things } = sceneSources[id]!;
      const { child } = scene.record;
      /** Things in or on another thing are shown with it. */
      const holderOf = (name: string): string => {
        const { at } = things[name]!;
        return 'in' in at ? holderOf(at.in) : name;
      };
      const last = solution.at(-1)!;
      const goalName = holderOf(icon ?? ('tap' in last ? last.tap : last.onto));
      const goal = child.find(({ name }) => name === goalName)!;
      const view = viewOf(goal.size);
      const corner = [
        within(goal.pos[0], view, STAGE.width),
        within(goal.pos[1] - goal.size[1] / 2, view, STAGE.height),
      ] as const;
      const shown = child.filter((each) => shareIn(view, corner, each) > LEAST_SHOWN);
      const drawing = drawScene({ ...scene, record: { ...scene.record, child: shown } });
      return clipped(box(0, 0, SIZE, SIZE, 34), crop(drawing, corner, view));
    },
  }),
);
