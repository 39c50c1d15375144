// Stands in for a reader who hasn't chosen a character: packaged, and on the static host.
import { at, drawing } from '../art/kit.js';
import { mascot } from '../art/mascot.js';

export const portrait = () => drawing(240, 240, at(0, 8, 0, 1, mascot({ pose: 'bust', face: 'brave' }).kids));
