import type { PanelContexts } from '../../contracts/panels';
import type { ResLoader } from '../../core/load/ResLoader';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { GameUtility } from '../../core/tools/GameUtility';
import { models } from '../../data/models/models';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrAlert } from '../mgrAlert';
import { LuckyCat } from './LuckyCat';
import { CAT, mgrCat } from './mgrCat';

const NODES = {
  cc_spriteCat: 'Sprite',
  cc_descLabel1: 'Label',
  cc_descLabel2: 'Label',
  cc_costCount: 'Label',
  cc_buttonLvup: 'UIButton',
} as const;

/** Offers the next level of the lucky cat: what it gives, what it costs, and how the cat will look. */
export class PanelCatLvup extends withNodes(PanelBase<PanelContexts['PanelCatLvup']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override addPreloadRes(loader: ResLoader) {
    LuckyCat.addPreloadRes(loader);
  }

  override buildUi() {
    const { catLevel } = mgrCat;
    const now = models.mUp.getUpDb(CAT, catLevel);
    const next = models.mUp.getUpDb(CAT, catLevel + 1);
    const rise = (column: 'coinPerMin' | 'catCoinMax') =>
      `+${Math.round((next?.[column] ?? 0) - (now?.[column] ?? 0))}`;
    this.descLabel1.text = rise('coinPerMin');
    this.descLabel2.text = rise('catCoinMax');
    this.costCount.text = GameUtility.convertCoinString(now?.reqCnt2 ?? 0);
    new LuckyCat(catLevel + 1).sitIn(this.spriteCat).act('admire', 'wave');
  }

  on_click_buttonLvup() {
    const { limitLevel } = mgrCat;
    if (limitLevel) return mgrAlert.alertDialog(`娃娃等级达到${limitLevel}级以后才能继续升级哦`);
    const row = models.mUp.getUpDb(CAT);
    const lacking = row && models.mUp.getLackItemId(row);
    if (lacking) return mgrAlert.alertNotEnough(lacking);
    this.close();
    if (mgrCat.lvup()) mgrAlert.alertDialog({ desc: '升级成功', confirm: this.context.fOnLevelUp });
  }
}
