import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { Image, Label } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { UIBarMask } from '../../../ui/components/UIBarMask';
import { showCount } from '../../../ui/helper/showCount';
import { INK } from '../../../ui/widgets/inks';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HouseCenter } from '../scene/HouseCenter';
import { glitter } from './glitter';
import { offerUnlock } from './offerUnlock';

const AD = 'house_part_unlock';
const OTHER_FLAG = 'res/ui/pnl_room/ad_cion.png';
const SIZE = 52;
const CAT_SLOT = 6;

const BAR = {
  back: 'res/ui/pnl_class_stage/art_07.png',
  fill: 'res/ui/pnl_class_stage/art_08.png',
  width: 92,
  height: 24,
  top: 35,
} as const;

/** The mark of an ad on a locked part, whose name it has. A tap on the part plays the ad that unlocks it. */
export class HouseAdvTag extends Image {
  private effect: Particle | null = null;
  private progress: { fill: UIBarMask; label: Label } | null = null;
  /** The ad counts even if the house has been closed meanwhile. */
  private readonly ad = new AskedAd(AD, () => !mgrRoleHouse.isPartUnlock(this.name) && this.onMsgShowSuc());

  constructor(private readonly house: HouseCenter) {
    super();
    mgrAdv.setAdFlag(this);
    if (db.cop.b_replace_ad_icon === 1) this.skin = OTHER_FLAG;
    Object.assign(this, { width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });
    mgrAdv.statisVideoShowOnce(house, AD);
  }

  initState(partName: string) {
    this.name = partName;
    this.effect = glitter(this.house, this, partName);
    this.refreshProgress();
  }

  /** How many ads the part needs. If this is 0, the first one unlocks it. */
  private get adsNeeded() {
    if (db.cop.b_use_house_part_adv_count !== 1) return 0;
    return db.get_house_part_adv_db_map()[this.name]?.advCount ?? 0;
  }
  refreshProgress() {
    const needed = this.adsNeeded;
    if (needed <= 0) return;
    this.progress ??= this.makeProgress();
    const { fill, label } = this.progress;
    showCount(fill, label, mgrRoleHouse.getRoleHousePartAdvCount(this.name), needed);
  }
  private makeProgress() {
    const { width, height, top } = BAR;
    const back = this.addChild(Object.assign(new Image(), { skin: BAR.back, width, height }));
    back.pos((this.width - width) / 2, top);
    const fill = back.addChild(Object.assign(new Image(), { skin: BAR.fill, width, height })).addComponent(UIBarMask);
    const look = { fontSize: 20, color: INK.plain, align: 'center', valign: 'middle' };
    const label = back.addChild(Object.assign(new Label(), look, { width, height, y: 1 }));
    return { fill, label };
  }

  dispatchAdv() {
    offerUnlock(this.ad, this.name, () => this.destroy());
  }
  onMsgShowSuc() {
    mgrRoleHouse.addRoleHousePartAdvCount(this.name);
    if (mgrRoleHouse.getRoleHousePartAdvCount(this.name) < this.adsNeeded) return this.refreshProgress();
    mgrRoleHouse.unlockPartInRoom(this.name);
    // The player may have come back to the house meanwhile, where the part has a new tag.
    if (this.destroyed) return registry.HouseCenter.instance?.refreshTags(this.name);
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    this.destroy();
  }

  override destroy(destroyChildren?: boolean) {
    this.effect?.stopAndPutback();
    this.effect = null;
    this.ad.dispose();
    super.destroy(destroyChildren);
  }
}
