/*
 * Writes term lists and translated texts into a temporary content folder, runs the term check, and
 * compares its problems with the expected ones. The theory tries the rules for matching on one
 * sentence at a time. The other test covers the different kinds of files in which a language has
 * texts, and a malformed term list.
 */
using System.Linq;
using Tests.Support;
using WrenfoldTools.Translations;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests of the check that each language has one name for a thing.</summary>
public sealed class TermCheckTests : FlowTestBase
{
    private readonly ContentFolder _content;

    public TermCheckTests() => _content = Own(new ContentFolder());

    /// <summary>
    /// A star matches any ending: "cartel*" finds "Carteles", while "cartel" does not find
    /// "cartelera". A third column limits the term to texts whose English has that word, so "class"
    /// applies to "The class reads." and "lesson" does not. A name to avoid does not count inside
    /// the right name, as 图 in 图片, and zero-width spaces do not hide one.
    /// </summary>
    [Theory]
    [InlineData("Spanish", "letrero\tcartel*, rótulo", "Carteles y letreros", "write \"letrero\", not \"Carteles\"")]
    [InlineData("Spanish", "letrero\tcartel, rótulo", "La cartelera y el letrero")]
    [InlineData("Spanish", "grupo\tclase\tclass", "La clase lee.", "write \"grupo\", not \"clase\"")]
    [InlineData("Spanish", "grupo\tclase\tlesson", "La clase lee.")]
    [InlineData("Ukrainian", "’\t', ʼ", "«What's this?» — це м'яч", "write \"’\", not \"'\"")]
    [InlineData("Ukrainian", "’\t', ʼ", "«What's this?» — це м’яч")]
    // Chinese and Japanese have no spaces between words, and Thai has zero-width ones.
    [InlineData("Chinese", "图片\t图", "看图片。")]
    [InlineData("Chinese", "图片\t图", "看图。", "write \"图片\", not \"图\"")]
    [InlineData("Thai", "บทเรียน\tบทที่", "อ่าน\u200Bบท\u200Bที่ 1", "write \"บทเรียน\", not \"บทที่\"")]
    public void TermCheckReportsNamesToAvoid(string language, string terms, string text, params string[] reasons)
    {
        _content.Write($"texts/terms/{language}.tsv", $"# A comment\n{terms}\n");
        // The English sentence is the key of the translation and also the text that a third column
        // is compared with.
        _content.Write($"curriculum/languages/{language}.tsv", $"The class reads.\t{text}\n");
        Assert.Equal(
            reasons.Select(reason => $"content/curriculum/languages/{language}.tsv(1): The class reads.: {reason}"),
            _content.Build(new TermCheck()).Problems.Select(static problem => problem.ToString()));
    }

    [Fact]
    public void TermCheckComparesAllTextsOfALanguageWithItsTerms()
    {
        _content.Write("tables/texts.json", "{ \"texts\": [\n{ \"key\": \"Sign\", \"en\": \"The sign\" } ] }");
        // The Spanish line has the same key, Monster_7. This gives it the English text with
        // "sign", without which the term would not apply.
        _content.Write("sounds/lines/tutor.en.tsv", "Monster_7\tRead the sign.\n");
        // The second term has no English column, so it applies to the region PL, which has no
        // English text here.
        _content.Write("texts/terms/Spanish.tsv", "letrero\tcartel\tsign\nPolonia\tPoland\n");
        _content.Write("texts/Spanish.json", "{\n\"Sign\": \"El cartel\" }");
        _content.Write("sounds/lines/tutor.es.tsv", "# A comment\nMonster_7\tLee el cartel.\n");
        _content.Write("assets/Screens/SetupFlow/RegionCSVs/SpanishRegions.csv", "id,value\nPL,Poland\n");
        _content.Write("texts/terms/Russian.tsv", "only a name\n");
        // The problems are in the order of their paths, not in that of writing.
        Assert.Equal(
            [
                "content/assets/Screens/SetupFlow/RegionCSVs/SpanishRegions.csv(2): PL: write \"Polonia\", not \"Poland\"",
                "content/sounds/lines/tutor.es.tsv(2): Monster_7: write \"letrero\", not \"cartel\"",
                "content/texts/Spanish.json(2): Sign: write \"letrero\", not \"cartel\"",
                "content/texts/terms/Russian.tsv(1): only a name: a line has a name, a tab and the names to avoid, and optionally a tab and English words",
            ],
            _content.Build(new TermCheck()).Problems.Select(static problem => problem.ToString()));
    }
}
