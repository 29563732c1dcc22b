using System.Collections.Generic;
using Client.InteractiveWorld;
using Tests.Support;
using Xunit;

namespace Tests.Areas;

public sealed class InteractiveWorldControllerTests : FlowTestBase
{
    [Fact]
    public void InteractiveWorldControllerRepeatsWordsOnlyWithoutAlternative()
    {
        var used = new List<string>();
        string Choose(params string[] words) => InteractiveWorldController.ChooseWord([.. words], used);
        Assert.Equal(["Cat", "Dog", "Cat"], [Choose("Cat"), Choose("Cat", "Dog"), Choose("Cat")]);
    }
}
