/*
 * Checks how SphinxDictionary parses its tab-separated lines and groups words that share a
 * pronunciation but not a spelling.
 */
using Tech.Speech;
using Tests.Support;
using Xunit;
using static Tests.Speech.SmallSpeechDictionary;

namespace Tests.Speech;

public sealed class SphinxDictionaryTests : FlowTestBase
{
    [Fact]
    public void SphinxDictionaryFindsHomonymsOfOtherSpelling()
    {
        Assert.Equal(["ate", "eight"], Words.Homonyms.Keys);
        Assert.Equal([new SpokenWord("ate", "EIGHT", "EY T")], Words.Homonyms["ate"]);
        Assert.Equal([new SpokenWord("eight", "ATE", "EY T")], Words.Homonyms["eight"]);
    }

    [Fact]
    public void SphinxDictionarySkipsLinesWithoutATab()
    {
        var words = Read("CAT\tK AE T", "", "DOG D AO G", "COW\tK AW");
        Assert.Equal(["cat", "cow"], words.Keys);
        // The empty line and the DOG line, which has spaces only, are counted together in one
        // error.
        Assert.Contains("2 lines", Assert.Single(TakeErrors()));
    }
}
