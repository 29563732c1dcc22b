/*
 * Checks how rich text is laid out and drawn: words, line breaks, alignment, automatic size,
 * writing direction, links, carets and font materials. A test typically builds a label with
 * CreateText, which fixes the box, the font and a size of 20, then changes a property and reads
 * the layout again. The expected breaks depend on letter widths at that size, so another default
 * font or size in CreateText would move them. Shown turns index ranges back into text, while
 * Triangles takes the drawn vertices, so that two texts can be compared by their look alone. Boxes
 * are centred on the origin: a width of 400 spans x from -200 to 200.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Text;

public sealed class RichTextLayoutTests : TextFixture
{
    [Theory]
    [InlineData("Let's play [X] !", "Let's|play|X")]
    [InlineData("Hi, there - you ... ?! <3", "Hi|there|you|?!|3")]
    [InlineData("a\nb <color=red>c</color>d", "a|b|cd")]
    [InlineData("\u201CWhy?\u201D asked the well-known cat.", "Why|asked|the|well-known|cat")]
    [InlineData(" - ", "")]
    public void RichTextWordsAreSplitAtBlanksWithoutPunctuation(string text, string words)
    {
        var label = CreateText(400, 100, text);
        Assert.Equal(words, string.Join('|', label.Words.Select(word => Shown(label, word.First, word.Last))));
    }

    [Theory]
    [InlineData(100, "one two three four", "one two |three four")]
    [InlineData(100, "one\n\ntwo\n", "one\n|\n|two\n")]
    [InlineData(66, "extraordinary", "extraor|dinary")]
    [InlineData(90, "你好，世界。再见", "你好，世|界。再见")]
    [InlineData(85, "今日は「元気」です", "今日は|「元気」|です")]
    [InlineData(60, "안녕하세요 친구", "안녕하|세요 |친구")]
    [InlineData(70, "สวัสดี\u200Bเพื่อน", "สวัสดี\u200B|เพื่อน")]
    public void TextLinesBreakWhereTheLanguageAllows(float width, string text, string lines)
    {
        var label = CreateText(width, 100, text);
        Assert.Equal(lines, string.Join('|', label.Lines.Select(line => Shown(label, line.First, line.Last))));
    }

    [Theory]
    [InlineData(160, "one two three four five", "one two three |four five")]
    [InlineData(160, "one two\none two three four five", "one two\n|one two three |four five")]
    [InlineData(160, "one two", "one two")]
    [InlineData(66, "extraordinary", "extraor|dinary")]
    public void BalancedTextLinesLeaveNoSingleWordOnTheLastLine(float width, string text, string lines)
    {
        var label = CreateText(width, 100, text);
        // Counted before balancing, because Lines is read anew afterwards. Balancing may move
        // words down, as "four" joins "five" here, but must not add a line.
        var lineCount = label.Lines.Count;
        label.BalancesLines = true;
        Assert.Equal(lines, string.Join('|', label.Lines.Select(line => Shown(label, line.First, line.Last))));
        Assert.Equal(lineCount, label.Lines.Count);
    }

    [Theory]
    [InlineData(UiAlignment.UpperLeft, -200, 50)]
    [InlineData(UiAlignment.MiddleCentre, 0, 0)]
    [InlineData(UiAlignment.LowerRight, 200, -50)]
    public void TextAlignmentPlacesTheTextInItsBox(UiAlignment alignment, float x, float y)
    {
        var label = CreateText(400, 100, "Hello ");
        label.Alignment = alignment;
        var line = label.Lines[0];
        var left = label.Characters[0].BottomLeft.X;
        // Maps x from -200..200 to 0..1, so the checked point is the left end, the middle or the
        // right end of the line. The height works likewise: y = 50 gives 1 and picks the ascender,
        // y = -50 gives 0 and picks the descender.
        var share = (x + 200) / 400;
        Assert.Equal(x, left + line.Width * share, 0.01f);
        Assert.Equal(y, float.Lerp(line.Descender, line.Ascender, (y + 50) / 100), 0.01f);
    }

    [Fact]
    public void CentredTextCentresBothHalvesOfABrokenWord()
    {
        var text = CreateText(66, 100, "extraordinary");
        text.Alignment = UiAlignment.MiddleCentre;
        Assert.Equal(2, text.Lines.Count);
        // The box is centred on x = 0, so a centred line has its left and right edges at opposite
        // values, and their sum is 0.
        Assert.All(text.Lines, line => Assert.Equal(0, text.Characters[line.First].BottomLeft.X + text.Characters[line.Last].BottomRight.X, 0.01f));
    }

    [Fact]
    public void TextAutoSizeChoosesTheLargestSizeThatBreaksNoWord()
    {
        var text = CreateText(120, 60, "extraordinary cat");
        text.MinSize = 8;
        text.MaxSize = 40;
        text.AutoSize = true;
        var size = text.FontSize;
        // Sizes are tried in steps of one half. The long word must stay whole on the first line
        // and nearly fill the 120 units of the box, which shows that no much larger size would
        // have fitted.
        Assert.Equal(0, size % 0.5f);
        Assert.InRange(size, 15, 25);
        Assert.Equal(["extraordinary ", "cat"], text.Lines.Select(line => Shown(text, line.First, line.Last)));
        Assert.InRange(text.Lines[0].Width, 110, 120);
    }

    [Fact]
    public void TextAutoSizeStopsAtItsMaximumAndStaysWhenItIsSwitchedOff()
    {
        var text = CreateText(800, 200, "cat");
        text.MaxSize = 40;
        text.AutoSize = true;
        // The box has ample room for "cat", so only MaxSize limits the result. Switching AutoSize
        // off keeps the size it found instead of going back to 20.
        Assert.Equal(40, text.FontSize);
        text.AutoSize = false;
        Assert.Equal(40, text.FontSize);
    }

    [Fact]
    public void TextLayoutStaysWhileSomeCharactersAreHidden()
    {
        var text = CreateText(100, 100, "one two <b>three</b> four");
        var characters = text.Characters.ToArray();
        var height = text.RenderedHeight;
        var all = Triangles(text);
        // Five characters, one of them a blank, leave four letters. Each takes two triangles of
        // three vertices, hence the first 24 vertices below. All five stand on the first of two
        // lines, which halves the rendered height.
        text.VisibleCharacters = 5;
        Assert.Equal(characters, text.Characters);
        Assert.Equal(height / 2, text.RenderedHeight, 0.01f);
        // The visible characters are "one t". The blank counts, but has no triangles.
        Assert.Equal(all[..24], Triangles(text));
        text.VisibleCharacters = int.MaxValue;
        Assert.Equal(all, Triangles(text));
    }

    [Fact]
    public void TextParagraphSpacingIgnoresWrappedAndEmptyLines()
    {
        var text = CreateText(100, 400, "one two three four five six\nseven\n\neight");
        var before = text.Lines.Select(static line => line.Baseline).ToList();
        // The last three lines are "seven", the empty one and "eight". More than four lines in all
        // therefore prove that the first paragraph is wrapped, without which the test would say
        // nothing about wrapped lines.
        Assert.True(before.Count > 4);
        text.ParagraphSpacing = 50;
        // At size 20 a ParagraphSpacing of 50 adds 10 units, half the font size. Baselines move
        // down, so old minus new is positive: 0 for the wrapped lines, 1 gap for "seven", 2 for
        // the empty line, and still 2 for "eight", as an empty line adds no gap of its own.
        var gap = text.FontSize / 2;
        var moves = text.Lines.Select((line, i) => MathF.Round((before[i] - line.Baseline) / gap, 2));
        Assert.Equal([.. Enumerable.Repeat(0f, before.Count - 3), 1, 2, 2], moves);
    }

    [Fact]
    public void ThaiMarksOfThePrivateUseAreaLookLikeStandardOnes()
    {
        // The two strings of this pair have three and four characters, so only the drawn triangles
        // can be compared, not the characters.
        Assert.Equal(Triangles(CreateText(200, 50, "\u0E1B\u0E48\u0E33")), Triangles(CreateText(200, 50, "\u0E1B\uF711\uF713\u0E32")));
        Assert.Equal(Triangles(CreateText(200, 50, "\u0E10\u0E38\u0E0D\u0E39")), Triangles(CreateText(200, 50, "\uF700\u0E38\uF70F\u0E39")));
    }

    [Fact]
    public void TextUsesOneFontForAllItsLetters()
    {
        // Fredoka lacks some of these letters, so the whole text is drawn in its fallback font, Nunito.
        const string Vietnamese = "Xin chào các bạn";
        // Falling back letter by letter would leave some letters in Fredoka, and the triangles
        // would differ.
        Assert.Equal(Triangles(CreateText(400, 50, Vietnamese, "Nunito")), Triangles(CreateText(400, 50, Vietnamese, "Fredoka")));
    }

    /// <summary>
    /// Asks for a face for each character of the name; the script is only the message that tells
    /// which case failed.
    /// </summary>
    [Theory]
    [InlineData("Arabic", "محمد")]
    [InlineData("Armenian", "Արամ")]
    [InlineData("Bengali", "অনন্যা")]
    [InlineData("Devanagari", "नीलम")]
    [InlineData("Georgian", "ნინო")]
    [InlineData("Hebrew", "נועה")]
    [InlineData("Tamil", "தமிழ்")]
    public void FontsHaveTheLettersOfNames(string script, string name) =>
        Assert.All(name, letter => Assert.True(FindFont("RobotoMedium").FaceFor(letter, bold: false) != null, script));

    /// <param name="text">The capitals stand for Hebrew letters.</param>
    /// <param name="seen">The characters from left to right.</param>
    [Theory]
    [InlineData("AB", "BA")]
    [InlineData("AB-C D'", "'D C-BA")]
    [InlineData("AB 12.5", "12.5 BA")]
    [InlineData("x AB 12 C, y", "x C 12 BA, y")]
    [InlineData("AB CD 3 x", "DC BA 3 x")]
    public void HebrewAndArabicRunFromRightToLeft(string text, string seen)
    {
        // Shifts a capital by its place in the alphabet, so A becomes א and B becomes ב; other
        // characters stay. One character replaces one, so an index means the same in text and in
        // label.Characters. Sorting the indices by left edge and printing the original capitals
        // then gives the readable order, in which 12.5 keeps its digits from left to right.
        var label = CreateText(400, 50, string.Concat(text.Select(static letter => char.IsAsciiLetterUpper(letter) ? (char)(letter - 'A' + 'א') : letter)));
        var order = Enumerable.Range(0, text.Length).OrderBy(i => label.Characters[i].BottomLeft.X);
        Assert.Equal(seen, string.Concat(order.Select(i => text[i])));
    }

    [Fact]
    public void TextLinkIsFoundUnderThePointer()
    {
        var text = CreateText(400, 100, "<link=a>one</link> <link=b>two</link>");
        // Tags take no index: 1 is the "n" of "one", 3 the blank between the links, and 5 the "w"
        // of "two". The blank belongs to no link and gives -1.
        Assert.Equal([0, -1, 1], new[] { 1, 3, 5 }.Select(character => text.LinkAt(CentreOf(text.Characters[character]), null)));
    }

    [Fact]
    public void WorldTextOfSizeTenIsOneUnitHigh()
    {
        var text = new SceneObject("text").Add<WorldText>();
        text.Text = "Hello";
        text.FontSize = 10;
        Assert.InRange(text.RenderedHeight, 1, 1.3f);
    }

    [Fact]
    public void WorldTextIsDrawnWithItsFontMaterial()
    {
        var text = new SceneObject("text").Add<WorldText>();
        text.Text = "Hello";
        Assert.Same(text.SharedFontMaterial, text.Get<MeshRenderer>()!.SharedMaterial);
    }

    [Fact]
    public void TextFontMaterialIsAnOwnCopyThatIsNamedAfterItsOriginal()
    {
        var text = CreateText(100, 100, "a");
        var shared = text.SharedFontMaterial;
        var own = text.FontMaterial;
        Assert.Equal(shared.Name + " (Instance)", own.Name);
        // A second read must return the same copy, and a text created later must still get the
        // shared material, not the copy.
        Assert.Same(own, text.FontMaterial);
        Assert.Same(shared, CreateText(100, 100, "b").SharedFontMaterial);
    }

    [Fact]
    public void ClonedTextTakesTheMaterialOfItsNewFont()
    {
        var copy = CreateText(100, 100, "a").SceneObject.Clone().Get<UiText>()!;
        copy.Font = FindFont("Fredoka");
        Assert.Same(copy.Font.Material, copy.SharedFontMaterial);
    }

    [Fact]
    public void RichTextRebuiltEventIsRaisedInEveryFrame()
    {
        var count = 0;
        // A named local function, so that the same handler can be removed again. The event is
        // static, and a handler left on it would go on counting during other tests.
        void CountRebuild() => count++;
        RichText.Rebuilt += CountRebuild;
        Step();
        Step();
        RichText.Rebuilt -= CountRebuild;
        Step();
        Assert.Equal(2, count);
    }

    [Fact]
    public void TextCaretsStandBetweenCharacters()
    {
        var text = CreateText(400, 100, "");
        text.ReadsTags = false;
        Assert.Equal(-200, text.CaretAt(0).X, 0.01f);
        text.Text = "<b>a";
        // With ReadsTags off, "<b>" counts as three characters. Carets run from 0 to 4, one more
        // than there are characters, and a point far to the right of the text picks the last.
        Assert.Equal(4, text.Characters.Count);
        foreach (var index in new[] { 0, 2, 4 })
            Assert.Equal(index, text.CaretNearestTo(text.CaretAt(index)));
        Assert.Equal(4, text.CaretNearestTo(new Vector2(199, 40)));

        text.Text = "אב ";
        foreach (var index in new[] { 0, 1, 2, 3 })
            Assert.Equal(index, text.CaretNearestTo(text.CaretAt(index)));
    }

    private static Vector2 CentreOf(TextCharacter character) =>
        new((character.BottomLeft.X + character.BottomRight.X) / 2, (character.Ascender + character.Descender) / 2);

    /// <summary>
    /// The last index is inclusive: 0 and 7 give the eight characters of "one two ".
    /// </summary>
    private static string Shown(RichText text, int first, int last) =>
        string.Concat(text.Characters.Skip(first).Take(last - first + 1).Select(static character => character.Character));

    /// <summary>
    /// Fills a new list at each call, so a result taken before a change can be compared with one
    /// taken after it.
    /// </summary>
    private static UiVertex[] Triangles(RichText text)
    {
        var triangles = new List<UiVertex>();
        text.Fill(triangles);
        return [.. triangles];
    }
}
