import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';
import { slowDown, watchLook } from './support/slow-phone.ts';
import { writeFileSync } from 'node:fs';
const [who='rosa', control='[data-testid="add-meal-fab"] [role="button"]', content='[data-testid="companion-screen-header"]', out='/tmp/prof.json'] = process.argv.slice(2);
function watchArrival({ control, content }: any) {
  let splashEnd = 0; let isPressed: any;
  const isInView = (e: any) => e !== null && e.checkVisibility() && e.getBoundingClientRect().left < innerWidth;
  function press(button: any) { const l = (globalThis as any).watchLookFn(button); const touches=[new Touch({identifier:1,target:button})]; button.dispatchEvent(new TouchEvent('touchstart',{bubbles:true,touches,changedTouches:touches})); return l; }
  function look(frameAt: number) {
    const button = document.querySelector(control);
    if (isInView(button)) isPressed ??= press(button); else splashEnd = frameAt;
    const text = document.querySelector(content);
    const usable = isPressed?.() && isInView(text) && text!.textContent !== '';
    if (usable) Object.assign(globalThis, { arrival: [splashEnd, frameAt] }); else requestAnimationFrame(look);
  }
  requestAnimationFrame(look);
}
const ends: any[] = [];
const { page } = await openApp({ after: (e: any) => ends.push(e), isMoving: true });
await signIn(page, `${who}@kiv.test`);
await page.locator(control).first().waitFor();
await page.waitForTimeout(3000);
await slowDown(page);
const cdp = await page.context().newCDPSession(page);
await cdp.send('Performance.enable');
await cdp.send('Profiler.enable');
await cdp.send('Profiler.setSamplingInterval', { interval: 250 });
await page.addInitScript(`globalThis.watchLookFn = ${watchLook}; (${watchArrival})(${JSON.stringify({ control, content })})`);
const results = [];
for (let round = 0; round < 4; round++) {
  await cdp.send('Profiler.start');
  await page.reload();
  const arrival = await (await page.waitForFunction(() => (globalThis as any).arrival)).jsonValue() as number[];
  await page.waitForTimeout(1200);
  const { profile } = await cdp.send('Profiler.stop');
  const { metrics } = await cdp.send('Performance.getMetrics');
  const nav = metrics.find((m: any) => m.name === 'NavigationStart')!.value * 1e6;
  console.log(round, arrival.map(Math.round), Math.round(arrival[1]! - arrival[0]!));
  results.push({ profile, nav, arrival });
}
writeFileSync(out, JSON.stringify(results));
for (const e of ends.reverse()) await e().catch(() => {});
process.exit(0);
