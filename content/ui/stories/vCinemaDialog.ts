/** The story screen. Its stage and its talk box stay in the middle of the screen, like the backdrops. */
import {
  box,
  button,
  group,
  hidden,
  image,
  label,
  largestScreen,
  middle,
  root,
  roundButton,
  screen,
  swinging,
  withScript,
} from '../../kit';
import { BOX } from '../../stories/stage';

const onStage = { centerX: 0, centerY: 0 };

/** A tap anywhere continues the story, and two may follow each other quickly. */
const next = withScript(box({ name: 'buttonNext', ...largestScreen }), 'UIButton', {
  transition: 'NONE',
  clickDelta: 0.15,
});

const TIP = { x: BOX.x + BOX.width - 84, y: BOX.y + BOX.height - 12 };
const clickTip = group({ name: 'nodeClickTip', ...onStage }, [
  swinging(
    group(TIP, [image('res/ui/story/next.png', middle), label('下一步', 'buttonSmall', 80, { x: -52, y: -17 })]),
    0.45,
    'x',
    TIP.x + 8,
    'EaseInOut',
  ),
]);

const small = { size: 'small', tone: 'lilac' } as const;

export default root([
  image('res/alpha_mask.png', { name: 'mask', width: screen.width, height: screen.height }),
  // No tap reaches anything behind the story, even while the mask and the next button are hidden.
  box({ ...largestScreen, mouseEnabled: true }),
  hidden(group({ name: 'nodeCache' })),
  group({ name: 'nodeTalkRootForScript', ...onStage }),
  group({ name: 'nodeTalkRoot', ...onStage }),
  box({ name: 'nodeButtonNextHideByMenu', ...largestScreen }, [next, clickTip]),
  group({ name: 'nodeRightTop', right: 0, top: 108 }, [
    button('跳 过', { name: 'buttonSkip', ...small, x: -72, y: -60 }),
    button('热更新', { name: 'buttonReload', ...small, x: -100, y: 10 }),
    button('跳转', { name: 'buttonJump', ...small, x: -100, y: 80 }),
    roundButton('close', { name: 'buttonClose', x: -100, y: 150 }),
    label('脚本状态', 'caption', 390, { name: 'labelState', x: -560, y: -76, align: 'left' }),
  ]),
]);
