/*
 * Plays the default story thread by going through its story points in order. For each one the
 * child is brought to the owner, taps it and goes through the dialogue, after which the story
 * point must be finished. A restart then shows that the finished state comes back from what was
 * saved.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.NPCs;
using Client.Physicals;
using Client.Screens;
using Client.Stories;
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.World;
using Xunit;

namespace Tests.Stories;

/// <summary>A child goes up to the animals and talks with them.</summary>
public sealed class TalkingTests : PlayedProgram
{
    private static DialogueManager Dialogues => DialogueManager.Instance!;

    private static DialogueHud Hud => Dialogues.Dialogue!.HUD!;

    [Fact]
    public void TheFirstStoryLeadsFromAnimalToAnimalAndIsSaved()
    {
        StartAndEnter(Product.WrenfoldWorld);
        var story = StoryThreadStarter.DefaultStoryThread;
        foreach (var talk in story.StoryPoints.Cast<DialogueSequence>())
        {
            var npc = GoUpTo(talk.Owner);
            Shot($"{talk.Owner}-near");
            Tap(npc.Actor.SceneObject);
            Until(() => talk.InProgress, 10);
            TalkToTheEnd();
            Assert.Equal(StoryState.Finished, talk.State);
        }

        Assert.Equal(7, Pellora.WorldService!.StoryThreads.StoryThreads.Count(static saved => saved.State == StoryState.Finished));
        Restart();
        // A new object shows that the state below was read back and not merely kept in memory.
        Assert.NotSame(story, StoryThreadStarter.DefaultStoryThread);
        Assert.Equal(StoryState.Finished, StoryThreadStarter.DefaultStoryThread.State);
    }

    /// <summary>Brings the child to a few steps from an animal.</summary>
    private NPC GoUpTo(ActorNames animal)
    {
        var spot = NPCConfigurationsFactory.CreateSingle(animal)!.Location;
        var entering = AreaManager.EnterArea(spot.Area, spot.PlayerPosition!, TransitionType.None);
        Until(() => entering.IsDeleted);
        var npc = AreaManager.Instance!.Current!.NPCManager.Get(animal)!;
        Wait(3);
        return npc;
    }

    /// <summary>Listens to each line, and gives the first answer to each question.</summary>
    private void TalkToTheEnd()
    {
        // Taken once at the start, so that the pictures of one talk share a name.
        var owner = Dialogues.Current!.Owner;
        for (var line = 0; Dialogues.Dialogue != null; line++)
        {
            // Three things end the wait: the dialogue is over, a line waits for a tap, or an
            // answer is on screen.
            Until(static () => Dialogues.Dialogue is null or { HUD.IsWaitingForTap: true } || All("Response1").Count > 0);
            if (Dialogues.Dialogue == null)
                return;
            // Only the first three lines get a picture, numbered 0 to 2.
            if (line < 3)
            {
                Wait(0.4f);
                Shot($"{owner}-{line}");
            }

            Tap(Hud.IsWaitingForTap ? "GoOn" : "Response1");
        }
    }
}
