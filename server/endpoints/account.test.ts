import assert from 'node:assert/strict';
import { PassThrough } from 'node:stream';
import { type TestContext, test } from 'node:test';

import sharp from 'sharp';

import { SAMPLE_READER } from '../model/sample-readers.ts';
import { startServer } from '../testing/harness.ts';

async function startUpload(context: TestContext) {
  const server = await startServer(context, 'reader');
  const payload = new PassThrough();
  const upload = server.app.inject({
    method: 'POST',
    url: '/v1/user/upload_photo/',
    headers: {
      authorization: `Bearer ${server.reader.access_token}`,
      'content-type': 'multipart/form-data; boundary=x',
    },
    payload,
  });
  void upload.then(() => {}); // it is sent as soon as somebody waits for it
  payload.write(
    '--x\r\ncontent-disposition: form-data; name="photo"; filename="p.jpeg"\r\ncontent-type: image/jpeg\r\n\r\n',
  );
  const finish = (end: Buffer | string) => {
    payload.write(end);
    payload.end('\r\n--x--\r\n');
    return upload;
  };
  return { ...server, payload, finish };
}

const readPhoto = (address: string) => Buffer.from(address.replace('data:image/jpeg;base64,', ''), 'base64');

test('a photo becomes small and tells nothing of its camera, and undoes no change made meanwhile', async (context) => {
  const { call, reader, payload, finish } = await startUpload(context);
  const original = await sharp({ create: { width: 900, height: 600, channels: 3, background: 'teal' } })
    .withExif({ IFD0: { Make: 'Camera obscura' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer();
  payload.write(original.subarray(0, 500));
  await new Promise((resolve) => setTimeout(resolve, 50));
  await call('PATCH', `/v1/user/${reader.id}/`, { first_name: 'Hypatia' });
  assert.equal((await finish(original.subarray(500))).statusCode, 200);

  const { first_name, photo } = (await call('GET', '/v1/current/')).body;
  assert.equal(first_name, 'Hypatia');
  const { width, height, exif } = await sharp(readPhoto(photo)).metadata();
  assert.deepEqual({ width, height, exif }, { width: 213, height: 320, exif: undefined });

  // An edit can take it away, and set no other.
  const edit = async (change: string) => {
    await call('PATCH', `/v1/user/${reader.id}/`, { photo: change });
    return (await call('GET', '/v1/current/')).body.photo;
  };
  assert.deepEqual([await edit('https://tracker.example/pixel.gif'), await edit('')], [photo, '']);
});

for (const [kind, file] of [
  ['a file that only calls itself a picture', '<script>alert(1)</script>'],
  ['a drawing, which could keep the server busy', '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'],
])
  test(`${kind} is refused`, async (context) => {
    const { call, finish } = await startUpload(context);
    assert.equal((await finish(file)).statusCode, 400);
    assert.ok(!(await call('GET', '/v1/current/')).body.photo);
  });

test('a text that other readers are shown has an end', async (context) => {
  const { call, reader } = await startServer(context, 'reader');
  const edit = async (field: string, length: number) =>
    (await call('PATCH', `/v1/user/${reader.id}/`, { [field]: 'x'.repeat(length) })).status;
  for (const [field, most] of Object.entries({
    first_name: 100,
    last_name: 100,
    username: 100,
    location: 100,
    url: 2000,
  }))
    assert.deepEqual([await edit(field, most), await edit(field, most + 1)], [200, 400], field);

  // A username begins as the first part of the address.
  const host = '@corvane.example';
  const longest = 'a'.repeat(254 - host.length) + host;
  const tooLong = `a${longest}`;
  const refused = [
    await call('PATCH', `/v1/user/${reader.id}/`, { email: tooLong }),
    await call('POST', '/v1/user/', { email: tooLong, password: 'history' }),
    await call('POST', '/v1/user/send_login_code/', { email: tooLong }),
    await call('GET', `/v1/gauth/?id_token=development:${tooLong}`),
  ];
  assert.deepEqual(
    refused.map(({ status }) => status),
    [400, 400, 400, 400],
  );
  const { token } = (await call('GET', `/v1/gauth/?id_token=development:${longest}`)).body;
  const { email, username } = (await call('GET', '/v1/current/', undefined, token)).body;
  assert.ok(email === longest && username.length <= 100);
});

test('an upload that outlives its session is refused', async (context) => {
  const { call, reader, finish } = await startUpload(context);
  const other = (await call('GET', `/v1/gauth/?id_token=development:${reader.email}`)).body.token;
  await call('POST', `/v1/user/${reader.id}/change_password/`, { password: 'herstory' }, other);
  const picture = await sharp({ create: { width: 9, height: 9, channels: 3, background: 'teal' } })
    .jpeg()
    .toBuffer();
  assert.equal((await finish(picture)).statusCode, 401);
});

test('nothing of a deleted account reaches a later one', async (context) => {
  const { call, mails } = await startServer(context, 'reader');
  const email = 'leaving@corvane.example';
  const signUp = async () => (await call('GET', `/v1/gauth/?id_token=development:${email}`)).body.token;
  const readId = async (token: string) => (await call('GET', '/v1/current/', undefined, token)).body.id;
  const token = await signUp();
  const id = await readId(token);
  await call('POST', '/v1/user/send_login_code/', { email });
  const code = /code is (\d{6})/.exec(mails.at(-1) ?? '')?.[1];
  await call('DELETE', `/v1/user/${id}/`, undefined, token);
  assert.equal((await call('POST', '/v1/user/verify_login_code/', { email, code })).status, 400);
  assert.notEqual(await readId(await signUp()), id);
});

test('a phone code allows five tries, and proves only the number that got it', async (context) => {
  const { call, mails, reader } = await startServer(context, 'reader');
  const tryAfter = async (wrongCodes: number, phone_number_unverified = '+49301234') => {
    await call('GET', '/v1/user/verify_phone/?phone_number=%2B49301234');
    const code = Number(/code is (\d{6})/.exec(mails.at(-1) ?? '')?.[1]);
    await call('PATCH', `/v1/user/${reader.id}/`, { phone_number_unverified });
    for (let wrong = 0; wrong < wrongCodes; wrong++) await call('POST', '/v1/user/verify_phone/', { code: 1 });
    return (await call('POST', '/v1/user/verify_phone/', { code })).status;
  };
  assert.deepEqual([await tryAfter(5), await tryAfter(4), await tryAfter(0, '+49305678')], [400, 200, 400]);
});

test('a time zone is whole minutes within a day, in whichever form it comes', async (context) => {
  const { call } = await startServer(context, 'reader');
  const send = async (timezone: number) => {
    const replies = [
      await call('PUT', '/v1/tztoken/phone/', { timezone }),
      await call('PATCH', '/v1/tztoken/phone/', { timezone: String(timezone) }),
      await call('GET', `/v1/tztoken/phone/preferences/?timezone=${encodeURIComponent(timezone)}`),
      await call('GET', `/v1/current/?tz=${encodeURIComponent(timezone)}`),
    ];
    return replies.map(({ status }) => status);
  };
  for (const timezone of [-5_000_000_000, 1e300, 1441, 0.5])
    assert.deepEqual(await send(timezone), [400, 400, 400, 400], String(timezone));
  for (const timezone of [-840, 0, 1440]) assert.deepEqual(await send(timezone), [200, 200, 200, 200]);
});

test('a new password ends the other sessions, and the old password’s power', async (context) => {
  const { call, reader } = await startServer(context, 'reader');
  const signIn = (password: string) =>
    call('POST', '/o/token/', { grant_type: 'password', client_id: 'app', username: SAMPLE_READER.email, password });
  const other = (await signIn(SAMPLE_READER.password)).body;
  assert.equal((await call('POST', `/v1/user/${reader.id}/change_password/`, { password: 'herstory' })).status, 200);
  const statusOf = async (token: string) => (await call('GET', '/v1/current/', undefined, token)).status;
  assert.deepEqual([await statusOf(reader.access_token), await statusOf(other.access_token)], [200, 401]);
  assert.deepEqual([(await signIn(SAMPLE_READER.password)).status, (await signIn('herstory')).status], [400, 200]);
});
