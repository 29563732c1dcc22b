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
    /// <summary>Reports to the progress log that the player has used an object of the current area.</summary>
    public static void ReportTap(string? name) => InteractiveWorldObserver.Report(
        InteractiveWorldObserver.Action.InteractWith, $"{AreaManager.Instance!.Current!.AreaName}/{AssetHelper.SanitizeMemberName(name)}");

    /// <returns>The distance from the player to the object; null while there is no player.</returns>
    public static float? ShowTagNearPlayer(InteractiveObjectNameTag tag, Physical thing)
    {
        if (GameWorldRuntime.Player is not { IsInstatiated: true } player)
            return null;
        var distance = Vector3.Distance(player.Position, thing.Position);
        // The dialogue camera is so near that a name tag would cover the speakers.
        var isBlocked = player.Controller.InteractBlockers.Count > 0 || GameManager.PlayerIsInDialogue();
        tag.SetVisibleByDistanceAndBlockers(distance, isBlocked);
        return distance;
    }
}
