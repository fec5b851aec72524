/** What the screens with packs of cards share. */
import { atEdge, backdrop, box, group, hidden, image, rays, type ViewNode, wholeScreen } from '../../kit';

const picture = (name: string) => `res/ui/pnl_card_draw/${name}`;

/** The stage of the packs, with a light behind the one that is torn open. */
export const packStage: ViewNode = group({ centerX: 0, centerY: 0 }, [
  backdrop(picture('bg.jpg')),
  hidden(group({ name: 'nodeLight', y: 20 }, [rays({ width: 900, height: 900 })])),
]);

/** The curtain at the top edge, behind which the packs scroll away. */
export const valance: ViewNode = atEdge('topNode', { centerX: 0, top: 0 }, [
  image(picture('valance.png'), { x: -384, y: -94 }),
]);

/**
 * Covers the screen while a pack waits for the player to tear it open. Guides show the way from one node to the other.
 */
export const tearing = (x: number, y: number): ViewNode =>
  hidden(
    box({ name: 'boxTearCard', ...wholeScreen }, [
      group({ centerX: 0, centerY: 0 }, [group({ name: 'nodePos1', x: -x, y }), group({ name: 'nodePos2', x, y })]),
    ]),
  );
