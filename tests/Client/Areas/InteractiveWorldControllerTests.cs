/*
 * Checks that the choice of a word goes through all unused words before it repeats one.
 */
using System;
using System.Collections.Generic;
using System.Linq;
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
        List<string> words = ["Cat", "Cow", "Dog", "Hen", "Owl", "Pig"];
        // The test never fills the list itself, so six different words come out only if ChooseWord
        // records its choices there.
        Assert.Equal(words, words.Select(_ => InteractiveWorldController.ChooseWord(words, used)).Order(StringComparer.Ordinal));
        // All six are used up now, and a seventh call must still return a word.
        Assert.Contains(InteractiveWorldController.ChooseWord(words, used), words);
    }
}
