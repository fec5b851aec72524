/** The part shop, used by a child. */
import type { Offer } from '../../src/avatar/parts/dailySale';
import type { Showcase } from '../../src/avatar/showcase/Showcase';
import type { PartId } from '../../src/contracts/rows';
import type { PanelShopPart } from '../../src/hub/shops/parts/PanelShopPart';
import type { Game } from './Game';
import { tapEntry } from './presses';
import { declineLottery } from './services';

/** The tab of the sale comes before those of the part types. */
export const SALE_TAB = 0;
export const tabOf = (type: number) => type + 1;

/** What the test reads of the panel. */
interface Inside extends Pick<PanelShopPart, 'scrollMenu' | 'scrollPart'> {
  readonly showcase: Showcase;
  readonly goods: readonly Offer[];
}

export class PartShop {
  private readonly panel: Inside;

  constructor(private readonly game: Game) {
    game.waitFor('PanelShopPart', 20);
    declineLottery(game);
    this.panel = game.view<Inside>('PanelShopPart');
  }

  /** Taps an entry, and looks at what it shows. */
  private look(list: Inside['scrollMenu' | 'scrollPart'], index: number) {
    tapEntry(this.game, list, index);
    this.game.run(0.5);
  }
  openTab(index: number) {
    this.look(this.panel.scrollMenu, index);
  }
  get goods(): readonly Offer[] {
    return this.panel.goods;
  }
  choose(partId: PartId) {
    const index = this.goods.findIndex(({ itemId }) => itemId === partId);
    this.look(this.panel.scrollPart, index);
  }
  /** How far the list of the goods is scrolled. */
  get place() {
    return this.panel.scrollPart.getContentPosition();
  }
  /** What the doll is trying on. */
  get tried(): (PartId | undefined)[] {
    return Object.values(this.panel.showcase.avatar.getWearParts());
  }
}
