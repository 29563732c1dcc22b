/*
 * Plays the curriculum's nursery rhymes and checks their singers, lyrics, choice and pause. The
 * first test jumps into the middle of each rhyme, while the second chooses one from the menu and
 * lets it run to its end. Both follow the rhyme through its timeline, whose time can be read and
 * set.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Classroom.Curriculum;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class NurseryRhymeTests : PlayedActivity
{
    /// <summary>
    /// Several curriculum objects may share a rhyme, so only one is kept for each id.
    /// </summary>
    private static List<CurriculumNurseryRhyme> Rhymes =>
        [.. CollectionManager.CurriculumObjects.OfType<CurriculumNurseryRhyme>().DistinctBy(static rhyme => rhyme.NurseryRhymeId)];

    [Fact]
    public void EveryNurseryRhymeShowsSingersAndLyricsAndCanBeQuit()
    {
        const double FractionWhenEverybodySings = 0.43;
        Assert.NotEmpty(Rhymes);
        foreach (var rhyme in Rhymes)
        {
            var timeline = Play<NurseryRhymeActivity>(EngineActivityType.NurseryRhyme, new NurseryRhymeActivityData(rhyme)).Rhyme!.Timeline;
            Until(() => timeline.State == DirectorState.Playing);
            // The jump is made once the timeline is playing. In a rhyme of 100 seconds it leads to
            // second 43.
            timeline.Time = timeline.Timeline!.Duration * FractionWhenEverybodySings;
            Wait(1.5f);
            Assert.True(Shows("<color=yellow>"), rhyme.NurseryRhymeId);
            // Each singer gets a shadow as soon as it has been dressed.
            Assert.Equal(3, All("Kid 1_shadow").Count + All("Kid 2_shadow").Count + All("Kid 3_shadow").Count);
            Shot("rhyme-" + rhyme.NurseryRhymeId);
            Quit();
        }
    }

    [Fact]
    public void NurseryRhymeCanBeChosenPausedAndSungToItsEnd()
    {
        // A rhyme without an id makes the activity offer a choice first.
        var activity = Play<NurseryRhymeActivity>(EngineActivityType.NurseryRhyme, new NurseryRhymeActivityData(new CurriculumNurseryRhyme()));
        TapText(Rhymes.Single(static rhyme => rhyme.NurseryRhymeId == "IncyWincySpider").DisplayName!.Current()!);
        Shot("rhyme-choice");
        Tap("Modal/Button");
        Until(() => Shows("spout"));

        var timeline = activity.Rhyme!.Timeline;
        Sequence.Suspend();
        // The time is read after suspending, so even a small advance in the next two seconds
        // breaks the equality.
        var time = timeline.Time;
        Wait(2);
        Assert.Equal(time, timeline.Time);
        Sequence.Resume();
        Until(() => timeline.Time > timeline.Timeline!.Duration - 1, seconds: 70);
        UntilOver();
    }
}
