/** Plain widgets for developers' panels. Their moving parts are drawn by code, so each needs at most one picture. */
import { Box } from '../2d/Box';
import { Button } from '../2d/Button';
import { Image } from '../2d/Image';
import { stage } from '../2d/stage';
import type { PointerInput } from '../events';
import { Label } from '../text/Label';

const INK = '#3a3a4a';
const LIGHT = '#ffffff';

/** A slider, whose picture is its track. */
export class Slider extends Image {
  vertical = false;
  min = 0;
  max = 100;
  /** Values are `min` plus whole multiples of the tick. */
  tick = 1;
  #value = 0;

  constructor() {
    super();
    this.on('mousedown', this, this.#grab);
  }

  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    const steps = Math.round((value - this.min) / this.tick);
    this.#value = Math.min(this.max, Math.max(this.min, this.min + steps * this.tick));
    this.#drawKnob();
  }

  #grab(input: PointerInput) {
    stage.on('mousemove', this, this.#drag);
    stage.on('mouseup', this, this.#letGo);
    this.#drag(input);
  }
  #drag({ stageX, stageY }: PointerInput) {
    const { x, y } = this.globalToLocal({ x: stageX, y: stageY });
    const part = this.vertical ? y / this.height : x / this.width;
    const before = this.#value;
    this.value = this.min + (this.max - this.min) * part;
    if (this.#value !== before) this.event('change');
  }
  #letGo() {
    stage.offCaller(this);
  }

  protected override fitBox(width: number, height: number) {
    super.fitBox(width, height);
    this.#drawKnob();
  }
  #drawKnob() {
    const part = (this.#value - this.min) / (this.max - this.min || 1);
    const [x, y] = this.vertical ? [this.width / 2, this.height * part] : [this.width * part, this.height / 2];
    this.graphics.clear();
    this.graphics.drawCircle(x, y, Math.min(this.width, this.height) * 0.6, LIGHT, INK, 2);
  }

  override destroy(destroyChildren = true): void {
    stage.offCaller(this);
    super.destroy(destroyChildren);
  }
}

/** The picture is the empty box; the caption is to its right. */
export class CheckBox extends Image {
  readonly #caption = this.addChild(new Label());
  #selected = false;

  constructor() {
    super();
    this.on('click', this, this.#toggle);
  }

  get label(): string {
    return this.#caption.text;
  }
  set label(text: string) {
    this.#caption.text = text;
  }
  get labelSize(): number {
    return this.#caption.fontSize;
  }
  set labelSize(size: number) {
    this.#caption.fontSize = size;
    this.#placeCaption();
  }
  get labelColor(): string {
    return this.#caption.color;
  }
  set labelColor(color: string) {
    this.#caption.color = color;
  }
  get selected(): boolean {
    return this.#selected;
  }
  set selected(selected: boolean) {
    this.#selected = selected;
    this.#drawTick();
  }
  #toggle() {
    this.selected = !this.#selected;
    this.event('change');
  }

  protected override fitBox(width: number, height: number) {
    super.fitBox(width, height);
    this.#placeCaption();
    this.#drawTick();
  }
  #placeCaption() {
    this.#caption.pos(this.width + 5, (this.height - this.#caption.height) / 2);
  }
  #drawTick() {
    const { width, height, graphics } = this;
    graphics.clear();
    if (!this.#selected) return;
    const tick = [0.2, 0.5, 0.42, 0.75, 0.8, 0.25].map((part, i) => part * (i % 2 ? height : width));
    graphics.drawLines(tick, INK, width / 8);
  }
}

/** Equal tabs, side by side or below each other, one for each caption. At first none is selected. */
export class TabBar extends Box {
  #skin = '';
  #labels: readonly string[] = [];
  #labelSize = 20;
  #space = 0;
  #vertical = false;
  #selectedIndex = -1;

  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    this.#skin = skin;
    this.#build();
  }
  get labels(): readonly string[] {
    return this.#labels;
  }
  set labels(labels: readonly string[]) {
    this.#labels = labels;
    this.#build();
  }
  get labelSize(): number {
    return this.#labelSize;
  }
  set labelSize(size: number) {
    this.#labelSize = size;
    this.#build();
  }
  get space(): number {
    return this.#space;
  }
  set space(space: number) {
    this.#space = space;
    this.#build();
  }
  get vertical(): boolean {
    return this.#vertical;
  }
  set vertical(vertical: boolean) {
    this.#vertical = vertical;
    this.#build();
  }
  /** -1 while none is selected. */
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    this.#selectedIndex = index;
    for (const [each, tab] of this.children.entries()) tab.alpha = each === index ? 1 : 0.5;
  }

  protected override fitBox(width: number, height: number) {
    super.fitBox(width, height);
    this.#build();
  }
  #build() {
    this.destroyChildren();
    const [side, place] = this.#vertical ? (['height', 'y'] as const) : (['width', 'x'] as const);
    const length = (this[side] + this.#space) / this.#labels.length - this.#space;
    for (const [index, label] of this.#labels.entries()) {
      const tab = new Button();
      const size = { width: this.width, height: this.height, [side]: length };
      Object.assign(tab, size, { [place]: index * (length + this.#space) });
      Object.assign(tab, { name: label, skin: this.#skin, label, labelSize: this.#labelSize });
      tab.on('click', this, () => this.#choose(index));
      this.addChild(tab);
    }
    this.selectedIndex = this.#selectedIndex;
  }
  #choose(index: number) {
    if (index === this.#selectedIndex) return;
    this.selectedIndex = index;
    this.event('change');
  }
}
