/*
 * Lists the effects of the table by their paths, narrowed by a text box, and plays the chosen one
 * at the centre. The list reports row numbers, which are looked up in `shown`, so `shown` and the
 * rows have to change together. One effect at a time is kept.
 */
import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { db } from '../../data/tables/db';
import type { Label, TextInput } from '../../platform';
import { DebugBase } from '../kit/DebugBase';
import { TextList } from '../kit/TextList';
import { create_input, create_label } from '../kit/widgets';

const FOLDER = 'res/effect/';
const LIST = { width: 180, height: 500, rowHeight: 50, fontSize: 20 };

/** Plays any effect in the middle of the screen. */
export class DebugEffect extends DebugBase {
  protected override closeSize = 50;

  private readonly all = Object.keys(db.get_effect_db_map()).sort();
  private shown: readonly EffectId[] = [];
  private current: EffectId | null = null;
  private list!: TextList;
  private filter!: TextInput;
  private name!: Label;

  override buildUi() {
    const x = _G.canvasWidth - LIST.width - 10;
    this.createScene3DEffect();
    this.list = new TextList(this.node, { ...LIST, x, y: 100 }, (index) => this.play(this.shown[index]!));
    this.filter = this.node.addChild(create_input('', x, 10, LIST.width));
    this.filter.on('input', this, this.applyFilter);
    this.name = this.node.addChild(create_label(_G.canvasWidth - 400, 10, 200));
    this.name.text = 'none';
    // Fills the list for the first time, so the list and the text box must exist by now.
    this.applyFilter();
  }

  private applyFilter() {
    // The whole path is searched, although the rows leave out the folder. An id without a path
    // drops out as soon as something is typed.
    this.shown = this.all.filter((id) => pathOf(id).includes(this.filter.text));
    this.list.setRows(this.shown.map((id) => pathOf(id).replace(FOLDER, '')));
  }
  private play(id: EffectId) {
    // Choosing the same effect again skips the exchange and just replays it. For another one, the
    // old effect is removed first, while `current` still holds its id.
    if (id !== this.current) {
      if (this.current) this.removeEffect(this.current);
      this.current = id;
      this.name.text = id;
      this.addEffect(id, _G.center);
    }
    this.getEffect(id).play();
  }
}

const pathOf = (id: EffectId) => db.get_effect_db(id)?.res ?? '';
