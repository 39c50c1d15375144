import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/profile/profile-selectors';

import { SignInGate } from '../sign-in/sign-in-gate';
import { UserPageContainer } from '../social/user-page';

type ProfileSceneProps = { isTabFocused: boolean };

/** The reader's own page. Somebody without an account can sign in here. */
export const ProfileScene = ({ isTabFocused }: ProfileSceneProps) => (
  <SignInGate isTabFocused={isTabFocused}>
    <OwnProfile isTabFocused={isTabFocused} />
  </SignInGate>
);

function OwnProfile({ isTabFocused }: ProfileSceneProps) {
  const { id, username } = useAppSelector(selectCurrentUser);
  return <UserPageContainer key={id} {...{ username, isTabFocused }} userId={id} fetchUserBy="id" onRoot />;
}
