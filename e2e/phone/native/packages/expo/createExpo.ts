import { nothing } from '../../host';
import { watch, type Members } from '../../modules';

type Listener = (...values: unknown[]) => void;

export class EventEmitter {
  private listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const heard = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, heard.add(listener));
    if (heard.size === 1) this.startObserving();
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...values: unknown[]) {
    [...(this.listeners.get(event) ?? [])].forEach((listener) => listener(...values));
  }
  /** For modules that only have something to tell when somebody listens. */
  startObserving(): void {}
}

let objects = 0;

/** An object with one half in the app and the other on the phone. */
export class SharedObject extends EventEmitter {
  release = nothing;
  /** By which views know it. */
  __expo_shared_object_id__ = (objects += 1);

  constructor() {
    super();
    return watch(new.target.name, this);
  }
}

/** What Expo's own packages find in the engine. */
export const createExpo = (modules: Members) => ({
  EventEmitter,
  NativeModule: EventEmitter,
  SharedObject,
  SharedRef: SharedObject,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  modules,
});
