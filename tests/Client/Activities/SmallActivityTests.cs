/*
 * Plays the shorter activities, such as rhymes, the goodbye song, letters and breathing, and
 * checks that they show what they should and can be finished, restarted or left. Play starts an
 * activity and returns its main loop, taps and waits drive it, and Sequence tells whether it is
 * running or suspended. Each test that plays something ends with Quit or UntilOver, so that no
 * activity is left on. The splitting of words is tested without playing.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Client.Activities;
using Client.Activities.AlphabetPhonics;
using Client.Activities.ByeByeSong;
using Client.Activities.GrowthMindsetAnimation;
using Client.Activities.Mindfulness;
using Client.Classroom.Curriculum;
using Client.Learning;
using Client.Screens.Common;
using Client.TeacherPlatform;
using GameEngine;
using Tests.Support;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Xunit;

namespace Tests.Activities;

public sealed class SmallActivityTests : PlayedActivity
{
    /// <summary>
    /// Several curriculum objects can carry the same rhyme id, and only the first of each is kept.
    /// Without that, the count of ten and the Single lookup by id could fail.
    /// </summary>
    private static List<CurriculumNurseryRhyme> Rhymes =>
        [.. CollectionManager.CurriculumObjects.OfType<CurriculumNurseryRhyme>().DistinctBy(static rhyme => rhyme.NurseryRhymeId)];

    [Fact]
    public void EveryRhymeHasSingersAndWordsAndCanBeLeftMidway()
    {
        Assert.Equal(10, Rhymes.Count);
        foreach (var rhyme in Rhymes)
        {
            var timeline = Play<NurseryRhymeActivity>(EngineActivityType.NurseryRhyme, new NurseryRhymeActivityData(rhyme)).Rhyme!.Timeline;
            // The timeline has to be playing before its time is moved. The jump to 43 % lands
            // mid-song, for example at 25.8 s of a 60 s rhyme.
            Until(() => timeline.State == DirectorState.Playing);
            timeline.Time = timeline.Timeline!.Duration * 0.43;
            Wait(1.5f);
            Assert.True(Shows("<color=yellow>"), rhyme.NurseryRhymeId);
            Assert.Equal(3, All("Kid 1_shadow").Count + All("Kid 2_shadow").Count + All("Kid 3_shadow").Count);
            Shot("rhyme-" + rhyme.NurseryRhymeId);
            // Leaves the rhyme midway, which is part of the test, and clears the way for the next
            // one in the loop.
            Quit();
        }
    }

    [Fact]
    public void ARhymeThatIsNotNamedIsChosenAndSungToItsEndAndWaitsDuringAPause()
    {
        // A rhyme without an id makes the activity offer a choice, so the test picks one by its
        // display name and confirms it with the modal's button.
        var activity = Play<NurseryRhymeActivity>(EngineActivityType.NurseryRhyme, new NurseryRhymeActivityData(new CurriculumNurseryRhyme()));
        TapText(Rhymes.Single(static rhyme => rhyme.NurseryRhymeId == "IncyWincySpider").DisplayName!.Now()!);
        Shot("rhyme-choice");
        Tap("Modal/Button");
        Until(() => Shows("spout"));

        var timeline = activity.Rhyme!.Timeline;
        Sequence.Suspend();
        // Read after the suspension, so that the two times must be exactly equal if the timeline
        // really stands still.
        var time = timeline.Time;
        Wait(2);
        Assert.Equal(time, timeline.Time);
        Sequence.Resume();
        UntilOver(seconds: 70);
    }

    [Fact]
    public void EachCanBeRestartedAndLeftFromThePauseMenu()
    {
        EngineActivityType[] kinds =
        [
            EngineActivityType.NurseryRhyme, EngineActivityType.ByeByeSong, EngineActivityType.AlphabetPhonics,
            EngineActivityType.MindfulBreathing, EngineActivityType.GrowthMindset, EngineActivityType.Storybook,
        ];
        foreach (var kind in kinds)
        {
            var first = Play<ActivityMainLoop>(kind);
            Pause();
            Tap("RestartActivityButton");
            // Waits for the first loop to be deleted as well, because a running main loop alone
            // could still be the old one. The suspension must be over too, or the next Pause would
            // be satisfied at once.
            Until(() => first.IsDeleted && Sequence.IsMainLoopRunning && !Sequence.IsSuspended, seconds: 10);
            Pause();
            Tap("QuitActivityButton");
            UntilOver(seconds: 5);
        }

        void Pause()
        {
            Wait(3.5f);
            // Single throws unless exactly one button lies below the common UI, so another button
            // there would break this helper.
            Tap(CommonUI.Instance!.SceneObject.GetBelow<UiButton>().Single().SceneObject);
            Until(() => Sequence.IsSuspended, seconds: 3);
            Wait(0.5f);
        }
    }

    [Fact]
    public void TheGoodbyeSongStopsAndStartsAndNeverEndsByItself()
    {
        var song = Play<ByeByeSongActivity>(EngineActivityType.ByeByeSong, new ByeByeSongActivityData(ByeByeSongType.Short)).Runner.Song;
        Wait(1);
        Assert.True(song.IsPlaying);
        Shot("goodbye");
        Tap("PauseButton");
        Assert.Empty(All("PauseButton"));
        Tap("PlayButton");
        Wait(3);
        Assert.True(song.IsPlaying);
        Until(() => !song.IsPlaying, seconds: 20);
        // The song has run out, yet the activity goes on, so it has to be left with Quit.
        Assert.True(Sequence.IsRunning);
        Quit();
    }

    [Fact]
    public void ALetterIsChosenAndPresentedWithItsWordsAndTheButtonsLeadBackAndOn()
    {
        Play<AlphabetPhonicsActivity>(EngineActivityType.AlphabetPhonics, PhonicsLevelActivityData.DefaultPhonicsLevel);
        TapText("Xx");
        Shot("letters-choice");
        Tap("Modal/Button");
        Wait(1.2f);
        Shot("letter");
        // The letter itself comes first, so there is nothing to go back to until NextButton has
        // led to a word.
        Assert.False(Find("PrevButton").Get<UiButton>()!.Interactable);
        Tap("NextButton");
        Wait(2.6f);
        Shot("letter-word");
        var first = WordShown();
        Assert.EndsWith("<color=#B4FF00>x</color>", first);

        Tap("NextButton");
        Wait(0.5f);
        Assert.NotEqual(first, WordShown());
        Tap("PrevButton");
        Wait(0.5f);
        Assert.Equal(first, WordShown());
        UntilOver(seconds: 30);

        // Also fails if two words are on the screen at once, so the waits before it must outlast
        // the change from one word to the next.
        static string WordShown() => Assert.Single(All("VocabText/Full")).Get<WorldText>()!.Text;
    }

    [Theory]
    [InlineData(WrenfoldPhonicsLevel.K, "king", "HatKing")]
    [InlineData(WrenfoldPhonicsLevel.Q, "queen", "HatQueen")]
    [InlineData(WrenfoldPhonicsLevel.E, "elf", "HatElf")]
    [InlineData(WrenfoldPhonicsLevel.A, "alligator", "AlphabetPhonicsAlligator0")]
    public void AWordIsShownByAChildOrAThing(WrenfoldPhonicsLevel letter, string word, string figure)
    {
        Play<AlphabetPhonicsActivity>(EngineActivityType.AlphabetPhonics, new PhonicsLevelActivityData(letter));
        // The shown word has colour tags around its letter, so they are stripped before it is
        // compared with the plain word.
        Until(() => All("VocabText/Full").Exists(text => Plain(text.Get<WorldText>()!.Text) == word));
        Wait(2.4f);
        Shot("word-" + word);
        Assert.Single(All(figure));
        Until(() => !Sees(figure), seconds: 5);
        Quit();

        static string Plain(string text) => Regex.Replace(text, "<[^>]*>", "");
    }

    /// <summary>
    /// The number is the index of the letter in the word, and the result always has three parts.
    /// The letter, starred here, may stand in any of them: index 2 of "under" gives "un", "d",
    /// "er", while "ox" with index 1 has an empty middle part.
    /// </summary>
    [Theory]
    [InlineData("ant", 0, "*a|n|t")]
    [InlineData("ox", 1, "o||*x")]
    [InlineData("fox", 2, "f|o|*x")]
    [InlineData("under", 2, "un|*d|er")]
    [InlineData("a", 0, "*a||")]
    public void AWordIsCutAroundItsLetter(string word, int focus, string parts) => Assert.Equal(
        parts, string.Join('|', VocabText.Parts(word, focus)).Replace("<color=#B4FF00>", "*").Replace("<color=#FFFFFF>", "").Replace("</color>", ""));

    [Fact]
    public void TheBreathingExerciseRunsToItsEnd()
    {
        Play<MindfulnessActivity>(EngineActivityType.MindfulBreathing);
        Wait(15.5f);
        Shot("breathe-in");
        Wait(4);
        Shot("breathe-out");
        Assert.True(Sequence.IsRunning);
        UntilOver(seconds: 45);
    }

    [Theory]
    [InlineData(GMAnimationType.ThePowerOfYetPart1, 20)]
    [InlineData(GMAnimationType.ThePowerOfYetPart2, 23.6f)]
    public void AStoryOfYetRunsToItsEnd(GMAnimationType part, float best)
    {
        Play<GrowthMindsetActivity>(EngineActivityType.GrowthMindset, new GMAnimationActivityData(part));
        Wait(best);
        Shot(part.ToString());
        Wait(4);
        Shot(part + "-later");
        // The scene bears the name of the enum member and must still be loaded 4 s after the first
        // picture, so at about 24 s for part 1 and 27.6 s for part 2.
        Assert.Contains(Scenes.Loaded, scene => scene.Name == part.ToString());
        UntilOver(seconds: 20);
    }
}
