/** Checks that the ribbon with the title of a dialog ends beside its close button. */
import type { Sprite, ViewNode } from '../../src/platform';
import { kit, TUCKED } from '../kit';
import { screen } from '../kit/theme/metrics';
import type { ViewSource } from '../pipeline/views';
import { layOut } from './edges';

const CLOSE = kit('round_close');
const RIBBONS = ['ribbon', 'ribbon_lilac', 'ribbon_gold'].map(kit);

interface Box {
  readonly skin: string;
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}

/** The pictures of a view, each with the box of the node that holds it: its visible part, without the shadow. */
function picturesIn(node: Sprite, { props, children = [] }: ViewNode, holder = node): Box[] {
  const { x: left, y: top } = holder.localToGlobal({ x: 0, y: 0 });
  const { x: right, y: bottom } = holder.localToGlobal({ x: holder.width, y: holder.height });
  const own = { skin: `${props?.skin ?? ''}`, left, right, top, bottom };
  return [own, ...node.children.flatMap((child, index) => picturesIn(child, children[index]!, node))];
}

export function checkTitles(views: Iterable<ViewSource>): string[] {
  return [...views].flatMap(({ source, root }) => {
    const pictures = picturesIn(layOut(root, screen), root);
    const ribbons = pictures.filter(({ skin }) => RIBBONS.includes(skin));
    const buttons = pictures.filter(({ skin }) => skin === CLOSE);
    const isCovered = ribbons.some((ribbon) =>
      buttons.some(
        ({ left, top, bottom }) =>
          left > ribbon.left && ribbon.right - left > TUCKED && top < ribbon.bottom && bottom > ribbon.top,
      ),
    );
    return isCovered ? [`${source}: the close button lies over the title's ribbon; besideClose gives its width`] : [];
  });
}
