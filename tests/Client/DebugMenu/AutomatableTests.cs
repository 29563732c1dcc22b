/*
 * Checks when an automation hook runs the actions it is given and which of several it picks. One
 * hook and a run counter serve the timing tests. Pick repeats a choice many times and collects the
 * chosen indices, which the intelligence tests then compare or average.
 */
using System.Collections.Generic;
using System.Linq;
using Client.UIs;
using Client.UIs.DebugMenu;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.DebugMenu;

public sealed class AutomatableTests : FlowTestBase
{
    private readonly Automatable _hook = new();
    private int _runs;

    [Fact]
    public void AutomatableRunsNothingWhileAutomationIsOff()
    {
        // A task that is already deleted tells the caller that nothing is pending.
        Assert.True(_hook.RequiresAction(() => _runs++).IsDeleted);
        Assert.True(_hook.RequiresAction(new AutomationAction(() => _runs++, isCorrect: true)).IsDeleted);
        Step(120);
        Assert.Equal(0, _runs);
    }

    [Fact]
    public void AutomatableRunsAnActionOnceAfterASecondOrOnDeletion()
    {
        DebugMenuController._worldAutomate = true;
        _hook.RequiresAction(() => _runs++);
        // At 60 steps a second, 59 stay just short of the second and two more pass it.
        Step(59);
        Assert.Equal(0, _runs);
        Step(2);
        Assert.Equal(1, _runs);

        // Deleting the task runs its action at once, and the steps below show that it does not run
        // again later.
        _hook.RequiresAction(() => _runs++).Delete();
        Assert.Equal(2, _runs);
        Step(120);
        Assert.Equal(2, _runs);
    }

    /// <summary>
    /// In "-++" full intelligence picks index 1 and never 2. Without intelligence, or without a
    /// correct action, all indices turn up.
    /// </summary>
    [Theory]
    [InlineData(1, "-++", "1")]
    [InlineData(0, "-++", "012")]
    [InlineData(1, "---", "012")]
    [InlineData(1, "", "")]
    public void AutomatableRunsTheFirstCorrectActionIfItIsIntelligent(float intelligence, string correctness, string expectedPicks) =>
        Assert.Equal(expectedPicks, string.Concat(Pick(50, intelligence, correctness).Distinct().Order()));

    [Fact]
    public void AutomatableWithHalfIntelligenceChoosesAtRandomInHalfTheCases() =>
        Assert.InRange(Pick(1000, 0.5f, "-+").Average(), 0.7, 0.8);

    /// <summary>Returns the indices of the actions that are chosen. A plus marks a correct action.</summary>
    private List<int> Pick(int count, float intelligence, string correctness)
    {
        // A fixed seed makes the random picks the same in each run.
        Rand.Seed(1);
        DebugMenuController._worldAutomate = true;
        DebugMenuController.AutomationParameters = new AutomationParameters { Intelligence = intelligence };
        var picks = new List<int>();
        var actions = new AutomationActions(correctness.Select((sign, index) => new AutomationAction(() => picks.Add(index), sign == '+')));
        for (var i = 0; i < count; i++)
            _hook.RequiresAction(actions).Delete();
        return picks;
    }
}
