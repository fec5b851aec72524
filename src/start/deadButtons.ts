/** For tests: visible buttons that do nothing. */
import { type Sprite, stage } from '../platform';
import { UIButton } from '../ui/components/UIButton';

const isHeard = (node: Sprite | null): boolean =>
  node !== null && (node.hasListener('uibutton_click') || isHeard(node.parent));

/** Lists each visible button whose clicks nobody receives, neither from the button itself nor from one around it. */
export function deadButtons(node: Sprite = stage, path = ''): string[] {
  if (!node.visible) return [];
  const own = `${path}/${node.name}`;
  const isDead = node.getComponent(UIButton) !== null && !isHeard(node);
  return [...(isDead ? [own] : []), ...node.children.flatMap((child) => deadButtons(child, own))];
}
