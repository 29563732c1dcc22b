/*
 * Checks the stages of CsvParser: a sheet is broken into lines, a line is split into cells, and
 * rows can then fill objects. Objects are filled either by matching column names to properties or
 * by actions that take the cells in order. Region serves as the target for both ways.
 */
using System;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class CsvParserTests : FlowTestBase
{
    /// <summary>
    /// The expected cells are joined with "|". Null means no cells at all, unlike "", which is one
    /// empty cell. A quote that is never closed runs to the end of the line, so the comma after it
    /// is text.
    /// </summary>
    [Theory]
    [InlineData("a,,b", "a||b")]
    [InlineData("a,", "a|")]
    [InlineData(" a , b ", " a | b ")]
    [InlineData("\"a, b\",c", "a, b|c")]
    [InlineData("\"say \"\"hi\"\"\",c", "say hi|c")]
    [InlineData("\"never closed, c", "never closed, c")]
    [InlineData("\"", "")]
    [InlineData("a,\"number #1\"", null)]
    [InlineData("", null)]
    public void CsvParserSplitsALineIntoCells(string line, string? cells) =>
        Assert.Equal(cells?.Split('|') ?? [], CsvParser.ParseLine(line));

    [Fact]
    public void CsvParserKeepsLineBreaksBetweenQuotes()
    {
        const string Sheet = "h,i\r\n\r\n# remark\r\n\"one\r\ntwo\",b\r\nc,d,e";
        Assert.Equal(["h,i", "", "# remark", "\"one\ntwo\",b", "c,d,e"], CsvParser.BreakCSVFileInToLines(Sheet));
        // Breaking into lines keeps the blank line, the remark and the quotes; only Parse drops
        // them, along with the header.
        Assert.Equal(["one\ntwo|b", "c|d|e"], CsvParser.Parse(Sheet).Select(static row => string.Join('|', row)));
    }

    /// <summary>
    /// The limit cuts the third cell off, but a shorter row is not padded.
    /// </summary>
    [Fact]
    public void CsvParserKeepsOnlyTheGivenNumberOfColumns() =>
        Assert.Equal([["a", "b"], ["c"]], CsvParser.Parse(["a,b,x", "c"], columns: 2));

    [Fact]
    public void CsvParserFindsNoRowsInAnEmptySheet() => Assert.Empty(CsvParser.Parse(""));

    [Fact]
    public void CsvParserExcludesTheFirstLineAsTheHeaderEvenIfItIsEmpty()
    {
        Assert.Equal(["a"], CsvParser.Parse(["key,text", "a,b"], 1, excludeHeaderLine: true).Select(static row => row[0]));
        // The blank line counts as the header here, so "key,text" stays as data.
        Assert.Equal(["key", "a"], CsvParser.Parse(["", "key,text", "a,b"], 1, excludeHeaderLine: true).Select(static row => row[0]));
    }

    [Fact]
    public void CsvParserFillsPropertiesByColumnNames()
    {
        // Column names match without regard to case and spaces, so "region name" fills RegionName.
        // The empty Size cell of North leaves the default of 7, as do the missing cells of South
        // with theirs.
        var regions = CsvParser.Parse<Region>("region name,SIZE,Share,is open,Weather\r\nNorth,,0.5,TRUE,wet\r\nSouth,3\r\n");
        Assert.Equal([("North", 7, 0.5f, true), ("South", 3, 0f, false)], regions.Select(static r => (r.RegionName, r.Size, r.Share, r.IsOpen)));
        Assert.Equal(
            ["Public property not found for column Weather, properties inc: RegionName, Size, Share, IsOpen"], TakeErrors());
    }

    [Fact]
    public void CsvParserReportsTheCellThatCannotBeConverted()
    {
        Assert.Throws<FormatException>(static () => CsvParser.Parse<Region>("IsOpen\nyes"));
        // The error names the column and the cell, and the exception still reaches the caller.
        Assert.Equal(["Failed to parse column \"Boolean IsOpen\", cell \"yes\""], TakeErrors());
    }

    [Fact]
    public void CsvParserFillsObjectsWithActions()
    {
        // The third cell "x" has no action and is ignored; row "b" has no second cell and keeps
        // its Size.
        var regions = CsvParser.Parse<Region>("a,1,x\nb", false, static (r, cell) => r.RegionName = cell, static (r, cell) => r.Size = int.Parse(cell));
        Assert.Equal([("a", 1), ("b", 7)], regions.Select(static r => (r.RegionName, r.Size)));
    }

    [Fact]
    public void CsvParserRefusesMoreActionsThanTheFirstRowHasCells()
    {
        var error = Assert.Throws<Exception>(static () => CsvParser.Parse<Region>("a", false, static (_, _) => { }, static (_, _) => { }));
        Assert.Equal("Mismatch of assign actions to row lengths", error.Message);
    }

    private sealed class Region
    {
        public string RegionName { get; set; } = "";

        /// <summary>
        /// The default is not 0, so a test can tell an untouched value from a cleared one.
        /// </summary>
        public int Size { get; set; } = 7;

        public float Share { get; set; }

        public bool IsOpen { get; set; }
    }
}
