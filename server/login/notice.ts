/*
 * Answers what is asked around signing in with plain JSON, much of it taken from the JSON files
 * imported here. Signing in is the step with an effect: it goes through the realm's accounts and,
 * once that gives an id, grants a pass. The pass leaves as `accid` and is meant to come back as
 * `account` in `Auth.Login`, which looks up its owner before it grants a token.
 */
import { ADULT } from '../../content/schema/login';
import { visible } from '../../content/schema/names';
import { isTextBlocked } from '../world/stopwords';
import agreement from './agreement.json';
import type { Module } from './api';
import notices from './notices.json';
import texts from './texts.json';

const NOTCHED_PHONE = /^iPhone (X|1[1-9])/;

export const Notice = {
  getNoticeList: () => ({ data: notices.map(({ id, type, title }) => ({ id, type, title })) }),

  /** Without an id the first notice. */
  GetNotice({ realm, query: { id } }) {
    // The query holds text: an id that is no number becomes NaN, equals no entry and gets the
    // empty reply.
    const notice = id ? notices.find(entry => entry.id === Number(id)) : notices[0];
    return notice ? { notice: notice.lines.join('<br/>').replace('{server}', realm.servers.newest) } : {};
  },

  getgameqq: () => ({ data: texts.contact }),
  getWelcomeSpeech: () => ({ result: true, data: { welcomespeech: texts.welcome } }),
  getPlateNumber: () => ({ result: true, data: { platenumber: texts.licence } }),

  /** This world asks nobody for an identity card, so nobody is held to a minor's limits. */
  async getValidationInfo({ realm, query: { account = '', password = '' }, address, isTrusted }) {
    // The default only gives `texts` a key; with an id it goes unused.
    const { id, fault = 'wrongPassword' } = await realm.accounts.signIn(account, password, address, isTrusted);
    if (!id) return { result: false, msg: texts[fault] };
    return { result: true, msg: '', data: { old: ADULT, accid: realm.passes.grant(id).token } };
  },

  checkPhone: ({ query: { phone_model = '' } }) => ({ result: NOTCHED_PHONE.test(phone_model) }),

  checkBlockWord({ query: { word = '' } }) {
    return isTextBlocked(visible(word)) ? { result: false, msg: texts.blockedWord } : { result: true, msg: '' };
  },

  getbejoqnNotice() {
    const notice = Object.fromEntries(
      Object.entries(agreement).map(([key, { lines, ...entry }]) => [key, { ...entry, content: lines.join('\n') }]),
    );
    return { result: true, cmopen: true, notice };
  },
} satisfies Module;
