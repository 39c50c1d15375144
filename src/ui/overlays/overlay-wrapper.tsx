import { StyleSheet, View } from 'react-native';

import { AboveModalPages } from '@corvane/core-components/components/sheets/above-modal-pages';
import { useOverlaysContext } from './overlays-context';
import { SnackbarOverlay } from './snackbars/snackbar-overlay';
import { ToastOverlay } from './toasts/toast-overlay';

/** Draws the current snackbar and toast above every page. Touches go through to the page beneath. */
export function OverlayWrapper() {
  const { snackbar, toast, setSnackbar, setToast } = useOverlaysContext();
  if (!snackbar && !toast) return null;
  return (
    <AboveModalPages>
      <View style={styles.layer}>
        {snackbar && <SnackbarOverlay snackbar={snackbar} setSnackbar={setSnackbar} />}
        {toast && <ToastOverlay toast={toast} setToast={setToast} />}
      </View>
    </AboveModalPages>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    zIndex: 1026,
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    pointerEvents: 'none', // in a browser, a "box-none" further in would take touches all the same
  },
});
