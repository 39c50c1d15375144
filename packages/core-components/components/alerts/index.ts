export { ConfirmationModal } from './confirmation-modal';
export { ALERT_OVERLAY_IMAGE_SIZE, CoreAlertOverlay } from './core-alert-overlay';
export { CoreModalAlert } from './core-modal-alert';
