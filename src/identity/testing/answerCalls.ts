type Answers = Record<string, object | undefined>;
type Call = { name: string; body: Record<string, unknown> };

/**
 * Stands in for the quiz service: an answer by the end of its path. Without one there is no network.
 * Both the answers and the list of calls may be changed meanwhile.
 */
export function answerCalls(answers: Answers): Call[] {
  const calls: Call[] = [];
  globalThis.fetch = (async (url: string, { body }: { body?: string }) => {
    const [path] = url.split('?');
    const name = Object.keys(answers).find((end) => path.endsWith(end));
    calls.push({ name: name ?? path, body: JSON.parse(body ?? '{}') });
    if (!name || !answers[name]) throw new Error('offline');
    return { status: 200, text: async () => JSON.stringify({ code: 200, ...answers[name] }) };
  }) as unknown as typeof fetch;
  return calls;
}
