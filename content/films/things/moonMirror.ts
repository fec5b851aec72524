/** The standing mirror without its staff, which films move themselves. */
import standingMirror, { STAFF_IN_MIRROR } from '../../rooms/props/standingMirror';
import type { Thing } from '../language/things';

export function moonMirror(): Thing {
  const { root, ...file } = standingMirror.models.jingzi01();
  const children = root.children?.filter(({ name }) => name !== STAFF_IN_MIRROR);
  return { model: { ...file, root: { ...root, children } }, tone: 'lilac', height: 1.9, middle: 0.95 };
}
