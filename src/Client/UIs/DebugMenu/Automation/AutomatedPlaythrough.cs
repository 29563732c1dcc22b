using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.NPCs;
using Client.Stories;
using Tech.Flow;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>Finishes the story dialogues of the current area's NPCs, and completes the activity that each one starts. Not used at present.</summary>
/// <remarks>
/// It ends with an exception when no NPC in the area has a story dialogue. After a dialogue that starts no activity, it waits until one is started by hand.
/// </remarks>
public static class AutomatedPlaythrough
{
    private const int OtterArrivalMs = 3000;
    private const int AfterDialogueMs = 100;
    private const int AfterActivityMs = 3000;

    private static bool _stop;

    private static NPCManager Npcs => AreaManager.Instance!.Current!.NPCManager;

    public static void Start()
    {
        _stop = false;
        _ = new Coroutine(Running);
    }

    /// <summary>Ends the playthrough after its current activity.</summary>
    public static void Stop() => _stop = true;

    private static IEnumerator Running()
    {
        while (!_stop)
        {
            yield return FinishDialogue(GetNpcDialogueSequence());
            yield return CompleteNextActivity();
            yield return AfterActivityMs;
        }
    }

    private static DialogueSequence GetNpcDialogueSequence()
    {
        List<ActorNames> actors =
            [ActorNames.Squirrel, ActorNames.Otter, ActorNames.Mole, ActorNames.Bulldog, ActorNames.Robot, ActorNames.Bat, ActorNames.Stork];
        Rand.RandomizeOrder(actors);
        foreach (var actor in actors)
        {
            if (Npcs.Get(actor) is not { } npc)
                continue;

            // Small talk belongs to no story and cannot be finished.
            var custom = npc.Actor.GetCustomDialogueIfAny();
            var dialogue = custom is { StoryThread.IsDefaultActorThread: false } ? custom : StoryThread.GetStoryDialogueForActor(actor);
            if (dialogue != null)
                return dialogue;
        }

        throw new InvalidOperationException("None of the NPC's have dialogue!");
    }

    private static IEnumerator FinishDialogue(DialogueSequence dialogue)
    {
        var hotspot = Npcs.Get(dialogue.Owner)!.Location;
        yield return AreaManager.EnterArea(hotspot.Area, hotspot.PlayerPosition!, TransitionType.None);
        if (dialogue.Owner == ActorNames.Otter)
            yield return OtterArrivalMs;
        dialogue.Finish();
        yield return AfterDialogueMs;
    }

    private static IEnumerator CompleteNextActivity()
    {
        while (ActivityManager.Instance?.Current == null)
            yield return null;
        var sequence = ActivityManager.Instance.Current;
        yield return AutoTP.SkipActivity();
        yield return sequence;
    }
}
