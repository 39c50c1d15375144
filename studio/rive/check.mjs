// node studio/rive/check.mjs [NAME …] [--at 0,1000,2500] [--out FOLDER]
// Plays the app's animations with the runtime of the browser: pictures at several moments, and a check of what the app
// relies on. Needs Chromium (CHROMIUM may name another one).
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, readdirSync } from 'node:fs';
import { createServer } from 'node:http';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { hosts } from './hosts.js';

const require = createRequire(new URL('../../package.json', import.meta.url));
const { chromium } = require('playwright-core');
const runtime = require.resolve('@rive-app/canvas').replace(/rive\.js$/, '');
const root = new URL('../../', import.meta.url);
const demo = 'server/static/demo_story/';
const folders = ['assets/rive/', 'server/static/rives/', 'server/static/test2/', ...readdirSync(new URL(demo, root)).map((name) => `${demo}${name}/`)];
const addresses = Object.fromEntries(folders.flatMap((path) => readdirSync(new URL(path, root)).filter((name) => name.endsWith('.riv')).map((name) => [name, new URL(path + name, root)])));
const { values, positionals } = parseArgs({ allowPositionals: true, options: { at: { type: 'string' }, out: { type: 'string', default: join(tmpdir(), 'rive') } } });
mkdirSync(values.out, { recursive: true });

const page = `<!doctype html><link rel=icon href='data:,'><style>body{margin:0}</style><canvas id=c></canvas><script src=/rive.js></script><script>
  rive.RuntimeLoader.setWasmUrl('/rive.wasm');
  rive.RuntimeLoader.setWasmFallbackUrl(null);
  window.heard = [];
  window.play = ({ file, machine, width, height, color, fit, pictures, autoBind, texts }) => new Promise((ready, fail) => {
    document.body.style.background = color;
    const canvas = document.getElementById('c');
    Object.assign(canvas, { width, height });
    const given = new Set();
    const player = new rive.Rive({
      src: '/' + file, canvas, autoplay: true, autoBind, stateMachine: machine, enableRiveAssetCDN: false,
      layout: new rive.Layout({ fit, alignment: 'topCenter' }),
      assetLoader(asset, bytes) {
        const name = asset.uniqueFilename.replace(/\\.\\w+$/, '');
        const picture = pictures[name];
        if (!picture || bytes.length) return false;
        given.add(name);
        fetch(picture).then((reply) => reply.arrayBuffer()).then((data) => rive.decodeImage(new Uint8Array(data))).then((image) => { asset.setRenderImage(image); image.unref(); });
        return true;
      },
      onLoad() {
        window.began = performance.now();
        for (const [run, text] of Object.entries(texts)) {
          player.setTextRunValue(run, text);
          if (player.getTextRunValue(run) !== text) fail(new Error('There is no text ' + run));
        }
        ready([...given]);
      },
      onLoadError: fail,
    });
    player.on('riveevent', ({ data }) => heard.push([data.name, performance.now() - window.began]));
    window.fire = (name) => player.stateMachineInputs(machine).find((input) => input.name === name).fire();
  });
</script>`;
const types = { js: 'text/javascript', wasm: 'application/wasm', html: 'text/html' };
const server = createServer(({ url }, reply) => {
  const name = url.slice(1);
  const type = types[name.split('.').pop()] ?? 'application/octet-stream';
  reply.setHeader('content-type', name ? type : types.html);
  const place = /^rive\.(js|wasm)$/.test(name) ? runtime + name : addresses[name] ?? new URL(name, root);
  reply.end(name ? readFileSync(place) : page);
});
await new Promise((ready) => server.listen(0, '127.0.0.1', ready));
const installed = spawnSync('which', ['chromium'], { encoding: 'utf8' }).stdout?.trim();
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? installed });

try {
  for (const file of Object.keys(addresses).filter((name) => !positionals.length || positionals.some((part) => name.includes(part)))) {
    const host = { machine: 'State Machine 1', width: 390, height: 585, color: '#F6EDDF', fit: 'cover', pictures: {}, texts: {}, autoBind: false, steps: [], ...hosts[file.replace('.riv', '')] };
    const tab = await browser.newPage({ viewport: { width: host.width, height: host.height } });
    tab.on('pageerror', (error) => console.log(file, String(error)));
    tab.on('console', (message) => message.type() === 'error' && !/favicon/.test(message.text()) && console.log(file, message.text()));
    await tab.goto(`http://127.0.0.1:${server.address().port}/`);
    const given = await tab.evaluate((options) => window.play(options), { ...host, steps: undefined, file });
    assert.deepEqual(given.sort(), Object.keys(host.pictures).sort(), `${file} asks for its pictures`);
    let now = 0;
    for (const at of (values.at ?? '300,1000,2200,3600').split(',').map(Number)) {
      await tab.waitForTimeout(at - now);
      now = at;
      await tab.screenshot({ path: join(values.out, `${file.replace('.riv', '')}-${at}.png`) });
    }
    for (const [i, trigger] of host.steps.entries()) {
      await tab.evaluate((name) => window.fire(name), trigger);
      await tab.waitForTimeout(host.pause ?? 1200);
      if (host.pause) await tab.screenshot({ path: join(values.out, `${file.replace('.riv', '')}-step-${i + 1}.png`) });
    }
    const heard = await tab.evaluate(() => window.heard);
    console.log(`${file}  ${(readFileSync(addresses[file]).length / 1024).toFixed(1)} KB  ${heard.map(([name, at]) => `${name} at ${(at / 1000).toFixed(1)} s`).join(', ')}`);
    assert.deepEqual(heard.map(([name]) => name), host.events, file);
    await tab.close();
  }
} finally {
  await browser.close();
  server.close();
}
