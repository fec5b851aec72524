import type { TabBar } from '../../../platform';
import { create_tab } from '../widgets';
import { PropEditorBase } from './PropEditorBase';

/** Edits a choice: the property is the index of the chosen tab. */
export class TabEditor extends PropEditorBase {
  private readonly tab: TabBar;

  /** Only the tabs have captions. */
  constructor(_caption: string, propName: string, labels: readonly string[]) {
    super('', propName);
    this.tab = this.addChild(create_tab(80, this, (index) => this.save(index), labels));
    this.height = this.tab.height;
  }
  protected override onRefresh() {
    this.tab.selectedIndex = this.value as number;
  }
}
