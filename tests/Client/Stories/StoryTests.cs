/*
 * Checks the rules by which a story thread moves through its seven points, and the data of the
 * dialogues attached to them. The progress tests start or restore the default thread, finish
 * points and compare States, a string such as "FC-----" for a finished first point and a current
 * second one. The last tests walk through the lines of all threads and need no progress.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Dialogue;
using Client.Stories;
using Tests.Support;
using Velmont.Wrenfold.Shared.World;
using Xunit;

namespace Tests.Stories;

/// <summary>Tests of the progress of stories, and of their dialogues.</summary>
public sealed class StoryTests : FlowTestBase
{
    /// <summary>
    /// The story is reached through static members and the tests change it, so it is set up anew
    /// before each one.
    /// </summary>
    public StoryTests() => StoryThreads.Initialize();

    private static StoryThread Story => StoryThreadStarter.DefaultStoryThread;

    /// <summary>A letter for each point: not started, current or finished.</summary>
    private static string States => string.Concat(Story.StoryPoints.Select(static point => "-CF"[(int)point.State]));

    [Theory]
    [InlineData("", "C------")]
    [InlineData("2C", "FFC----")]
    [InlineData("0F 1F", "FFC----")]
    [InlineData("3C 1C", "FFFC---")]
    [InlineData("4- 9C", "C------")]
    [InlineData("6F", "FFFFFFF")]
    public void StoryThreadContinuesWhereItWasSaved(string saved, string expected)
    {
        // Each record is a point's index and its state letter: "2C" makes the third point current,
        // and those before it count as finished. In "3C 1C" the furthest point wins. Index 9 has
        // no point and gets an unknown id, which must be ignored, so "4- 9C" begins at the first
        // point.
        StoryThreadStarter.Start(StoryThreads.Instance.All, saved.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static record =>
            new SerializedStoryState(
                Story.StoryThreadId,
                Story.StoryPoints.ElementAtOrDefault(record[0] - '0')?.StoryPointId ?? Guid.NewGuid(),
                (StoryState)"-CF".IndexOf(record[1]))));
        Assert.Equal(expected, States);
    }

    [Fact]
    public void StoryPointStartsOnceWhenThePreviousOneFinishes()
    {
        Story.Start();
        Story.Start();
        Story.CurrentStoryPoint!.Finish();
        Assert.Equal("FC-----", States);
    }

    [Fact]
    public void StoryFinishesOnceWithItsLastPoint()
    {
        var ends = new List<string>();
        // The handler stores the states at the moment of the event. One entry of "FFFFFFF" thus
        // proves that it came once, and only after the last point was finished.
        Story.Finished += () => ends.Add(States);
        Story.Start();
        foreach (var point in Story.StoryPoints)
            point.Finish();
        Assert.Equal(StoryState.Finished, Story.State);
        Assert.Equal(["FFFFFFF"], ends);
    }

    [Fact]
    public void NpcAlternatesSmallTalkUntilTheStoryNeedsIt()
    {
        Story.Start();
        // Each call moves on to the other small talk, and the third returns to the first. Once the
        // second point is current, repeated calls give the same story dialogue.
        Assert.Equal(["Pipa", "Pipa2", "Pipa"], [Next(), Next(), Next()]);
        Story.CurrentStoryPoint!.Finish();
        Assert.Equal(["talkingtopipa", "talkingtopipa"], [Next(), Next()]);

        static string Next() => StoryThread.GetCurrentDialogueForActor(ActorNames.Squirrel)!.ShortName;
    }

    [Fact]
    public void OnlyActorsOfTheStoryHaveADialogue()
    {
        Story.Start();
        Assert.True(StoryThread.HasDialogueForActor(ActorNames.Squirrel));
        Assert.False(StoryThread.HasDialogueForActor(ActorNames.Fox));
        Assert.Null(StoryThread.GetCurrentDialogueForActor(ActorNames.Fox));
    }

    [Fact]
    public void DialogueSpeakersHaveTheAnimationsOfTheirLines()
    {
        var lines = StoryThreads.Instance.All.SelectMany(static thread => thread.StoryPoints).Cast<DialogueSequence>().SelectMany(static talk => talk.Entries);
        Assert.All(lines.Where(static line => line.ActorAnimation != null), static line => Assert.Contains(
            ActorAnimationRetriever.GetAnimations(ActorAnimationRetriever.FromActor(line.Actor)), known => known.Name == line.ActorAnimation!.Name));
    }

    [Fact]
    public void EveryDialogueLineIsReachableAndLeadsToAnExistingOne()
    {
        foreach (var talk in StoryThreads.Instance.All.SelectMany(static thread => thread.StoryPoints).Cast<DialogueSequence>())
        {
            var reached = new HashSet<int>();
            Visit(talk.GetFirstEntry()!.Id);
            // An unreachable line would be missing from the reached ids, and a link to a missing
            // line would add one. None belongs to the expected ids because the last lines lead to
            // it; the ids must also be in ascending order after it.
            Assert.Equal([DialogueNode.None, .. talk.Entries.Select(static entry => entry.Id)], reached.Order());

            void Visit(int id)
            {
                // Add returns false for an id seen before, which ends the recursion when lines
                // form a loop.
                if (!reached.Add(id) || talk.GetEntryById(id) is not { } entry)
                    return;
                // A question is left through its responses, so each of their links is followed;
                // another line has just its own.
                foreach (var node in entry.AsksForResponse ? entry.Responses!.Cast<DialogueNode>() : [entry])
                    Visit(node.NextId);
            }
        }
    }
}
