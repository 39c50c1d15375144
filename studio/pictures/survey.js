// The mascot asks for an opinion: beside the two questions of the survey.
import { at, drawing } from '../art/kit.js';
import { mascot } from '../art/mascot.js';

export const survey = {
  'assets/mascot/mascot-phone.webp': [drawing(190, 274, at(-38, 34, 0, 1, mascot({ pose: 'phone', size: 122 }).kids)), { width: 270, quality: 85 }],
  'assets/mascot/mascot-think.webp': [drawing(240, 240, mascot({ pose: 'thinking', size: 100 }).kids), { width: 300, quality: 85 }],
};
