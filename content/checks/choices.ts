/** Checks that a child who chooses between pictures may tap on the picture, and not only on the button below it. */
import type { ViewNode } from '../../src/platform';
import type { ViewSource } from '../pipeline/views';

const FRAME = /kit\/card(_\w+)?\.png/;
const KIT = /^$|\/kit\//;
/** A smaller picture only decorates a text. */
const LARGE = 90;
/** What costs something is pressed on its button only. */
const COSTS = /video|diamond|coin|AdvFlag|Buy/;

const nodesIn = (node: ViewNode): ViewNode[] => [node, ...(node.children ?? []).flatMap(nodesIn)];
const isButton = ({ scripts }: ViewNode) => JSON.stringify(scripts ?? {}).includes('UIButton');
const skinOf = ({ props }: ViewNode) => `${props?.skin ?? ''}`;
const isPicture = (node: ViewNode) =>
  Number(node.props?.width) >= LARGE && Number(node.props?.height) >= LARGE && !KIT.test(skinOf(node));

/** The buttons below a node that are the only ones on their card, beside a picture. */
function buttonsOnCards(node: ViewNode, above: readonly ViewNode[] = []): ViewNode[] {
  if (!isButton(node)) return (node.children ?? []).flatMap((child) => buttonsOnCards(child, [node, ...above]));
  const own = new Set(nodesIn(node));
  const others = above.map((holder) => nodesIn(holder).filter((part) => !own.has(part)));
  const card = others.find((parts) => parts.some((part) => FRAME.test(skinOf(part))));
  return card?.some(isPicture) && !card.some(isButton) ? [node] : [];
}

export function checkChoices(views: Iterable<ViewSource>): string[] {
  return [...views].flatMap(({ source, root }) => {
    const choices = buttonsOnCards(root).filter((button) => !COSTS.test(JSON.stringify(button)));
    const isDeaf = choices.some(({ children = [] }) => !children.some(({ props }) => props?.mouseEnabled));
    return choices.length > 1 && isDeaf ? [`${source}: a tap on a card must press its button; see ofCard`] : [];
  });
}
