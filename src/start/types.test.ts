/** What must not compile. The type check tests this file; nothing in it is called. */
import { expectTypeOf, test } from 'vitest';
import type { _mgrBase } from '../core/_mgrBase';
import { mgrPanel } from '../core/panel/mgrPanel';
import { type Registry, registry } from '../core/registry';
import { mgrGame } from '../hub/game/mgrGame';
import { PanelItemGet } from '../hub/items/PanelItemGet';
import { mgrAlert } from '../hub/mgrAlert';
import type { StartedManager } from './mgrLoader';

/**
 * Drops the function it receives, so the wrong calls inside are type-checked but do not run.
 */
const neverCalled = (_mistakes: () => void) => {};

test('a manager has only its own members', () => {
  neverCalled(() => {
    // @ts-expect-error
    mgrGame.nothing();
    // @ts-expect-error
    mgrAlert.nothing();
    // @ts-expect-error
    registry.mgrGame.nothing();
  });
});

test('no entry of the registry is `any`', () => {
  // `unknown extends X` holds for `any` but not for ordinary types. The `-?` keeps `undefined`
  // from optional entries out of the resulting union of names.
  type Untyped = { [Name in keyof Registry]-?: unknown extends Registry[Name] ? Name : never }[keyof Registry];
  expectTypeOf<Untyped>().toBeNever();
});

test('mgrLoader starts every manager, and tells it when a new day begins', () => {
  // Collects the names of registry entries whose class extends _mgrBase. A manager missing from
  // StartedManager remains after Exclude, so the check for never fails.
  type Manager = { [Name in keyof Registry]-?: Registry[Name] extends typeof _mgrBase ? Name : never }[keyof Registry];
  // The start scene needs the channel before there are managers.
  expectTypeOf<Exclude<Manager, StartedManager | 'mgrSdk'>>().toBeNever();
});

test('a panel accepts only its own context, however it is opened', () => {
  neverCalled(() => {
    // This correct call must compile, which shows that the errors below come from the context.
    mgrPanel.openPanel('PanelItemGet', { item: { itemId: '1001', count: 1 } });
    // @ts-expect-error
    mgrPanel.openPanel('PanelItemGet', { wrong: 1 });
    // @ts-expect-error
    mgrPanel.openPanel(PanelItemGet, { wrong: 1 });
    // @ts-expect-error
    mgrPanel.openPanelWithSingleton('PanelItemGet', { wrong: 1 });
    // @ts-expect-error
    mgrAlert.openPanelLoading('PanelItemGet', { wrong: 1 });
    // @ts-expect-error
    mgrAlert.openGameLoading('PanelItemGet', { wrong: 1 });
  });
});
