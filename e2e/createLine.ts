import { connect, createServer, type AddressInfo, type Socket } from 'node:net';

type Trip = {
  page: Socket;
  service: Socket;
  /** The page waits for something: an answer, or news on a connection that stays open. */
  isWaiting: boolean;
};

/**
 * The line between a page and the service. Whatever happens to it, no event says so: for the browser the
 * network is there all the time.
 */
export async function createLine(port: number) {
  const trips = new Set<Trip>();
  let isDead = false;
  let isBroken = false;

  const server = createServer((page) => {
    if (isBroken) return void page.destroy();
    const service = connect(port, '127.0.0.1');
    const trip = { page, service, isWaiting: true };
    let isKeptOpen = false;
    trips.add(trip);
    page.on('data', (sent) => {
      trip.isWaiting = true;
      isKeptOpen ||= /^upgrade: websocket/im.test(String(sent));
      service.write(sent);
    });
    service.on('data', (answer) => {
      trip.isWaiting = isKeptOpen;
      page.write(answer);
    });
    for (const [end, other] of [
      [page, service],
      [service, page],
    ]) {
      end.setNoDelay(true);
      end.on('error', () => undefined);
      end.on('close', () => {
        // Who has lost the other without a word hears nothing of this either.
        if (trips.delete(trip)) other.destroy();
      });
      if (isDead) end.pause();
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port: ownPort } = server.address() as AddressInfo;

  const hold = (isHeld: boolean) => {
    isDead = isHeld;
    for (const { page, service } of trips) {
      for (const end of [page, service]) end[isHeld ? 'pause' : 'resume']();
    }
  };

  return {
    url: `http://127.0.0.1:${ownPort}`,

    /** Nothing comes through any more, and nothing fails: all wait. */
    die: () => hold(true),

    /** Connections end, and new ones find nobody. */
    break: () => {
      isBroken = true;
      for (const { page } of trips) page.destroy();
    },

    /** What waited comes through. */
    recover: () => {
      isBroken = false;
      hold(false);
    },

    /** The service has gone for all who waited for it, and they will never know. New connections work. */
    forgetAll: () => {
      for (const trip of trips) {
        trips.delete(trip);
        trip.service.destroy();
        if (!trip.isWaiting) trip.page.destroy();
        else trip.page.resume();
      }
    },

    close: () => {
      server.close();
      for (const { page } of trips) page.destroy();
    },
  };
}
