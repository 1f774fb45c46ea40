// The package types its front door only; this is where it keeps what is not sent yet.
declare module 'mixpanel-react-native/javascript/mixpanel-queue' {
  export type Queues = {
    getQueue(token: string, queue: string): readonly unknown[];
    spliceQueue(token: string, queue: string, start: number, count: number): Promise<void>;
  };
  export const MixpanelQueueManager: Queues;
}
