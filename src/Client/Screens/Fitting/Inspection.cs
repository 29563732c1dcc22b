using System.Collections.Generic;
using Client.Physicals;
using Tech.Engine;
using Tech.General;

namespace Client.Screens.Fitting;

/// <summary>How the figure admires a part of itself that has just changed: one of some motions, and a sparkle.</summary>
internal sealed class Inspection(List<Animation> motions, object effect)
{
    public const float FadeSeconds = 0.2f;

    public void Play(Player player, Scope scope)
    {
        player.PlayAnimation(Rand.RandomItem(motions), crossfadeDuration: FadeSeconds);
        var place = effect.Equals(FittingScreen.HatEffect) ? player.Layout.SkinHat01JntSceneObject.Transform.Position : player.Position;
        Effect.Spawn(scope, effect, place, player.Rotation, deleteWhenFinished: true);
    }
}
