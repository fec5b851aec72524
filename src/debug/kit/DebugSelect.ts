/*
 * Opens a centred menu that is sized by its texts and reports the index of the tapped one.
 * `buildUi` measures the items, places an area and fills it with a list that creates rows and
 * gives them their data separately.
 */
import type { PanelContexts } from '../../contracts/panels';
import { _G } from '../../core/_G';
import type { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { utf8Len } from '../../core/tools/texts';
import { mgrAlert } from '../../hub/mgrAlert';
import { Sprite } from '../../platform';
import { ReuseScrollList } from '../../ui/components/ReuseScrollList';
import { DebugBase } from './DebugBase';
import { EditorScrollText } from './EditorScrollText';

/**
 * A row is between `least` and `least + more` wide: a longest text of 20 gives 60 + 440 * 0.5 =
 * 280, and 40 or more gives 500.
 */
const ROW = { height: 35, pitch: 40, least: 60, more: 440, fullLength: 40 };
/**
 * Reached at 23 items, as 23 * 40 = 920.
 */
const MOST_HEIGHT = 900;

/** A small menu in the middle of the screen. A tap chooses. */
export class DebugSelect extends DebugBase<PanelContexts['DebugSelect']> {
  static openSelect(items: readonly string[], onSelectCallback: (index: number) => void) {
    mgrPanel.openPanel(DebugSelect, { items, onSelectCallback });
  }

  override addPreloadRes(loader: ResLoader) {
    // The rows are made in `buildUi`, so their view has to be loaded before.
    loader.add('res/prefab/EditorScrollText.json');
  }
  override buildUi() {
    const { items, onSelectCallback } = this.context;
    if (items.length === 0) {
      mgrAlert.alertText('列表数据为空!!!');
      return;
    }
    // Needs at least one item: the maximum of nothing would be -Infinity.
    const longest = Math.max(...items.map(utf8Len));
    const width = ROW.least + ROW.more * Math.min(longest / ROW.fullLength, 1);
    const size = { width: width + 1, height: Math.min(ROW.pitch * items.length, MOST_HEIGHT) };
    const area = this.node.addChild(new Sprite());
    Object.assign(area, { x: (_G.canvasWidth - width) / 2, y: (_G.canvasHeight - size.height) / 2, ...size });
    area.addChild(Object.assign(new Sprite(), size));
    const list = area.addComponent(ReuseScrollList<EditorScrollText>);
    Object.assign(list, { itemWidth: size.width, itemHeight: ROW.pitch });
    list.onItemCreate = () => {
      // The row supplies the index at the tap. Capturing one here would be wrong once the row is
      // reused for another item.
      const row = new EditorScrollText({ onClick: (index) => this.closeWith(() => onSelectCallback(index)) });
      row.setSize(width, ROW.height);
      row.setCenter();
      row.setFontSize(24);
      return row;
    };
    list.onItemChange = (row, index) => row.setData(index, items[index]!);
    // Comes last, so that both handlers are in place when the list asks for rows.
    list.updateList(items.length);
  }
}
