// Run-time flags in the state of a fresh start, before anybody signed in.
Object.assign(globalThis, {
  RoleId: null,
  Account: null,
  ServerId: null,
  FirstLogin: true,
  Loading: false,
  reconnect: false,
  ActProtoDatas: [],
  reqProtoIds: {},
});

export {};
