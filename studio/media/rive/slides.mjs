// node rive/slides.mjs STORY LAYERS-FOLDER OUTPUT.riv   writes the moving slide of a story. The layers are pictures of its pictures.json whose
// names begin with "layer-"; the artboard has the size of the picture area on a phone, 390 × 585.
import { writeSlide } from './slide.mjs';

const page = { size: [780, 1170], x: 195, y: 292, scale: 0.5 };
const hidden = { opacity: 0 };
const rocking = (height, frames = 120) => ({ y: [[0, 0, 'inOut'], [frames / 2, height, 'inOut'], [frames, 0]] });

const slides = {
  /** The collar, the hiding place in the river, the man who saw. */
  'genghis-khan': {
    layers: {
      river: page,
      rider: { size: [700, 700], x: 520, y: 262, scale: 0.24 },
      face: { size: [600, 700], x: 180, y: 520, scale: 0.5 },
      water: page,
      camp: page,
      boy: { size: [600, 800], x: 195, y: 640, scale: 0.52 },
    },
    scenes: [
      { frames: 70, ease: 'out', to: { boy: { y: 362 } } },
      { frames: 100, from: { camp: { opacity: 1 } }, to: { camp: hidden, boy: { ...hidden, x: 60, y: 362 }, face: { y: 398 } } },
      { frames: 110, ease: 'out', to: { camp: hidden, boy: { ...hidden, x: 60, y: 362 }, face: { y: 408 }, rider: { x: 296 } } },
    ],
    idle: { frames: 150, tracks: [['face', rocking(6, 150)], ['water', rocking(-5, 150)]] },
  },
  /** The shed by day, the pinch on the scales, the glow by night. */
  'marie-curie': {
    layers: {
      day: page,
      pierre: { size: [600, 800], x: 560, y: 352, scale: 0.48 },
      marie: { size: [600, 800], x: -160, y: 366, scale: 0.48 },
      dish: { size: [600, 400], x: 195, y: 700, scale: 0.5 },
      night: { ...page, ...hidden },
      glow: { ...page, ...hidden },
      couple: { size: [780, 1000], x: 195, y: 372, scale: 0.5, ...hidden },
    },
    scenes: [
      { frames: 80, ease: 'out', to: { pierre: { x: 286 }, marie: { x: 108 } } },
      { frames: 80, to: { pierre: { x: 300 }, marie: { x: 92 }, dish: { y: 424, scale: 0.62 } } },
      { frames: 120, to: { pierre: { x: 300 }, marie: { x: 92 }, dish: { y: 424, scale: 0.62 }, night: { opacity: 1 }, glow: { opacity: 1 },
        couple: { opacity: 1 } } },
    ],
    idle: { frames: 180, tracks: [['glow', { opacity: [[0, 1, 'inOut'], [90, 0.72, 'inOut'], [180, 1]] }]] },
  },
  /** A letter goes to a bishop, and comes back from behind the mask of a nun. */
  'sor-juana': {
    layers: {
      room: page,
      juana: { size: [600, 800], x: 100, y: 640, scale: 0.5 },
      bishop: { size: [600, 800], x: 290, y: 352, scale: 0.5 },
      filotea: { size: [600, 800], x: 290, y: 352, scale: 0.5, ...hidden },
      letter: { size: [300, 200], x: 110, y: 430, scale: 0.1, ...hidden },
    },
    scenes: [
      { frames: 110, from: { bishop: hidden }, to: { juana: { y: 366 }, letter: { opacity: 1, x: 204, y: 404, scale: 0.5, rotation: 0.2 } } },
      { frames: 100, from: { filotea: { opacity: 0, y: 330 } },
        to: { juana: { y: 366 }, bishop: hidden, filotea: { opacity: 1 }, letter: { opacity: 1, x: 172, y: 436, scale: 0.5, rotation: -0.25 } } },
    ],
    idle: { frames: 140, tracks: [['letter', { rotation: [[0, -0.04, 'inOut'], [70, 0.04, 'inOut'], [140, -0.04]], ...rocking(-10, 140) }]] },
  },
};

const [story, folder, output] = process.argv.slice(2);
writeSlide(slides[story], folder, output);
