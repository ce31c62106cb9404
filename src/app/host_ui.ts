/** A host page may describe trees of nodes of its own. The start waits for them, and goes on without those that fail. */
export async function loadHostUi(): Promise<void> {
  const host = globalThis.UIConfig;
  if (!host) return;
  const [{ UiBuilder }] = await Promise.all([import('../mgrs/ui_json/ui_builder'), import('./host_parts')]);
  host.initConfig();
  const builder = new UiBuilder();
  const { ResMgr } = kivra;
  builder.setData({
    uiUrl: host.UIUrl,
    atlasDirUrl: host.AtlasDirUrl,
    atlasJsonUrl: host.AtlasJsonUrl,
    loadFunc: (address, loaded) => ResMgr.load(address, loaded),
  });
  const release = ResMgr.release.bind(ResMgr);
  ResMgr.release = addresses => {
    release(addresses);
    for (const address of [addresses].flat()) builder.releaseAtlasAtUrl(address);
  };
  await new Promise<void>(done => {
    builder.initData(
      () => {
        kivra.UiBuilder = builder;
        done();
      },
      false,
      () => {
        console.error('UIConfig: the files of the host page did not come');
        done();
      },
    );
  });
}
