import { loadRiveFile, releaseRiveFile, type RiveFile } from '@corvane/platform/rive';

/** Holds the animations around the slide on screen, so that the next one is there when its slide shows. */
export class SlideAnimations {
  private files = new Map<string, Promise<RiveFile>>();

  load(address: string) {
    const held = this.files.get(address);
    if (held) return held;
    const file = loadRiveFile(address);
    this.files.set(address, file);
    // One that couldn't be fetched gets another attempt when its slide shows.
    file.catch(() => this.files.delete(address));
    return file;
  }

  /** Loads what is missing, and lets go of the rest. */
  hold(addresses: string[]) {
    for (const [address, file] of this.files) {
      if (addresses.includes(address)) continue;
      this.files.delete(address);
      void file.then(releaseRiveFile, () => {});
    }
    addresses.forEach((address) => this.load(address));
  }
}
