using System.Numerics;
using Client.Account;
using Client.Activities;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Sequences;

/// <summary>Shortcuts to the player for the reward sequences.</summary>
internal static class RewardedPlayer
{
    public static Player Player => GameWorldRuntime.Player;

    public static void Play(Animation animation, float crossfadeSeconds = Actor.UsualCrossfadeSeconds) =>
        Player.PlayAnimation(animation, crossfadeDuration: crossfadeSeconds);

    /// <summary>Turns the avatar to the activity's camera. Returns the turn, or null if there is no activity with a camera.</summary>
    public static Transient? FaceActivityCamera() => ActivityManager.Instance?.Current?.MainLoop.ActivityCamera is { IsDeleted: false } camera
        ? Player.LookAt(Player.Position - camera.Direction with { Y = 0 }, tween: true)
        : null;

    /// <summary>Adds coins to the account and updates the coin counter, which plays a single sound for all of them.</summary>
    public static void AddCoins(int number)
    {
        if (number <= 0)
            return;
        var flags = Pellora.WorldService!.FlagStore;
        flags.Set(InGameFlags.Coins, flags.GetValue(InGameFlags.Coins, 0) + number);
        if (CommonUI.Instance is not CommonUIGameWorld ui)
            return;
        ui.PlayCollectCoinAnimation();
        ui.UpdateCoins();
    }

    public static float DistanceTo(Vector3 point) => Vector3.Distance(Player.Position, point);
}
