using System.Collections.Generic;
using Client.Physicals;
using Tech.Engine;
using Tech.General;

namespace Client.Screens.Fitting;

/// <summary>The avatar's reaction to a change of its appearance: a random animation from a list, and a particle effect.</summary>
internal sealed class Inspection(List<Animation> animations, object effect)
{
    public void Play(Player player, Scope scope)
    {
        player.PlayAnimation(Rand.RandomItem(animations), crossfadeDuration: Actor.UsualCrossfadeSeconds);
        // Unlike the other effects, the one for hats does not contain its height above the feet.
        var position = effect.Equals(FittingScreen.HatEffect) ? player.Layout.SkinHat01JntSceneObject.Transform.Position : player.Position;
        Effect.Spawn(scope, effect, position, player.Rotation, deleteWhenFinished: true);
    }
}
