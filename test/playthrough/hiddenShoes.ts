/** Where a doll stands on a screen, her shoes must show: a child has chosen them. */
import type { DressedDoll } from '../../src/avatar/doll/DressedDoll';
import { PANEL_STYLE } from '../../src/core/panel/PANEL_STYLE';
import type { Scene3D, Sprite, Sprite3D } from '../../src/platform';
import type { PanelBase3D } from '../../src/ui/base/PanelBase3D';
import type { Game } from './Game';

/** Keeps touches away, and shows nothing. */
const INVISIBLE = 'res/ui/kit/clear.png';
/** A picture begins with its shadow, and covers nothing there. */
const SHADOW = 18;

const isDoll = (node: Sprite3D): node is DressedDoll => 'getPartByType' in node;
function dollsIn(node: Sprite3D): DressedDoll[] {
  if (!node.active) return [];
  return [...(isDoll(node) ? [node] : []), ...node.children.flatMap(dollsIn)];
}
/** What shows of a screen, in the order in which it is drawn. */
function shownIn(node: Sprite): Sprite[] {
  return node.visible && node.alpha > 0 ? [node, ...node.children.flatMap(shownIn)] : [];
}

/** The pictures that lie over the shoes of a doll on this screen. */
export function overHerShoes(game: Game, name: string): string[] {
  const panel = game.registry.mgrPanel.getDialogViewStack().find(({ panelName }) => panelName === name);
  const { scene3DBack: scene, camera } = (panel ?? {}) as Partial<PanelBase3D>;
  if (!panel || !scene || !camera || panel.panelStyle !== PANEL_STYLE.fullScreen) return [];
  const shown = shownIn(panel.resNode);
  const inFront = shown.slice(shown.indexOf(scene as Sprite) + 1);
  return dollsIn((scene as Scene3D).root).flatMap((doll) => {
    const soles = camera.worldToViewport(doll.transform.position);
    const { clientScaleX, clientScaleY } = game.stage as unknown as typeof import('../../src/platform')['stage'];
    const [x, y] = [soles.x / clientScaleX, soles.y / clientScaleY];
    const over = inFront.filter((node) => {
      const from = node.localToGlobal({ x: 0, y: 0 });
      const to = node.localToGlobal({ x: node.width, y: node.height });
      return node.texture && from.x < x && to.x > x && from.y < y - SHADOW && to.y > y;
    });
    return over.map(({ texture }) => texture!.url).filter((url) => url !== INVISIBLE);
  });
}
