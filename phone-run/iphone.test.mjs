// The same on an iPhone, at the same time.
process.env.PHONE = 'ios';
await import('./phone.test.mjs');
