/*
 * Checks which tags rich text takes out of the shown text, and what they leave behind in links and
 * colours. The tests compare the characters of a laid-out label, joined by Shown, with what a
 * reader should see. Anything that is no valid tag must survive as written.
 */
using System.Linq;
using GameEngine;
using Xunit;

namespace Tests.Text;

public sealed class RichTextTagTests : TextFixture
{
    [Theory]
    [InlineData("a <b>bold</b> word", "a bold word")]
    [InlineData("<color=red>a<u>b</color>c</u>", "abc")]
    [InlineData("<#FF7F00>six</color> <#FF7F00FF>eight</color>", "six eight")]
    [InlineData("<size=150%>big</size><voffset=-0.3em>low</voffset><indent=4em>in</indent>", "biglowin")]
    [InlineData("I <3 you > all", "I <3 you > all")]
    [InlineData("stray</color></b></link>", "stray")]
    [InlineData("<color=mauvish>x</color>", "<color=mauvish>x")]
    [InlineData("<size=big>x", "<size=big>x")]
    [InlineData("a<sprite index=1>b", "a\uFFFCb")]
    [InlineData("two  blanks ", "two  blanks ")]
    [InlineData("<", "<")]
    [InlineData("<>", "<>")]
    public void RichTextRemovesKnownTagsAndKeepsAllOtherText(string text, string shown) => Assert.Equal(shown, Shown(CreateText(400, 100, text)));

    [Fact]
    public void EscapedRichTextTagsAreShownAsWritten()
    {
        const string Name = "<b>Bo</b> <3";
        Assert.Equal($"Hi {Name}!", Shown(CreateText(400, 100, $"Hi {RichText.Escape(Name)}!")));
    }

    [Fact]
    public void RichTextLinksAreListedInTheOrderOfTheirTags()
    {
        // Starts and lengths count shown characters. "One" takes 0 to 2 and the line feed 3, so
        // "Two" starts at 4. The empty link has length 0 at 7, where the unclosed one also starts;
        // that one runs to the end of the text.
        var text = CreateText(400, 100, "<link=\"LeftLink0\">One</link>\n<link=two><b>Two</b></link><link=\"<u>a</u>\"></link><link = 4>open");
        Assert.Equal(
            [new TextLink("LeftLink0", "One", 0, 3), new TextLink("two", "Two", 4, 3), new TextLink("<u>a</u>", "", 7, 0), new TextLink("4", "open", 7, 4)],
            text.Links);
    }

    [Fact]
    public void NestedRichTextColourReturnsToTheOuterColour()
    {
        var text = CreateText(400, 100, "<color=#FF0000>a<color=#00FF00>b</color>c</color>d");
        // The label's alpha also applies to colours set by tags: half of FF is written as 80.
        text.Color = Color.White.WithAlpha(0.5f);
        var colors = text.Characters.Select(character => text.VertexColors[character.FirstVertex].ToHex());
        Assert.Equal(["#FF000080", "#00FF0080", "#FF000080", "#FFFFFF80"], colors);
    }

    private static string Shown(RichText text) => string.Concat(text.Characters.Select(static character => character.Character));
}
