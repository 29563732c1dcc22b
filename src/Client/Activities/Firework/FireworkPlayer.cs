using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>Moves the child's avatar between its place and the rockets.</summary>
public sealed class FireworkPlayer(Scope scope, Player avatar)
{
    /// <summary>The cross-fade of the animations, in seconds.</summary>
    public const float CrossfadeDuration = 0.2f;

    private Timer? _move;

    /// <summary>The walk back to the child's place, if one has been started.</summary>
    public Transient? BacktrackJourney { get; private set; }

    public Player Actor => avatar;

    /// <summary>Not used at present.</summary>
    public SceneObject SceneObject => avatar.SceneObject;

    public Vector3 Position => avatar.Position;

    public void PlayAnimation(Animation animation, float crossfadeDuration = CrossfadeDuration) => avatar.PlayAnimation(animation, 0, 0, crossfadeDuration);

    /// <summary>Moves the avatar in a straight line, and ends any earlier move.</summary>
    public Timer MoveTo(Vector3 place, float seconds)
    {
        _move?.Delete();
        var start = Position;
        return _move = scope.AnimateFor(seconds, progress => avatar.Position = Vector3.Lerp(start, place, progress));
    }

    public void StartBacktracking(float seconds)
    {
        if (avatar.IsPlayingAnimation(Moves.FireworkBacktrack) || Position == Spots.Player.Position)
            return;
        PlayAnimation(Moves.FireworkBacktrack);
        var walk = MoveTo(Spots.Player.Position, seconds);
        walk.Elapsed += () => PlayAnimation(Moves.FireworkIdle);
        BacktrackJourney = walk;
    }

    public void StopBacktracking() => BacktrackJourney?.Delete();
}
