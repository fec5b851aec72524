/*
 * Asks for a year and a month through two lists that are filled from one table. Tapping a year
 * replaces the list of months, and tapping a month only moves the mark. Confirming joins both
 * values into one text, stores it as an entry of the player's answers and sends a message; closing
 * stores nothing and reports the refusal.
 */
import { _G } from '../../../../core/_G';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrAnniversary } from '../mgrAnniversary';
import { AnniversarAgeItem } from './AnniversarAgeItem';
import { AnniversarMonthItem } from './AnniversarMonthItem';
import { ANSWER } from './answers';

const EVENT = 42003;
/** The months of this year are shown first. */
const FIRST_YEAR = 2020;

const NODES = {
  cc_listAge: listOf<AnniversarAgeItem>(),
  cc_listMonth: listOf<AnniversarMonthItem>(),
  cc_buttonSure: 'UIButton',
} as const;

/** A question of the review: when the player made her first contract. */
export class PanelAnniversarReviewTime extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * In these rows `age` is a calendar year and `month` is the list of months that can be chosen
   * for it. This field comes first because the initializers below read it.
   */
  private readonly years = Object.values(db.get_anniversary_years_db_map());
  private months = this.monthsOf(FIRST_YEAR);
  private year = this.years[0]?.age ?? FIRST_YEAR;
  /**
   * The first month listed is chosen at the start, or 1 if the list is empty.
   */
  private month = this.months[0] ?? 1;

  private monthsOf(year: number) {
    // A year without a row gives an empty list of months.
    return this.years.find(({ age }) => age === year)?.month ?? [];
  }

  override buildUi() {
    const { listAge, listMonth } = this;
    listAge.onItemCreate = () => fadeInEntry(new AnniversarAgeItem({ fonClick: (age) => this.chooseYear(age) }));
    listAge.onItemChange = (item, index) => {
      const { age } = this.years[index]!;
      // Both lists look up `years`, `months` and the choice when an item changes, so a later
      // refresh shows the new state without new handlers.
      item.fillData(age, age === this.year);
    };
    listMonth.onItemCreate = () =>
      fadeInEntry(new AnniversarMonthItem({ fonClick: (month) => this.chooseMonth(month) }));
    listMonth.onItemChange = (item, index) => {
      const month = this.months[index]!;
      item.fillData(month, month === this.month);
    };
    this.refresh();
    GameStatistics.statisCommonEvent(EVENT, ANSWER.asked);
  }
  private refresh() {
    this.listAge.updateList(this.years.length);
    // The length is passed again each time, because another year can have a different number of
    // months.
    this.listMonth.updateList(this.months.length);
  }
  /** The month stays chosen, even if the new year does not list it. */
  private chooseYear(year: number) {
    this.year = year;
    // The months must be replaced before the refresh, which takes the length of the list from
    // them.
    this.months = this.monthsOf(year);
    this.refresh();
  }
  private chooseMonth(month: number) {
    this.month = month;
    this.refresh();
  }

  on_click_buttonSure() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(EVENT, ANSWER.given);
      // With 2021 and 5 chosen, the entry reads 2021年5月.
      const time = `${this.year}年${this.month}月`;
      mgrAnniversary.setPlayerQuestionnaireDataData({ time, desc: '第一次缔结契约' });
      // The entry is stored before the message goes out, so receivers can already read it.
      _G.sendMsg('ANNIVERSAR_SUR_CLICK');
    });
  }
  override on_click_buttonClose() {
    this.closeWith(() => GameStatistics.statisCommonEvent(EVENT, ANSWER.refused));
  }
}
