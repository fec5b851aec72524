/** For tests: panels without the start scene. */
import { partly } from '../core/partly';
import { db } from '../data/tables/db';
import '../core/pool/PoolManager';
import { mgrPanel } from '../core/panel/mgrPanel';
import { registry } from '../core/registry';
import { type ClassOf, Sprite, stage, type ViewNode } from '../platform';
import { passTime, pointer, setFiles, step, tap } from '../platform/testing';
import type { PanelBase } from './base/PanelBase';

/** Clears the stage and sets it to the design size, with no finger on it. The panel layers are destroyed too. */
export function clearStage() {
  stage.fit(576, 1024);
  stage.destroyChildren();
  pointer('cancel', 0, 0);
  step(0);
}

/**
 * Creates the panel layers, and stand-ins for what panels need from classes above them. `tables` replaces the game's
 * own tables.
 */
export function startPanels(tables: object = {}) {
  const layers: Sprite[] = [];
  Object.assign(db, tables);
  const createLayerNode = (count: number) => {
    while (layers.length < count) layers.push(stage.addChild(new Sprite()));
  };
  const getLayerNode = (layer: number) => layers[layer]!;
  registry.UIRoot = partly({
    instance: partly({ uiMinRate: 0.5, canvasMinRate: 0.46, createLayerNode, getLayerNode }),
  });
  mgrPanel.onload();
}

/** The files that panels will find, by panel name or by url. Each view gets its own root. */
export function setViews(views: Readonly<Record<string, readonly ViewNode[]>>) {
  const urlOf = (name: string) => (name.includes('/') ? name : `res/ui/${name}.json`);
  const files = Object.entries(views).map(([name, children]) => [urlOf(name), { type: 'View', children }]);
  setFiles(Object.fromEntries(files));
}

/** A view with the nodes that a class binds, each 100 wide and 40 high, one below the other. */
export function viewOf(nodes: Readonly<Record<string, string>>): ViewNode[] {
  return Object.entries(nodes).map(([name, type], index) => ({
    type: ['Label', 'Image', 'Box'].includes(type) ? type : 'Sprite',
    name,
    props: { y: 40 * index, width: 100, height: 40 },
  }));
}

/** The views of these panels, by their names. */
export const viewsOf = (...types: readonly (new () => PanelBase)[]) =>
  Object.fromEntries(types.map((type) => [type.name, viewOf(new type()._exportNodeInfo)]));

/** The same as `viewOf` without a mask, which only dialogs have. */
export const screenOf = (nodes: Readonly<Record<string, string>>) =>
  viewOf(nodes).filter(({ name }) => name !== 'cc_mask');

/** Lets files arrive. */
export const load = () => passTime(0.1);

/** Opens a panel whose files arrive at once. */
export function openPanel<Panel extends PanelBase>(type: ClassOf<Panel>, context?: object): Panel {
  mgrPanel.openPanel<ClassOf<PanelBase>>(type, context);
  load();
  return mgrPanel.findPanel(type)!;
}
/** Taps the middle of a node that `viewOf` has made. The name is that of its field. */
export function press(panel: PanelBase, name: string) {
  const { x, y } = panel.getChild(`cc_${name}`)!.localToGlobal({ x: 50, y: 20 });
  tap(x, y);
}
