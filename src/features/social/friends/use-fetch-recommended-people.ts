import type { UserSummary } from '@/store/users/user-normalisers';

type Lookup = { onRequestSuccess: (users: UserSummary[]) => void };

const findNobody = ({ onRequestSuccess }: Lookup) => onRequestSuccess([]);

const LOOKUPS: {
  isLoading: boolean;
  fetchSuggestedUsersByGoals: (question: Lookup & { topicIds: number[] }) => void;
  fetchSuggestedUsersByHashtags: (question: Lookup & { hashtags: string[] }) => void;
} = { isLoading: false, fetchSuggestedUsersByGoals: findNobody, fetchSuggestedUsersByHashtags: findNobody };

/** The server suggests nobody yet, so both lookups find no one. */
export const useFetchRecommendedPeople = () => LOOKUPS;
