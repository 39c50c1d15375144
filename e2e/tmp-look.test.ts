import { openPage } from './support/pages.ts';
import { expectAccessible } from './support/accessibility.ts';
import { test } from './support/test.ts';
const PAGES = ['Colors','Components','Haptics','Indicators','PathNodeAssets','Snackbars','Tooltips','Typography','AllPaths','Test','Experiments','EnvironmentApi','Celebrations','Templates','TodayWeather'];
for (const colorScheme of ['light', 'dark'] as const) {
  test(`look ${colorScheme}`, async ({ page, startFrom }) => {
    test.setTimeout(300_000);
    page.on('console', (m) => m.type() === 'error' && console.log(m.text().slice(0, 300)));
    await page.emulateMedia({ colorScheme });
    await startFrom('staff');
    for (const name of [...PAGES.map((p) => `bv.DeveloperMenu${p}Page`), 'bv.AlertTemplateAlertPage', 'bv.DrawerTemplateDrawerPage', 'bv.ScreenTemplateBackgroundTopbarPage']) {
      await openPage(page, name as never);
      await page.waitForTimeout(1300);
      await page.screenshot({ path: `/tmp/mk/${name}-${colorScheme}.png` });
      if (colorScheme === 'light') await expectAccessible(page);
    }
  });
}
