import { createClock } from './clock';
import { pack } from './engine';
import { createLine, type LineName } from './line';
import { createPhone, type App, type Phone } from './phone';
import { createRandom, type Random } from './random';
import { openService, type PlayedService } from './service';
import { createSockets } from './sockets';

/** What a road has to play with. */
export type Stage = {
  random: Random;
  service: PlayedService;
  pass: (ms: number) => Promise<void>;
  now: () => number;
  /** A phone with the app open. */
  takePhone: (name: string) => Promise<Phone>;
  /** One more line of the story. */
  tell: (words: string) => void;
  /** Names a truth that does not hold. */
  complain: (fault: string) => void;
  /** From now on the lines of all phones are as the play wants them; until then they are good. */
  spoilLines: () => void;
  /** From now on nothing gets lost any more: what is open comes to its end. */
  mendLines: () => Promise<void>;
};

export type Road = (stage: Stage) => Promise<void>;

export type Outcome = { faults: string[]; story: string[] };

const BEGIN = Date.parse('2027-03-01T10:00:00.000Z');
/** The app asks again after a minute at most. */
const MENDED = 120_000;

/** Everything that is read once, for as many plays as wanted. */
export async function openTheatre() {
  const clock = createClock(BEGIN);
  const sockets = createSockets(clock);
  let chance = createRandom('');
  const random = () => chance();
  const service = await openService(clock, random, sockets);
  const run = await pack<App>(
    'plays/app.ts',
    /^(@react-navigation\/routers|use-latest-callback|nanoid)/,
  );

  async function play(road: Road, line: LineName, seed: number): Promise<Outcome> {
    chance = createRandom(`${line} ${seed}`);
    // Each begins at the same time of the same day.
    clock.begin(BEGIN);
    service.complaints.length = 0;
    service.reset('everyday');
    const story: string[] = [];
    const faults: string[] = [];
    const phones: Phone[] = [];
    const tell = (words: string) => {
      const time = ((clock.now() - BEGIN) / 1000).toFixed(1);
      story.push(`${time.padStart(7)}  ${words}`);
    };
    const complain = (fault: string) => {
      faults.push(fault);
      tell(`WRONG: ${fault}`);
    };
    const notCaught = (error: unknown) =>
      complain(`not caught: ${(error instanceof Error && error.stack) || error}`);
    process.on('unhandledRejection', notCaught);

    const takePhone = async (name: string) => {
      const own = createRandom(`${name} ${line} ${seed}`);
      const say = (words: string) => tell(`${name}: ${words}`);
      const between = createLine({ clock, random: own, service, tell: say });
      const phone = createPhone({
        ...{ name, clock, random, line: between, sockets, service, run },
        tell: say,
      });
      phones.push(phone);
      await phone.open();
      return phone;
    };
    const spoilLines = () => {
      tell(`--- the lines are ${line} now`);
      phones.forEach((phone) => phone.line.become(line));
    };
    const mendLines = async () => {
      tell('--- the lines are good again');
      phones.forEach((phone) => phone.line.become('good'));
      for (const phone of phones) await phone.pass(0);
      await clock.pass(MENDED);
    };

    try {
      await road({
        ...{ random, service, takePhone, tell, complain, spoilLines, mendLines },
        async pass(ms: number) {
          await clock.pass(ms);
          for (const phone of phones) await phone.pass(0);
        },
        now: clock.now,
      });
      service.complaints.forEach((words) => complain(`the service: ${words}`));
    } catch (error) {
      notCaught(error);
    } finally {
      process.off('unhandledRejection', notCaught);
      phones.forEach((phone) => phone.isOpen() && phone.close());
      // Until the service has noticed.
      await clock.pass(60_000);
    }
    return { faults, story };
  }

  return { play, close: service.stop };
}
