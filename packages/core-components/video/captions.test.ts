import { findCurrentCue, parseVtt, parseVttTimestamp } from './parse-vtt';
import { getCloudflareStreamCaptionsUrl } from './stream-captions-url';

const FILE = `WEBVTT - a film\r
\r
NOTE made by hand\r
\r
1\r
00:01.000 --> 00:02.500 align:center position:50%\r
<i>In</i> 48 BC\r
48\r
she came back.\r
\r
00:00:04,000-->00:00:06\r
<v Caesar>Who is there?\r
\r
3\r
00:07.000 --> 00:08.000\r
42`;

test('a captions file gives its spoken lines', () => {
  expect(parseVtt(FILE)).toEqual([
    { start: 1, end: 2.5, text: 'In 48 BC\nshe came back.' },
    { start: 4, end: 6, text: 'Who is there?' },
  ]);
  expect(parseVtt('<html>Not found</html>')).toEqual([]);
});

test('a cue with a broken time is left out, and one out of order still shows', () => {
  const cue = (start: string, end: string) => `${start} --> ${end}\nfrom ${start}\n`;
  const file = [cue('00:04', '00:05'), cue('00:0x', '00:08'), cue('00:06', 'soon'), cue('00:01', '00:02')].join('\n');
  const read = [0.5, 1.5, 4.5, 6.5].map((time) => findCurrentCue(parseVtt(file), time)?.text);
  expect(read).toEqual([undefined, 'from 00:01', 'from 00:04', undefined]);
});

test.each([
  ['01:02:03.5', 3723.5],
  ['02:03,25', 123.25],
  ['3.5', 0],
  ['1:x', NaN],
])('the time "%s" is %d seconds', (text, seconds) => expect(parseVttTimestamp(text)).toBe(seconds));

test.each([
  [0.9, undefined],
  [2.5, 'In 48 BC\nshe came back.'],
  [2.6, undefined],
  [5, 'Who is there?'],
  [9, undefined],
])('%d seconds into the film reads %j', (time, text) => expect(findCurrentCue(parseVtt(FILE), time)?.text).toBe(text));

test.each([
  ['https://customer-ab1.cloudflarestream.com/film7/manifest/video.m3u8?x=1', 'film7/captions/en'],
  ['https://customer-ab1.cloudflarestream.com/', undefined],
  ['https://customer-ab1.cloudflarestream.com.elsewhere.example/film7/', undefined],
  ['http://127.0.0.1:4000/film.webm', undefined],
])('the captions of %s', (address, path) =>
  expect(getCloudflareStreamCaptionsUrl(address)).toBe(path && `https://customer-ab1.cloudflarestream.com/${path}`),
);
