import { Label } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';

interface Shown {
  readonly rank: string | number;
  readonly name: string;
  readonly desc: string | number;
  readonly headUrl: string | number;
  /** Whether this is the player. */
  readonly isOwn: boolean;
}

/** A ranked player: a row of the list, or a node of the panel, which may lack some of the texts. */
export class RankRowView extends ViewBase<void> {
  protected fill({ rank, name, desc, headUrl, isOwn }: Shown) {
    this.callIfLoaded(() => {
      this.write('rank', rank);
      this.write('name', name);
      this.write('desc', desc);
      this.getChild('head')?.loadImage(`res/icon_head/${headUrl}.png`);
      this.getChild('own')?.setVisible(isOwn);
    });
  }
  protected write(name: string, text: string | number) {
    const label = this.getChild(name);
    if (label instanceof Label) label.text = `${text}`;
  }
}
