/*
 * Checks how tables of texts are read and written, which codes belong to each language, and how
 * Thai marks are placed. CsvRow reads the tables that hold one language, while LegacyCsvRow and
 * ExternalCsvRow deal with rows that hold several. The tests are independent of one another and
 * pass their input directly, without loading assets.
 */
using System;
using System.Globalization;
using System.Linq;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Languages;

/// <summary>The tables of texts, and what is fixed about each language.</summary>
public sealed class TableTests : FlowTestBase
{
    /// <summary>
    /// Columns after the second are ignored, and quotes protect commas and line breaks. In the
    /// third table the row of b vanishes because a # anywhere drops the line, doubled quotes in an
    /// unquoted field disappear, and ",,": gives an empty key with an empty text. A heading is read
    /// like any other row.
    /// </summary>
    [Theory]
    [InlineData("Greeting,Hello,World\n", "Greeting=Hello")]
    [InlineData("a,\"one, two\",\r\nb,\"two\nlines\",\r\n", "a=one, two|b=two\nlines")]
    [InlineData("# a remark\na,said \"\"hi\"\"\nb,number #1\nc\n,,\n", "a=said hi|c=|=")]
    [InlineData("Key,Localisation\n", "Key=Localisation")]
    public void RowsAreRead(string table, string rows) =>
        Assert.Equal(rows, string.Join('|', CsvRow.Parse(table).Select(static row => $"{row.Key}={row.Localisation}")));

    /// <summary>
    /// A first row without a second column is refused, although the same row further down, like c
    /// above, counts as an empty text.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("alone\na,b\n")]
    public void TablesWithoutTextsAreRefused(string table) => Assert.ThrowsAny<Exception>(() => CsvRow.Parse(table));

    [Fact]
    public void SheetsHoldAllLanguages()
    {
        var old = new LegacyCsvRow { Key = "Common/Yes", English = "Yes", Chinese = "是", Japanese = "はい" };
        Assert.Equal("Common/Yes,\"Yes\",\"是\",\"はい\",,,," + Environment.NewLine, old.ToString());
        var rows = old.ToCsvRowCollection();
        Assert.Equal("Common/Yes", rows.Key);
        Assert.Equal(10, rows.Count);
        // Languages without a text take the English one: of the ten rows, all but Chinese and
        // Japanese say "Yes".
        Assert.Equal(8, rows.Values.Count(static row => row.Localisation == "Yes"));

        var texts = new LanguageDictionary<string>(rows.ToDictionary(static row => row.Key, static row => row.Value.Localisation!));
        var sheet = ExternalCsvRow.GetPropertiesHeader() + ExternalCsvRow.Transform("Common/Yes", texts);
        // The columns follow another order here than in the legacy row, with Chinese before
        // English. Line ends become "|" so that the comparison does not depend on the platform.
        Assert.Equal(
            "Location,Chinese,English,Japanese,Vietnamese,Russian,Spanish,Ukrainian,Korean,EnglishUs,Thai|"
                + "Common/Yes,\"是\",\"Yes\",\"はい\",\"Yes\",\"Yes\",\"Yes\",\"Yes\",\"Yes\",\"Yes\",\"Yes\"|",
            sheet.Replace(Environment.NewLine, "|"));
    }

    [Theory]
    [InlineData(Language.Chinese, "zh-CN", "zh", "CN", true)]
    [InlineData(Language.English, "en-GB", "en", "EN", true)]
    [InlineData(Language.Japanese, "ja-JP", "ja", "JP", false)]
    [InlineData(Language.Vietnamese, "vi", "vi", "VI", true)]
    [InlineData(Language.Ukrainian, "uk-UA", "uk", "UK", true)]
    [InlineData(Language.EnglishUs, "en-US", "en", "EN-US", true)]
    [InlineData(Language.Thai, "th-TH", "th", "TH", false)]
    [InlineData((Language)10, "en-GB", "en", "EN", false)]
    [InlineData((Language)(-1), "en-GB", "en", "EN", false)]
    public void LanguagesHaveCodes(Language language, string code, string shortCode, string shortName, bool hasContent)
    {
        Assert.Equal(code, language.GetLanguageCode());
        Assert.Equal(shortCode, language.GetMiniLanguageCode());
        Assert.Equal(shortName, language.GetShortName());
        Assert.Equal(hasContent, language.HasContentSystemData());
        // English and EnglishUs share the short code en, so the way back needs the full code.
        if (Enum.IsDefined(language))
            Assert.Equal(language, new CultureInfo(code).ToLanguage());
    }

    /// <summary>
    /// The same mark changes with its neighbours: U+0E48 becomes U+F70A after U+0E01, but U+F713
    /// after U+0E1B with a vowel above. U+0E33 after U+0E1B and a tone mark is split, and its ring
    /// U+F711 goes before the tone. U+0E10 and U+0E0D change themselves to make room below. A mark
    /// with no letter before it stays, and an empty text gives null.
    /// </summary>
    [Theory]
    [InlineData("", null)]
    [InlineData("Hello", "Hello")]
    [InlineData("\u0E1B\u0E34", "\u0E1B\uF701")]
    [InlineData("\u0E01\u0E48", "\u0E01\uF70A")]
    [InlineData("\u0E01\u0E48\u0E33", "\u0E01\u0E48\u0E33")]
    [InlineData("\u0E1B\u0E48\u0E33", "\u0E1B\uF711\uF713\u0E32")]
    [InlineData("\u0E1B\u0E48\u0E4D", "\u0E1B\uF711\uF713")]
    [InlineData("\u0E1B\u0E49", "\u0E1B\uF706")]
    [InlineData("\u0E1B\u0E34\u0E48", "\u0E1B\uF701\uF713")]
    [InlineData("\u0E01\u0E38\u0E48", "\u0E01\u0E38\uF70A")]
    [InlineData("\u0E0E\u0E38", "\u0E0E\uF718")]
    [InlineData("\u0E10\u0E38", "\uF700\u0E38")]
    [InlineData("\u0E10", "\u0E10")]
    [InlineData("\u0E0D\u0E39", "\uF70F\u0E39")]
    [InlineData("\u0E48\u0E01", "\u0E48\u0E01")]
    public void ThaiMarksFindTheirPlace(string text, string? placed) => Assert.Equal(placed, ThaiStringFormatter.Format(text));
}
