import axios from 'axios';

import { remoteControl } from '../service/remote';
import { type RunningService, startService } from '../service/server';

/** For tests of the service's rooms: a service for each test, and plain HTTP to its API. */
export function withRooms() {
  let service: RunningService;
  beforeEach(async () => {
    service = await startService({ port: 0 });
  });
  afterEach(() => service.stop());

  const client = (path: string, token?: string) =>
    axios.create({
      baseURL: service.origin + path,
      headers: { Authorization: token },
      proxy: false,
      validateStatus: null,
    });
  const remote = () => remoteControl(service.origin);

  return {
    remote,
    local: () => client('/_local'),
    api: (token?: string) => client('/api', token),
    /** The API as that leader, with the fields laid over the record first. */
    as: async (phone: string, fields?: object) =>
      client('/api', await remote().setLeader(phone, fields)),
  };
}
