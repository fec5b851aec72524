/*
 * Collects an age digit by digit and hands it to mgrConstellationTest. A tapped key goes through
 * onClickItem, which accepts or refuses the longer number, and the list is redrawn to mark the
 * key. The go button stores the age, loads the next panel and then tells the opener through
 * fOnNext.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../hub/mgrAlert';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { ageNumberItem } from './ageNumberItem';
import { mgrConstellationTest } from './mgrConstellationTest';

const KEYS = 10;
const TOO_OLD = 100;
const BANNER_SLOT = 2;

const NODES = {
  cc_bg: 'Box',
  cc_labelAge: 'Label',
  cc_scrollView: listOf<ageNumberItem>(),
  cc_buttonToGo: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_btnClose: 'UIButton',
} as const;

/** The player types her age, which decides on her guardian. */
export class PanelAgeconstellation extends withNodes(PanelBase<PanelContexts['PanelAgeconstellation']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The key that was pressed last. */
  private clickIdx = -1;
  private ageNum = '';

  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    this.scrollView.onItemCreate = () => new ageNumberItem({ fOnClickItem: (num) => this.onClickItem(num) });
    this.scrollView.onItemChange = (item, index) => item.setData(index, index === this.clickIdx);
    this.scrollView.updateList(KEYS);
  }
  private setAge(age: string) {
    this.ageNum = age;
    this.labelAge.text = age;
  }

  private onClickItem(num: number) {
    this.clickIdx = num;
    const age = `${this.ageNum}${num}`;
    // The digit is kept only if the whole number stays from 1 to 99. A first 0 is refused; 2 and
    // then 5 give 25, and a further 1 would make 251, so 25 remains.
    if (Number(age) >= 1 && Number(age) < TOO_OLD) this.setAge(age);
    else mgrAlert.alertText('年龄超过范围了哦！点击重选吧！');
    // Redraws after a refused digit too, since the mark follows the last key pressed.
    this.scrollView.updateList();
  }
  on_click_buttonCancel() {
    this.setAge('');
  }
  on_click_buttonToGo() {
    if (!this.ageNum) return mgrAlert.alertText('输入年龄后就可以继续祈福啦！');
    mgrConstellationTest.setConstellationAge(Number(this.ageNum));
    mgrAlert.openGameLoading('PanelConstellationTest', undefined, () => {
      // The panel may have been closed while the next one was loading, and then the opener must
      // not be called.
      if (this.isDisposed) return;
      this.context.fOnNext();
      this.close();
    });
  }
  on_click_btnClose() {
    this.close();
  }
}
