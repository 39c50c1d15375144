// node studio/pictures/make.mjs [PART OF A NAME …]   draws the packaged pictures into assets/ and packages/core-components/assets/, the server's into server/.
// The same drawing gives the same file. Run `npm install` in studio/media once before.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { badges } from './badges.js';
import { battle } from './battle.js';
import { campaign } from './campaign.js';
import { celebration } from './celebration.js';
import { chapterClouds } from './clouds.js';
import { hourPicker } from './hour-picker.js';
import { launcher } from './launcher.js';
import { path } from './path.js';
import { placeholders } from './placeholders.js';
import { profile } from './profile.js';
import { readers } from './readers.js';
import { render } from './render.mjs';
import { serverPictures } from './server.js';
import { setup } from './setup.js';
import { signInLink } from './sign-in-link.js';
import { sisterApps } from './sister-apps.js';
import { sisterCovers } from './sister-covers.js';
import { streakWidget } from './streak-widget.js';
import { survey } from './survey.js';
import { welcome } from './welcome.js';

const root = fileURLToPath(new URL('../../', import.meta.url));
const wanted = process.argv.slice(2);
const folders = { 'assets/': [launcher, chapterClouds, celebration, badges, placeholders, welcome, campaign, hourPicker, battle, path, streakWidget, signInLink, setup, profile, survey], 'packages/core-components/assets/': [sisterApps], 'server/static/': [serverPictures, sisterCovers], 'server/content/': [readers] };

for (const [folder, sets] of Object.entries(folders))
  for (const [name, [drawing, options]] of sets.flatMap(Object.entries)) {
    if (wanted.length && !wanted.some((part) => name.includes(part))) continue;
    const bytes = await render(drawing, options);
    mkdirSync(dirname(`${root}${folder}${name}`), { recursive: true });
    writeFileSync(`${root}${folder}${name}`, bytes);
    console.log(`${folder}${name}  ${(bytes.length / 1024).toFixed(1)} KB`);
  }
