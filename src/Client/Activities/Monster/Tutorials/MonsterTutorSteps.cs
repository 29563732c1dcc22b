using System;
using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Activities.Monster.MonsterActivity;

namespace Client.Activities.Monster.Tutorials;

/// <summary>Helpers shared by the tutorial steps of the monster game, which have two different base classes.</summary>
internal static class MonsterTutorSteps
{
    public const InGameFlags Struggling = InGameFlags.MonsterActivity_PlayerIsStillStruggling;
    public const int PraiseLine = 4;
    public const int ComfortLine = 5;

    /// <summary>The time in which the child can look at the highlighted things.</summary>
    public const int LookMs = 2000;

    /// <summary>Queues a step if it is due.</summary>
    public static bool AddIf(this UITutorial tutorial, bool isDue, Func<TutorialSequence> createStep)
    {
        if (isDue)
            tutorial.AddSequence(createStep());

        return isDue;
    }

    /// <summary>A routine that waits for a state of the game.</summary>
    /// <param name="onReached">Called at the latest one frame after the state is reached. When the caller resumes, the game may have moved on already.</param>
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
