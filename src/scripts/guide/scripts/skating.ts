/** The swipes of the skating run. */
import * as GUD from '../GUD';
import { AddGuide, type GuideStep } from '../GuideScript';
import { fromCenter, slideFinger } from './phrases';

/** How far the finger swipes to each side of the middle. */
const REACH = 200;

const swipeSideways = slideFinger(() => [fromCenter(-REACH, 0), fromCenter(REACH, 0)], true);
const swipeUp = slideFinger(() => [fromCenter(0, REACH), fromCenter(0, -REACH)]);
const swipeDown = slideFinger(() => [fromCenter(0, -REACH), fromCenter(0, REACH)]);

function teach(text: string, swipe: GuideStep): GuideStep[] {
  return [
    GUD.showMsg(text, 0, -150),
    swipe,
    GUD.waitForMsg('SKATING_OPERATION_END'),
    GUD.hideMoveFinger(),
    GUD.hideAll(),
  ];
}

export function addSkatingGuides() {
  AddGuide('ENTER_SKATING_STAGE', [
    GUD.setBlockEnabled(false),
    ...teach('左右滑动收集金币\n还能躲避障碍', swipeSideways),
    GUD.waitForMsg('SKATING_OPERATION_UP_START'),
    ...teach('向上滑动跳过障碍', swipeUp),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_SKATING_STAGE2', [
    GUD.setBlockEnabled(false),
    ...teach('向下滑动躲避障碍', swipeDown),
    GUD.closeAndSave(),
  ]);
}
