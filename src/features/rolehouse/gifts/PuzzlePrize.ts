import type { AdPoint } from '../../../contracts/ads';
import type { Done } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { roleOf } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import type { HouseStageEventId, RoleHouseTriggerStageEventRow } from '../../../tables/role-house';
import type { ItemId } from '../../../tables/types';
import { PanelBase } from '../../../ui/base/PanelBase';

interface PrizeContext {
  readonly eventId: HouseStageEventId;
  readonly itemId?: ItemId;
  readonly fOnClose?: Done;
}

/** A character offers the prize of a puzzle from a house, for an ad. */
export abstract class PuzzlePrize extends PanelBase<PrizeContext> {
  override panelStyle = PANEL_STYLE.overlay;

  protected abstract readonly adPoint: 'role_house_part_get' | 'role_house_part_upgrade';
  private ad: AskedAd<AdPoint> | null = null;

  protected get event(): RoleHouseTriggerStageEventRow | undefined {
    return db.get_role_house_trigger_stage_event_db_map()[this.context.eventId];
  }
  /** The item that can be won. */
  protected abstract get prizeId(): ItemId | undefined;

  protected showGiver(image: Sprite) {
    image.loadImage(roleOf(this.event?.roleIdx)?.image);
  }

  override buildUi() {
    // The player may have left before the ad for the prize had ended.
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName === this.adPoint && this.prizeId && models.mItem.isOwned(this.prizeId)) this.leave();
      },
    });
  }
  protected playAd() {
    this.ad ??= this.own(new AskedAd<AdPoint>(this.adPoint, () => this.give()));
    this.ad.play();
  }
  /** If the ad ends after the page was closed, the player still gets the prize, but `fOnClose` must not run again. */
  private give() {
    const end = this.isClosing ? null : this.context.fOnClose;
    const { prizeId } = this;
    this.close();
    if (prizeId) mgrAlert.addAndAlert({ itemId: prizeId, count: 1 }, null, end);
    else end?.();
  }
  /** Closes the page without the prize. */
  protected leave(immediately = false) {
    if (this.isClosing) return;
    this.close(immediately);
    this.context.fOnClose?.();
  }
}
