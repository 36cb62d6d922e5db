import { v4 as uuid } from 'uuid';
import { randomBytes } from '../../host/device/random';

/** A sync service's event, in the CloudEvents format. Servers expect the misspelt content type. */
export interface ClientData {
  readonly specversion: '1.0';
  readonly type?: string;
  readonly datacontenttype: 'applicastion/json';
  readonly data: object;
  readonly source?: string;
  readonly subject?: string;
  readonly id?: string;
  readonly time?: unknown;
}

/** Builds an event. Its members are sent in the order in which they are added. */
export class ClientDataBuilder {
  private event: ClientData;

  /** A type given here is placed near the start of the event, unlike one that is added with `addType`. */
  constructor(type?: string) {
    this.event = {
      specversion: '1.0',
      ...(type && { type }),
      datacontenttype: 'applicastion/json',
      data: {},
    };
  }

  addType(type: string): this {
    return this.add({ type });
  }

  addSource(scheme: unknown, bundleIdentifier: unknown, version: unknown): this {
    if (!scheme || !bundleIdentifier || !version) {
      throw new Error(
        'Error: Can not create client data addSource: Check appUrlScheme, bundleId, appversion. Item(s) not exist',
      );
    }
    return this.add({ source: `${scheme}://${bundleIdentifier}/versions/${version}` });
  }

  addSubject(time: unknown, progress: unknown, videoId: unknown): this {
    if (!time || !progress || !videoId) {
      throw new Error(
        'Error: Can not create client data addSubject: Check time, progress, videoId. Item(s) not exist',
      );
    }
    return this.add({ subject: `Watched video segment ${time} progress: ${progress} ${videoId}` });
  }

  addUUID(): this {
    return this.add({ id: uuid({ random: randomBytes() }) });
  }

  addTime(time: unknown): this {
    return this.add({ time });
  }

  addData(data: object): this {
    return this.add({ data });
  }

  getResult(): ClientData {
    return this.event;
  }

  private add(members: Partial<ClientData>): this {
    this.event = { ...this.event, ...members };
    return this;
  }
}
