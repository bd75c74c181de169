import type { FullResult, Reporter as PlaywrightReporter, TestCase, TestResult } from '@playwright/test/reporter';
import type { Reporter, TestModule } from 'vitest/node';

const line = (passed: number, failed: number, skipped: number): string =>
  `${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`;

/** Ends a run of Vitest or of Playwright with one plain line: `N passed, N failed`. */
export default class Count implements Reporter, PlaywrightReporter {
  private readonly results = new Map<string, string>();

  onTestRunEnd(modules: readonly TestModule[]): void {
    const states = modules.flatMap(module => [...module.children.allTests()].map(test => test.result().state));
    const broken = modules.filter(module => module.state() === 'failed' && !states.includes('failed')).length;
    const count = (state: string) => states.filter(s => s === state).length;
    console.log(`\n${line(count('passed'), count('failed') + broken, count('skipped'))}`);
  }

  onTestEnd(test: TestCase, _result: TestResult): void {
    this.results.set(test.id, test.outcome());
  }
  onEnd(_result: FullResult): void {
    const count = (...outcomes: string[]) => [...this.results.values()].filter(o => outcomes.includes(o)).length;
    console.log(`\n${line(count('expected', 'flaky'), count('unexpected'), count('skipped'))}`);
  }
}
