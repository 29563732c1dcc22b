using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Firework.Physicals;
using GameEngine;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

// Moves the avatar onto the stage and from rocket to rocket.
public sealed partial class FireworkGame
{
    private const float IgniteCrossfadeSeconds = 0.1f;
    private const float TurnSeconds = 0.5f;
    private const float DashSeconds = 0.35f;
    private const int LingerMs = 2000;
    private const float WalkBackSeconds = 1;
    private const float StrollBackSeconds = 3;

    private static readonly Vector3 BesideRocket = new(0.35f, 0, 0);

    private readonly Queue<Rocket> _igniteQueue = [];
    private Coroutine? _igniting;
    private Timer? _dash;
    private Timer? _backtrackingTimer;

    /// <summary>Walks the avatar to its place on the stage, or lets the player control it again.</summary>
    /// <param name="locked">Whether the game controls the avatar from now on.</param>
    public IEnumerator SetPlayerInPosition(bool locked)
    {
        var avatar = Player.Actor;
        var controller = avatar.ActorController;
        if (locked)
        {
            yield return controller.WalkToWorldPoint(Spots.Player.Position, allowPartialPath: true);
            yield return Glidex.RotateTo(avatar.SceneObject, Rotations.ToEuler(Spots.Player.Rotation), TurnSeconds, Glidex.EaseType.linear);
            controller.SetAgentActive(false);
            avatar.Position = Spots.Player.Position;
            avatar.Rotation = Spots.Player.Rotation;
            yield break;
        }

        _igniting?.Delete();
        _backtrackingTimer?.Delete();
        _dash?.Delete();
        Player.StopBacktracking();
        controller.StopMoving();
        controller.SetAgentActive(true);
        Player.PlayAnimation(ActorAnimations.Default);
    }

    public void PlayerIgnitesRocket(Rocket rocket) => PlayerIgnitesRocket(rocket, afterOtherRockets: false);

    /// <summary>Sends the avatar to light a rocket, or queues the rocket if the avatar is busy with another one.</summary>
    public void PlayerIgnitesRocket(Rocket rocket, bool afterOtherRockets)
    {
        if (!_igniteQueue.Contains(rocket))
            _igniteQueue.Enqueue(rocket);
        if (IsNotNullAndNotDeleted(_igniting))
            return;
        _backtrackingTimer?.Delete();
        _igniting = NewCoroutine(() => IgniteQueuedRockets(afterOtherRockets));
    }

    /// <summary>Moves the avatar to a rocket and lights it. A lit rocket that has been deselected goes out at once.</summary>
    public IEnumerator PlayerIgnitesRocketFunc(Rocket rocket, bool afterOtherRockets)
    {
        if (!rocket.LightedUp)
        {
            if (afterOtherRockets)
                yield return RocketManager.OneAfterAnotherMs;
            Player.PlayAnimation(Moves.FireworkIgnite, IgniteCrossfadeSeconds);
            _dash = Player.MoveTo(rocket.Position + BesideRocket, DashSeconds);
            yield return _dash;
        }

        rocket.LightedUp = rocket.Selected;
    }

    private IEnumerator IgniteQueuedRockets(bool afterOtherRockets)
    {
        while (_igniteQueue.TryDequeue(out var rocket))
        {
            yield return PlayerIgnitesRocketFunc(rocket, afterOtherRockets);
            afterOtherRockets = true;
        }

        if (RocketManager.LitCount != SentenceData.ClozeIndexes.Length)
            _backtrackingTimer = NewScheduleOnce(LingerMs, () => Player.StartBacktracking(StrollBackSeconds));
    }
}
