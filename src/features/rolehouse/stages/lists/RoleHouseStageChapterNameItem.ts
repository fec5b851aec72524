/*
 * Shows the name of a chapter, taken from the context and written once when the view has been
 * created.
 */
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = { cc_labelName: 'Label' } as const;

/** The heading of a chapter. */
export class RoleHouseStageChapterNameItem extends withNodes(ViewBase<{ readonly chapterName: string }>, NODES) {
  override onCreateComplete() {
    this.labelName.text = this.context.chapterName;
  }
}
