/** Times in seconds. */
export type SubtitleCue = { start: number; end: number; text: string };

/** Reads the cues of a WebVTT file, in the order of their time. Notes, identifiers, settings and tags are left out. */
export function parseVtt(body: string): SubtitleCue[] {
  const lines = body.split('\n').map((line) => line.trim());
  const cues: SubtitleCue[] = [];
  for (let index = 0; index < lines.length; index++) {
    const [start, times] = splitOnce(lines[index], '-->');
    if (times === undefined) continue;
    const textStart = index + 1;
    while (lines[index + 1]) index++;
    const text = lines.slice(textStart, index + 1).filter((line) => !/^\d+$/.test(line));
    const cue = {
      start: parseVttTimestamp(start),
      end: parseVttTimestamp(times.trim().split(/\s/)[0]),
      text: text.join('\n').replace(/<[^>]+>/g, ''),
    };
    // A cue without a time would hide those beside it from the search.
    if (text.length > 0 && !Number.isNaN(cue.start + cue.end)) cues.push(cue);
  }
  return cues.sort((one, other) => one.start - other.start);
}

/** "01:02:03.5" or "02:03,25". Anything without a colon is 0. */
export function parseVttTimestamp(text: string) {
  const parts = text.trim().split(':');
  if (parts.length < 2 || parts.length > 3) return 0;
  const seconds = Number(parts.pop()?.replace(',', '.'));
  const [minutes, hours = 0] = parts.map(Number).reverse();
  return hours * 3600 + minutes * 60 + seconds;
}

/** The cues follow each other in time. */
export function findCurrentCue(cues: SubtitleCue[], time: number) {
  let low = 0;
  let high = cues.length - 1;
  while (low <= high) {
    const middle = Math.floor((low + high) / 2);
    const cue = cues[middle];
    if (cue.start <= time && time <= cue.end) return cue;
    if (time < cue.start) high = middle - 1;
    else low = middle + 1;
  }
  return undefined;
}

function splitOnce(line: string, separator: string): [string, string?] {
  const at = line.indexOf(separator);
  return at < 0 ? [line] : [line.slice(0, at), line.slice(at + separator.length)];
}
