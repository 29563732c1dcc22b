using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Firework.Physicals;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>How the child comes onto the stage, and goes from rocket to rocket to light them.</summary>
public sealed partial class FireworkGame
{
    private const float IgniteCrossfade = 0.1f;
    private const float DashSeconds = 0.35f;
    private const int LingerMs = 2000;
    private const float StrollBackSeconds = 3;

    private static readonly Vector3 BesideRocket = new(0.35f, 0, 0);

    private readonly Queue<Rocket> _igniteQueue = [];
    private Coroutine? _igniting;
    private Timer? _dash;
    private Timer? _backtrackingTimer;

    /// <param name="locked">Whether the game moves the child from now on, or the child walks freely again.</param>
    public IEnumerator SetPlayerInPosition(bool locked)
    {
        var child = Player.Actor;
        var legs = Player.Actor.ActorController;
        if (locked)
        {
            yield return legs.WalkToWorldPoint(Spots.Player.Position, allowPartialPath: true);
            yield return child.LookAt(Spots.Player.Rotation, tween: true);
            legs.SetAgentActive(false);
            child.Position = Spots.Player.Position;
            child.Rotation = Spots.Player.Rotation;
            yield break;
        }

        _igniting?.Delete();
        _backtrackingTimer?.Delete();
        _dash?.Delete();
        Player.StopBacktracking();
        legs.StopMoving();
        legs.SetAgentActive(true);
        Player.PlayAnimation(ActorAnimations.Default);
    }

    private void PlayerIgnitesRocket(Rocket rocket)
    {
        if (!_igniteQueue.Contains(rocket))
            _igniteQueue.Enqueue(rocket);
        if (IsNotNullAndNotDeleted(_igniting))
            return;
        _backtrackingTimer?.Delete();
        _igniting = NewCoroutine(IgniteQueuedRockets);
    }

    private IEnumerator IgniteQueuedRockets()
    {
        for (var afterOtherRockets = false; _igniteQueue.TryDequeue(out var rocket); afterOtherRockets = true)
            yield return PlayerIgnitesRocketFunc(rocket, afterOtherRockets);
        if (RocketManager.LitCount != SentenceData.ClozeIndexes.Length)
            _backtrackingTimer = NewScheduleOnce(LingerMs, () => Player.StartBacktracking(StrollBackSeconds));
    }

    private IEnumerator PlayerIgnitesRocketFunc(Rocket rocket, bool afterOtherRockets)
    {
        if (!rocket.LightedUp)
        {
            if (afterOtherRockets)
                yield return RocketManager.OneAfterAnotherMs;
            Player.PlayAnimation(Moves.FireworkIgnite, IgniteCrossfade);
            _dash = Player.MoveTo(rocket.Position + BesideRocket, DashSeconds);
            yield return _dash;
        }

        rocket.LightedUp = rocket.Selected;
    }
}
