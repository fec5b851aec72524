/**
 * The commands that the editor offers, in this order: their names, their parameters, and the parameters' first values.
 */
import type { CommandName } from '../../features/rolehouse/events/commands';

/**
 * One input row of the command dialog. The value that belongs to it has no key, only the same
 * index in the list of values.
 */
interface CommandParam {
  readonly name: string;
  /**
   * Decides whether `EditorRoleHouseCmdInput` normalises the text at each input. The value is kept
   * as a string either way.
   */
  readonly isNumber: boolean;
  /**
   * A string for numbers too, because the input fields and the confirmed values are strings.
   */
  readonly start: string;
}
/**
 * What the dialog needs to know about a command. `name` is only its heading; the command itself is
 * identified by its key in `commandCatalogue`.
 */
export interface CommandEntry {
  readonly name: string;
  /**
   * The order matters: values are matched to parameters by index, so moving or inserting a
   * parameter changes the meaning of values that are already stored in the old order. An empty
   * list makes `openCmdInput` confirm without opening the dialog.
   */
  readonly params: readonly CommandParam[];
  /**
   * Left out for many commands, such as `playAnim` and `delayTime`, so code that reads it has to
   * cope with `undefined`.
   */
  readonly color?: string;
}

// Colours in the list: for what is seen and heard, for what happens to things and to the game, and for where things are
// put.
const GREEN = '#00ff00';
/**
 * Used from `destory` to `collect`, including `nothing`, which acts only as a placeholder.
 */
const YELLOW = '#ffff00';
/**
 * Not every command that moves something has this colour: `moveTo`, `moveBy` and `putToSelf` go
 * without one.
 */
const PINK = '#ff64ff';

/**
 * Makes a parameter whose text is kept exactly as typed. `setGlobalVar` takes its value this way,
 * whereas `setLocalVar` takes a number.
 */
const text = (name: string, start = ''): CommandParam => ({ name, start, isNumber: false });
/**
 * Differs from `text` only in `isNumber`. The start value is not checked here, so it should
 * already be in a form that the dialog leaves alone, such as "0.5" or "-1".
 */
const number = (name: string, start = ''): CommandParam => ({ name, start, isNumber: true });
/**
 * Whether the next command waits for the animation: 1 waits, 0 does not. Commands share this one
 * object, but its place differs: it is first in `goBack`, second in `playAnimOnce` and third in
 * `put`.
 */
const WAIT = number('是否等动画完成后继续(是1,否0)', '1');
/**
 * The start value of -1 asks for an automatic duration. Commands such as `rotateTo` and `scaleTo`
 * use a time parameter of their own instead, which starts at 0.5 and does not offer -1 in its
 * label.
 */
const TIME = number('时间(-1表示自动计算)', '-1');
/**
 * The three modes are only named in the label. The field is free text, so the dialog accepts any
 * other word as well.
 */
const MODE = text('放置方式(on,single,center)', 'on');
/**
 * Follows `MODE` directly in both `put` and `putToSelf`. `removeContainerPartsToNode` has its own
 * parameter, because its label adds that leaving the name out means all containers.
 */
const CONTAINER = text('指定容器名字');

/** "STOP_EVENT" is missing: it is only for files that are written by hand. */
export const commandCatalogue: Readonly<Record<Exclude<CommandName, 'STOP_EVENT'>, CommandEntry>> = {
  playAnim: { name: '播放动画-anim', params: [text('动画名'), number('是否循环(是1,否0)', '1')] },
  playAnimOnce: { name: '播放一次动画-animOnce', params: [text('动画名'), WAIT] },
  playAnimOnceBack: { name: '播放一次后回到之前的动画-animOnceBack', params: [text('动画名'), WAIT] },
  changeSprite: { name: '切换图片-sprite', params: [number('图片索引', '0')] },
  changePart: { name: '切换状态-changePart', params: [text('Id'), number('是否延迟1帧执行(是1,否0)', '1')] },
  switchNode: { name: '切换节点-triggerNodeEvent', params: [text('节点名字')] },
  setOrder: { name: '改变层级-setOrder', params: [number('层级', '0')] },
  hide: { name: '隐藏节点-hide', params: [number('延迟时间', '0')] },
  show: { name: '显示节点-show', params: [number('延迟时间', '0')] },
  setGlobalVar: { name: '设置全局变量', params: [text('变量名'), text('操作方式(+-*/=r)', '='), text('值', '1')] },
  setLocalVar: { name: '设置局部变量', params: [text('变量名'), text('操作方式(+-*/=)', '='), number('值', '1')] },
  setGlobalSwitch: { name: '设置全局开关', params: [text('开关名'), number('值(开1,关0)', '1')] },
  playSound: { name: '播放声音-sound', params: [text('声音名字')], color: GREEN },
  stopSound: { name: '停止声音-stopSound', params: [text('声音名字')], color: GREEN },
  particle: {
    name: '播放粒子特效-particle',
    params: [
      text('特效id'),
      number('X偏移', '0'),
      number('Y偏移', '0'),
      number('播放最大时间', '2'),
      number('scaleX', '1'),
    ],
    color: GREEN,
  },
  direct: { name: '调整朝向-direct', params: [number('方向(正方向1,反方向-1)', '1')], color: GREEN },
  destory: { name: '销毁节点-destroy', params: [], color: YELLOW },
  destroyNode: { name: '销毁其他节点-destroyNode', params: [text('节点名字')], color: YELLOW },
  saveParent: { name: '保存当前父节点信息-saveParent', params: [], color: YELLOW },
  nothing: { name: '什么都不做，占位-nothing', params: [], color: YELLOW },
  endStage: { name: '尝试结束(解密专用)-endStage', params: [number('需要次数', '1')], color: YELLOW },
  stopTouchEvent: { name: '中断触摸事件-stopTouchEvent', params: [], color: YELLOW },
  setTouchEnable: { name: '设置触摸状态', params: [number('是否可触摸(是1,否0)', '0')], color: YELLOW },
  sendGuideMsg: { name: '发生引导消息', params: [text('消息名')], color: YELLOW },
  collect: { name: '收集并销毁自己-collect', params: [text('收集id')], color: YELLOW },
  put: {
    name: '放置到节点上-put',
    params: [MODE, CONTAINER, WAIT, number('x偏移', '0'), number('y偏移', '0')],
    color: PINK,
  },
  goBack: { name: '回到之前的位置-goBack', params: [WAIT], color: PINK },
  goBackParent: { name: '回到记录的父节点上-goBackParent', params: [], color: PINK },
  moveOnContainer: { name: '移动到容器上-moveOn', params: [text('容器名字'), WAIT, TIME], color: PINK },
  moveToNode: {
    name: '移动到指定节点的位置上-moveTo',
    params: [text('节点名字'), WAIT, TIME, number('移动方式(0慢快慢，1慢快，2快慢，3匀速)', '0')],
    color: PINK,
  },
  delayTime: { name: '延迟时间-delayTime', params: [number('时间', '0.1')] },
  stopTween: { name: '停止节点的动画', params: [] },
  rotateTo: { name: '旋转到', params: [number('角度'), number('时间', '0.5'), WAIT] },
  rotatePingPong: { name: '来回旋转', params: [number('起始角度'), number('结束角度'), number('时间', '0.5')] },
  scaleTo: { name: '缩放到', params: [number('x缩放值', '1'), number('y缩放值', '1'), number('时间', '0.5'), WAIT] },
  moveTo: {
    name: '移动到',
    params: [number('x坐标(unity中的坐标)', '1'), number('y坐标(unity中的坐标)', '1'), number('时间', '0.5'), WAIT],
  },
  moveBy: {
    name: '增量移动(可能会有累计误差)-moveBy',
    params: [number('x增量', '0'), number('y增量', '0'), number('时间', '0.5'), WAIT],
  },
  showTalk: {
    name: '显示对话气泡',
    params: [text('内容'), number('x偏移', '0'), number('y偏移', '0'), number('是否翻转(是1,否0)', '0')],
  },
  hideTalk: { name: '隐藏对话气泡', params: [] },
  showCinema: {
    name: '显示剧情',
    params: [
      text('剧情id'),
      number('是否隐藏遮罩(是1,否0)', '0'),
      number('是否隐藏跳过按钮(是1,否0)', '0'),
      number('是否等待剧情完成后继续(是1,否0)', '0'),
    ],
  },
  destroyParticle: { name: '销毁特效-destroyParticle', params: [text('特效id')] },
  triggerStageEvent: { name: '触发解密关卡事件-triggerStageEvent', params: [text('事件id')] },
  putToSelf: {
    name: '将指定部件放到自己的容器上-putToSelf',
    params: [text('节点名字'), MODE, CONTAINER, WAIT, number('x偏移', '0'), number('y偏移', '0'), TIME],
  },
  removeContainerPartsToNode: {
    name: '移除容器下的部件到一个点-removeContainerPartsToNode',
    params: [text('指定容器名字（不指定为全部）'), text('指定部件名（不指定为全部）'), text('指定点'), WAIT, TIME],
  },
  collectMergeMaterial: { name: '收集合成材料（不会销毁自身）-collectMergeMaterial', params: [text('合成材料id')] },
  openMerge: { name: '打开合成界面-openMerge', params: [] },
  moveOnHousePartRoot: { name: '移到根节点-moveOnHousePartRoot', params: [] },
  stopCmd: { name: '停止其他指令', params: [] },
};
