import { createNamedContext } from '../storage/named-contexts';
import { useSelectObject } from '../storage/use-select-object';

type InternalRemoteConfigObject = {
  /** Country codes in which install attribution runs. */
  appsflyer: { ios_countries: string[]; android_countries: string[] };
  enable_fb_limited_login_ios: boolean;
};

const remoteConfigObject = createNamedContext<InternalRemoteConfigObject>({
  name: 'internal-remote-config-object',
  emptyObject: { appsflyer: { ios_countries: [], android_countries: [] }, enable_fb_limited_login_ios: true },
  blacklist: [],
});

/** Nothing fills it in this version. */
export const INTERNAL_REMOTE_CONFIG_OBJECT_CONTROLLER = {
  getObject: () => remoteConfigObject.context.value,
  changeObject: remoteConfigObject.changeObject,
  addListener: remoteConfigObject.addListener,
  removeListener: remoteConfigObject.removeListener,
};

export const useSelectInternalRemoteConfigObject = <Selected>(
  selector: (object: InternalRemoteConfigObject) => Selected,
) => useSelectObject({ ...remoteConfigObject, selector });
