import type { AnimationId, ModelId } from '../../../contracts/rows';
import { dissolveIn, dissolveOut } from './dissolve';
import { Prop } from './Prop';

const DISSOLVES = 0.5;

export interface HandAct {
  readonly animation: AnimationId;
  readonly model: ModelId;
  /** The node of the doll's body to which the prop is attached. */
  readonly node: string;
  /** When the prop appears and disappears, in seconds from the start of the animation. */
  readonly showAt: number;
  readonly hideAt: number;
  /** A clip that the prop itself plays. */
  readonly modelAnimation?: AnimationId;
  /** The prop dissolves in and out instead of simply appearing. */
  readonly dissolves?: boolean;
}

/** Something that the doll holds during one animation. */
export class HandProp extends Prop {
  play(act: HandAct) {
    if (this.model?.modelId === act.model) return;
    this.load(
      (loader) => {
        loader.addModelId(act.model);
        loader.addAnimationId(act.animation, act.modelAnimation);
      },
      () => this.show(act),
    );
  }
  private show({ animation, model: id, node, showAt, hideAt, modelAnimation, dissolves }: HandAct) {
    const model = this.take(id, node);
    model.initPaint();
    this.doll.playOnce(animation, 0.1);
    this.endWithAnimation();
    const appear = () => {
      if (dissolves) dissolveIn(model, DISSOLVES);
      else model.show();
      if (modelAnimation) model.playAnim(modelAnimation, 0, false);
    };
    const steps = this.steps().delay(showAt).call(appear);
    steps.delay(Math.max(hideAt - showAt, 0));
    if (dissolves) steps.call(() => dissolveOut(model, DISSOLVES)).delay(DISSOLVES);
    steps.call(() => model.hide()).start();
  }
}
