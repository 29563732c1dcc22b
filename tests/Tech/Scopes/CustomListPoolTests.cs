using EngineWidgets;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class CustomListPoolTests : HostTestBase
{
    [Fact]
    public void CustomListPoolRefusesAListReleasedTwice()
    {
        var list = CustomListPool<int>.Get();
        CustomListPool<int>.Release(list);
        CustomListPool<int>.Release(list);
        Assert.Single(TakeErrors());
        Assert.NotSame(CustomListPool<int>.Get(), CustomListPool<int>.Get());
    }
}
