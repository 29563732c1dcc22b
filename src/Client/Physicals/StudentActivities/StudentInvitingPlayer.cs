using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Cinecameras;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Enums;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.CelebrateProgression;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals.StudentActivities;

/// <summary>The base class for activities that the player joins by standing beside the student for a moment, and leaves by walking away.</summary>
public abstract class StudentInvitingPlayer(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentNonTraversal(area, student, spot)
{
    /// <summary>The player can join from less than this distance, in metres.</summary>
    public const float InvitingRange = 2;

    /// <summary>The milliseconds that the player has to stand still before joining, and the pause after a refused join.</summary>
    public const int InvitingDelay = 2500;

    /// <summary>The time between the repeated animations of a player who has joined, in milliseconds.</summary>
    public const int Interval = 5000;

    private const float CloseUpMetres = 5;

    /// <summary>The distance from the spot at which a player who has left counts as gone, in metres.</summary>
    private const float GoneMetres = 3.5f;

    /// <summary>The time after which a player who has left and stays near is invited again.</summary>
    private const float NewInvitationSeconds = 20;

    /// <summary>The distance from the place of arrival within which the player has not walked away from there, in metres.</summary>
    private const float EntranceMetres = 0.3f;

    /// <summary>The places in the ring that the camera sees best, relative to its centre.</summary>
    private static readonly Vector3[] PlayerPlaces = [new(0, 0, 0.75f), new(-0.75f, 0, 0.1f), new(0.75f, 0, 0.1f)];

    private Cinegroup? _closeUp;

    protected virtual bool CameraCloseUpEnabled => true;

    /// <summary>Changes the animation of a player who has joined. It ends when the player leaves.</summary>
    protected Timer? RepeatSchedule { get; set; }

    /// <summary>Whether the player walks into the ring before taking part, instead of taking part from outside it.</summary>
    protected virtual bool PlayerEntersRing => IsPlayerHidden();

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        Run.NewCoroutine(RunFunStuffInternal);
        yield return Run.NewCoroutine(MakePlayerJoin);
    }

    /// <summary>A routine in which the student performs the activity.</summary>
    protected abstract IEnumerator RunFunStuffInternal();

    /// <summary>Lets the player take part, turned towards the others.</summary>
    protected virtual void Join(Player player)
    {
        player.LookAt(OpenToCamera(player, Spot.Position), tween: true);
        if (CameraCloseUpEnabled)
            _closeUp = CreateCloseUp(player);
    }

    /// <summary>Undoes <see cref="Join"/>.</summary>
    protected virtual void Leave(Player player)
    {
        if (_closeUp is { IsDeleted: false })
            _closeUp.Delete(LerpMode.Smooth);
        _closeUp = null;
        RepeatSchedule?.Delete();
        RepeatSchedule = null;
        // Leave the current animation now instead of at its end, because a walk begins only in the default state.
        if (player is { IsDeleted: false, IsActive: true })
            player.PlayAnimationOnce(ActorAnimations.Default, crossfadeDuration: CrossfadeDuration);
    }

    private static bool PlayerIsBusy() => GameWorldRuntime.PlayerOrNull is not { IsDeleted: false } player
        || player.IsMoving
        || player.Controller.IsInteractingWithNewInteractiveObject
        || DialogueManager.Instance?.Current != null
        || YesNoPrompt.Current != null
        || GameManager.PlayerIsInActivity()
        || CelebrateProgressionSequence.IsRunning
        || AreaManager.Instance?.Current?.InteractiveWorld is { IsInteracting: true };

    /// <summary>Whether the player has not walked since entering the area. Then the player stands near a group by chance.</summary>
    private static bool IsPlayerOnTheWay() =>
        AreaManager.Instance?.Current?.SpawnPoint is { } entrance && GameWorldRuntime.Player.Position.Distance2D(entrance.Position) < EntranceMetres;

    private static bool PlayerAlreadyJoinedThisOrOtherFunStuff() => GameWorldRuntime.Player.WorldActivity != null;

    private IEnumerator MakePlayerJoin()
    {
        while (true)
        {
            if (HasPlayerJustLeft() || PlayerIsBusy() || IsPlayerOnTheWay() || !IsPlayerNear())
            {
                yield return null;
                continue;
            }

            var watcher = WaitForPlayerToMove();
            yield return watcher.NewTimer(InvitingDelay);
            if (watcher.IsDeleted)
                continue;
            if (IsPlayerOnTheWay())
            {
                watcher.Delete();
                continue;
            }

            if (PlayerAlreadyJoinedThisOrOtherFunStuff())
            {
                yield return InvitingDelay;
                watcher.Delete();
                continue;
            }

            if (PlayerEntersRing)
            {
                // This ends the watcher, because the player moves.
                yield return GameWorldRuntime.Player.Controller.WalkToWorldPoint(ChoosePlayerPlace(), allowPartialPath: true);
                yield return null;
                if (PlayerIsBusy() || !IsPlayerNear() || PlayerAlreadyJoinedThisOrOtherFunStuff())
                {
                    // The child has tapped elsewhere on the way.
                    if (GameWorldRuntime.PlayerOrNull is { IsMoving: true })
                        NotePlayerLeft();
                    continue;
                }

                watcher = WaitForPlayerToMove();
            }

            JoinUntil(watcher);
            yield return watcher;
            NotePlayerLeft();
        }
    }

    private void NotePlayerLeft()
    {
        if (GameWorldRuntime.PlayerOrNull is not { IsDeleted: false } player)
            return;
        player.LeftCrowdSpot = Spot;
        player.NextInvitationAt = Clock.Game + NewInvitationSeconds;
    }

    /// <summary>
    /// Whether the player has left this group and is not gone yet. Otherwise a child who follows the trail past the group in short steps would be led
    /// back after each of them.
    /// </summary>
    private bool HasPlayerJustLeft()
    {
        if (GameWorldRuntime.PlayerOrNull is not { IsDeleted: false } player || player.LeftCrowdSpot != Spot)
            return false;
        if (player.Position.Distance2D(Spot.Position) > GoneMetres || Clock.Game >= player.NextInvitationAt)
            player.LeftCrowdSpot = null;
        return player.LeftCrowdSpot != null;
    }

    /// <summary>Returns the place with the greatest sideways distance from the nearest student, so that nobody stands in front of the player.</summary>
    private Vector3 ChoosePlayerPlace()
    {
        var taken = Group.Select(student => student.Position.X - Spot.Position.X).ToArray();
        return Spot.Position + PlayerPlaces.MaxBy(place => taken.Min(x => MathF.Abs(x - place.X)));
    }

    private bool IsPlayerHidden() => Group.Any(static student => GameCamera.HidesFace(student.Position, GameWorldRuntime.Player.Position));

    private bool IsPlayerNear() => GameWorldRuntime.Player.Position.Distance2D(Student.Position) < InvitingRange;

    /// <summary>Returns a service that ends as soon as the player moves or is busy.</summary>
    private Service WaitForPlayerToMove()
    {
        var watcher = Run.NewService();
        var place = GameWorldRuntime.Player.Position;
        watcher.Tick += () =>
        {
            if (PlayerIsBusy() || GameWorldRuntime.Player.Position != place)
                watcher.Delete();
        };
        return watcher;
    }

    private void JoinUntil(Transient watcher)
    {
        var player = GameWorldRuntime.Player;
        Join(player);
        player.WorldActivity = watcher;
        watcher.Deleted += _ =>
        {
            Leave(player);
            player.WorldActivity = null;
        };
    }

    /// <summary>Frames everybody at the spot together with the player.</summary>
    private Cinegroup CreateCloseUp(Player player) => GameCamera.CreateCloseUpOfPositions(
        Group.Append(player).Select(static member => member.Position), CloseUpMetres, LerpMode.Smooth);
}
