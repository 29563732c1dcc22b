using System.Collections.Generic;
using System.Linq;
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

    private readonly List<Vector3> _recentTargetedPositions = [];
    private NPCConfiguration? _questNpcConfiguration;
    private Vector3? _launcher;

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

    public void ChooseAnimal() => _questNpcConfiguration = StoryThread.GetActiveStoryThreads()
        .Select(static thread => thread.CurrentStoryPoint).OfType<DialogueSequence>().FirstOrDefault() is { } dialogue
        ? NPCConfigurationsFactory.CreateSingle(dialogue.Owner)
        : null;

    public void ChooseLauncher() =>
        _launcher = Area?.ActivityLauncherManager.Launchers.FindAll(static launcher => launcher.IsInstatiated) is { Count: > 0 } launchers
        ? ChooseFresh(launchers.ConvertAll(static launcher => launcher.Position), _recentTargetedPositions)
        : null;

    public Vector3 CalculateDestination()
    {
        var goal = _questNpcConfiguration != null ? GetNpcDestination(_questNpcConfiguration) : _launcher ?? Vector3.Zero;
        return Navigation.NearestPoint(goal, FarthestGround, player.Controller.Agent.AreaMask, out var ground) ? ground : goal;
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
