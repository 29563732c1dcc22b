using System.Numerics;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>The child's avatar, as the show moves it between its place and the rockets.</summary>
public sealed class FireworkPlayer(Scope scope, Player avatar)
{
    public const float CrossfadeDuration = 0.2f;

    private Timer? _move;

    public Player Actor => avatar;

    public void PlayAnimation(Animation animation, float crossfadeDuration = CrossfadeDuration) => avatar.PlayAnimation(animation, 0, 0, crossfadeDuration);

    /// <summary>Moves in a straight line, in place of any move before.</summary>
    public Timer MoveTo(Vector3 place, float seconds)
    {
        _move?.Delete();
        var start = avatar.Position;
        return _move = scope.NewGlide(seconds, share => avatar.Position = Vector3.Lerp(start, place, share));
    }

    public void StartBacktracking(float seconds)
    {
        if (avatar.IsPlayingAnimation(Moves.FireworkBacktrack) || avatar.Position == Spots.Player.Position)
            return;
        PlayAnimation(Moves.FireworkBacktrack);
        MoveTo(Spots.Player.Position, seconds).Elapsed += () => PlayAnimation(Moves.FireworkIdle);
    }

    public void StopBacktracking() => _move?.Delete();
}
