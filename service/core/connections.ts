import type { Server } from 'node:http';
import type { Socket } from 'node:net';

/**
 * Every open connection of a server, with those that became sockets or streams. A browser keeps its
 * own open for as long as a page is, and a server that closes waits for all of them.
 */
export const watchConnections = (server: Server) => {
  const open = new Set<Socket>();
  server.on('connection', (connection: Socket) => {
    open.add(connection);
    connection.once('close', () => open.delete(connection));
  });
  return {
    /** Lets nobody in any more, and hangs up on everybody. */
    end: () => {
      server.close();
      for (const connection of open) connection.destroy();
    },
  };
};
