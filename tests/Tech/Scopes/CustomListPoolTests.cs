/*
 * Releases a list twice and checks that the second release is reported and ignored; otherwise the
 * pool would hand the same list to two callers.
 */
using EngineWidgets;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class CustomListPoolTests : FlowTestBase
{
    [Fact]
    public void CustomListPoolRefusesAListReleasedTwice()
    {
        var list = CustomListPool<int>.Get();
        CustomListPool<int>.Release(list);
        CustomListPool<int>.Release(list);
        ClaimErrors("already released to pool");
        Assert.NotSame(CustomListPool<int>.Get(), CustomListPool<int>.Get());
    }
}
