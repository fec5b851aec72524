/*
 * Declares the hub's view as a table of node names with their component types, from which both the
 * typed fields and the name unions are derived. The table goes to `withNodes`, whose class
 * supplies the fields, and to `FieldsOf`, which gives their types. Code such as the slide tables
 * in `HubMenus` names a button or node by these unions, and `nodeOf` turns that name into the
 * sprite to move.
 */
import type { PanelContexts } from '../../contracts/panels';
import type { Sprite } from '../../platform';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { type FieldsOf, withNodes } from '../../ui/base/withNodes';
import type { UIButton } from '../../ui/components/UIButton';

/**
 * The fields drop the `cc_` prefix: `cc_buttonDaily` is read as `buttonDaily`. `as const` keeps
 * each value a literal such as 'UIButton'; widened to string, it could no longer select the
 * field's type.
 */
const NODES = {
  // The room, and the top of the screen.
  cc_touchNode: 'Box',
  cc_topNode: 'Sprite',
  cc_s4399: 'Sprite',
  cc_imageTitle: 'Image',
  cc_nodeBubble: 'Box',
  cc_imagePlayBubble: 'Image',
  cc_nodeSleep: 'Box',

  // Left. A node with the same name as its button decides whether the button can be visible.
  cc_topLeftNode: 'Sprite',
  cc_barLevel: 'UIBarMask',
  cc_labelLevel: 'Label',
  cc_buttonDaily: 'UIButton',
  cc_buttonBox: 'UIButton',
  cc_buttonPlay: 'UIButton',
  cc_buttonMakeClothes: 'UIButton',
  cc_buttonFashionSkating: 'UIButton',
  cc_buttonFashionShow: 'UIButton',
  cc_buttonShoe: 'UIButton',
  cc_buttonDanceWithMe: 'UIButton',
  cc_buttonHotPlay: 'UIButton',
  cc_nodeButtonFollow: 'Box',
  cc_buttonFollow: 'UIButton',
  cc_tipButtonFollow: 'Image',
  cc_nodeTheater: 'Box',
  cc_buttonTheater: 'UIButton',
  cc_nodeButtonJumpGame: 'Box',
  cc_buttonJumpGame: 'UIButton',
  cc_nodeMoreGameBox: 'Box',
  cc_buttonMoreGameBox: 'UIButton',
  cc_nodeButtonCvMoreGame: 'Box',
  cc_buttonCvMoreGame: 'UIButton',
  cc_nodeButtonMoreWonderful: 'Box',
  cc_buttonMoreWonderful: 'UIButton',
  cc_nodeButtonCompenstateKS: 'Box',
  cc_buttonCompenstateKS: 'UIButton',
  cc_nodeMoreGame: 'Box',
  cc_buttonMoreGame: 'UIButton',
  cc_nodeButtonLaunchReward: 'Box',
  cc_buttonLaunchReward: 'UIButton',
  cc_nodeButtonShareReward: 'Box',
  cc_buttonShareReward: 'UIButton',
  cc_nodeButtonFeedSubscribe: 'Box',
  cc_buttonFeedSubscribe: 'UIButton',
  cc_nodeButtonChannelMoreGame: 'Box',
  cc_buttonChannelMoreGame: 'UIButton',
  cc_cross1: 'Sprite',
  cc_cross2: 'Sprite',
  cc_nodeGridAdNode: 'Box',
  cc_gameIcon: 'Sprite',

  // Right.
  cc_settingBox: 'Box',
  cc_imageSettingBg: 'Image',
  cc_buttonSettingBox: 'UIButton',
  cc_boxButtonsPa: 'Box',
  cc_buttonSetting: 'UIButton',
  cc_buttonSign: 'UIButton',
  cc_buttonShop: 'UIButton',
  cc_buttonShopLvup: 'UIButton',
  cc_nodeSubscribe: 'Box',
  cc_buttonSubscribe: 'UIButton',
  cc_nodeButtonFind: 'Box',
  cc_buttonFind: 'UIButton',
  cc_nodeButtonInstall: 'Box',
  cc_buttonInstall: 'UIButton',
  cc_nodeButtonKefu: 'Box',
  cc_buttonKefu: 'UIButton',
  cc_nodeButtonHotActivity: 'Box',
  cc_buttonHotActivity: 'UIButton',
  cc_spriteHotActivity: 'Image',
  cc_nodeButtonSwitchRole: 'Box',
  cc_buttonSwitchRole: 'UIButton',
  cc_nodeButtonRoleHouse: 'Box',
  cc_buttonRoleHouse: 'UIButton',
  cc_nodeButtonClassRoom: 'Box',
  cc_buttonClassRoom: 'UIButton',
  cc_buttonAdvanced: 'UIButton',
  cc_labelAdvanced: 'Label',
  cc_nodeButtonMainQuest: 'Box',
  cc_buttonMainQuest: 'UIButton',
  cc_spriteMainQuestIcon: 'Image',
  cc_mainQuestTitle: 'Label',
  cc_mainQuestTip: 'Label',
  cc_mainQuestRedTip: 'Image',

  // Bottom.
  cc_bottomNode: 'Box',
  cc_buttonRoleTest: 'UIButton',
  cc_buttonCardFighting: 'UIButton',
  cc_buttonFree: 'UIButton',
  cc_buttonSuit: 'UIButton',
  cc_buttonEntrust: 'UIButton',
} as const;

/**
 * Both unions below filter this one type, so a new entry in `NODES` joins the fitting union by
 * itself.
 */
type Fields = FieldsOf<typeof NODES>;

/** The names of the view's nodes and buttons. */
export type NodeName = { [Field in keyof Fields]: Fields[Field] extends Sprite ? Field : never }[keyof Fields];
/**
 * Fields of another type map to `never`, which vanishes from the union when the mapped type is
 * indexed by its keys.
 */
export type ButtonName = { [Field in keyof Fields]: Fields[Field] extends UIButton ? Field : never }[keyof Fields];

/** The hub's view with all its nodes. */
export abstract class HubView extends withNodes(PanelBase3D<PanelContexts['PanelMain'] | undefined>, NODES) {
  /**
   * A button is a component that holds its sprite in `node`, while a box or image is itself the
   * sprite. So 'buttonDaily' gives `buttonDaily.node`, but 'settingBox' gives the box. The field
   * must already be set, because `in` throws on undefined.
   */
  nodeOf(name: NodeName | ButtonName): Sprite {
    const field = this[name];
    return 'node' in field ? field.node : field;
  }
}
