import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';
import { startServer } from '../server/server';
import { startAs } from '../e2e/startAs';
import { longLists } from '../e2e/longLists';
import { browser } from '../scripts/browser.mjs';
const run = async () => {
const slow = Number(process.env.SLOW ?? 4);
const app = await startServer({ app: process.env.DIR ?? '/tmp/market/app' });
const chrome = await chromium.launch({ executablePath: browser(), args: ['--no-sandbox'] });
const phone = await chrome.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
const page = await phone.newPage();
page.on('console', (l) => l.type() === 'error' && console.log('ERR', l.text().slice(0, 200)));
await startAs(page, app.url, 'marie');
const tools = await phone.newCDPSession(page);
await page.goto(app.url);
await longLists['live auctions'](page);
await page.waitForTimeout(1000);
await tools.send('Emulation.setCPUThrottlingRate', { rate: slow });
await tools.send('Profiler.enable');
await tools.send('Profiler.setSamplingInterval', { interval: 500 });
const frames = page.evaluate(async () => {
  const times: number[] = []; let moved = false; let over = false;
  addEventListener('scroll', () => (moved = true), true);
  addEventListener('benchOver', () => (over = true));
  for (let last = performance.now(); !over;) {
    const now = await new Promise<number>(requestAnimationFrame);
    if (moved) times.push(now - last);
    moved = false; last = now;
  }
  return times;
});
await tools.send('Performance.enable', { timeDomain: 'threadTicks' } as never);
const metric = async () => Object.fromEntries((await tools.send('Performance.getMetrics')).metrics.map((m: any) => [m.name, m.value]));
const m0 = await metric();
if (!process.env.NOPROF) await tools.send('Profiler.start');
for (let i = 0; i < 3; i++) await tools.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance: -8000, speed: Number(process.env.SPEED ?? 5000), gestureSourceType: 'mouse' });
const m1 = await metric();
for (const n of ['TaskDuration', 'ScriptDuration', 'LayoutDuration', 'RecalcStyleDuration']) console.log(n, ((m1[n] - m0[n]) * 1000).toFixed(0));
for (const n of ['LayoutCount', 'RecalcStyleCount', 'Nodes']) console.log(n, m1[n] - m0[n], m1[n]);
if (process.env.NOPROF) { await page.evaluate(() => dispatchEvent(new Event('benchOver'))); const t = (await frames).sort((a, b) => a - b); console.log(t.length, 'frames, median', t[t.length >> 1]?.toFixed(1), '95%', t[Math.floor(t.length * 0.95)]?.toFixed(1)); await chrome.close(); await app.close(); return; }
const { profile } = await tools.send('Profiler.stop');
await page.evaluate(() => dispatchEvent(new Event('benchOver')));
const times = (await frames).sort((a, b) => a - b);
console.log(times.length, 'frames, median', times[times.length >> 1]?.toFixed(1), '95%', times[Math.floor(times.length * 0.95)]?.toFixed(1), 'cards', await page.getByText('Floor').count());
const self = new Map<string, number>(); const byId = new Map(profile.nodes.map((n: any) => [n.id, n]));
const dt = profile.timeDeltas!; 
profile.samples!.forEach((id: number, i: number) => { const n: any = byId.get(id); const k = n.callFrame.functionName + ' ' + n.callFrame.url.split('/').pop()?.slice(0, 20) + ':' + n.callFrame.lineNumber; self.set(k, (self.get(k) ?? 0) + dt[i]! / 1000); });
const all = [...self.values()].reduce((a, b) => a + b, 0);
console.log('total ms', all.toFixed(0));
for (const [k, v] of [...self].sort((a, b) => b[1] - a[1]).slice(0, 40)) console.log(v.toFixed(0).padStart(6), k);
writeFileSync('/tmp/market/p.cpuprofile', JSON.stringify(profile));
await chrome.close(); await app.close();
};
void run();
