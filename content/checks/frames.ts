/** Checks that lists end above the frame of their panel, because their entries scroll over whatever lies there. */
import type { Sprite, ViewNode } from '../../src/platform';
import { screen } from '../kit/theme/metrics';
import type { ViewSource } from '../pipeline/views';
import { layOut } from './edges';

/** How thick the lower frame of a panel is. */
const FRAME = 18;

const bottomOf = (node: Sprite) => node.localToGlobal({ x: 0, y: node.height }).y;
const isFramed = ({ children = [] }: ViewNode) =>
  children.some(({ props }) => /^res\/ui\/kit\/dialog/.test(`${props?.skin}`));
const scrollsDown = ({ scripts = [] }: ViewNode) =>
  scripts.some(({ path, props }) => /Scroll(List|View)$/.test(path) && props?.vertical !== false);

/** The names of the lists that lie over the frame of the panel around them. */
function listsOverFrame(node: Sprite, json: ViewNode, end = Number.POSITIVE_INFINITY): string[] {
  const limit = isFramed(json) ? bottomOf(node) - FRAME : end;
  const own = scrollsDown(json) && bottomOf(node) > limit ? [`${json.name}`] : [];
  return [...own, ...node.children.flatMap((child, index) => listsOverFrame(child, json.children![index]!, limit))];
}

export const checkFrames = (views: Iterable<ViewSource>): string[] =>
  [...views].flatMap(({ source, root }) =>
    listsOverFrame(layOut(root, screen), root).map((list) => `${source}: ${list} lies over the frame of its panel`),
  );
