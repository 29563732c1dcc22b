using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Areas.Triggers;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Stories;
using Client.UIs.FormattedText;
using GameEngine;
using Tech.FMOD;
using Tests.Support;
using Velmont.Wrenfold.Shared.World;
using Xunit;
using static Tests.Stories.DialogueDriver;
using static Tests.Support.GameState;

namespace Tests.Stories;

/// <summary>Tests of the player's dialogues with NPCs.</summary>
public sealed class DialogueTests : EndToEndTestBase
{
    private readonly DialogueDriver _npcs;

    public DialogueTests() => _npcs = new DialogueDriver(this);

    [Fact]
    public void FirstStoryLeadsFromNpcToNpcAndIsSaved()
    {
        _npcs.Visit(ActorNames.Bulldog);
        var story = StoryThreadStarter.DefaultStoryThread;
        foreach (var talk in story.StoryPoints.Cast<DialogueSequence>())
        {
            var npc = _npcs.Visit(talk.Owner);
            Shot($"{talk.Owner}-near");
            Tap(npc.Actor.SceneObject);
            Until(() => talk.InProgress, 10, $"{talk.Owner} talks");
            _npcs.Finish();
            Assert.Equal(StoryState.Finished, talk.State);
            AssertNpcBlocksNoDoor(npc);
        }

        Assert.Equal(story.StoryPoints.Count, Pellora.WorldService!.StoryThreads.StoryThreads.Count(static saved => saved.State == StoryState.Finished));
        Restart();
        Assert.NotSame(story, StoryThreadStarter.DefaultStoryThread);
        Assert.Equal(StoryState.Finished, StoryThreadStarter.DefaultStoryThread.State);
    }

    /// <summary>The dialogue camera is so near that both speakers use their most detailed meshes.</summary>
    [Theory]
    [InlineData(ActorNames.Bulldog)]
    [InlineData(ActorNames.Stork)]
    [InlineData(ActorNames.Robot)]
    [InlineData(ActorNames.Bat)]
    [InlineData(ActorNames.Otter)]
    [InlineData(ActorNames.Mole)]
    [InlineData(ActorNames.Squirrel)]
    public void DialogueViewStaysWithinTheRenderingBudget(ActorNames animal)
    {
        Tap(_npcs.Visit(animal).Actor.SceneObject);
        Until(static () => IsPlayersTurn, 15);
        AssertViewIsWithinBudget();
        Shot($"talk-{animal}");
    }

    [Fact]
    public void ItemTagsAreHiddenDuringADialogue()
    {
        var cook = _npcs.Visit(ActorNames.Bulldog);
        Until(static () => Sees("ItemTag"), 5);
        Tap(cook.Actor.SceneObject);
        Until(static () => Dialogues.Dialogue is { HUD.IsWaitingForTap: true }, 15);
        Assert.False(Sees("ItemTag"));
    }

    [Fact]
    public void DialogueLineIsCompletedOnlyByALateTapOnItsBox()
    {
        _npcs.Visit(ActorNames.Squirrel);
        Dialogues.RunDialogue(CreateDialogue(new DialogueEntry { RawText = "This is a long line without a voice, which takes some seconds to type" }));
        Wait(1.2f);
        Tap("Skip");
        Assert.InRange(Hud.Layout.DialogueBoxText.VisibleCharacters, 1, 30);
        Wait(1.2f);
        var worldBehindTheDialogue = new Vector2(500, 600);
        Tap(worldBehindTheDialogue);
        Assert.False(Hud.IsWaitingForTap);
        Tap("Skip");
        Until(static () => Hud.IsWaitingForTap, 0.5f);
    }

    [Fact]
    public void DialogueSpeaksATappedTargetWordAndStaysAtItsLine()
    {
        _npcs.Visit(ActorNames.Squirrel);
        var startedLines = new List<string>();
        Dialogues.OnDialogueEntryStarted += (_, entry) => startedLines.Add(entry.RawText!);
        Dialogues.RunDialogue(CreateDialogue(
            new DialogueEntry { RawText = "[PlayerName], here is the sun", NextId = 1, TargetWordData = [new FormattedWordData("sun")] },
            new DialogueEntry { Id = 1, RawText = "Bye!" }));
        Until(static () => IsPlayersTurn, 10);
        Assert.True(Shows("Student, here is"));

        Tap("TargetWordImage");
        Assert.Single(startedLines);
        Assert.Contains(Dialogues.Dialogue!.GetDependantsRecursive(), static part => part is FMODEvent { HasProgrammerSounds: true, IsPlaying: true });
        Tap("GoOn");
        Assert.Equal("Bye!", startedLines[^1]);
    }

    [Fact]
    public void DialogueAnswerClicksWhenItIsTapped()
    {
        Tap(_npcs.Visit(ActorNames.Squirrel).Actor.SceneObject);
        Find("Response2");
        var hasClicked = false;
        FMODEvent.EventAdded += sound => hasClicked |= sound.EventKey is Client.FMOD.Banks.UI.sfx.World.ConfirmButton;
        Tap("Response2");
        Assert.True(hasClicked);
    }

    [Fact]
    public void DialogueHidesItsAnswersWhileALineIsReplayed()
    {
        Tap(_npcs.Visit(ActorNames.Squirrel).Actor.SceneObject);
        Find("Response2");
        Shot("small-talk");
        Tap("ReplayVoiceOverBtn");
        Assert.Empty(All("Response2"));
        Tap("Response2");
        Until(static () => Dialogues.Dialogue == null, 1);
    }

    [Fact]
    public void AnswersStandFarApartButNeverCoverTheSpeakersName()
    {
        const float WideGap = 80;
        _npcs.Visit(ActorNames.Squirrel);
        Dialogues.RunDialogue(CreateDialogue(CreateQuestion(id: 0, answers: 2), CreateQuestion(id: 1, answers: 3), CreateQuestion(id: 2, answers: 4)));
        for (var answers = 2; answers <= 4; answers++)
        {
            var last = $"Response{answers}";
            Until(() => Sees(last), 20);
            ShotAfter($"{answers}-answers", seconds: 1);
            Assert.True(GapBetween("SpeakersName", "Response1") > 0);
            Assert.Equal(answers < 4, GapBetween("Response1", "Response2") > WideGap);
            Tap("Response1");
            Until(() => !Sees(last));
        }
    }

    [Fact]
    public void DialogueThatEndsAtAResetNodeIsOfferedAgain()
    {
        _npcs.Visit(ActorNames.Bulldog);
        var talk = StoryThreads.Instance.StartActivityZindleTest.intro;
        talk.Entries[2].Responses![0].ResetNode = true;
        var ends = new List<string>();
        Dialogues.OnDialogueFinished += _ => ends.Add("finished");
        Dialogues.OnDialogueReset += _ => ends.Add("reset");
        Dialogues.RunDialogue(talk);
        _npcs.Finish();
        Assert.Equal(["finished", "reset"], ends);
        Assert.Same(talk, StoryThread.GetCurrentDialogueForActor(ActorNames.Bulldog));
    }

    [Fact]
    public void PictureOfABoldTargetWordAppearsWhenItsWordIsTyped()
    {
        _npcs.Visit(ActorNames.Squirrel);
        var line = new DialogueEntry { RawText = "The sun is up and this line goes on", TargetWordData = [new FormattedWordData("sun")] };
        Dialogues.RunDialogue(CreateDialogue(line));
        // The program marks no words as bold at present, so the test does it.
        Dialogues.Dialogue!.OnDialogueEntryStarted += static (_, entry) => entry.GlyFormattedText = entry.GlyFormattedText.Replace("sun", "<b>sun");
        Find("TargetWordImage");
        Assert.InRange(Hud.Layout.DialogueBoxText.VisibleCharacters, 7, 9);
    }

    [Fact]
    public void FinishedSmallTalkCanBeRunAgain()
    {
        _npcs.Visit(ActorNames.Squirrel);
        var stock = StoryThreads.Instance.DefaultThreads;
        StoryThreadStarter.RestoreStates([stock], [new SerializedStoryState(stock.StoryThreadId, stock.Pipa.StoryPointId, StoryState.Finished)]);
        Assert.Equal(StoryState.Finished, stock.Pipa.State);
        Dialogues.RunDialogue(stock.Pipa);
        Assert.Same(stock.Pipa, Dialogues.Current);
        _npcs.Finish();
    }

    [Fact]
    public void ClassmatesContinueTheirGameDuringADialogue()
    {
        var squirrel = _npcs.Visit(ActorNames.Squirrel);
        var students = Here.StudentManager;
        students.ExitArea();
        var groups = students.BehaviourOrganizer.StaticBased;
        groups.Behaviours.Clear();
        var spot = new RuntimeObjectCrowdSpot { AllowHackysack = true, Position = squirrel.Actor.Position + new Vector3(1.5f, 0, 0) };
        groups.Gather(spot, [.. students.AllStudents.Take(2)]);
        groups.Start();
        Until(BothPlay, 10);

        Dialogues.RunDialogue(CreateDialogue(new DialogueEntry { RawText = "What a fine game!" }));
        ShotAfter("beside-a-game", seconds: 1.2f);
        Assert.True(BothPlay());
        Until(static () => Hud.IsWaitingForTap, 10);
        Tap("GoOn");
        Until(static () => Dialogues.Dialogue == null, 5);
        Assert.True(BothPlay());

        bool BothPlay() => groups.StudentsAt(spot).Count(static student =>
            student.IsActive && student.ActorController.Animator.Clips()[0].Name.StartsWith("Hackysack", StringComparison.Ordinal)) == 2;
    }

    /// <summary>After a talk, an NPC stays where it is until the player leaves.</summary>
    private static void AssertNpcBlocksNoDoor(NPC npc)
    {
        var path = new NavPath();
        foreach (var door in Here.Triggers.Values.OfType<DoorwayTrigger>())
        {
            Assert.True(
                Child.Controller.Agent.FindPath(door.InteractionPoint, path) && path.Status == NavPathStatus.Complete, $"{npc} blocks the way to {door.Data}");
        }
    }

    private static DialogueSequence CreateDialogue(params DialogueEntry[] lines)
    {
        foreach (var line in lines)
            line.Actor = ActorNames.Squirrel;
        return new DialogueSequence(null, Guid.Empty) { Owner = ActorNames.Squirrel, Entries = [.. lines] };
    }

    private static DialogueEntry CreateQuestion(int id, int answers) => new()
    {
        Id = id,
        RawText = "Well?",
        Responses = [.. Enumerable.Range(1, answers).Select(number => new DialogueResponse { RawText = $"{number}", NextId = id + 1 })],
    };

    /// <summary>Returns the horizontal distance between the right edge of one UI element and the left edge of another, in units of the interface.</summary>
    private float GapBetween(string left, string right)
    {
        var leftRect = Find(left).Get<UiRect>()!;
        var rightEdge = leftRect.WorldCorners.Max(static corner => corner.X);
        var leftEdge = Find(right).Get<UiRect>()!.WorldCorners.Min(static corner => corner.X);
        return (leftEdge - rightEdge) / leftRect.Transform.Scale.X;
    }
}
