using System.Numerics;
using Client.Activities;
using Client.Physicals;
using Client.Screens;
using Tech.Flow;

namespace Client.Sequences;

/// <summary>The child's avatar, around which all rewards take place.</summary>
internal static class Avatar
{
    private const float Crossfade = 0.2f;

    public static Player Player => GameWorldRuntime.Player;

    public static void Play(Animation animation) => Player.PlayAnimation(animation, crossfadeDuration: Crossfade);

    /// <returns>What ends with the turn; none outside an activity with a camera.</returns>
    public static Transient? FaceActivityCamera() => ActivityManager.Instance?.Current?.MainLoop.ActivityCamera is { IsDeleted: false } camera
        ? Player.LookAt(Player.Position - camera.Direction with { Y = 0 }, tween: true)
        : null;

    public static float DistanceTo(Vector3 point) => Vector3.Distance(Player.Position, point);
}
