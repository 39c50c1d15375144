/** For the tabs whose own content is still being made. */
export const COMING_SOON_TEXTS = {
  label: 'Coming soon',
  highlights: {
    title: 'History in a minute',
    text: 'Short films about the moments that changed everything. They are being cut right now.',
  },
};
