using System.Collections.Generic;
using System.Numerics;
using Client.Dialogue;
using Client.NPCs;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.General;

namespace Client.Areas.Guidance;

/// <summary>Decides where the trail leads: to the animal with whom a story goes on, or else to an activity that has not been shown lately.</summary>
public sealed class TrailGoal(Player player)
{
    public const int RecentTargetedPositionTrackingLength = 7;

    private const float TalkingDistance = 0.5f;
    private const float FarthestGround = 10;

    // Kept across trails, so that a new trail does not lead to the launchers of the last one.
    private static readonly List<Vector3> RecentTargetedPositions = [];
    private static bool _targetedActivityLauncherActive;

    private NPCConfiguration? _questNpcConfiguration;

    static TrailGoal() => StaticState.Register(static () =>
    {
        RecentTargetedPositions.Clear();
        _targetedActivityLauncherActive = false;
    });

    /// <summary>The animal to which the trail leads, while it walks about in this area.</summary>
    public Actor? WalkingAnimal =>
        _questNpcConfiguration != null
        && Area?.NPCManager.Get(_questNpcConfiguration.ActorName)?.Actor is { IsInstatiated: true, IsMoving: true } animal
            ? animal
            : null;

    private static Area? Area => AreaManager.Instance?.Current;

    /// <summary>One of the places that is not among the recent ones, and never the very last where there is another. It becomes a recent one.</summary>
    public static Vector3 ChooseFresh(List<Vector3> places, List<Vector3> recent)
    {
        recent.RemoveRange(0, int.Max(0, recent.Count - RecentTargetedPositionTrackingLength));
        var candidates = places.FindAll(place => !recent.Contains(place));
        if (candidates.Count == 0)
        {
            candidates = places.FindAll(place => place != recent[^1]) is { Count: > 0 } others ? others : places;
            recent.RemoveAll(candidates.Contains);
        }

        recent.Add(Rand.RandomItem(candidates));
        return recent[^1];
    }

    /// <summary>Targets the owner of the first dialogue at which an active story thread stands.</summary>
    public void CalculateQuestNpc()
    {
        // This runs in every frame in which there is no trail, so it avoids allocations.
        if (FindQuestDialogue() is not { } dialogue)
            _questNpcConfiguration = null;
        else if (_questNpcConfiguration?.ActorName != dialogue.Owner)
            _questNpcConfiguration = NPCConfigurationsFactory.CreateSingle(dialogue.Owner);
    }

    public static void UpdateTargetedActivityLauncherPositions()
    {
        var launchers = Area?.ActivityLauncherManager.Launchers.FindAll(static launcher => launcher.IsInstatiated) ?? [];
        _targetedActivityLauncherActive = launchers.Count > 0;
        if (_targetedActivityLauncherActive)
            ChooseFresh(launchers.ConvertAll(static launcher => launcher.Position), RecentTargetedPositions);
    }

    public Vector3 CalculateDestination()
    {
        var launcher = _targetedActivityLauncherActive ? RecentTargetedPositions[^1] : Vector3.Zero;
        var goal = _questNpcConfiguration != null ? GetNpcDestination(_questNpcConfiguration) : launcher;
        return Navigation.NearestPoint(goal, FarthestGround, player.Controller.Agent.AreaMask, out var ground) ? ground : goal;
    }

    private static DialogueSequence? FindQuestDialogue()
    {
        foreach (var thread in StoryThreads.Instance.All)
        {
            if (thread is { IsDefaultActorThread: false, CurrentStoryPoint: DialogueSequence dialogue })
                return dialogue;
        }

        return null;
    }

    private Vector3 GetNpcDestination(NPCConfiguration animal)
    {
        var hotspot = animal.Location;
        if (player.CurrentArea != hotspot.Area)
            return (Area?.GetDoorwayToArea(hotspot.Area) ?? Area?.GetDoorwayToArea(AreaNames.World))?.InteractionPoint ?? player.Position;
        return animal.ActorName != ActorNames.Otter && WalkingAnimal is { } walker
            ? Actor.MakeSurroundingPosition(walker.Position, player.Position, TalkingDistance)
            : hotspot.PlayerPosition!.Position;
    }
}
