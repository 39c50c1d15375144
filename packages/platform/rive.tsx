import {
  Alignment,
  DataBindMode,
  Fit,
  type RiveFile,
  RiveFileFactory,
  RiveView,
  type RiveViewRef,
} from '@rive-app/react-native';
import { useEffect, useRef } from 'react';

import type { RiveFit, RiveHandle, RivePlayerProps, RiveReferencedAssets, RiveSource } from './rive-types';

export type { RiveFile };

const FITS: Record<RiveFit, Fit> = {
  fill: Fit.Fill,
  contain: Fit.Contain,
  cover: Fit.Cover,
  fitWidth: Fit.FitWidth,
  fitHeight: Fit.FitHeight,
  none: Fit.None,
  scaleDown: Fit.ScaleDown,
};

export function loadRiveFile(source: RiveSource, referencedAssets: RiveReferencedAssets = {}): Promise<RiveFile> {
  const assets = Object.fromEntries(
    Object.entries(referencedAssets).map(([name, asset]) => [
      name,
      { sourceUrl: asset.source.uri, type: 'image' as const },
    ]),
  );
  // The last argument keeps the player from fetching missing parts from its maker's servers.
  return typeof source === 'number'
    ? RiveFileFactory.fromSource(source, assets, false)
    : RiveFileFactory.fromURL(source, assets, false);
}

export const releaseRiveFile = (file: RiveFile) => file.dispose();

/** Its inputs, events and text runs exist only in builds with the switch of `rive-build-plugin.ts`. */
export function RivePlayer({
  file,
  stateMachineName,
  autoplay,
  fit = 'contain',
  dataBind = 'none',
  style,
  onHandle,
  onError,
}: RivePlayerProps<RiveFile>) {
  const view = useRef<RiveViewRef>(null);
  useEffect(() => () => onHandle(null), [onHandle]);

  function takeView(next: RiveViewRef) {
    if (next === view.current) return;
    view.current = next;
    onHandle(createHandle(next));
  }

  return (
    <RiveView
      file={file}
      stateMachineName={stateMachineName}
      autoPlay={autoplay}
      fit={FITS[fit]}
      alignment={Alignment.TopCenter}
      dataBind={dataBind === 'auto' ? DataBindMode.Auto : DataBindMode.None}
      style={style}
      hybridRef={{ f: takeView }}
      onError={onError}
    />
  );
}

const createHandle = (view: RiveViewRef): RiveHandle => ({
  onEventListener: (listener) => view.onEventListener(listener),
  removeEventListeners: () => view.removeEventListeners(),
  play: () => void view.play(),
  pause: () => void view.pause(),
  reset: () => void view.reset(),
  triggerInput: (name) => ignoreMissing(() => view.triggerInput(name)),
  setTextRunValue: (name, text) => ignoreMissing(() => view.setTextRunValue(name, text)),
});

/** The native view throws for a name that the file lacks, where a browser does nothing. */
function ignoreMissing(call: () => void) {
  try {
    call();
  } catch {
    // The animation plays on without it.
  }
}
