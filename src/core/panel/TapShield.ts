import { Sprite, stage } from '../../platform';

/** Shows nothing, and takes every tap that is meant for what lies below it. */
export class TapShield extends Sprite {
  constructor() {
    super();
    this.name = 'TapShield';
    this.width = stage.width;
    this.height = stage.height;
    this.mouseEnabled = true;
  }
}
