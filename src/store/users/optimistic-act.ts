type OptimisticAct<Result> = {
  updateUserInterface: () => void;
  revertUserInterface: () => void;
  callEndpoint: () => Promise<Result>;
  onSuccess?: (result: Result) => void;
  onFailure?: (error: unknown) => void;
  onEnd?: () => void;
};

/** Shows a change at once, and takes it back when the server doesn't accept it. */
export function optimisticAct<Result>(act: OptimisticAct<Result>) {
  act.updateUserInterface();
  void act
    .callEndpoint()
    .then(act.onSuccess)
    .catch((error: unknown) => {
      act.onFailure?.(error);
      act.revertUserInterface();
    })
    .finally(act.onEnd);
}
