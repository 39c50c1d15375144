export { CodeVerificationScene } from './code-verification-scene';
export { EmailInputScene } from './email-input-scene';
export { UnifiedEmailAuthFlow } from './unified-email-auth-flow';
export { UnifiedEmailAuthModal } from './unified-email-auth-modal';
