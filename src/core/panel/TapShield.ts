import { Sprite, stage } from '../../platform';

/** An invisible node that takes every tap meant for what lies below it. */
export class TapShield extends Sprite {
  constructor() {
    super();
    this.name = 'TapShield';
    this.width = stage.width;
    this.height = stage.height;
    this.mouseEnabled = true;
  }
}
