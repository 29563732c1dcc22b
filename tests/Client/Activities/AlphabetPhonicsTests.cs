/*
 * Plays the alphabet activity and reads the words and figures it shows. One test picks a letter
 * and pages through its words by hand; the other starts with a letter's data and waits until a
 * given word and its figure appear.
 */
using System.Text.RegularExpressions;
using Client.Activities;
using Client.Activities.AlphabetPhonics;
using Client.Learning;
using GameEngine;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;

namespace Tests.Activities;

public sealed class AlphabetPhonicsTests : PlayedActivity
{
    [Fact]
    public void AlphabetPhonicsPresentsTheWordsOfTheChosenLetter()
    {
        Play<AlphabetPhonicsActivity>(EngineActivityType.AlphabetPhonics, PhonicsLevelActivityData.DefaultPhonicsLevel);
        TapText("Xx");
        Shot("letters-choice");
        Tap("Modal/Button");
        ShotAfter("letter", seconds: 1.2f);
        // The letter itself comes first, with nothing before it to go back to.
        Assert.False(Find("PrevButton").Get<UiButton>()!.Interactable);
        Tap("NextButton");
        ShotAfter("letter-word", seconds: 2.6f);
        var first = WordShown();
        // The coloured x must be the last letter of the word, as it would be in fox.
        Assert.EndsWith("<color=#B4FF00>x</color>", first);

        Tap("NextButton");
        Wait(0.5f);
        Assert.NotEqual(first, WordShown());
        Assert.EndsWith("<color=#B4FF00>x</color>", WordShown());
        Tap("PrevButton");
        Wait(0.5f);
        Assert.Equal(first, WordShown());
        UntilOver(seconds: 30);

        static string WordShown() => Assert.Single(All("VocabText/Full")).Get<WorldText>()!.Text;
    }

    [Theory]
    [InlineData(WrenfoldPhonicsLevel.K, "king", "HatKing")]
    [InlineData(WrenfoldPhonicsLevel.Q, "queen", "HatQueen")]
    [InlineData(WrenfoldPhonicsLevel.E, "elf", "HatElf")]
    [InlineData(WrenfoldPhonicsLevel.A, "alligator", "AlphabetPhonicsAlligator0")]
    public void AlphabetPhonicsShowsTheFigureOfEachWord(WrenfoldPhonicsLevel letter, string word, string figure)
    {
        Play<AlphabetPhonicsActivity>(EngineActivityType.AlphabetPhonics, new PhonicsLevelActivityData(letter));
        // Compares without the colour tags, since a letter is marked inside the word.
        Until(() => All("VocabText/Full").Exists(text => Plain(text.Get<WorldText>()!.Text) == word));
        ShotAfter("word-" + word, seconds: 2.4f);
        Assert.Single(All(figure));
        Until(() => !Sees(figure), seconds: 5);
        Quit();

        // Removes whatever stands between angle brackets, brackets included, so king with a
        // coloured k becomes plain king.
        static string Plain(string text) => Regex.Replace(text, "<[^>]*>", "");
    }
}
