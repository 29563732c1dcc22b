using System.Collections.Generic;
using System.Numerics;
using Client.Areas.Triggers;
using Client.Dialogue;
using Client.NPCs;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.General;

namespace Client.Areas.Guidance;

/// <summary>Decides where the trail leads: to the NPC who continues a story, or else to a launcher, if possible one that was not targeted recently.</summary>
public sealed class TrailGoal(Player player)
{
    public const int RecentTargetedPositionTrackingLength = 7;

    private const float TalkingMetres = 0.5f;
    private const float NavMeshSearchMetres = 10;

    // Kept across trails, so that a new trail does not lead to the launchers of the last one.
    private static readonly List<Vector3> RecentTargetedPositions = [];
    private static bool _targetedActivityLauncherActive;

    private NPCConfiguration? _questNpcConfiguration;

    /// <summary>The target NPC while it is moving in the current area; otherwise null.</summary>
    public Actor? WalkingNpc =>
        _questNpcConfiguration != null
        && Area?.NPCManager.Get(_questNpcConfiguration.ActorName)?.Actor is { IsInstatiated: true, IsMoving: true } npc
            ? npc
            : null;

    /// <summary>Whether there is an NPC or a launcher to lead to.</summary>
    public bool Exists => _questNpcConfiguration != null || _targetedActivityLauncherActive;

    private static Area? Area => AreaManager.Instance?.Current;

    /// <summary>
    /// Picks a position, if possible one that was not used recently, and adds it to the recent list. The last one is repeated only if there is no other.
    /// </summary>
    public static Vector3 ChooseFresh(List<Vector3> places, List<Vector3> recent)
    {
        recent.RemoveRange(0, int.Max(0, recent.Count - RecentTargetedPositionTrackingLength));
        var candidates = places.FindAll(place => !recent.Contains(place));
        if (candidates.Count == 0)
        {
            candidates = places.FindAll(place => place != recent[^1]);
            if (candidates.Count == 0)
                candidates = places;
            recent.RemoveAll(candidates.Contains);
        }

        recent.Add(Rand.RandomItem(candidates));
        return recent[^1];
    }

    /// <summary>Chooses a launcher, but not that of a game for which the microphone is missing: a tap would not start it.</summary>
    public static void UpdateTargetedActivityLauncherPositions()
    {
        var launchers = Area?.ActivityLauncherManager.Launchers
            .FindAll(static launcher => launcher.IsInstatiated && launcher.ActivityConfig.IsSupported) ?? [];
        _targetedActivityLauncherActive = launchers.Count > 0;
        if (_targetedActivityLauncherActive)
            ChooseFresh(launchers.ConvertAll(static launcher => launcher.Position), RecentTargetedPositions);
    }

    /// <summary>Targets the NPC whose dialogue is the current point of a story.</summary>
    public void CalculateQuestNpc()
    {
        // This can run in every frame, so it avoids allocations.
        if (FindQuestDialogue() is not { } dialogue)
            _questNpcConfiguration = null;
        else if (_questNpcConfiguration?.ActorName != dialogue.Owner)
            _questNpcConfiguration = NPCConfigurationsFactory.CreateSingle(dialogue.Owner);
    }

    public Vector3 CalculateDestination()
    {
        var launcher = _targetedActivityLauncherActive ? RecentTargetedPositions[^1] : Vector3.Zero;
        var goal = _questNpcConfiguration != null ? GetNpcDestination(_questNpcConfiguration) : launcher;
        return Navigation.NearestPoint(goal, NavMeshSearchMetres, player.Controller.Agent.AreaMask, out var ground) ? ground : goal;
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

    /// <summary>Finds the door to an area, or else to the hub.</summary>
    private static DoorwayTrigger? FindDoorTo(AreaNames target) => Area?.GetDoorwayToArea(target) ?? Area?.GetDoorwayToArea(AreaNames.World);

    private Vector3 GetNpcDestination(NPCConfiguration npc)
    {
        var hotspot = npc.Location;
        if (player.CurrentArea != hotspot.Area)
            return FindDoorTo(hotspot.Area)?.InteractionPoint ?? player.Position;

        // The otter only walks up and down beside its hotspot, so the trail can stay there.
        return npc.ActorName != ActorNames.Otter && WalkingNpc is { } walker
            ? Actor.MakeSurroundingPosition(walker.Position, player.Position, TalkingMetres)
            : hotspot.PlayerPosition!.Position;
    }
}
