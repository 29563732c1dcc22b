/*
 * Checks how a word is split into three coloured parts around the letter in focus, by reducing the
 * colour tags to a short notation.
 */
using Client.Activities.AlphabetPhonics;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class VocabTextTests : FlowTestBase
{
    /// <param name="parts">The parts, separated by "|". A "*" precedes the highlighted one.</param>
    [Theory]
    [InlineData("ant", 0, "*a|n|t")]
    [InlineData("ox", 1, "o||*x")]
    [InlineData("fox", 2, "f|o|*x")]
    [InlineData("under", 2, "un|*d|er")]
    [InlineData("a", 0, "*a||")]
    public void VocabTextSplitsAWordAroundItsHighlightedLetter(string word, int focus, string parts)
    {
        // Joining keeps empty parts visible: "ox" with focus 1 gives "o", nothing and "x".
        var tagged = string.Join('|', VocabText.Parts(word, focus));
        var marked = tagged.Replace("<color=#B4FF00>", "*").Replace("<color=#FFFFFF>", "").Replace("</color>", "");
        Assert.Equal(parts, marked);
    }
}
