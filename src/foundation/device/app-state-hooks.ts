import { getAppState } from '@corvane/platform/app-state';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { watchAppActivity } from './app-activity';

type ActivityCallbacks = { onLeave?: () => void; onReturn?: () => void };

/** Calls the newest callbacks. A screen that mounts in the background counts from there. */
function useAppActivity({ onLeave, onReturn }: ActivityCallbacks) {
  const [startState] = useState(getAppState);
  const leave = useEffectEvent(() => onLeave?.());
  const comeBack = useEffectEvent(() => onReturn?.());
  useEffect(() => watchAppActivity({ onLeave: () => leave(), onReturn: () => comeBack() }, startState), [startState]);
}

export const useAppStateFromBackground = ({ fromBackgroundCallback }: { fromBackgroundCallback?: () => void }) =>
  useAppActivity({ onReturn: fromBackgroundCallback });

export const useAppStateToBackground = ({ toBackgroundCallback }: { toBackgroundCallback?: () => void }) =>
  useAppActivity({ onLeave: toBackgroundCallback });

type DailyCallbacks = { onDayChange: () => void; onComingFromBackground: () => void };

/** Tells the first return on another calendar day, in local time, from a plain return. */
export function useAppStateUpdateDaily({ onDayChange, onComingFromBackground }: DailyCallbacks) {
  const [firstDay] = useState(today);
  const lastDay = useRef(firstDay);
  useAppActivity({
    onLeave() {
      lastDay.current = today();
    },
    onReturn() {
      if (lastDay.current === today()) return onComingFromBackground();
      lastDay.current = today();
      onDayChange();
    },
  });
}

const today = () => new Date().toDateString();
