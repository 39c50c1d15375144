import { Platform } from 'react-native';

// A browser knows no snap intervals, only places at which its scrolling comes to rest.
const onWeb = (style: object): object | undefined => (Platform.OS === 'web' ? style : undefined);

/** For the scroll view; `inset` is where an item that snaps by its start comes to rest. */
export const createSnapRow = (inset = 0) => onWeb({ scrollSnapType: 'x mandatory', scrollPaddingLeft: inset });

/** For a scroll view that moves up and down. */
export const SNAP_COLUMN = onWeb({ scrollSnapType: 'y mandatory' });

/** For each item. */
export const SNAP_START = onWeb({ scrollSnapAlign: 'start' });
export const SNAP_CENTER = onWeb({ scrollSnapAlign: 'center' });
/** For items that each fill the view: a push goes no further than to the next one, however hard it is. */
export const SNAP_PAGE = onWeb({ scrollSnapAlign: 'start', scrollSnapStop: 'always' });
