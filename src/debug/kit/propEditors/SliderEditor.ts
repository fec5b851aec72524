import { Mathf } from '../../../core/tools/Mathf';
import type { Slider } from '../../../platform';
import { create_slider } from '../widgets';
import { PropEditorBase, SLIDER_HEIGHT, SLIDER_WIDTH } from './PropEditorBase';

const SLIDER_TOP = SLIDER_HEIGHT + 5;

/** The minimum, the maximum, and the number of decimals in the caption. */
export type SliderRange = readonly [min: number, max: number, digits: number];

/** Edits a number. */
export class SliderEditor extends PropEditorBase {
  private readonly digits: number;
  private readonly slider: Slider;

  constructor(
    private readonly nameString: string,
    propName: string,
    [min, max, digits]: SliderRange = [0, 1, 2],
  ) {
    super(nameString, propName);
    this.digits = digits;
    const slide = (value: number) => this.save(Mathf.round(value, 2));
    this.slider = create_slider(true, min, max, 0.1 ** digits, SLIDER_WIDTH, slide, SLIDER_HEIGHT);
    this.addChild(this.slider).y = SLIDER_TOP;
    this.height = SLIDER_TOP + SLIDER_HEIGHT;
  }

  /**
   * The value is also written to the object once, because the object may stand for a component that still runs with
   * another value.
   */
  override setObject(object: object, objectData: object) {
    super.setObject(object, objectData);
    this.save(this.value);
  }
  protected override onRefresh() {
    const value = Mathf.round(this.value as number, this.digits);
    this.text = `${this.nameString}[${value}]`;
    this.slider.value = value;
  }
}
