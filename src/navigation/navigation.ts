/** Everything that opens, replaces or closes a page, for features to take from one place. */
export * from './page-openers';
export {
  navigateToPage,
  navigateToPageAsRoot,
  navigateToPageByName,
  navigateToGoBack,
  navigationFinishOnboarding,
  onLogout,
} from './page-navigation';
export { tabBarController, setTabBarController } from '@/foundation/controller-slots';
