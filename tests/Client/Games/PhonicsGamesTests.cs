/*
 * Plays the FlashPhonics and SoundSort games by taps and drags, and checks the word order of the
 * phonics revision data. Each game test starts with Begin, which presses the introduction's
 * button, then reads the live pieces with PartsOf. Pieces and rounds appear over time, so a step
 * must follow the Wait or Until that makes its pieces available. Games played to their end finish
 * in PractiseAgainAndQuit; a test that needs only the beginning calls Quit.
 */
using System;
using System.Linq;
using Client.Activities;
using Client.Activities.DigitalActivities.FlashPhonics;
using Client.Activities.DigitalActivities.SoundSort;
using Client.Learning;
using EngineClient;
using GameEngine;
using Xunit;

namespace Tests.Games;

public sealed class PhonicsGamesTests : PlayedGame
{
    [Fact]
    public void FlashPhonicsScoresItsLetterAndEndsAfterThreeMistakes()
    {
        var game = Begin<FlashPhonicsActivity>(EngineActivityType.FlashPhonics);
        Wait(1);
        foreach (var tile in PartsOf<PhonicPhysical>(game).Take(2))
        {
            Tap(tile);
            // The second tap must not score again.
            Tap(tile);
        }

        PhonicPhysical? last = null;
        for (var crosses = 1; crosses <= 3; crosses++)
        {
            // FindWrongTile may keep returning the tile that was just tapped, so the wait also
            // demands a different one; otherwise the next tap could hit a spent tile and the cross
            // count would fall behind.
            Until(() => FindWrongTile() is { } tile && tile != last, seconds: 6);
            last = FindWrongTile()!;
            Wait(0.5f);
            GameShot("2-playing");
            Tap(last);
            Assert.Equal(crosses, game.TopUI.CrossCount);
        }

        Until(static () => Shows("Your score: 2"), seconds: 3);
        Assert.False(Find("Confetti").Get<ParticleSystem>()!.IsPlaying);
        Assert.True(Sees("DebriefPopup/Modal/Encouragement"));
        PractiseAgainAndQuit();

        PhonicPhysical? FindWrongTile() => PartsOf<PhonicPhysical>(game).FindLast(tile => tile.Phonic != game.FocusPhonic);
    }

    [Fact]
    public void FlashPhonicsDoesNotCelebrateWithoutARightAnswer()
    {
        Begin<FlashPhonicsActivity>(EngineActivityType.FlashPhonics);
        Until(static () => Shows("Your score: 0"), seconds: 70);
        Assert.False(Find("Confetti").Get<ParticleSystem>()!.IsPlaying);
        Assert.True(Sees("DebriefPopup/Modal/Encouragement"));
        PractiseAgainAndQuit();
    }

    /// <summary>"c" and "k" sound the same, so neither can be the wrong letter beside the other.</summary>
    [Fact]
    public void FlashPhonicsAddsADistractorWithAnotherSound()
    {
        var words = Words("cat", "king").CurriculumWords!.ConvertAll(static word => new WordWithPhonicEmphasis { Word = word, Phonic = word!.Phonics![0] });
        var game = Begin<FlashPhonicsActivity>(EngineActivityType.FlashPhonics, new PhonicsWordListActivityData(words, null));
        // Comparing Phoneme instead of Phonic matters: a k tile beside the focus c differs as a
        // letter, but must not satisfy this wait.
        Until(() => PartsOf<PhonicPhysical>(game).Exists(tile => tile.Phonic.Phoneme != game.FocusPhonic!.Phoneme), seconds: 7);
        Quit();
    }

    [Fact]
    public void SoundSortRowAcceptsOnlyWordsOfItsSound()
    {
        var game = Begin<SoundSortActivity>(EngineActivityType.SoundSort);
        Wait(1.5f);
        var slots = PartsOf<PhonemeSlot>(game);
        var cards = PartsOf<PhonemeElement>(game);
        var distractor = cards.Find(card => !slots[1].Accepts(card))!;
        Drag(distractor, slots[1].Position);
        Assert.Equal(distractor.OriginalPosition, distractor.Position);

        // FindAll copies the open slots before the first drop, so filling a slot doesn't disturb
        // the loop. No round may be checked at the start of a pass, not even just before the last
        // slot is filled.
        foreach (var slot in slots.FindAll(static slot => slot.Incomplete != null))
        {
            Assert.Empty(All("Checked"));
            Drag(cards.Find(slot.Accepts)!, slot.Position);
            Assert.Null(slot.Incomplete);
            if (slot == slots[2])
                GameShot("2-playing");
        }

        PractiseAgainAndQuit();
    }

    [Fact]
    public void SoundSortRevisionHasThreeRoundsWithDistractors()
    {
        var revision = ActivityQuickStart.DataInCourses(EngineActivityType.SoundSort).OfType<PhonicsWordListActivityData>()
            .First(static data => data.WordsGroupByEmphasisPhonic.Count > 2);
        var game = Begin<SoundSortActivity>(EngineActivityType.SoundSort, revision);
        for (var round = 1; round <= 3; round++)
        {
            // Six open slots mark a new round. After the last drop of a round none are open, so
            // this wait also bridges the change to the next one.
            Until(() => PartsOf<PhonemeSlot>(game).Count(static slot => slot.Incomplete != null) == 6);
            Wait(1);
            GameShot($"2-revision-{round}");
            var free = PartsOf<PhonemeSlot>(game).FindAll(static slot => slot.Incomplete != null);
            var cards = PartsOf<PhonemeElement>(game);
            // Three cards fit none of the six open slots; they are the distractors, and the round
            // must be complete without them.
            Assert.Equal(3, cards.Count(card => !free.Exists(slot => slot.Accepts(card))));
            foreach (var slot in free)
                Drag(cards.Find(slot.Accepts)!, slot.Position);
            Assert.Equal(round, All("Checked").Count);
        }

        PractiseAgainAndQuit();
    }

    [Fact]
    public void PhonicsRevisionBeginsWithWordsForDifferentLetters()
    {
        const int ShownWords = 4;
        var revisions = ActivityQuickStart.DataInCourses(EngineActivityType.PhonicsRevision).OfType<PhonicsWordListActivityData>().ToList();
        // Assert.All passes on an empty list, so this check keeps the test from succeeding without
        // data.
        Assert.NotEmpty(revisions);
        Assert.All(revisions, static data =>
        {
            var letters = data.Words.Select(static entry => entry.Phonic).Distinct().Count();
            var shownLetters = data.Words.Take(ShownWords).Select(static entry => entry.Phonic).Distinct().Count();
            // Data with 3 letters must show all 3 among its first four words; data with 6 letters
            // must show 4, so no letter repeats there.
            Assert.Equal(Math.Min(letters, ShownWords), shownLetters);
        });
    }
}
