import type { StatisticsId } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../core/tools/picks';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { type Box, Label, type Sprite } from '../../../platform';
import { type CardBossRow, ICE_LOTUS_DIFFICULTY } from '../../../tables/card-stages';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../../ui/effects/entrances';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { leadToFight } from '../fight/leadToFight';
import type { StageKey } from '../fight/stageOf';
import { mgrCard } from '../mgrCard';

/** The difficulty of the opponent in each place. */
const PLACES = [ICE_LOTUS_DIFFICULTY.EASY, ICE_LOTUS_DIFFICULTY.RECOMMEND, ICE_LOTUS_DIFFICULTY.HARD];
/** The opponents come in from the left one after the other, the hardest first. */
const ENTRANCE = { seconds: 0.5, pause: 0.3 };

const NODES = {
  cc_labelMyPower: 'Label',
  ...numbered('cc_nodeBoss', [1, 2, 3], 'Box'),
  ...numbered('cc_buttonBoos', [1, 2, 3], 'UIButton'),
} as const;

/** What distinguishes a family of opponents. */
export interface BossFamily {
  /** Statistics stage of the screen. */
  readonly stage?: StatisticsId;
  /** Statistics events of the three places. */
  readonly chosen?: readonly StatisticsId[];
  readonly previewOf: (stageId: number) => StageKey;
}

/** Three opponents stand side by side: an easy one, one who suits the player, and a hard one. */
export abstract class BossPanel<Row extends CardBossRow> extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Who stands in the three places; a place may be empty. */
  private stageArr: (Readonly<Row> | null)[] = [];
  protected abstract readonly family: BossFamily;

  protected abstract rows(): Readonly<Record<number, Readonly<Row>>>;
  /** Shows what a win against this opponent gives. */
  protected abstract showReward(place: Sprite, stage: Readonly<Row>): void;
  /** Takes what a try costs. False when the player cannot pay. */
  protected payForTry(): boolean {
    return true;
  }

  override buildUi() {
    for (const [place, { node }] of [this.buttonBoos1, this.buttonBoos2, this.buttonBoos3].entries()) {
      addUIButtonClick(node, () => this.tryStartBoss(place));
    }
    this.refreshPower();
    this.refreshBoss();
    this.uiFadeIn();
    if (this.family.stage) this.own(GameStatistics.stay(this.family.stage));
    this.registerMsg({ BATTLE_CARD_CHANGE: () => this.refreshPower(), CARD_NUM_CHANGE: () => this.refreshPower() });
  }
  private refreshPower() {
    this.labelMyPower.text = `${mgrCard.getTotalPower()}`;
  }

  private get places(): readonly Box[] {
    return [this.nodeBoss1, this.nodeBoss2, this.nodeBoss3];
  }
  private refreshBoss() {
    const rows = Object.values(this.rows());
    this.stageArr = PLACES.map((type) => randomOne(rows.filter((row) => row.type === type)));
    for (const [index, stage] of this.stageArr.entries()) if (stage) this.showBoss(this.places[index]!, stage);
  }
  private showBoss(place: Box, stage: Readonly<Row>) {
    const cards = [stage.firstCardInfo, stage.secondCardInfo, stage.thirdCardInfo];
    const power = cards.reduce((sum, [cardId, copies]) => sum + mgrCard.calcEnemyCardPower(cardId, copies), 0);
    place.getChildByName('spriteIcon')?.loadImage(stage.icon);
    const label = place.getChildByName('labelPower', Label);
    if (label) label.text = `战斗力：${power}`;
    this.showReward(place, stage);
  }
  private uiFadeIn() {
    const { width } = this.resNode;
    for (const [index, place] of this.places.toReversed().entries()) {
      playUiBackOutFrom(place, -width, 0, ENTRANCE.pause * index, ENTRANCE.seconds);
    }
  }

  private tryStartBoss(place: number) {
    const event = this.family.chosen?.[place];
    if (event) GameStatistics.statisCommonEvent(event);
    const stage = this.stageArr[place];
    if (!stage) return Logger.warn('no opponent in this place', place);
    if (!this.payForTry()) return;
    // When the player comes back, there are other opponents.
    leadToFight(this.family.previewOf(stage.id), () => {
      if (!this.isDisposed) this.refreshBoss();
    });
  }
}
