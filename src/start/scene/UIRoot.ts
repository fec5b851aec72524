import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { Script, Sprite, stage } from '../../platform';
import { CANVAS_MIN_RATE, describeFit, fitScreen, MAX_RATE, UI_MIN_RATE } from './fitScreen';

/** On the start scene: fits the game to the screen, once, and holds the layers of panels. */
export class UIRoot extends Script {
  static instance: UIRoot;

  readonly uiMinRate = UI_MIN_RATE;
  readonly canvasMinRate = CANVAS_MIN_RATE;
  /** @public For screens that depend on the shape of the page. */
  readonly maxRate = MAX_RATE;
  private readonly layerNode: Sprite[] = [];

  protected override onAwake() {
    this.fixScreenResolution();
    UIRoot.instance = this;
  }
  private fixScreenResolution() {
    Object.assign(_G, fitScreen(stage.frameWidth, stage.frameHeight));
    Logger.log('frame size:', stage.frameWidth, stage.frameHeight);
    Logger.log(describeFit(stage.frameWidth, stage.frameHeight));
    Logger.log('cur fit size:', _G.canvasFitWidth, _G.canvasFitHeight);
    Logger.log('cur full size:', _G.canvasWidth, _G.canvasHeight);
    stage.fit(_G.canvasWidth, _G.canvasHeight);
    this.fillCanvas(this.owner);
  }
  private fillCanvas(node: Sprite) {
    node.width = _G.canvasWidth;
    node.height = _G.canvasHeight;
  }

  /** Adds layers for panels until there are this many, higher ones in front. */
  createLayerNode(count: number) {
    while (this.layerNode.length < count) {
      const layer = new Sprite();
      layer.name = `Layer${this.layerNode.length}`;
      layer.touchThrough = true;
      this.fillCanvas(layer);
      this.layerNode.push(this.owner.addChild(layer));
    }
  }
  getLayerNode(index: number): Sprite {
    const layer = this.layerNode[index];
    if (!layer) Logger.error('can not find layer node :', index);
    return layer!;
  }
}

registry.UIRoot = UIRoot;
declare module '../../core/registry' {
  interface Registry {
    UIRoot: typeof UIRoot;
  }
}
