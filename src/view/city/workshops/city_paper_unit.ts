/*
 * Writes the heading of one quality and draws a tile for each of its papers. The papers arrive
 * filtered and sorted from city_paper_sys, and their order is kept here.
 */
import { Component, type Label, type Node, register } from '../../../engine';
import { drawEach } from '../../../kit/copies';
import { city_paperlit_unit, type Paper } from './city_paperlit_unit';

interface Section {
  title: string;
  papers: readonly Paper[];
}

/** The papers of a quality. */
export class city_paper_unit extends Component {
  txtTitleName!: Label;
  /** Copied for each paper. */
  ndPaper!: Node;

  initData(_index: number, { title, papers }: Section): void {
    this.txtTitleName.string = title;
    drawEach(this.ndPaper, city_paperlit_unit, papers, (tile, paper) => tile.setPaper(paper));
  }
}

register(city_paper_unit);
