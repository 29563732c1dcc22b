/*
 * Checks how tables of translated texts are read and written. CsvRow.Parse turns a table into rows
 * of key and text; LegacyCsvRow holds several languages in one row and is either written as a line
 * or turned into a sheet through ExternalCsvRow.
 */
using System;
using System.Linq;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Languages;

/// <summary>Tests of the tables that contain the translated texts.</summary>
public sealed class CsvRowTests : FlowTestBase
{
    /// <summary>
    /// In the third case the line with number #1 vanishes although its # is not at the start,
    /// doubled quotes are dropped, and a lone key gives an empty text.
    /// </summary>
    [Theory]
    [InlineData("Greeting,Hello,World\n", "Greeting=Hello")]
    [InlineData("a,\"one, two\",\r\nb,\"two\nlines\",\r\n", "a=one, two|b=two\nlines")]
    [InlineData("# a remark\na,said \"\"hi\"\"\nb,number #1\nc\n,,\n", "a=said hi|c=|=")]
    [InlineData("Key,Localisation\n", "Key=Localisation")]
    public void CsvRowParsesKeysAndTexts(string table, string rows) =>
        Assert.Equal(rows, string.Join('|', CsvRow.Parse(table).Select(static row => $"{row.Key}={row.Localisation}")));

    /// <summary>
    /// A line without a comma is refused as the first one, while the test above accepts a lone c
    /// further down.
    /// </summary>
    [Theory]
    [InlineData("", "no elements")]
    [InlineData("alone\na,b\n", "Mismatch of assign actions")]
    public void CsvRowRejectsEmptyTablesAndThoseWhoseFirstLineHasNoText(string table, string error) =>
        Assert.Contains(error, Assert.ThrowsAny<Exception>(() => CsvRow.Parse(table)).Message);

    [Fact]
    public void LegacyCsvRowIsWrittenWithAColumnForEachOfItsLanguages() =>
        Assert.Equal("Common/Yes,\"Yes\",\"是\",\"はい\",,,," + Environment.NewLine, CreateLegacyRow().ToString());

    [Fact]
    public void LegacyCsvRowConvertsToASheetOfAllLanguages()
    {
        var rows = CreateLegacyRow().ToCsvRowCollection();
        Assert.Equal("Common/Yes", rows.Key);
        var texts = new LanguageDictionary<string>(rows.ToDictionary(static row => row.Key, static row => row.Value.Localisation!));
        // The row sets three languages; the other seven show the English text in the sheet.
        var sheet = ExternalCsvRow.GetPropertiesHeader() + ExternalCsvRow.Transform("Common/Yes", texts);
        Assert.Equal(
            "Location,Chinese,English,Japanese,Vietnamese,Russian,Spanish,Ukrainian,Korean,EnglishUs,Thai|"
                + "Common/Yes,\"是\",\"Yes\",\"はい\",\"Yes\",\"Yes\",\"Yes\",\"Yes\",\"Yes\",\"Yes\",\"Yes\"|",
            sheet.Replace(Environment.NewLine, "|"));
    }

    private static LegacyCsvRow CreateLegacyRow() => new() { Key = "Common/Yes", English = "Yes", Chinese = "是", Japanese = "はい" };
}
