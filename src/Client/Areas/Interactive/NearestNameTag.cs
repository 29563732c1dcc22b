using System.Numerics;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>Shows the name tag of the object nearest to the player. Several tags at a time would cover each other.</summary>
internal static class NearestNameTag
{
    private static Physical? _nearest;
    private static float _nearestDistance;

    /// <summary>Shows or hides the name tag of an object. Each object with a tag must call this in every frame.</summary>
    public static void Show(InteractiveObjectNameTag tag, Physical thing)
    {
        if (GameWorldRuntime.PlayerOrNull is not { IsInstatiated: true } player)
            return;
        var distance = Vector3.Distance(player.Position, thing.Position);
        Compare(thing, distance);
        // The dialogue camera is so near that a name tag would cover the speakers.
        var isBlocked = player.Controller.InteractBlockers.Count > 0 || GameManager.PlayerIsInDialogue();
        tag.SetVisibleByDistanceAndBlockers(distance, isBlocked || thing != _nearest);
    }

    private static void Compare(Physical thing, float distance)
    {
        if (thing != _nearest && _nearest is { IsDeleted: false, IsActive: true } && distance >= _nearestDistance)
            return;
        _nearest = thing;
        _nearestDistance = distance;
    }
}
