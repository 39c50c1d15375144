import type { CrashReporter, CrashReportRules } from './crash-reports-types';

type Sdk = typeof import('@sentry/react-native');
type RequestParts = { url?: string; query_string?: unknown; headers?: unknown };

export function startCrashReportClient(sdk: Sdk, projectAddress: string, rules: CrashReportRules): CrashReporter {
  const { keepsLevel, cleanTexts } = rules;
  const navigation = sdk.reactNavigationIntegration({ enableTimeToInitialDisplay: true });

  // The page's address, in a browser.
  const withCleanRequest = <Event extends { request?: RequestParts }>(event: Event) =>
    event.request ? { ...event, request: cleanTexts({ url: event.request.url }) } : event;

  sdk.init({
    dsn: projectAddress,
    integrations: [navigation],
    tracesSampleRate: 0.2,
    beforeSend: (event) =>
      keepsLevel(event.level)
        ? {
            ...withCleanRequest(event),
            ...cleanTexts({ message: event.message }),
            exception: { values: event.exception?.values?.map(cleanTexts) },
            extra: undefined, // whole replies, where one was thrown
          }
        : null,
    beforeSendTransaction: withCleanRequest,
    beforeSendSpan: (span) => ({
      ...span,
      ...cleanTexts({ description: span.description }),
      data: cleanTexts(span.data),
    }),
    // A native crash sends the breadcrumbs as they were recorded, so they are cleaned here and not on sending.
    beforeBreadcrumb: (breadcrumb) => ({
      ...breadcrumb,
      ...cleanTexts({ message: breadcrumb.message }),
      data: breadcrumb.data && cleanTexts({ ...breadcrumb.data, arguments: undefined }), // of a console line
    }),
    // The native layer's own ones would pass by that.
    enableNetworkBreadcrumbs: false,
  });

  return {
    registerNavigationContainer: (container) => navigation.registerNavigationContainer(container),
    addBreadcrumb: (breadcrumb) => sdk.addBreadcrumb(breadcrumb),
    captureException: (error, details) => sdk.captureException(error, details),
    captureMessage: (message, level) => sdk.captureMessage(message, level),
    setUser: (user) => sdk.setUser(user),
    flush: async () => void (await sdk.flush()),
    crash: () => sdk.nativeCrash(),
  };
}
