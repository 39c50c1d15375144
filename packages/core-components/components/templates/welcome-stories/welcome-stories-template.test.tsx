import { fireEvent, render, screen } from '@testing-library/react';

import { WelcomeStoriesTemplate } from './welcome-stories-template';

const slides = ['Caravans', 'Traders', 'Wits'].map((title) => ({ title, subtitle: 'Of the desert', image: 0 }));

test('the arrow keys turn the slides, and a screen reader speaks the one that shows', () => {
  render(<WelcomeStoriesTemplate slides={slides} />);
  const slider = screen.getByRole('slider', { name: 'Slide' });
  const pressed = ['ArrowLeft', 'ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowLeft'];
  const shown = pressed.map((key) => {
    fireEvent.keyDown(slider, { key });
    return slider.getAttribute('aria-valuenow');
  });
  expect(shown).toEqual(['1', '2', '3', '3', '2']);
  expect(slider.getAttribute('aria-valuetext')).toBe('Traders. Of the desert');
});
