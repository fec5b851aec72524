/*
 * Runs one named browser page at a given size and prints its result as JSON.
 */
import { Pages } from '../test/browser/inPage';
const pages = await Pages.open();
try { console.log(JSON.stringify(await pages.run(process.argv[2]!, Number(process.argv[3] ?? 576), Number(process.argv[4] ?? 1024)), null, 1)); } catch (e) { console.log(String(e).slice(0, 6000)); }
await pages.close();
