/*
 * Lists the ranked racers of one stage and shows the player's own rank and time apart from them.
 * Both come from mgrSkating: the list by stage, the own record by stage and uid. Either may be
 * missing, and the panel still builds.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrRank } from '../../../../hub/ranks/mgrRank';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { NO_TIME } from '../../constants';
import { mgrSkating } from '../mgrSkating';
import { HonorRankItem } from './HonorRankItem';

const BANNER_SLOT = 22;

const NODES = {
  cc_bg: 'Box',
  cc_scrollView: listOf<HonorRankItem>(),
  cc_headPlayer: 'Sprite',
  cc_nodeMyRank: 'Sprite',
  cc_labelMyRank: 'Label',
  cc_labelMyTime: 'Label',
  cc_buttonSure: 'UIButton',
} as const;

/** The fastest players of a stage, and the player's own place. */
export class PanelHonorRank extends withNodes(PanelBase<PanelContexts['PanelHonorRank']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    // Without a stage in the context, stage 1 is shown.
    const { stageId = 1 } = this.context;
    const racers = mgrSkating.getStageRandDatas(stageId) ?? [];
    // Set both handlers before updateList, so that rows made by that call can already be created
    // and filled.
    this.scrollView.onItemCreate = () => fadeInEntry(new HonorRankItem());
    this.scrollView.onItemChange = (item, index) => item.setData(racers[index]!);
    this.scrollView.updateList(racers.length);

    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    this.headPlayer.loadImage(mgrGame.head);
    const own = mgrSkating.getRankDatas(stageId, mgrRank.uid);
    // A time of NO_TIME or more counts as no result and hides the own row, just like a missing
    // record.
    this.nodeMyRank.visible = !!own && own.time < NO_TIME;
    this.labelMyRank.text = `${own?.rank ?? ''}`;
    this.labelMyTime.text = `${own?.time ?? ''}秒`;
  }

  on_click_buttonSure() {
    this.closeWith(this.context.fOnClose);
  }
  /**
   * Closing takes the same way as the sure button, so fOnClose is handed on in both cases.
   */
  override on_click_buttonClose() {
    this.on_click_buttonSure();
  }
}
