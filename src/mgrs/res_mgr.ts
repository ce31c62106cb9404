import { AnimResMgr } from '../core/anim';
import { engine } from '../engine';
import { miniGameDownloads, nativeBridge } from '../lib/host';
import { hostArchive } from '../lib/host_zip';
import { RegisterZipLoader, type ZipArchive } from '../lib/zip_loader';
import { expectTables, useTables } from '../tables/config';

/** The archive with all tables. */
const ALL_TABLES = /coma\.tif|config\.zip/;

/** Loads files, views and animations, and the archives that carry tables and the protocol map. */
export class res_mgr extends AnimResMgr {
  private readonly archives = new Map<string, Promise<ZipArchive>>();
  /** The archive whose tables are in use. */
  private tablesOf = '';

  /** Loads an archive of tables, once for all who ask; the small one never takes the place of the one with all tables. */
  initConfigData(callback: (error?: unknown) => void, name: string): void {
    expectTables();
    if (this.tablesOf === name || ALL_TABLES.test(this.tablesOf)) {
      callback();
      return;
    }
    this.openArchive(this.configBase + name)
      .then(
        archive => {
          if (!ALL_TABLES.test(this.tablesOf)) {
            useTables(archive);
            this.tablesOf = name;
          }
          callback();
        },
        error => {
          console.error('res_mgr initConfigData fail ', error);
          callback(error);
        },
      )
      .catch(error => engine.fail(error, `who loaded ${name}`));
  }

  /** Loads all tables. */
  initGameConfig(callback: (error?: unknown) => void): void {
    this.initConfigData(callback, globalThis.LOCAL_DEBUG ? 'config.zip' : 'coma.tif');
  }

  /** Loads the few tables that are needed before a role enters the game. */
  initLoginConfig(callback: (error?: unknown) => void): void {
    this.initConfigData(callback, globalThis.LOCAL_DEBUG ? 'config1.zip' : 'comb.tif');
  }

  /** Hands over one JSON member of an archive. */
  initJsonData<T>(callback: (content: T) => void, archive: string, member: string, fail?: () => void): void {
    this.readMember(this.openArchive(this.jsonBase + archive), member, callback, fail);
  }

  /** Hands over a start-up file that lies open on the server, or out of its archive where the host page brings that. */
  initOpenData<T>(callback: (content: T) => void, address: string, archive: string, fail?: () => void): void {
    const { ZipHelper } = globalThis;
    if (ZipHelper) {
      const member = address.slice(address.lastIndexOf('/') + 1);
      this.readMember(hostArchive(ZipHelper, this.jsonBase + archive), member, callback, fail);
      return;
    }
    this.load<T>(address, (_error, content) => {
      if (!content) {
        fail?.();
        return;
      }
      callback(content);
      this.release(address);
    });
  }

  private readMember<T>(
    archive: Promise<ZipArchive>,
    member: string,
    callback: (content: T) => void,
    fail?: () => void,
  ): void {
    archive
      .then(zip => {
        const text = zip.text(member);
        if (!text) throw new Error(`no ${member}`);
        return JSON.parse(text) as T;
      })
      .then(callback, error => {
        console.error('res_mgr initJsonData fail ', error);
        fail?.();
      })
      .catch(error => engine.fail(error, `who loaded ${member}`));
  }

  /** The archive stays with whoever reads it: its file need not be kept. */
  private openArchive(address: string): Promise<ZipArchive> {
    const open = this.archives.get(address);
    if (open) return open;
    RegisterZipLoader();
    const archive = new Promise<ZipArchive>((resolve, reject) => {
      this.load<ZipArchive>(address, (error, zip) => {
        this.archives.delete(address);
        if (!zip) {
          reject(error);
          return;
        }
        this.release(address);
        resolve(zip);
      });
    });
    this.archives.set(address, archive);
    return archive;
  }

  /** What a host page or shell puts in place of an address or a version; empty when it says nothing. */
  getRemoteServer(key: 'CONFIG_SERVER' | 'REMOTE_SERVER' | 'REMOTE_VER' | 'CONFIG_VER'): string {
    if (globalThis.LOCAL_DEBUG) return '';
    const downloads = miniGameDownloads();
    if (downloads) return downloads[key] ?? '';
    return nativeBridge() ? String(kivra.SdkMgr.callNativeMethod('getRemoteServer', key) ?? '') : '';
  }

  getRemoteVer(): string {
    return `client: ${this.getRemoteServer('REMOTE_VER')}\nconfig: ${this.getRemoteServer('CONFIG_VER')}`;
  }

  private get configBase(): string {
    const server = this.getRemoteServer('CONFIG_SERVER');
    return server ? `${server}/` : COM_SERVER || RES_SERVER;
  }

  /** The folder above the web build's own. It is looked for in the path: a host may be called "web" too. */
  private get jsonBase(): string {
    const server = this.getRemoteServer('REMOTE_SERVER');
    if (server) return `${server}/`;
    const path = /(?<=^\w+:\/\/[^/]*)\/.*$|^\/.*$/.exec(WEB_SERVER)?.[0] ?? '';
    const cut = path.indexOf('/web');
    return cut < 0 ? WEB_SERVER : WEB_SERVER.slice(0, WEB_SERVER.length - path.length + cut + 1);
  }
}
