/** One action of a house's events: its conditions, each with a tick and its value, and below them its commands. */
import { box, called, type ViewNode, withScript } from '../../kit';
import { editorButton, editorField, editorLabel, editorTick } from '../../ui/editors/parts';

const WIDTH = 264;
/**
 * The height of a condition, and also how far below the top of its condition the line of controls
 * begins.
 */
const LINE = 36;

/** The controls are on their own line, which is visible while the condition is on. */
const condition = (title: string, toggle: string, controls: readonly ViewNode[] = []): ViewNode =>
  box({ width: WIDTH, height: LINE }, [
    editorTick(toggle, { x: 4, y: 5 }),
    editorLabel(title, WIDTH - 40, { x: 38, y: 2 }),
    controls.length > 0 && called('controls', line(controls)),
  ]);
/**
 * The line starts invisible, since a condition is off at first. It stands after `condition`, which
 * uses it, and that works only because `condition` is first called in the export below. A call
 * above this line would throw.
 */
const line = (controls: readonly ViewNode[]) =>
  withScript(box({ x: 38, y: LINE, width: WIDTH - 40, height: LINE, visible: false }, controls), 'UIHVLayout', {
    align: 'head',
    space: 6,
  });
/**
 * The text is empty until a value is chosen. With 60 for a name, 34 for a comparison, 56 for the
 * field and two gaps of 6, a line takes 162 of its 224.
 */
const choice = (name: string, width = 60) => editorButton('', width, { name });

/**
 * The conditions stand in one column, 3 apart, and the button that adds a command follows them.
 * The last condition passes no controls, so it gets no line to open.
 */
export default withScript(
  box({ width: WIDTH, height: 8 * LINE }, [
    condition('开关1', 'toggleSwitch', [choice('buttonSwitchState', 34), choice('buttonSwitchList')]),
    condition('开关2', 'toggleSwitch2', [choice('buttonSwitchState2', 34), choice('buttonSwitchList2')]),
    condition('全局变量', 'toggleVar', [
      choice('buttonVarName'),
      choice('buttonCompare', 34),
      editorField('inputVarValue', 56),
    ]),
    condition('局部变量', 'toggleLocalVar', [
      choice('buttonLocalVarName'),
      choice('buttonLocalCompare', 34),
      editorField('inputLocalVarValue', 56),
    ]),
    condition('部件id', 'togglePartId', [choice('buttonPartId')]),
    condition('节点名字', 'toggleNodeName', [choice('buttonNodeName')]),
    condition('子节点数量', 'toggleChildNum', [editorField('inputChildNum', 56)]),
    condition('结束前不重复执行', 'toggleRunSingle'),
    editorButton('添加指令', WIDTH - 4, { name: 'buttonAdd' }),
  ]),
  'UIHVLayout',
  { horizon: false, align: 'head', space: 3 },
);
