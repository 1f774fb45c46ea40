/*
 * Puts PNG files side by side, four to a sheet, and saves a screenshot of each sheet.
 */
import { browserPath } from '/work/show/scripts/findBrowser.mjs';
import { chromium } from '@playwright/test';
import { readFileSync } from 'node:fs';
(async()=>{const b=await chromium.launch({executablePath:browserPath()});const p=await b.newPage({viewport:{width:1640,height:880}});
const [out,...fs]=process.argv.slice(2);
// Nine files give sheets 0, 1 and 2 with 4, 4 and 1 pictures; no files give no sheet.
for(let i=0,k=0;i<fs.length;i+=4,k++){await p.setContent('<body style="margin:0;background:#888">'+fs.slice(i,i+4).map(f=>`<img style="height:860px;max-width:400px;margin:4px" src="data:image/png;base64,${readFileSync(f).toString('base64')}">`).join('')+'</body>');
await p.waitForTimeout(200);await p.screenshot({path:`${out}${k}.png`});}await b.close();})();
