using System.Numerics;
using Client.Account;
using Client.Areas;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.General;

namespace Client.InteractiveWorld;

/// <summary>Helpers shared by the learning objects and the interactive props of the world.</summary>
internal static class InteractionHelper
{
    /// <summary>The object whose name tag may show, because several tags would cover each other.</summary>
    private static Physical? _nearest;

    private static float _nearestDistance;

    /// <summary>Reports to the progress log that the player has used an object of the current area.</summary>
    public static void ReportTap(string? name) => InteractiveWorldObserver.Report(
        InteractiveWorldObserver.Action.InteractWith, $"{AreaManager.Instance!.Current!.AreaName}/{AssetHelper.SanitizeMemberName(name)}");

    /// <summary>Shows the name tag of the object if the player is near it and nearer to no other one. Call this in each frame.</summary>
    /// <returns>The distance from the player to the object; null while there is no player.</returns>
    public static float? ShowTagNearPlayer(InteractiveObjectNameTag tag, Physical thing)
    {
        if (GameWorldRuntime.Player is not { IsInstatiated: true } player)
            return null;
        var distance = Vector3.Distance(player.Position, thing.Position);
        // The dialogue camera is so near that a name tag would cover the speakers.
        var isBlocked = player.Controller.InteractBlockers.Count > 0 || GameManager.PlayerIsInDialogue();
        tag.SetVisibleByDistanceAndBlockers(distance, isBlocked || !IsNearest(thing, distance));
        return distance;
    }

    private static bool IsNearest(Physical thing, float distance)
    {
        var isReplaced = _nearest is not { IsDeleted: false, IsActive: true } || distance < _nearestDistance;
        if (thing != _nearest && !isReplaced)
            return false;
        _nearest = thing;
        _nearestDistance = distance;
        return true;
    }
}
