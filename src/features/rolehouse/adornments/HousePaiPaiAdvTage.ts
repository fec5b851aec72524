import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import type { Particle } from '../../../render/models/Particle';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HousePartBase } from '../scene/HousePartBase';
import { countOffer, glitter } from './glitter';
import { offerUnlock } from './offerUnlock';

const CAT_SLOT = 6;

const NODES = { cc_spriteAdFlag: 'Sprite' } as const;

/** The mark on a part that an ad makes better. It has a picture of its own. */
export class HousePaiPaiAdvTage extends withNodes(ViewBase<void>, NODES) {
  override resourceName = 'res/prefab/HousePaiPaiAdvTage.json';
  private partName = '';
  private effect: Particle | null = null;
  private readonly ad = this.own(
    new AskedAd('house_part_unlock', () => !mgrRoleHouse.isPartUnlock(this.partName) && this.onMsgShowSuc()),
  );

  constructor(private readonly part: HousePartBase) {
    super();
    this.create();
  }

  override onCreateComplete() {
    mgrAdv.setAdFlag(this.spriteAdFlag);
    this.node.mouseEnabled = false;
    countOffer(this.part.house);
  }
  initState(partName: string) {
    this.partName = partName;
    this.setName(partName);
    this.callIfLoaded(() => {
      this.effect ??= glitter(this.node, partName);
    });
  }

  dispatchAdv() {
    if (!this.partName) return;
    offerUnlock(this.ad, this.partName, () => this.dispose());
  }
  onMsgShowSuc() {
    mgrRoleHouse.unlockPartInRoom(this.partName);
    if (this.destroyed) return;
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    this.part.tags.checkAdvState();
  }

  override dispose() {
    this.effect?.stopAndPutback();
    this.effect = null;
    super.dispose();
  }
}
