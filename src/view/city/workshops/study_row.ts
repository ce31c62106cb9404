/*
 * Shows a master's progress and sends the requests to study or to end a study for gold. `show`
 * reads the state and the tables and picks one of three looks: highest level reached, free to
 * study, or studying with a countdown. It also keeps the building and the type of the running
 * study, which the click handlers use later, so it has to run before a click can mean anything. No
 * answer of the server is listened for here; whoever owns the row calls `show` again when the
 * state changes.
 */
import { CURRENCY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { hasAll } from '../../../helpers/things/prices';
import { isTimeStampEffective } from '../../../helpers/time';
import type { countdown } from '../../../kit/controls/countdown';
import type { progress_bar } from '../../../kit/progress_bar';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { requestsOf, stateOf, workshopOf } from './workshops';

const TEXT = { experience: 1002174, highest: 1001439, short: 1001001, noGold: 1001074, sure: 1001151 };
/**
 * Types of a study. They are both keys of the studies table and the `type` that the request
 * carries.
 */
const [ONE, TEN] = [1, 2];

/** How far the master of a workshop has come, and how he learns more. */
export class study_row extends BaseComponent {
  txtName!: Label;
  txtExpDes!: Label;
  txtExp!: Label;
  txtMax!: Label;
  ndExp!: Node;
  bar!: progress_bar;
  ndStudy!: Node;
  /** For one study, for ten, and for an end at once. */
  ndButtons!: Node[];
  prices!: price_tag[];
  ndStudyNow!: Node;
  txtStudyDes!: Label;
  left!: countdown;
  private buildId = 0;
  /**
   * Type of the study that was running at the last `show` that found one; `endStudy` takes its
   * price from it.
   */
  private studyType = 0;

  override onLoad(): void {
    const [one, ten, hurry] = this.ndButtons;
    one.on('click', () => this.study(ONE), this);
    ten.on('click', () => this.study(TEN), this);
    hurry.on('click', () => this.endStudy(), this);
  }

  show(buildId: number): void {
    // Has to come before the calls of `rowOf`, which look up the table by this field.
    this.buildId = buildId;
    const { tables, text } = workshopOf(buildId);
    const { level, exp, study } = stateOf(buildId);
    const masters = Object.values(Config(tables.masters) ?? {});
    // A level without a row gets 1 for `highexp`, so the division for the bar never meets a
    // missing number. With 10 of 40 the text ends in 10/40 and the bar stands at 0.25.
    const { name = '', highexp = 1 } = masters.find(row => row.level === level) ?? {};
    // The highest level is the one with no successor in the table: with rows 1 to 9, level 9 is
    // highest and level 8 is not. An empty table counts as highest too, which hides both the
    // choices and the running study.
    const isHighest = !masters.some(row => row.level === level + 1);
    this.txtName.string = name;
    this.txtMax.string = isHighest ? i18n(TEXT.highest) : '';
    this.ndExp.active = !isHighest;
    this.txtExpDes.string = i18n(text.experience);
    this.txtExp.string = `${i18n(TEXT.experience)}${exp}/${highexp}`;
    this.bar.setProgress(exp / highexp);
    const [one, ten, hurry] = this.prices;
    one.setPrice({ id: CURRENCY.coin, count: this.rowOf(ONE).cost });
    ten.setPrice({ id: CURRENCY.coin, count: this.rowOf(TEN).cost });
    // The first study in the list is the one shown; an empty list leaves `running` undefined.
    const [running] = study;
    const isStudying = !isHighest && !!running && isTimeStampEffective(running.expired);
    this.ndStudyNow.active = isStudying;
    this.ndStudy.active = !isHighest && !isStudying;
    if (!isStudying) return;
    this.studyType = running.type;
    this.txtStudyDes.string = i18n(text.studying);
    hurry.setPrice({ id: CURRENCY.gold, count: this.rowOf(running.type).quickcost });
    // When the time is up the row is judged anew from the state, with the building of the latest
    // `show`.
    this.left.countTo(running.expired, () => this.show(this.buildId));
  }

  /**
   * A type without a row costs 0 in both currencies.
   */
  private rowOf(type: number) {
    const { cost = 0, quickcost = 0 } = Config(workshopOf(this.buildId).tables.studies)?.[type] ?? {};
    return { cost, quickcost };
  }

  private study(type: number): void {
    if (!hasAll({ id: CURRENCY.coin, count: this.rowOf(type).cost })) tell(TEXT.short, lang.TongQian);
    else kivra.Net.request(requestsOf(this.buildId).study, { type });
  }

  private endStudy(): void {
    // Copied before the question opens, because `show` may change the field while the dialog
    // stands. The request then names the study whose price was asked about.
    const type = this.studyType;
    const { quickcost } = this.rowOf(type);
    if (!hasAll({ id: CURRENCY.gold, count: quickcost })) tell(TEXT.noGold);
    else {
      kivra.ViewMgr.showAlert({
        describe: i18n(TEXT.sure, quickcost),
        sureCallback: () => kivra.Net.request(requestsOf(this.buildId).endStudy, { type }),
      });
    }
  }
}

register(study_row);
