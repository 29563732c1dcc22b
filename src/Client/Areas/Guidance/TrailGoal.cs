using System.Collections.Generic;
using System.Numerics;
using Client.Areas.Triggers;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using Client.NPCs;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.General;

namespace Client.Areas.Guidance;

/// <summary>
/// Decides where the trail leads: to the NPC who continues a story, or else to a launcher, if possible one that was not targeted recently. If the child has
/// played or refused everything in a small area, it leads back to the hub.
/// </summary>
public sealed class TrailGoal(Player player)
{
    public const int RecentTargetedPositionTrackingLength = 7;

    private const float TalkingMetres = 0.5f;
    private const float NavMeshSearchMetres = 10;

    /// <summary>
    /// The distance from the middle of a game towards the player's side of it, in metres, at which the search for the trail's end begins. From the middle, the
    /// nearest ground may lie right behind the game, which would hide the player.
    /// </summary>
    private const float SideMetres = 0.45f;

    // Kept across trails, so that a new trail does not lead to the launchers of the last one.
    private static readonly List<Vector3> RecentTargetedPositions = [];
    private static bool _targetedActivityLauncherActive;

    /// <summary>The games that the child has played or refused since she was last in the hub.</summary>
    private readonly HashSet<RuntimeObjectActivityLauncher> _doneGames = [];

    private NPCConfiguration? _questNpcConfiguration;

    /// <summary>The way from the targeted launcher to the side on which the player was when it was chosen.</summary>
    private Vector3 _toSide;

    /// <summary>Whether nothing new is left to play in the area. A child who always follows the trail would otherwise go round in circles.</summary>
    private bool _isAreaDone;

    /// <summary>The target NPC while it is moving in the current area; otherwise null.</summary>
    public Actor? WalkingNpc =>
        _questNpcConfiguration != null
        && Area?.NPCManager.Get(_questNpcConfiguration.ActorName)?.Actor is { IsInstatiated: true, IsMoving: true } npc
            ? npc
            : null;

    /// <summary>Whether the trail leads to a friend and not to a game.</summary>
    public bool IsNpc => _questNpcConfiguration != null;

    /// <summary>The place of the friend to whom the trail leads, also in another area; null if it leads to a game.</summary>
    public RuntimeObjectNpcHotspot? FriendPlace => _questNpcConfiguration?.Location;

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

    public void NoteEntered(Area area)
    {
        if (area.AreaName == AreaNames.World)
            _doneGames.Clear();
    }

    /// <summary>Notes a game that the child plays or refuses.</summary>
    public void NoteDone(ActivityLauncherPhysical game) => _doneGames.Add(game.ActivityLauncherRuntimeObject);

    /// <summary>Whether the trail leads to a game, or will do so as soon as no friend has anything more to say.</summary>
    public bool HasChosen(ActivityLauncherPhysical game) => _targetedActivityLauncherActive && RecentTargetedPositions[^1] == game.Position;

    /// <summary>Chooses a launcher, but not that of a game for which the microphone is missing: a tap would not start it.</summary>
    public void UpdateTargetedActivityLauncherPositions()
    {
        var launchers = Area?.ActivityLauncherManager.Launchers
            .FindAll(static launcher => launcher.IsInstatiated && launcher.ActivityConfig.IsSupported) ?? [];
        var isHub = Area?.AreaName == AreaNames.World;
        var newGames = isHub ? launchers : launchers.FindAll(game => !_doneGames.Contains(game.ActivityLauncherRuntimeObject));
        _isAreaDone = launchers.Count > 0 && newGames.Count == 0;
        _targetedActivityLauncherActive = newGames.Count > 0;
        if (!_targetedActivityLauncherActive)
            return;
        var chosen = ChooseFresh(newGames.ConvertAll(static launcher => launcher.Position), RecentTargetedPositions);
        // In all areas with a trail, the player is seen in the direction of the z axis.
        _toSide = Vector3.UnitX * (player.Position.X < chosen.X ? -SideMetres : SideMetres);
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
        var goal = _questNpcConfiguration != null ? GetNpcDestination(_questNpcConfiguration) : GetDestinationWithoutNpc();
        return Navigation.NearestPoint(goal, NavMeshSearchMetres, player.Controller.Agent.AreaMask, out var ground) ? ground : goal;
    }

    /// <summary>Finds the NPC or launcher itself, or the door that leads to it.</summary>
    public Interactable? Find()
    {
        if (_questNpcConfiguration is { } npc)
            return (Interactable?)Area?.NPCManager.Get(npc.ActorName)?.Actor ?? FindDoorTo(npc.Location.Area);
        var launcher = _targetedActivityLauncherActive
            ? Area?.ActivityLauncherManager.Launchers.Find(static launcher => launcher.IsInstatiated && launcher.Position == RecentTargetedPositions[^1])
            : null;
        return (Interactable?)launcher ?? FindDoorTo(AreaNames.World);
    }

    private Vector3 GetDestinationWithoutNpc()
    {
        if (_targetedActivityLauncherActive)
            return RecentTargetedPositions[^1] + _toSide;
        // Without a launcher, the trail leads to the origin of the area.
        return _isAreaDone && FindDoorTo(AreaNames.World) is { } wayOut ? wayOut.InteractionPoint : Vector3.Zero;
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

    /// <summary>Finds the door to an area, or else to the hub. In a room without a trail it is the nearest, which is most likely in view.</summary>
    private DoorwayTrigger? FindDoorTo(AreaNames target)
    {
        if (Area is not { } area)
            return null;
        return FindDoor(target) ?? FindDoor(AreaNames.World);

        DoorwayTrigger? FindDoor(AreaNames other) =>
            BreadCrumbs.IsTrailArea(area.AreaName) ? area.GetDoorwayToArea(other) : area.FindNearestDoorway(other, player.Position);
    }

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
