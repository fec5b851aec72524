import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { HOUSE_DATA_FILE } from '../../scene/exportedScenes';
import { playStory } from './playStory';

const BANNER_SLOT = 15;
/** Statistics events, each with the values for what the player does. */
const OFFER = { event: 33019, shown: 0, refused: 1, accepted: 2 };
const ANSWER = { event: 42031, closed: 0, accepted: 1, refused: 2 };

const NODES = {
  cc_titleLabel: 'Label',
  cc_spriteIcon: 'Sprite',
  cc_spriteItemIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonStart: 'UIButton',
  cc_spriteBannerBtn: 'Sprite',
} as const;

/** Something has happened in a house: a free stage, and what it wins for the house. */
export class PanelRoleHouseStagePreviewWithReward extends withNodes(
  PanelBase<PanelContexts['PanelRoleHouseStagePreviewWithReward']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly stageData = db.get_role_house_stage_db_map()[this.context.stageId]!;

  override addPreloadRes(loader: ResLoader) {
    loader.addBuffer(HOUSE_DATA_FILE);
  }
  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).replace(this.buttonCancel.node, this.spriteBannerBtn);
    this.titleLabel.text = this.stageData.name;
    this.spriteIcon.loadImage(this.stageData.icon);
    const event = db.get_role_house_trigger_stage_event_db_map()[this.context.eventId];
    const reward = db.get_item_db(event?.rewardItemId);
    if (reward) this.spriteItemIcon.loadImage(reward.icon);
    this.labelName.text = reward?.name ?? '';
    GameStatistics.statisCommonEvent(OFFER.event, OFFER.shown);
  }

  on_click_buttonStart() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(ANSWER.event, ANSWER.accepted);
      GameStatistics.statisCommonEvent(OFFER.event, OFFER.accepted);
      const { stageId, eventId, houseId, fCloseCallback } = this.context;
      playStory(this.stageData, () => {
        fCloseCallback();
        mgrAlert.openPanelLoading('PanelRoleHouseStage', { stageId, eventId, houseId });
      });
    });
  }
  on_click_buttonCancel() {
    this.refuse(ANSWER.refused);
  }
  override on_click_buttonClose() {
    this.refuse(ANSWER.closed);
  }
  private refuse(answer: number) {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(OFFER.event, OFFER.refused);
      GameStatistics.statisCommonEvent(ANSWER.event, answer);
    });
  }
}
