using System;
using System.Collections;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Activities.Monster.MonsterActivity;

namespace Client.Activities.Monster.Tutorials;

/// <summary>Helpers shared by the monster tutorial steps, which have two different base classes.</summary>
internal static class MonsterTutorSteps
{
    public const InGameFlags Struggling = InGameFlags.MonsterActivity_PlayerIsStillStruggling;
    public const int PraiseLine = 4;
    public const int ComfortLine = 5;

    /// <summary>How long the child gets to look at what is highlighted.</summary>
    public const int LookMs = 2000;

    public static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    public static bool IsUnseen(InGameFlags introduction) =>
        Flags.GetValue(introduction, TutorialSequence.TutorialStateNotDone) == TutorialSequence.TutorialStateNotDone;

    public static void MarkSeen(InGameFlags introduction)
    {
        if (!TutorialSequence.AlwaysShowTutorial)
            Flags.Set(introduction, TutorialSequence.TutorialStateDone);
    }

    /// <summary>Queues a step if it is due.</summary>
    public static bool AddIf(this UITutorial tutorial, bool isDue, Func<TutorialSequence> createStep)
    {
        if (isDue)
            tutorial.AddSequence(createStep());

        return isDue;
    }

    /// <summary>Waits for a state of the game.</summary>
    /// <param name="onReached">Runs in the frame that sees the state. By the time the caller resumes, the game may have moved on.</param>
    public static IEnumerator WaitUntil(this MonsterActivity activity, ActivityState state, Action? onReached)
    {
        while (activity.MonsterActivityState != state)
            yield return null;

        onReached?.Invoke();
    }

    public static void SpotMonsterAndCreatures(this UITutorialSpots tutorial, MonsterActivity activity)
    {
        tutorial.RemoveAllSpots();
        tutorial.AddSpot3D(activity.ActiveEncounter!.Monster.Middle);
        tutorial.AddSpot3D(activity.CreaturesContainer.GetContainers(0)!);
    }

    /// <summary>The line with which the tutor ends the guided round, or null if another attempt follows. Valid only while the answer is judged.</summary>
    public static int? GetClosingLine(this MonsterActivity activity)
    {
        if (activity.ActiveEncounter!.IsMonsterDefeated)
            return PraiseLine;

        return activity.CurrentMonsterStopPoint == LastStopPoint ? ComfortLine : null;
    }
}
