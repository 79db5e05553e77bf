/** Tells now and then how far a long run of tests is. */
export default class Progress {
  done = 0;
  told = 0;

  onTestRunStart(files) {
    this.all = files.length;
  }

  onTestModuleEnd() {
    this.done += 1;
    const tenths = Math.floor((10 * this.done) / this.all);
    if (tenths === this.told) return;
    this.told = tenths;
    console.log(`       ${this.done} of ${this.all} files`);
  }
}
