/**
 * For what is asked again because a silent line may only be slow: of all requests for the same thing, the first
 * answer counts, however late.
 */
export function firstAnswer<Reply>(isAnswer: (reply: Reply) => boolean) {
  let end = (_answer: Reply) => {};
  const answer = new Promise<Reply>((resolve) => (end = resolve));
  return {
    /** Resolves when one has come. */
    answer,

    /** Takes one more request. Resolves with the first answer to any of them, or with this one's failure. */
    to(request: Promise<Reply>): Promise<Reply> {
      void request.then(
        (reply) => isAnswer(reply) && end(reply),
        () => undefined,
      );
      return Promise.race([answer, request]);
    },
  };
}
