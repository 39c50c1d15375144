import assert from 'node:assert/strict';
import { PassThrough } from 'node:stream';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

test('a photo that arrives slowly undoes nothing that was changed meanwhile', async (context) => {
  const { app, call, reader } = await startServer(context, 'reader');
  const payload = new PassThrough();
  const upload = app.inject({
    method: 'POST',
    url: '/v1/user/upload_photo/',
    headers: { authorization: `Bearer ${reader.access_token}`, 'content-type': 'multipart/form-data; boundary=x' },
    payload,
  });
  void upload.then(() => {}); // it is sent as soon as somebody waits for it
  payload.write(
    '--x\r\ncontent-disposition: form-data; name="photo"; filename="p.png"\r\ncontent-type: image/png\r\n\r\nP',
  );
  await new Promise((resolve) => setTimeout(resolve, 50));
  await call('PATCH', `/v1/user/${reader.id}/`, { first_name: 'Hypatia' });
  payload.end('NG\r\n--x--\r\n');
  assert.equal((await upload).statusCode, 200);
  const { first_name, photo } = (await call('GET', '/v1/current/')).body;
  assert.deepEqual([first_name, photo], ['Hypatia', `data:image/png;base64,${btoa('PNG')}`]);
});
