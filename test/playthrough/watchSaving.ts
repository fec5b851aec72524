/** A shape that is stricter than its owner's values would lose progress at the next start, and without a word. */

/** The first place in a saved value that does not come back as it was saved. Start values may have been added. */
function findLoss(saved: unknown, read: unknown, path: string): string | undefined {
  if (typeof saved !== 'object' || saved === null) return saved === read ? undefined : path;
  if (typeof read !== 'object' || read === null) return path;
  for (const [field, value] of Object.entries(saved)) {
    const loss = value === undefined ? undefined : findLoss(value, Reflect.get(read, field), `${path}.${field}`);
    if (loss) return loss;
  }
  return undefined;
}

const COUNTS = 'items_data';
const findDebt = (counts: object) => Object.keys(counts).find((id) => Reflect.get(counts, id) < 0);

/**
 * Tells of every value that the game now starting saves, and that its own shape would not give back, and of every item
 * of which the player has less than none.
 */
export async function watchSaving(tell: (text: string) => void) {
  const { FileRecord } = await import('../../src/core/save/FileRecord');
  const { read } = await import('../../src/core/save/shape');
  const checks = new Map<string, () => string | undefined>();
  const { setData, flush } = FileRecord;
  FileRecord.setData = (key, value) => {
    const readBack = () => read(key.shape, JSON.parse(JSON.stringify(value) ?? 'null'));
    checks.set(key.name, () => findLoss(value, readBack(), key.name));
    const debt = key.name === COUNTS && findDebt(value as object);
    if (debt) tell(`The count of item ${debt} is below 0.`);
    setData.call(FileRecord, key, value);
  };
  FileRecord.flush = () => {
    for (const check of checks.values()) {
      const loss = check();
      if (loss) tell(`${loss} does not fit its saved shape, and would be lost at the next start.`);
    }
    checks.clear();
    flush.call(FileRecord);
  };
}
