/*
 * Shows how a companion game ended: a title text, the coins, the award cards and a character, with
 * ways to share. It only displays what the context says. The ok and close buttons and the share
 * button's callbacks all end in `on_click_buttonOk`, which closes the panel and goes on with the
 * opener's callback or a cat dialog.
 */
import type { PanelContexts } from '../../contracts/panels';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../core/sound/mgrSound';
import { roleOf } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { PanelDialogCat } from '../../hub/cat/PanelDialogCat';
import { mgrGame } from '../../hub/game/mgrGame';
import { Label } from '../../platform';
import { mgrGuide } from '../../scripts/guide/mgrGuide';
import { WidgetNativeAdv } from '../../services/ads/native/WidgetNativeAdv';
import { pointAt } from '../../services/pointAt';
import { ShareButton } from '../../services/share/ShareButton';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { playScaleOneByOne } from '../../ui/effects/entrances';
import { mgrOutside } from './mgrOutside';

/** How many coins are shown if the opener does not say. */
const USUAL_COINS = 100;
/**
 * From this many coins on, a sound is played. The default amount reaches it too, so opening
 * without a context also plays it.
 */
const CHEERED_COINS = 100;
const SHARE_SLOT = 2;
const CAT_SLOTS = { opened: 31, closed: 27 };
/** How many pixels the dialog moves up to make room for an ad. */
const AD_ROOM = 80;

const NODES = {
  cc_bg: 'Box',
  cc_titleLabel: 'Label',
  cc_spriteRole: 'Sprite',
  cc_myCoins: 'Label',
  /** Its children are the cards of the awards. */
  cc_awardList: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_buttonFullScreenShare: 'Sprite',
  cc_shareLayout: 'Sprite',
  cc_advNode: 'Sprite',
} as const;

/** The result of a companion game. The coins and awards were already given. */
export class PanelOverCommon extends withNodes(PanelBase3D<PanelContexts['PanelOverCommon'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    // The whole context may be missing. The panel then shows 100 coins, no awards and a game that
    // was not completed.
    const { coins = USUAL_COINS, items = [], isComplete = false } = this.context ?? {};
    PanelDialogCat.tryOpenPanel(CAT_SLOTS.opened);
    this.showCharacter();
    // Fractions are rounded up, so 12.3 coins appear as 13.
    this.myCoins.text = `${Math.ceil(coins)}`;
    const titles = db.game_cnf.game_result_texts;
    // The last text is for a completed game. Otherwise the award count for the coins is the index,
    // and a missing or empty text falls back to the fixed one.
    this.titleLabel.text = titles[isComplete ? titles.length - 1 : mgrOutside.getGameAwardCount(coins)] || '太棒了！';
    this.showAwards(items);

    const ok = () => this.on_click_buttonOk();
    this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx: SHARE_SLOT,
        onClickClose: ok,
        onShared: ok,
        fullButton: this.buttonFullScreenShare,
        buttonOK: this.buttonOk.node,
        buttonClose: this.buttonClose.node,
        panel: this,
      }),
    );
    // The dialog moves up only when the ad widget calls back, so until then it keeps its place.
    new WidgetNativeAdv('emb_over_common', this.advNode, () => {
      this.bg.centerY = -AD_ROOM;
    });

    if (coins >= CHEERED_COINS) mgrSound.playSound('zlvsd_20');
    if (_G.isGuiding) pointAt(this, this.buttonOk.node);
  }

  private showCharacter() {
    const role = roleOf(mgrGame.contractIndex);
    // Without a role for the current contract, the sprite keeps the picture it has.
    if (role) this.spriteRole.loadImage(role.image);
  }
  private showAwards(items: readonly ItemInfo[]) {
    const cards = this.awardList.children;
    // The loop runs over the cards, not the items. With two items and four cards, the last two
    // cards are hidden; items beyond the number of cards are not shown.
    for (const [index, card] of cards.entries()) {
      const item = items[index];
      card.visible = item !== undefined;
      if (!item) continue;
      card.getChildByName('icon')!.loadImage(iconOf(item.itemId));
      card.getChildByName('count', Label)!.text = `x${item.count}`;
    }
    playScaleOneByOne(0.4, 0.15, ...cards);
  }

  on_click_buttonOk() {
    // The cat dialog is only the fallback: an opener that passes `fOnClose` decides alone what
    // comes next.
    const goOn = this.context?.fOnClose ?? (() => PanelDialogCat.tryOpenPanel(CAT_SLOTS.closed));
    this.closeWith(goOn);
  }
  override on_click_buttonClose() {
    this.on_click_buttonOk();
  }

  override dispose() {
    super.dispose();
    // Sent from `dispose` and not from the button, so the guide hears of the end however the panel
    // was closed.
    mgrGuide.sendMsgKey('COMM_OVER_CLOSE');
  }
}
