/** Derives the fields of a view class from its list of nodes, so that each node is declared only once. */
import type { Box, Button, Image, Label, ProgressBar, Sprite, Text, TextInput, View } from '../../platform';
import type { ListItem, ReuseScrollList } from '../components/ReuseScrollList';
import type { ScrollView } from '../components/ScrollView';
import type { UIBarMask } from '../components/UIBarMask';
import type { UIButton } from '../components/UIButton';
import type { UIDrag } from '../components/UIDrag';
import type { UIHVLayout } from '../components/UIHVLayout';
import type { UIToggle } from '../components/UIToggle';
import type { UIToggleGroup } from '../components/UIToggleGroup';

/** What a field holds, by the type that the list names: the node itself, or the node's script of that name. */
interface FieldTypes {
  Box: Box;
  Button: Button;
  Image: Image;
  Label: Label;
  ProgressBar: ProgressBar;
  Sprite: Sprite;
  Text: Text;
  TextInput: TextInput;
  View: View;

  ScrollView: ScrollView;
  UIBarMask: UIBarMask;
  UIButton: UIButton;
  UIDrag: UIDrag;
  UIHVLayout: UIHVLayout;
  UIToggle: UIToggle;
  UIToggleGroup: UIToggleGroup;
}

/** The type name of a recycling list. `list` exists only for the compiler, and tells it the class of the entries. */
type ListType<List> = 'ReuseScrollList' & { readonly list: List };

/** In a list of nodes, stands for a `ReuseScrollList` whose entries have this class. */
export function listOf<Entry extends ListItem>() {
  return 'ReuseScrollList' as ListType<ReuseScrollList<Entry>>;
}

/** The names of a view's nodes, each with the type of its field. */
type NodeList = Readonly<Record<`cc_${string}`, keyof FieldTypes | ListType<unknown>>>;

/**
 * Lists nodes whose names differ only by a number: `...numbered('cc_seat', [1, 2, 3], 'Sprite')`. If the compiler does
 * not know the numbers, combine them with other nodes by `Object.assign`.
 */
export const numbered = <const Name extends `cc_${string}`, Number extends number, const Type extends keyof FieldTypes>(
  name: Name,
  numbers: readonly Number[],
  type: Type,
) => Object.fromEntries(numbers.map((number) => [name + number, type])) as Record<`${Name}${Number}`, Type>;

type FieldName<Name> = Name extends `cc_${infer Field}` ? Field : never;
type FieldType<Type> = Type extends ListType<infer List> ? List : FieldTypes[Type & keyof FieldTypes];
/** The fields that a list of nodes creates: the node "cc_btnOk" becomes `btnOk`. */
export type FieldsOf<Nodes> = { readonly [Name in keyof Nodes as FieldName<Name>]: FieldType<Nodes[Name]> };

interface BindsNodes {
  _exportNodeInfo: Readonly<Record<string, string>>;
}
/** The nodes of the base class. The compiler does not let a field read itself while it is being set. */
const nodesOf = (view: BindsNodes) => view._exportNodeInfo;

// biome-ignore lint/suspicious/noExplicitAny: the compiler accepts no other parameters for a class that is mixed in.
type Mixin<Instance> = abstract new (...parameters: any[]) => Instance;

/**
 * Creates a base class that binds these nodes in addition to those of `Base`:
 *
 *     const NODES = { cc_title: 'Label', cc_btnOk: 'UIButton' } as const;
 *     export class PanelHello extends withNodes(PanelBase, NODES) {}
 */
export function withNodes<Base extends Mixin<BindsNodes>, const Nodes extends NodeList>(
  Base: Base,
  nodes: Nodes,
): Base & Mixin<FieldsOf<Nodes>> {
  abstract class WithNodes extends Base {
    override _exportNodeInfo: BindsNodes['_exportNodeInfo'] = { ...nodesOf(this), ...nodes };
  }
  // The fields get their values when the view file has loaded.
  return WithNodes as Base as Base & Mixin<FieldsOf<Nodes>>;
}
