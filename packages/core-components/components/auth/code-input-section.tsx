import { memo, useState } from 'react';

import { OTCInput } from '../inputs/otc-input';

type CodeInputSectionProps = {
  error?: string;
  disabled?: boolean;
  onCodeChange?: (code: string) => void;
  /** Each new value above 0 clears the code and the error. */
  resetKey?: number;
};

/** Keeps the code, and shows an error until the code changes. */
export const CodeInputSection = memo(function CodeInputSection({
  error,
  disabled,
  onCodeChange,
  resetKey = 0,
}: CodeInputSectionProps) {
  const [code, setCode] = useState('');
  const [shownError, setShownError] = useState(error);
  const [given, setGiven] = useState({ error, resetKey });

  if (given.error !== error || given.resetKey !== resetKey) {
    setGiven({ error, resetKey });
    if (given.error !== error) setShownError(error);
    if (given.resetKey !== resetKey && resetKey > 0) {
      setCode('');
      setShownError(undefined);
    }
  }

  function change(newCode: string) {
    setCode(newCode);
    setShownError(undefined);
    onCodeChange?.(newCode);
  }
  return <OTCInput value={code} onChange={change} error={shownError} disabled={disabled} />;
});
CodeInputSection.displayName = 'CodeInputSection';
