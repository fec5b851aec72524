import { Mathf } from '../../../core/tools/Mathf';
import type { Label } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import type { UIHVLayout } from '../../../ui/components/UIHVLayout';
import { cloneSprite } from '../../../ui/helper/pictures';
import { mgrLuckDraw } from './mgrLuckDraw';

const DECIMALS = 4;

const NODES = {
  cc_layoutName: 'UIHVLayout',
  cc_layoutRate: 'UIHVLayout',
  cc_templateName: 'Label',
  cc_templateRate: 'Label',
} as const;

/** How likely each prize of the wheel is. */
export class PanelRewardProbability extends withNodes(PanelBase<void>, NODES) {
  override buildUi() {
    for (const { name, rate } of listChances(mgrLuckDraw.getRouletteitemList())) {
      addLine(this.layoutName, this.templateName, name);
      addLine(this.layoutRate, this.templateRate, rate);
    }
  }
}

function addLine(layout: UIHVLayout, template: Label, text: string) {
  const line = cloneSprite(template) as Label;
  line.text = text;
  layout.addChild(line);
}

/** The prizes with their chances, the likeliest first. */
export function listChances(prizes: readonly { readonly itemName: string; readonly weight?: number }[]) {
  const total = prizes.reduce((sum, { weight = 0 }) => sum + weight, 0);
  const sorted = prizes.toSorted(({ weight: one = 0 }, { weight: other = 0 }) => other - one);
  return sorted.map(({ itemName, weight = 0 }) => ({
    name: itemName,
    rate: `${total > 0 ? Mathf.round((weight / total) * 100, DECIMALS) : 0}%`,
  }));
}
