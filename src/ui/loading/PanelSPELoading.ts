import type { PanelContexts } from '../../contracts/panels';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { Label } from '../../platform';
import { ScreenPieceEffect } from '../effects/ScreenPieceEffect';
import { PanelResLoaderLoading } from './PanelResLoaderLoading';

/** Shows the progress of a loader, in percent, and opens a panel behind the crumbling picture of the last one. */
export class PanelSPELoading extends PanelResLoaderLoading<PanelContexts['PanelSPELoading']> {
  override resourceName = 'PanelSPELoading';
  override bResetRootNode = false;

  private readonly label = new Label();
  private pieces: ScreenPieceEffect | null = null;

  /** The panel has no view file. Without a loader it does not open. */
  override create(created?: (success: boolean) => void) {
    const hasLoader = this.startLoader();
    created?.(hasLoader);
    if (!hasLoader) return;
    this.pieces = new ScreenPieceEffect(mgrPanel.getLayerNode(PANEL_LAYER.UI));
    mgrPanel.getLayerNode(PANEL_LAYER.TIP).addChild(this.pieces);

    const root = this.makeRoot();
    root.addChild(this.label);
    Object.assign(this.label, { text: '0%', fontSize: 32, color: '#ff0000', centerX: 0, centerY: -100 });
    this.createFromNode(root);
  }

  protected override onLoadProgress(progress: number) {
    this.label.text = `${Math.floor(progress * 100)}%`;
  }
  protected override onLoadComplete() {
    const { panel, context, callback } = this.context;
    mgrPanel.openPanel(panel, context, false, () => this.pieces?.playEffect(callback));
    return true;
  }
}
