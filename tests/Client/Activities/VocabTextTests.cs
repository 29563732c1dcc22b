using Client.Activities.AlphabetPhonics;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class VocabTextTests : FlowTestBase
{
    [Theory]
    [InlineData("ant", 0, "*a|n|t")]
    [InlineData("ox", 1, "o||*x")]
    [InlineData("fox", 2, "f|o|*x")]
    [InlineData("under", 2, "un|*d|er")]
    [InlineData("a", 0, "*a||")]
    public void VocabTextSplitsAWordAroundItsHighlightedLetter(string word, int focus, string parts) => Assert.Equal(
        parts, string.Join('|', VocabText.Parts(word, focus)).Replace("<color=#B4FF00>", "*").Replace("<color=#FFFFFF>", "").Replace("</color>", ""));
}
