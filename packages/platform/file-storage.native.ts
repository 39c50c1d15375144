import { Directory, File, Paths } from 'expo-file-system';

import type { TextFileChange, TextFiles } from './text-files-types';

const UNFINISHED = '.unfinished';

export function openTextFiles(folderName: string): TextFiles {
  const folder = new Directory(Paths.document, folderName);

  async function readAll() {
    if (!folder.exists) return [];
    const files = folder.list().filter((entry) => entry instanceof File);
    const texts = new Map<string, string>();
    await Promise.all(
      files.map(async (file) => {
        const text = await file.text().catch(() => undefined);
        if (text !== undefined) texts.set(file.name, text);
      }),
    );
    for (const [name, text] of texts) {
      if (!name.endsWith(UNFINISHED)) continue;
      texts.delete(name);
      // Moving removes the old file first; an app that was stopped just then has only this one.
      const finalName = name.slice(0, -UNFINISHED.length);
      if (!texts.has(finalName)) texts.set(finalName, text);
    }
    return [...texts];
  }

  async function writeOne([name, text]: TextFileChange) {
    const file = new File(folder, name);
    const unfinished = new File(folder, name + UNFINISHED);
    if (text !== null) {
      await unfinished.write(text);
      await unfinished.move(file, { overwrite: true });
      return;
    }
    // In this order: without its file, an unfinished one counts.
    for (const old of [unfinished, file]) if (old.exists) old.delete();
  }

  async function write(changes: readonly TextFileChange[]) {
    folder.create({ intermediates: true, idempotent: true });
    for (const change of changes) await writeOne(change);
  }

  return { readAll, write };
}
