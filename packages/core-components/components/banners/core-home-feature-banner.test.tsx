import { render, screen } from '@testing-library/react';

import { CoreProvider } from '../../provider/core-provider';
import { CoreHomeFeatureBanner } from './core-home-feature-banner';

test.each([
  { title: 'A *marked* word', appCode: 'corvane', marked: 'marked', color: 'rgb(194, 86, 30)' },
  { title: 'Marked *to the end', appCode: 'velquar', marked: 'to the end', color: 'rgb(21, 164, 243)' },
  { title: '*First* of all', appCode: 'corvane', accentColor: '#010203', marked: 'First', color: 'rgb(1, 2, 3)' },
])('$title: its accent', ({ appCode, marked, color, ...props }) => {
  render(
    <CoreProvider config={{ appCode }}>
      <CoreHomeFeatureBanner {...props} />
    </CoreProvider>,
  );
  expect(getComputedStyle(screen.getByText(marked)).color).toBe(color);
  expect(screen.getByRole('button', { hidden: true }).textContent).not.toContain('*');
});
