/*
 * Checks the text rules for lines that teach words: where a sentence gets its end-of-bold tag and
 * picture mark, which picture key fits a word, and what the typewriter effect leaves of such a
 * text. The three are called directly with strings.
 */
using System.Linq;
using Client.Assets.Activities.Common.Content;
using Client.Dialogue;
using Client.UIs;
using Client.UIs.FormattedText;
using Tests.Support;
using Xunit;

namespace Tests.Stories;

/// <summary>Tests of the marks and pictures of the words that a dialogue line teaches.</summary>
public sealed class TargetWordTests : FlowTestBase
{
    /// <summary>A target word with an asterisk has a picture.</summary>
    [Theory]
    [InlineData("Two  blanks stay.", "", "Two  blanks stay.")]
    [InlineData("A cat?! A Cat.", "cat", "A cat?!</b> A Cat.")]
    [InlineData("Let's play !", "play*", "Let's play</b> <#00000000>  [X]</color>   !")]
    [InlineData("I like ice cream, too.", "ice cream*", "I like ice cream,</b> [X] too.")]
    [InlineData("I like ice cream.", "ice cream,ice", "I like ice</b> cream.")]
    [InlineData("The ice is cold.", "ice cream,cold", "The ice is cold.")]
    public void TargetPhraseMarksTargetWordsAfterTheirPunctuation(string sentence, string targets, string expected)
    {
        // "play*" becomes the word "play" with a picture, "cat" a word without one. Splitting an
        // empty string gives one empty entry, which is dropped here.
        var words = targets.Split(',').Where(static target => target.Length > 0)
            .Select(static target => new FormattedWordData(target.TrimEnd('*'), null, target.EndsWith('*') ? Pictures.Play : null));
        Assert.Equal(expected, TargetPhrase.FormatSentence(sentence, [.. words]));
    }

    /// <summary>
    /// The match has a direction: a singular key fits a plural word, but a plural key does not fit
    /// the singular.
    /// </summary>
    [Theory]
    [InlineData("Banana", "bananas", true)]
    [InlineData("Bananas", "banana", false)]
    [InlineData("Baby2", "Babies", true)]
    [InlineData("Ice_Cream", "ice cream", true)]
    [InlineData("IceCream", "cream", false)]
    public void TargetWordImageMatchesAWordAndItsPlural(string key, string word, bool matches) =>
        Assert.Equal(matches, TargetWordImage.doesImageMatchWord(key, word));

    /// <summary>
    /// The three characters of [X] become three spaces, while complete colour tags vanish. The tag
    /// &lt;#12&gt; is too short for a colour and stays as text.
    /// </summary>
    [Fact]
    public void TypewriterSkipsColourTagsAndPictures() =>
        Assert.Equal("a sun      <#12>", Typewriter.GetTypedText("a <#FF0000>sun</color> <#00000000> [X]</color> <#12>"));
}
