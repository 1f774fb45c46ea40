import { createLifetime } from '@/core/kit/createLifetime';
import { mcqConnection } from './mcqConnection';

/** Once the connection is there, the service tells at once of another phone, or it does not. */
const NOTICE = 500;
/** Without a connection the player does not wait for long. */
const PATIENCE = 3000;

/**
 * The session of a player who is in the quiz on another phone, if there is one. Leaves the connection to the
 * quiz open: that session can be ended over it.
 */
export async function findOtherSession(mcqId: string): Promise<string | undefined> {
  const { after, on, end } = createLifetime();
  const found = await new Promise<string | undefined>((resolve) => {
    after(PATIENCE, () => resolve(undefined));
    on(
      mcqConnection.onEvent({ mcqId }, (news) => {
        if (news.event === 'connect') after(NOTICE, () => resolve(undefined));
        if (news.event === 'vornelle_another_session_active') resolve(news.data.activeSocketId);
      }),
    );
    // A connection from before would tell nothing new.
    mcqConnection.close({ mcqId });
    mcqConnection.open({ mcqId });
  });
  end();
  return found;
}
