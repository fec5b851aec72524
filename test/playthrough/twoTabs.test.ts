import { expect, test, vi } from 'vitest';
import { Game } from './Game';
import { helpClient } from './helpClient';
import { enterHub, tapInSettingBox } from './services';

test('what the player wins in a newer tab is not lost by taps in an older one', async () => {
  const older = await enterHub();
  const reload = vi.spyOn(older.inside.host, 'reload');
  const newer = await enterHub(older);
  helpClient(newer);
  const won = { ...newer.saved };

  tapInSettingBox(older, 'buttonSetting');
  older.waitFor('PanelSetting');
  older.tap('PanelSetting/cc_btnMusic');
  older.run(3);
  expect(reload).toHaveBeenCalledOnce();
  const recordsOf = (items: Record<string, string>) => Object.values(items).filter((text) => text.includes('__age__'));
  expect(recordsOf(older.saved)).toEqual(recordsOf(won));

  const restarted = await Game.startToTitle(newer);
  expect(restarted.registry.mgrLevel.getLastLevel()).toBe(1);
});
