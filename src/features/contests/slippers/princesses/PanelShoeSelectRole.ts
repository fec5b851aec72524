/*
 * Lists the princesses in table order, preselects one at random and hands the final choice to the
 * caller's fOnClick when the player confirms. A tap on an item either selects its princess at once
 * or first plays an ad, whose reward unlocks and then selects her. The field `selected` is the
 * single source for the highlight: each change redraws the items, which compare their row with it.
 * Newly arrived princesses are announced when the panel is built and again after an ad.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { sort_db_by_order } from '../../../../core/tools/lists';
import { randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { ShoeSuitId } from '../../../../tables/shoes';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrShoe } from '../mgrShoe';
import { hasPlayedEnough, isAdLocked } from './locks';
import { ShoeRoleItem } from './ShoeRoleItem';

const AD = 'unlock_shoe_role';
/** The princess who can always be chosen. */
const FIRST: ShoeSuitId = '2';

const NODES = {
  cc_scrollView: listOf<ShoeRoleItem>(),
  cc_buttonOk: 'UIButton',
} as const;

/** The player chooses the princess who tries on the next shoe. */
export class PanelShoeSelectRole extends withNodes(PanelBase<PanelContexts['PanelShoeSelectRole'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private selected: ShoeSuitId = FIRST;
  private readonly ad = this.own(
    new AskedAd(AD, ({ shoeRoleIdx }) => {
      // The unlock is saved before the check for a closed panel, so the player keeps the reward
      // even if the list is gone by then.
      mgrShoe.adUnlockShoeRole(shoeRoleIdx);
      if (this.isDisposed) return;
      this.select(shoeRoleIdx);
      this.tellNews();
    }),
  );

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(ShoeRoleItem.RESOURCE);
  }
  override buildUi() {
    const rows = Object.values(db.get_shoe_suit_db_map()).sort(sort_db_by_order);
    const free = rows.filter((row) => !isAdLocked(row));
    if (free.length < rows.length) mgrAdv.statisVideoShow(AD);
    // The random pick is limited to princesses with neither an ad lock nor missing tries. If none
    // is left, FIRST is selected.
    this.selected = randomOne(free.filter(hasPlayedEnough))?.id ?? FIRST;

    const { scrollView } = this;
    scrollView.onItemCreate = () =>
      fadeInEntry(new ShoeRoleItem({ fOnClickItem: (id, isForAd) => this.tap(id, isForAd) }));
    scrollView.onItemChange = (item, index) => {
      const row = rows[index]!;
      item.refreshItem(row, row.id === this.selected);
    };
    scrollView.updateList(rows.length);
    this.registerMsg({ ADV_SHOW_SUC: ({ advName }) => advName === AD && scrollView.updateItems() });
    this.tellNews();
  }
  /** Shows the princesses who have come since the last visit. */
  private tellNews() {
    // takeNews empties the saved list as it reads it, so each arrival is announced once, with a
    // panel of its own.
    for (const shoeRoleIdx of mgrShoe.takeNews()) {
      whenInFront(this, () => mgrAlert.openPanelLoading('PanelShoeUnlockRole', { shoeRoleIdx }));
    }
  }

  private tap(id: ShoeSuitId, isForAd: boolean) {
    if (isForAd) this.ad.play({ shoeRoleIdx: id });
    else this.select(id);
  }
  private select(id: ShoeSuitId) {
    this.selected = id;
    this.scrollView.updateItems();
  }

  on_click_buttonOk() {
    // The panel can be opened without a context, and then the choice goes nowhere.
    this.closeWith(() => this.context?.fOnClick?.(this.selected));
  }
}
