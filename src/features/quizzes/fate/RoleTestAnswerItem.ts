/*
 * Fills one row of a list of answers. refreshItem stores the row's id and shows one of three
 * boxes: the colours, the offer of an ad, or neither. The nested list takes its colours from the
 * answer field, and a tap on the ad button hands the stored id to the callback from the
 * constructor.
 */
import type { RoleId } from '../../../contracts/rows';
import type { RoleTestAnswerRow } from '../../../tables/quizzes';
import { ViewBase } from '../../../ui/base/ViewBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { mgrRoleTest } from '../mgrRoleTest';
import { isAnswerKnown } from './answers';
import { medicineBottleItem } from './medicineBottleItem';

const NODES = {
  cc_imageRole: 'Sprite',
  cc_imageAnswerTitle: 'Sprite',
  cc_boxTestYes: 'Sprite',
  cc_boxTestAd: 'Sprite',
  cc_boxTestNo: 'Sprite',
  cc_listAnswer: listOf<medicineBottleItem>(),
  cc_spriteTested: 'Sprite',
  cc_buttonAdAnswer: 'UIButton',
} as const;

/** A character of the fate test, with the six colours that lead to her. */
export class RoleTestAnswerItem extends withNodes(ViewBase<void>, NODES) {
  private roleId: RoleId = '';
  private answer: RoleTestAnswerRow['answer'] = [];

  /** `askForAd` runs when the player wants to see an ad for the answer. */
  constructor(private readonly askForAd: (roleId: RoleId) => void) {
    super();
  }

  override onCreateComplete() {
    this.listAnswer.onItemCreate = () => new medicineBottleItem();
    this.listAnswer.onItemChange = (item, index) => item.refreshItem(this.answer[index]!);
  }
  refreshItem(row: Readonly<RoleTestAnswerRow>, isAdOffered: boolean) {
    this.roleId = row.id;
    this.callIfLoaded(() => {
      const isKnown = isAnswerKnown(row.id);
      this.imageRole.loadImage(row.headUrl);
      this.imageAnswerTitle.loadImage(row.titleUrl);
      // Exactly one box is visible: a known answer wins over an ad offer, and the last box is for
      // an unknown answer without an offer.
      this.boxTestYes.visible = isKnown;
      this.boxTestAd.visible = !isKnown && isAdOffered;
      this.boxTestNo.visible = !isKnown && !isAdOffered;
      this.spriteTested.visible = mgrRoleTest.checkIsTested(row.id);
      this.answer = row.answer;
      // The answer field must be set before this, since onItemChange reads the colours from it by
      // index.
      if (isKnown) this.listAnswer.updateList(row.answer.length);
    });
  }
  on_click_buttonAdAnswer() {
    this.askForAd(this.roleId);
  }
}
