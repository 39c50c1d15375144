import { getServiceCalls } from '@corvane/platform/service-calls';

import type { PageName } from '@/foundation/page-names';

import type { PropsOf } from './navigation-types';
import { navigateToPage } from './page-navigation';

declare global {
  /** Opens a page over the one that shows. Only a build for automated tests has it. */
  var openPageInTest: (pageName: PageName, props?: object) => Promise<void>;
  /** What the app has asked of the outside services. Only the same build tells. */
  var getServiceCallsInTest: typeof getServiceCalls;
}

/** The bundler knows the kind of build, so no other one contains the functions. */
export function letTestsOpenPages() {
  if (process.env.EXPO_PUBLIC_ENV === 'testing') {
    globalThis.openPageInTest = (pageName, props) => navigateToPage({ pageName, props });
    globalThis.getServiceCallsInTest = getServiceCalls;
  }
}

/** What a test hands to a page: its data, without its callbacks. A page that needs none can do without props. */
export type TestProps<Name extends PageName> =
  Partial<DataOf<Name>> extends DataOf<Name> ? [props?: DataOf<Name>] : [props: DataOf<Name>];

type DataOf<Name extends PageName> = {
  [Key in keyof PropsOf<Name> as PropsOf<Name>[Key] extends Callback ? never : Key]: PropsOf<Name>[Key];
};

type Callback = ((...args: never[]) => unknown) | undefined;
