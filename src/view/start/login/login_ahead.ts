const STORY = ['login_story_sys', 'plot_sys', 'role_create'] as const;
const GAME = [
  'loading_login_sys',
  'main_scene_sys',
  'main_sceneUI_sys',
  'main_sys',
  'main_top_sys',
  'main_bottom_sys',
  'main_btn_unit',
  'entity_newPlayer',
] as const;

/** Fetches what comes after the login screen, one thing after the other: whatever the player asks for goes first. */
export function fetchAhead(): void {
  const { ResMgr, LoginMgr } = kivra;
  ResMgr.initGameConfig(async () => {
    // what fails is loaded again when it is needed
    for (const name of LoginMgr.isHaveRole ? GAME : [...STORY, ...GAME]) await ResMgr.fetchPref(name).catch(() => {});
  });
}
