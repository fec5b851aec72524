import { _G } from '../../../../core/_G';
import { DESIGN } from '../../../../core/DESIGN';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { sort_db_by_order } from '../../../../core/tools/lists';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { DanceRow } from '../../../../tables/dance';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import type { DanceCard, DanceRecords } from './DanceCard';

/** The list's height on the smallest screen. It grows with the screen. */
const LIST_HEIGHT = 720;

const NODES = {
  cc_scrollView: listOf<DanceCard>(),
} as const;

/**
 * The dances of a ball that the player can look up: which ones she has danced, and where to draw the circle for each.
 */
export abstract class DanceList extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  override openAndCloseAnimEnabled = true;

  protected abstract readonly adPoint: 'dance_answer' | 'dance_with_me_answer';
  protected abstract readonly records: DanceRecords;
  protected abstract readonly Card: new (
    context: DanceCard['context'],
  ) => DanceCard;
  protected abstract readonly dances: readonly Readonly<DanceRow>[];
  /** Shows where to draw a dance. */
  protected abstract showAnswer(danceId: string): void;
  /** Runs when an ad has shown how a dance is called. */
  protected onAnswerBought(_danceId: string) {}

  override buildUi() {
    const { scrollView, records, adPoint, Card } = this;
    scrollView.node.height = LIST_HEIGHT + _G.canvasHeight - DESIGN.height;
    const dances = previewable(this.dances);
    // Whether the ad is offered is drawn once, for all cards.
    const isOffered = mgrAdv.offer(adPoint);
    const ad = this.own(new AskedAd(adPoint, ({ danceAnimId }) => this.buy(danceAnimId)));
    scrollView.onItemCreate = () =>
      fadeInEntry(
        new Card({
          records,
          fOnClickShow: (danceId) => this.showAnswer(danceId),
          fOnClickAdv: (danceAnimId) => ad.play({ danceAnimId }),
        }),
      );
    scrollView.onItemChange = (card, index) => card.refreshItem(dances[index]!, isOffered);
    scrollView.updateList(dances.length);
    this.registerMsg({ ADV_SHOW_SUC: () => scrollView.updateItems() });
  }
  /** The player keeps the answer, even if she has left meanwhile. */
  private buy(danceId: string) {
    this.records.addRecordAdDanceAnswer(danceId);
    this.onAnswerBought(danceId);
    if (!this.isDisposed) this.showAnswer(danceId);
  }
}

/** The dances that have a hint, in their order. */
export const previewable = <Dance extends Readonly<DanceRow>>(dances: readonly Dance[]): readonly Dance[] =>
  dances.filter(({ tips }) => tips).sort(sort_db_by_order);
