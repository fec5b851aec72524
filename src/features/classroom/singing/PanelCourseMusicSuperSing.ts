/*
 * Offers a second performance by the classmate `roleId` in return for an ad. Refusing closes the
 * panel with `fOnCancel`, while accepting starts the ad, and the panel closes with `fOnPaid` when
 * the ad's callback runs.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { AskedAd } from '../../../services/ads/AskedAd';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { CourseMusicRoleItem } from './CourseMusicRoleItem';

/** Statistics event: 1 if the offer is refused, 2 if it is taken. */
const ANSWERED = 20111;
const AD = 'course_music_super_sing';

const NODES = {
  cc_nodeSpine: 'Sprite',
  cc_labelName: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonSure: 'UIButton',
} as const;

/** A classmate wants to sing again, and better. */
export class PanelCourseMusicSuperSing extends withNodes(PanelBase<PanelContexts['PanelCourseMusicSuperSing']>, NODES) {
  private readonly ad = this.own(new AskedAd(AD, () => this.closeWith(this.context.fOnPaid)));

  override buildUi() {
    const row = db.get_course_music_role_db(this.context.roleId);
    // Without a row for the id, the singer and the name stay unset. The buttons don't depend on
    // either.
    if (!row) return;
    const singer = this.own(new CourseMusicRoleItem({ roleId: row.id, idx: 0 }).addTo(this.nodeSpine));
    singer.setScale(1.1);
    singer.playAnim('chongbai');
    this.labelName.text = row.name;
  }
  on_click_buttonCancel() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(ANSWERED, 1);
      this.context.fOnCancel();
    });
  }
  on_click_buttonSure() {
    // The acceptance is counted at the tap, before the outcome of the ad is known, so 2 doesn't
    // mean that `fOnPaid` ran.
    GameStatistics.statisCommonEvent(ANSWERED, 2);
    this.ad.play();
  }
}
