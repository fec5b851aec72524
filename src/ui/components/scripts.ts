/** Registers the script components, by the paths under which view files refer to them. */
import { UITweener } from '../../core/motion/UITweener';
import { classes } from '../../platform';
import { ReuseScrollList } from './ReuseScrollList';
import { ScrollView } from './ScrollView';
import { UIBarMask } from './UIBarMask';
import { UIButton } from './UIButton';
import { UIDrag } from './UIDrag';
import { UIHVLayout } from './UIHVLayout';
import { UIToggle } from './UIToggle';
import { UIToggleGroup } from './UIToggleGroup';

const components = {
  ReuseScrollList,
  ScrollView,
  UIBarMask,
  UIButton,
  UIDrag,
  UIHVLayout,
  UIToggle,
  UIToggleGroup,
};
for (const [name, type] of Object.entries(components)) classes.register(`script/extensions/component/${name}`, type);
classes.register('script/extensions/tweener/UITweener', UITweener);
