/** The product's own, to which some texts link. */
export const WEB_DOMAIN = process.env.EXPO_PUBLIC_WEB_DOMAIN || 'corvane.example';
