import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrRoleTest } from '../mgrRoleTest';
import { answersInOrder, isAnswerKnown } from './answers';
import { RoleTestAnswerItem } from './RoleTestAnswerItem';

const AD_POINT = 'role_test_answer';

const NODES = {
  cc_scrollView: listOf<RoleTestAnswerItem>(),
} as const;

/** The colours that lead to each character. For characters whom the player has not met, an ad reveals them. */
export class PanelRoleTestAnswer extends withNodes(PanelBase<void>, NODES) {
  private readonly ad = this.own(new AskedAd(AD_POINT, ({ roleId }) => mgrRoleTest.addRecordAdTest(roleId)));

  override buildUi() {
    const rows = answersInOrder();
    const hasSecrets = rows.some(({ id }) => !isAnswerKnown(id));
    if (hasSecrets) mgrAdv.statisVideoShow(AD_POINT);
    // Each call draws again whether the ad is offered, so there is one for all entries.
    const isOffered = hasSecrets && mgrAdv.checkActive(AD_POINT);
    this.scrollView.onItemCreate = () => fadeInEntry(new RoleTestAnswerItem((roleId) => this.ad.play({ roleId })));
    this.scrollView.onItemChange = (item, index) => item.refreshItem(rows[index]!, isOffered);
    this.scrollView.updateList(rows.length);
    this.registerMsg({ ADV_SHOW_SUC: () => this.scrollView.updateItems() });
  }
}
