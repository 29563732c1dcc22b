using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals.StudentActivities;

/// <summary>Lets a student who stands in a group step aside when the player stands hidden behind them.</summary>
internal sealed class MakingWay(Student student)
{
    /// <summary>The time for which the player must have been hidden, so that nobody moves for a player who only walks past.</summary>
    private const float PatienceSeconds = 0.6f;

    /// <summary>The distance that a student keeps from the others, in metres.</summary>
    private const float ClearanceMetres = 0.6f;

    private const float StepMetres = 0.2f;
    private const int MostSteps = 8;
    private const float GroundSearchMetres = 0.15f;
    private const float StepSeconds = 0.8f;
    private const float WalkSpeed = 0.5f;

    private Timer? _step;

    public bool IsStepping => _step is { IsDeleted: false };

    /// <summary>Waits, and steps aside if the student hides the player meanwhile. The wait then ends with the step.</summary>
    /// <param name="group">Returns the students of the group, including this one.</param>
    public IEnumerator Wait(int milliseconds, Func<Student[]> group)
    {
        var start = Clock.Game;
        var lastSeen = start;
        while (Clock.Game < start + milliseconds / 1000f)
        {
            if (!HidesWaitingPlayer())
                lastSeen = Clock.Game;
            if (Clock.Game - lastSeen >= PatienceSeconds)
            {
                // If no place is free, search again only after the same time.
                lastSeen = Clock.Game;
                if (FindPlaceAside(group()) is { } place)
                {
                    yield return StepTo(place);
                    yield break;
                }
            }

            yield return null;
        }
    }

    /// <summary>Ends the step where the student is.</summary>
    public void Stop() => _step?.Delete();

    private bool HidesWaitingPlayer() =>
        GameWorldRuntime.PlayerOrNull is { IsDeleted: false, IsMoving: false } player
        && !GameManager.PlayerIsInActivity() && GameCamera.HidesFace(student.Position, player.Position);

    /// <summary>Finds the nearest free place to the left or right from which the student does not hide the player.</summary>
    private Vector3? FindPlaceAside(Student[] group)
    {
        var player = GameWorldRuntime.Player.Position;
        var right = GameCamera.VirtualCameraRender.Transform.Right;
        var others = group.Where(other => other != student).Select(static other => other.Position).Append(player).ToArray();
        for (var step = 1; step <= MostSteps; step++)
        {
            foreach (var way in (ReadOnlySpan<Vector3>)[right, -right])
            {
                var place = student.Position + way * (step * StepMetres);
                if (!GameCamera.HidesFace(place, player) && Array.TrueForAll(others, other => other.Distance2D(place) > ClearanceMetres)
                    && Navigation.NearestPoint(place, GroundSearchMetres, student.ActorController.Agent.AreaMask, out var ground))
                {
                    return ground;
                }
            }
        }

        return null;
    }

    private Timer StepTo(Vector3 place)
    {
        var controller = student.ActorController;
        var start = student.Position;
        student.PlayAnimation(ActorAnimations.Default, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        student.LookAt(place, tween: true);
        controller.SetAnimFloat(ActorAnimations.Parameters.WalkSpeed, WalkSpeed);
        // A journey would first wait for the end of the student's animations, which never stop during a talk.
        _step = student.AnimateFor(StepSeconds, progress => student.Position = Vector3.Lerp(start, place, progress));
        _step.Deleted += _ =>
        {
            if (student.IsDeleted)
                return;
            // Moves the student's obstacle on the navmesh, and ends the walking animation.
            controller.SetAsMobile();
            controller.SetAsStatic();
        };
        return _step;
    }
}
