import { Pages } from './inPage';
const pages = await Pages.open();
try { console.log(await pages.run(process.argv[2]!, Number(process.argv[3] ?? 576), Number(process.argv[4] ?? 1024))); } catch (e) { console.log(String(e).slice(0, 3000)); } finally { await pages.close(); }
