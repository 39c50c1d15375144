import { rubik } from './lettering.js';
import { closing, curtain, panel, PHONE, pop, rays, title } from './parts.js';
import { animation, el, ellipse, fill, framed, image, path, rectangle, stroke, text, writeRiv } from './write-riv.js';

const FRAMES = 240; // the page goes on four seconds after the first event
const SLOPE = -0.16;

/** Two readers meet over a topic. The host gives the three pictures, the topic's name and the opponent's. */
export function versusScreen() {
  const font = rubik();
  const [opponent, player, topic] = [['img_opponent', 4395354], ['img_player', 4395353], ['img_topic', 4383879]].map(([name, id]) => image(name, 900, 900, undefined, id));
  const label = (run, value, x, y, width, size, color = '#fffcf0') => {
    const words = text(run, value, { font, size, color, x: -width / 2, y: -size * 0.62, width, height: size * 1.3, sizing: 2, overflow: 3, align: 2 });
    return el('Node', { x, y }, [words]);
  };

  const half = (y, color, light) => el('Node', { x: 195, y, rotation: SLOPE }, [el('Shape', {}, [rectangle(720, 560), fill(color)]), ...light]);
  const [above, below] = [half(148, '#d04131', []), half(708, '#237cae', [])];
  const [lightAbove, lightBelow] = [rays(262, 226, 12, 520, '#f2685599'), rays(126, 668, 12, 520, '#319cd999')];
  const clipTo = (y, thing) => { // light stays within its half
    const edge = el('Shape', { x: 195, y, rotation: SLOPE }, [rectangle(720, 560)]);
    return el('Node', {}, [edge, el('Node', {}, [el('ClippingShape', { sourceId: edge }), thing])]);
  };
  const theirs = framed(opponent, 400, 400, { x: 600, y: 236 });
  const ours = framed(player, 400, 400, { x: -210, y: 672 });
  const seam = el('Shape', { x: 195, y: 428, rotation: SLOPE, scaleX: 0 }, [rectangle(720, 16), fill('#fffcf0')]);
  const plate = (words, x, y, width) => el('Node', { x, y }, [el('Shape', { rotation: -0.04 }, [rectangle(width, 46, 12), fill('#171340')]), words]);
  const theirName = plate(label('opponenttext', 'OPPONENT', 0, 0, 236, 26), 138, 92, 262);
  // Not lower: a short screen shows only the upper four fifths.
  const ourName = plate(label('playertext', 'YOU', 0, 0, 100, 26), 310, 640, 120);

  const versus = title('VS', { x: 195, y: 330, width: 138, height: 92, ink: '#171340', weight: 24, edge: 7, drop: 6 });
  const round = el('Shape', { x: -104, y: 0 }, [ellipse(74)]);
  const ribbon = el('Node', { x: 195, y: 474, scaleX: 0 }, [
    el('Shape', {}, [path('M-150 -14L-178 -14L-164 6L-178 26L-140 26ZM150 -14L178 -14L164 6L178 26L140 26Z'), fill('#dc6803')]),
    el('Shape', {}, [rectangle(308, 44, 8), fill('#fdb022')]),
    el('Shape', { x: -104 }, [ellipse(84), fill('#fffcf0')]), round,
    el('Node', {}, [el('ClippingShape', { sourceId: round }), framed(topic, 76, 76, { x: -104 })]),
    label('ribbontext', 'Topic', 42, 0, 208, 20, '#21324c'),
  ]);
  const spark = el('Shape', { x: 195, y: 376, scaleX: 0, scaleY: 0 }, [ellipse(300), stroke('#fffcf0', 10)]);
  const flash = panel(0, 0, PHONE.width, PHONE.height, '#fffcf0');
  flash.props.opacity = 0;
  const panels = curtain();
  const began = el('Event', { name: 'entry_animation' });

  const play = animation('versus', { frames: FRAMES }, [
    [above, { x: [[0, -560, 'out'], [18, 195]] }], [below, { x: [[0, 950, 'out'], [18, 195]] }],
    ...[lightAbove, lightBelow].map((light, i) => [light, { opacity: [[14, 0], [26, 1]], rotation: [[0, 0], [FRAMES, i ? -0.7 : 0.7]] }]),
    [theirs, { x: [[18, 600, [0.2, 1.15, 0.4, 1]], [42, 262], [FRAMES, 250]] }], [ours, { x: [[26, -210, [0.2, 1.15, 0.4, 1]], [50, 126], [FRAMES, 138]] }],
    [seam, { scaleX: [[40, 0, 'out'], [54, 1]] }],
    pop(theirName, 48), pop(ourName, 56),
    [versus, { scaleX: [[62, 0], [63, 3, 'in'], [74, 0.9, 'out'], [80, 1.08, 'inOut'], [88, 1]], scaleY: [[62, 0], [63, 3, 'in'], [74, 0.9, 'out'], [80, 1.08, 'inOut'], [88, 1]], opacity: [[62, 0], [70, 1]], rotation: [[62, -0.3], [74, -0.06]] }],
    [flash, { opacity: [[0, 0], [73, 0], [74, 0.7, 'out'], [90, 0]] }],
    [spark, { scaleX: [[73, 0], [74, 0.3, 'out'], [98, 1.6]], scaleY: [[73, 0], [74, 0.3, 'out'], [98, 1.6]], opacity: [[74, 0.9], [98, 0]] }],
    [ribbon, { scaleX: [[0, 0], [92, 0, 'overshoot'], [110, 1]] }],
    ...closing(panels, 220, 240),
  ]);

  return writeRiv({
    assets: [font, opponent, player, topic],
    artboards: [{
      name: 'Versus', model: '', ...PHONE, events: [began], animations: [play],
      children: [panel(0, 0, PHONE.width, PHONE.height, '#171340'), above, clipTo(148, lightAbove), theirs, below, clipTo(708, lightBelow), ours, seam, theirName, ourName, spark, ribbon, versus, flash, ...panels],
      machines: [{ name: 'State Machine 1', layers: [{ entry: 'versus', states: { versus: { play, fire: [began] } } }] }],
    }],
  });
}
