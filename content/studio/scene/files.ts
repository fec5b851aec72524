/*
 * Wraps the platform's callback loader in promises, makes a model from a loaded hierarchy, and
 * searches nodes by name.
 */
import { loader, type Prefab3D, type Sprite3D } from '../../../src/platform';

export const load = <Found>(url: string, type: Parameters<typeof loader.load>[1]) =>
  new Promise<Found>((done, fail) => {
    // An empty result rejects with the url, so callers need no check for null.
    loader.load(url, type, (found) => (found ? done(found as Found) : fail(new Error(`there is no ${url}`))));
  });
export const loadModel = async (url: string) => (await load<Prefab3D>(url, 'hierarchy')).create();

/** Finds a node of that name at any depth. */
export const find = (node: Sprite3D, name: string): Sprite3D | null =>
  node.name === name ? node : node.children.reduce<Sprite3D | null>((found, child) => found ?? find(child, name), null);
