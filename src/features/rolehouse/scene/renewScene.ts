import { Mathf } from '../../../core/tools/Mathf';
import { HOUSE_NODE_TYPE as TYPE } from '../constants';
import type { NodeContent, NodeRecord } from './NodeRecord';

const isPart = ({ comData: { type } }: NodeRecord) => type === TYPE.PART || type === TYPE.HIDE;
const isPlace = ({ comData: { type } }: NodeRecord) => type === TYPE.CONTAINER || type === TYPE.SIGN;

/**
 * A saved house also contains what nobody can change in it: the sizes of its things, their pictures, and their places
 * for other things. All this is taken from the current scene, because an update may have changed it.
 */
export function renewScene(saved: NodeRecord, scene: NodeRecord): NodeRecord {
  const parts = new Map<string, NodeRecord>();
  const gather = (node: NodeRecord) => {
    if (isPart(node)) parts.set(node.name, node);
    node.child.forEach(gather);
  };
  gather(scene);

  const renew = (node: NodeRecord, current?: NodeRecord): NodeRecord => {
    const child = node.child.map((each) => renew(each, isPart(each) ? parts.get(each.name) : findIn(current, each)));
    if (!current) return { ...node, child };
    const newPlaces = current.child.filter((each) => isPlace(each) && !findIn(node, each));
    return {
      ...node,
      ...(!isPart(node) && fixed(node, current)),
      size: current.size,
      pivot: current.pivot,
      comData: renewContent(node.comData, current.comData),
      child: [...child, ...newPlaces.map((place) => ({ ...place, child: [] }))],
    };
  };
  return renew(saved, scene);
}

const findIn = (owner: NodeRecord | undefined, { name }: NodeRecord) => owner?.child.find((each) => each.name === name);

/** Only parts can be moved. A picture can be turned to the other side. */
function fixed({ scl: [side] }: NodeRecord, { pos, scl: [x, y] }: NodeRecord): Pick<NodeRecord, 'pos' | 'scl'> {
  return { pos, scl: [Math.abs(x) * Mathf.sign(side), y] };
}

function renewContent(saved: NodeContent, current: NodeContent): NodeContent {
  if ('sprites' in saved && 'sprites' in current) return { ...saved, sprites: current.sprites };
  if ('spine' in saved && 'spine' in current) return { ...saved, spine: { ...saved.spine, res: current.spine.res } };
  return saved;
}
