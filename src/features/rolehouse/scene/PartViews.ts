import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import { models } from '../../../data/models/models';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { auto_flip_offset_x } from '../constants';
import type { HouseLogicNode } from './HouseLogicNode';
import { HouseSpineNode } from './HouseSpineNode';

/** What a part shows: its figures and pictures. */
export class PartViews {
  readonly spineList: HouseSpineNode[] = [];
  readonly spriteList: HouseLogicNode[] = [];
  /** How far the part has been dragged in one direction. */
  private flipOffsetX = 0;

  constructor(private readonly isInStage: boolean) {}

  addView(view: HouseSpineNode | HouseLogicNode) {
    if (view instanceof HouseSpineNode) this.spineList.push(view);
    else this.spriteList.push(view);
  }

  /**
   * Plays an animation on all figures that have it, and returns the last of them. After the name, `animation` can have
   * ":" and a speed, and then ":false" to play it only once.
   */
  playAnim(animation: string, loop = true, end?: Done): HouseSpineNode | null {
    const [name = '', speed, again] = animation.split(':');
    let player: HouseSpineNode | null = null;
    for (const view of this.spineList) {
      if (!view.canPlay(name)) {
        Logger.log('找不到动画:', name);
        continue;
      }
      view.clearAllListener();
      view.stop();
      view.setTimeScale(Number(speed) || 1);
      if (end) view.setCompleteListener(view, end);
      view.play(name, loop && again !== 'false');
      Logger.log('播放动画:', name);
      player = view;
    }
    if (player && name === 'eat' && !this.isInStage) {
      mgrGuide.sendMsgKey('ROLE_HOUSE_EAT');
      models.mGoal.commit('ROLE_HOUSE', 1, 'eat');
    }
    return player;
  }
  /**
   * Plays an animation once. The last figure that has it then continues what it did before. If it was still playing
   * another one in between, it continues what it did before both.
   */
  playAnimAndReturn(animation: string, end: Done) {
    const [name = ''] = animation.split(':');
    const last = this.spineList.findLast((view) => view.canPlay(name));
    const before = last?.lastingAnim ?? null;
    const player = this.playAnim(animation, false, () => {
      if (before) last?.play(before);
      end();
    });
    last?.willReturnTo(before);
    return player;
  }
  isPlaying(animation: string) {
    return this.spineList.some(({ curAnimName }) => curAnimName === animation);
  }
  /** The first figure that has the animation. */
  getSpine(animation: string) {
    const view = this.spineList.find(({ animNames }) => animNames.includes(animation));
    if (!view) Logger.log('getSpine 找不到动画:', animation);
    return view ?? null;
  }

  /** "right" and "1" turn all views to the right, anything else turns them to the left. */
  flipView(direction: string) {
    this.face(direction === 'right' || direction === '1' ? 1 : -1);
  }
  /** Turns the views in the direction of the drag, when that is clear. */
  tryFlipView(way: number) {
    this.flipOffsetX = way * this.flipOffsetX < 0 ? way : this.flipOffsetX + way;
    if (Math.abs(this.flipOffsetX) < auto_flip_offset_x) return;
    this.face(Math.sign(this.flipOffsetX));
    this.flipOffsetX = 0;
  }
  private face(side: number) {
    for (const view of [...this.spineList, ...this.spriteList]) view.scaleX = Math.abs(view.scaleX) * side;
  }
}
