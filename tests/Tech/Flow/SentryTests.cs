/*
 * Checks that a sentry ends in the first pass in which its condition holds, or already in its
 * constructor if it holds then.
 */
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class SentryTests : FlowTestBase
{
    [Fact]
    public void SentryEndsWhenItsConditionHolds()
    {
        var holds = false;
        var sentry = new Sentry(() => holds);
        Step();
        Assert.False(sentry.IsDeleted);
        holds = true;
        Step();
        Assert.True(sentry.IsDeleted);
        Assert.True(new Sentry(() => holds).IsDeleted);
    }
}
