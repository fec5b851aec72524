/**
 * The hub. Code slides the buttons in: those on the left and right stop at x 0 of their column, the settings box at x
 * 20. The parent of "buttonHotPlay" bobs, so it contains nothing else.
 */
import {
  box,
  change,
  column,
  currencyPlace,
  feature,
  group,
  hidden,
  holding,
  icon,
  image,
  kit,
  label,
  levelBadge,
  middle,
  panel,
  pictureBox,
  place,
  pressable,
  redDot,
  root,
  screen,
  tappable,
  type ViewNode,
  wholeScreen,
  withScript,
} from '../../kit';

const dot = (name: string, x: number, y: number) => image(kit('red_dot'), { name, x, y });

/** Centres the children of a column on x 0, instead of the column's own middle. */
const centred = (line: ViewNode): ViewNode => ({
  ...line,
  children: line.children!.map((child) => change(child, { x: 0 })),
});

const left = centred(
  column({ name: 'layoutTopLeft', gap: 4, live: true, x: 50, y: 100 }, [
    feature('quest', '每日任务', { name: 'buttonDaily', dot: true }),
    feature('box', '盲盒', { name: 'buttonBox', dot: true }),
    feature('play', '玩一玩', { name: 'buttonPlay', dot: true }),
    feature('clothes', '做衣服', { name: 'buttonMakeClothes' }),
    feature('skating', '时尚滑冰', { name: 'buttonFashionSkating' }),
    feature('shoe', '小鞋匠', { name: 'buttonShoe' }),
    feature('dance', '一起跳舞', { name: 'buttonDanceWithMe' }),
    hidden(feature('rank', '时装秀', { name: 'buttonFashionShow' })),
  ]),
);

/** A button in a holder that code shows or hides, depending on the channel and the online parameters. */
const optional = (name: string, button: string, picture: string, words: string, more: readonly ViewNode[] = []) =>
  hidden(
    box({ name, width: 0, height: 64 }, [holding(feature(picture, words, { name: button, size: 50, y: 32 }), more)]),
  );

/**
 * What the channel adds is smaller, and in a second column. It grows upwards from the podium, because the place above
 * belongs to what the doll holds.
 */
const ofChannel = withScript(
  group({ x: 146, bottom: 150 }, [
    optional('nodeButtonFollow', 'buttonFollow', 'follow', '关注', [dot('tipButtonFollow', 54, -4)]),
    optional('nodeButtonLaunchReward', 'buttonLaunchReward', 'gift', '启动奖励'),
    optional('nodeButtonShareReward', 'buttonShareReward', 'friends', '分享奖励'),
    optional('nodeButtonFeedSubscribe', 'buttonFeedSubscribe', 'follow', '订阅'),
    optional('nodeTheater', 'buttonTheater', 'theater', '小剧场'),
    optional('nodeButtonCompenstateKS', 'buttonCompenstateKS', 'mail', '补偿'),
    optional('nodeButtonJumpGame', 'buttonJumpGame', 'try_game', '试玩'),
    optional('nodeMoreGameBox', 'buttonMoreGameBox', 'gift', '更多'),
    optional('nodeButtonCvMoreGame', 'buttonCvMoreGame', 'more', '更多好玩'),
    optional('nodeButtonMoreWonderful', 'buttonMoreWonderful', 'star', '更多精彩'),
    optional('nodeMoreGame', 'buttonMoreGame', 'more', '更多游戏'),
    optional('nodeButtonChannelMoreGame', 'buttonChannelMoreGame', 'more', '精选'),
    hidden(image('', { name: 'gameIcon', width: 80, height: 80, ...middle })),
    hidden(box({ name: 'nodeGridAdNode', width: 140, height: 200, x: -50 })),
  ]),
  'UIHVLayout',
  { horizon: false, align: 'tail', space: 4 },
);

const right = (
  name: string,
  button: string,
  picture: string,
  words: string,
  y: number,
  { hot, ...more }: Parameters<typeof feature>[2] & { hot?: string } = {},
) => {
  const flag = hot ? [image(kit('flag_hot'), { name: hot, x: 44, y: -7 })] : [];
  return group({ name, y }, [holding(feature(picture, words, { name: button, ...more }), flag)]);
};

/** A button of the settings box. These open 55 pixels apart, so they are smaller than other buttons. */
const small = (name: string, picture: string, hasDot = false): ViewNode =>
  hidden(
    pressable(
      box({ name, width: 54, height: 64 }, [
        image(icon(picture), { x: 1, y: 6, width: 52, height: 52 }),
        hasDot && redDot(46, 12),
      ]),
    ),
  );
const folded = (name: string, button: string, picture: string) => hidden(group({ name }, [small(button, picture)]));

const settings = group({ name: 'settingBox', x: 20, y: 130 }, [
  panel('pill', { name: 'imageSettingBg', width: 520, height: 64, x: -34, anchorX: 1, anchorY: 0.5 }),
  group({ name: 'boxButtonsPa', x: -40 }, [
    small('buttonSetting', 'settings'),
    small('buttonSign', 'sign', true),
    small('buttonShop', 'shop'),
    small('buttonShopLvup', 'cat'),
    folded('nodeSubscribe', 'buttonSubscribe', 'follow'),
    folded('nodeButtonFind', 'buttonFind', 'find'),
    folded('nodeButtonInstall', 'buttonInstall', 'install'),
    folded('nodeButtonKefu', 'buttonKefu', 'kefu'),
  ]),
  pressable(image('res/ui/pnl_main/arrow_left.png', { name: 'buttonSettingBox', x: -14 }), 1.12),
  redDot(8, -24),
]);

const quest = tappable(
  panel('card_pink', { name: 'buttonMainQuest', width: 190, height: 78, ...middle }, [
    image(icon('phone'), { name: 'spriteMainQuestIcon', x: 8, y: 8, width: 58, height: 58 }),
    label('', 'count', 116, { name: 'mainQuestTitle', x: 66, y: 9, height: 30 }),
    label('', 'count', 116, { name: 'mainQuestTip', x: 66, y: 38, fontSize: 20 }),
    dot('mainQuestRedTip', 170, -10),
  ]),
);

const hero = pressable(
  box({ name: 'buttonFree', width: 132, height: 150, x: 288, y: 98 }, [
    image(kit('hero')),
    image(icon('makeup'), { x: 18, y: 8 }),
    label('去装扮', 'button', 150, { x: -9, y: 98, height: 44, fontSize: 32 }),
  ]),
);

const bottom = box({ name: 'bottomNode', width: screen.width, height: 176 }, [
  // On tall screens the canvas continues below the panel.
  image(kit('dock'), { centerX: 0, y: 80, height: 160 }),
  feature('test', '心灵测试', { name: 'buttonRoleTest', x: 58, y: 118, size: 82 }),
  feature('battle', '卡牌对战', { name: 'buttonCardFighting', x: 164, y: 118, size: 82 }),
  hero,
  feature('suit', '收集屋', { name: 'buttonSuit', x: 412, y: 118, size: 82, dot: true }),
  feature('phone', '委托', { name: 'buttonEntrust', x: 518, y: 118, size: 82, dot: true }),
]);

/** The bubble beside the doll's face. It is not a button, because a press would stop its animation. */
const bubble = hidden(
  panel('bubble', { name: 'nodeBubble', width: 108, height: 99, anchorX: 0.5, anchorY: 1, centerX: 144, top: 176 }, [
    image(icon('play'), { name: 'imagePlayBubble', x: 21, y: 10, width: 66, height: 66 }),
  ]),
);

/** The hint that is visible while the doll sleeps. Its middle is on her gem. */
const sleep = hidden(
  group({ name: 'nodeSleep', centerX: 0, centerY: 24 }, [
    label('点一点，叫醒她吧！', 'onNight', 480, { x: -240, y: 150, height: 48, fontSize: 32 }),
  ]),
);

export default root([
  box({ name: 'touchNode', ...wholeScreen }),
  // The title is fastened to the podium, because the place above her belongs to crowns and hats.
  hidden(pictureBox(216, 58, { name: 'imageTitle', centerX: 176, bottom: 106 })),
  box({ name: 'topLeftNode', width: 0, height: screen.height, left: 0, top: 0, bottom: 0 }, [
    left,
    group({ x: -14, y: 143 }, [feature('hot', '好玩', { name: 'buttonHotPlay', x: 160 })]),
    ofChannel,
    place(12, 14, levelBadge),
  ]),
  group({ name: 'topRightNode', right: 52, top: 0 }, [
    right('nodeButtonHotActivity', 'buttonHotActivity', '', '热门活动', 226, { iconName: 'spriteHotActivity' }),
    right('nodeButtonSwitchRole', 'buttonSwitchRole', 'role', '更换娃娃', 320),
    right('nodeButtonRoleHouse', 'buttonRoleHouse', 'house', '仙子小镇', 414, { hot: 'nodeRoleHouseHot' }),
    right('nodeButtonClassRoom', 'buttonClassRoom', 'school', '仙子学院', 508, { hot: 'nodeRoleHouseHot3' }),
    hidden(
      pressable(
        box({ name: 'buttonAdvanced', width: 120, height: 64, y: 602 }, [
          label('', 'caption', 120, { name: 'labelAdvanced', y: 16 }),
        ]),
      ),
    ),
    settings,
  ]),
  group({ name: 'nodeButtonMainQuest', right: 96, bottom: 300 }, [quest]),
  hidden(box({ name: 'cross1', width: 80, height: 80, right: 6, bottom: 166 })),
  hidden(box({ name: 'cross2', width: 80, height: 80, right: 92, bottom: 166 })),
  currencyPlace(),
  box({ width: screen.width, height: 176, centerX: 0, bottom: 0 }, [bottom]),
  bubble,
  sleep,
  hidden(pictureBox(80, 30, { name: 's4399', left: 0, bottom: 176 })),
]);
