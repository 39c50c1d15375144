/** Rejects when the answer takes too long; the late answer is dropped. */
export function withTimeLimit<Answer>(answer: Promise<Answer>, limitMs: number, message: string) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(message)), limitMs);
  });
  return Promise.race([answer, limit]).finally(() => clearTimeout(timer));
}
