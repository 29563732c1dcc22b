using System.Text;
using Tech.Speech;
using Tech.Speech.Recognizers.Sphinx;
using Tests.Support;
using Xunit;

namespace Tests.Speech;

public sealed class SphinxDictionaryTests : FlowTestBase
{
    private static readonly SphinxDictionary Words = Read(
        "A\tAH", "A(2)\tEY", "ATE\tEY T", "CAT\tK AE T", "DOG\tD AO G", "EIGHT\tEY T", "IT'S\tIH T S", "READ\tR IY D", "READ(2)\tR EH D",
        "THE\tDH AH", "THE(2)\tDH IY");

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
        Assert.Contains("2 lines", Assert.Single(TakeErrors()));
    }

    private static SphinxDictionary Read(params string[] lines) => new(Encoding.UTF8.GetBytes(string.Join('\n', lines)));
}
