using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Areas.Guidance;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Common.UITutorial;

// Keeps the hand whole and clear of the controls, and turns it so that it hides nothing that the child needs to see.
public sealed partial class TutorialHand
{
    /// <summary>The distance from the edge of the canvas at which the hand stops following its target, in canvas units.</summary>
    private const float EdgeMargin = 60;

    /// <summary>The distance at which a hand that points off screen stays from the controls, so that it does not seem to mean them.</summary>
    private const float ControlGap = 80;

    /// <summary>The distance by which the hand moves at a time to get clear of a control, in canvas units.</summary>
    private const float StepAlongEdge = 10;

    private const float FingertipRadius = 25;
    private const float PalmRadius = 50;

    /// <summary>The rating of a turn in which an edge or a control hides a part of the hand.</summary>
    private const int CutOffRating = 100;

    /// <summary>The interval at which the hand looks for a better turn, because the things below it may move, in seconds.</summary>
    private const float CheckSeconds = 1;

    /// <summary>The points of the tapping hand that are farthest from its target, in canvas units.</summary>
    private static readonly Vector3[] TapExtremes = [new(95, -110, 0), new(30, -150, 0)];

    /// <summary>The middle of the palm of a tapping hand that is not turned, relative to its target.</summary>
    private static readonly Vector3 PalmCentre = new(50, -95, 0);

    /// <summary>The direction from the target to the palm of a tapping hand that is not turned.</summary>
    private static readonly Vector3 TapDirection = Vector3.Normalize(new(60, -130, 0));

    /// <summary>The turns in degrees with which the hand taps from below, from the lower left, from the right, from the left, and from above.</summary>
    private static readonly float[] TapTurns = [0, -40, 90, -110, 155];

    /// <summary>
    /// The parts of a target at which the hand can point, relative to its middle and half its size. The last two lie beside a target that is hidden.
    /// </summary>
    private static readonly Vector3[] TargetParts =
        [Vector3.Zero, new(-0.7f, 0, 0), new(0.7f, 0, 0), new(0, 0.7f, 0), new(-1.5f, 0, 0), new(1.5f, 0, 0)];

    // The player's way to a target that is off screen.
    private readonly NavPath _way = new();
    private readonly List<Vector3> _wayPoints = [];

    /// <summary>The distance at which the tapping hand stays from the middle of its target, in canvas units.</summary>
    private float _tapDistance;

    /// <summary>Whether the hand stands over the world, where the controls would hide it, and not at an element of the canvas.</summary>
    private bool _isOverWorld;

    /// <summary>The direction towards a target that is off screen or behind a control; zero for a target in view.</summary>
    private Vector2 _outwards;

    private double _nextCheck;

    /// <summary>
    /// Rates how much the child would miss what a part of the hand hides, given the middle of that part on the canvas and its radius. The rating is 0 if
    /// nothing matters there, and less than 100. The hand chooses the place and the turn with the lowest ratings.
    /// </summary>
    public Func<Vector2, float, int>? RateHidden { get; set; }

    private bool IsCheckDue => Clock.Game >= _nextCheck;

    private static Vector3 PointOf(in Bounds bounds, Vector3 part) => bounds.Centre + bounds.Size / 2 * part;

    /// <summary>Finds the part of a target where the fingertip hides least. The present one is kept if no other is better.</summary>
    private Vector3 ChoosePart(in Bounds bounds, Vector3 present)
    {
        var best = present;
        var least = RateFingertip(PointOf(bounds, present));
        foreach (var part in TargetParts)
        {
            if (least == 0)
                break;
            var rating = RateFingertip(PointOf(bounds, part));
            if (rating >= least)
                continue;
            best = part;
            least = rating;
        }

        return best;
    }

    private int RateFingertip(Vector3 worldPoint) => RateHidden?.Invoke(GameCanvas.WorldToCanvas(worldPoint), FingertipRadius) ?? 0;

    /// <summary>
    /// Finds the place that shows something to tap. If it is off screen, that is where the player's way there leaves the screen. At the place on the edge that
    /// is nearest to the thing itself, the hand would often seem to mean another house.
    /// </summary>
    /// <param name="place">The place of the thing itself.</param>
    private Vector3 FindShownPlace(Interactable target, Vector3 place)
    {
        if (GameCanvas.IsOnCanvas(place, 0))
            return place;
        if (IsCheckDue)
        {
            var player = GameWorldRuntime.Player;
            Navigation.FindPath(player.Position, target.InteractionPoint, player.Controller.Agent.AreaMask, _way);
            BreadCrumbs.PointsAlong(_way.Corners, _wayPoints);
        }

        // The points begin at the target.
        var exit = _wayPoints.FindLastIndex(static point => !GameCanvas.IsOnCanvas(point, EdgeMargin));
        return exit >= 0 ? _wayPoints[exit] : place;
    }

    /// <summary>Stands over a point in the world, or as near to it as an edge of the canvas and the controls allow.</summary>
    private void StandInView(Vector3 worldPoint)
    {
        _isOverWorld = true;
        var seen = GameCanvas.WorldToCanvas(GameCanvas.CalculateWorldPosition(worldPoint));
        var edge = new Vector2(GameCanvas.CanvasWidth, GameCanvas.CanvasHeight) / 2 - new Vector2(EdgeMargin);
        var place = Vector2.Clamp(seen, -edge, edge);
        var isInView = place == seen && !CommonUI.HasControlNear(place, FingertipRadius);
        _outwards = isInView ? Vector2.Zero : FindNearestSide(seen / edge);
        LocalPosition = new Vector3(isInView ? place : MoveOffControls(place, edge), 0);
    }

    private static Vector2 FindNearestSide(Vector2 share) =>
        MathF.Abs(share.X) >= MathF.Abs(share.Y) ? new Vector2(MathF.Sign(share.X), 0) : new Vector2(0, MathF.Sign(share.Y));

    /// <summary>Moves a place to the side of the canvas towards which the hand points, and along that side until no control is near.</summary>
    private Vector2 MoveOffControls(Vector2 place, Vector2 edge)
    {
        var along = Vector2.One - Vector2.Abs(_outwards);
        var offset = place * along;
        var side = edge * _outwards;
        while (offset.Length() > StepAlongEdge && CommonUI.HasControlNear(side + offset, ControlGap))
            offset -= Vector2.Normalize(offset) * StepAlongEdge;
        return side + offset;
    }

    /// <summary>Turns the tapping hand around its target if it would be cut off, or if it hides more than it has to.</summary>
    private void TurnIntoView()
    {
        var tapping = _layout.Tapping.Transform;
        if (IsCheckDue || IsCutOff(tapping.LocalRotation))
        {
            _nextCheck = Clock.Game + CheckSeconds;
            tapping.LocalRotation = ChooseTurn(tapping.LocalRotation);
        }

        tapping.LocalPosition = Vector3.Transform(TapDirection * _tapDistance, tapping.LocalRotation);
    }

    /// <summary>
    /// Finds the turn in which the hand hides least, and keeps the present one if no other is better. A hand at the edge points off screen if it can.
    /// </summary>
    private Quaternion ChooseTurn(Quaternion present)
    {
        if (_outwards != Vector2.Zero && TurnTowards(_outwards) is var outwards && !IsCutOff(outwards))
            return outwards;
        var best = present;
        var least = RateTurn(present);
        foreach (var degrees in TapTurns)
        {
            if (least == 0)
                break;
            var turn = Rotations.FromEuler(0, 0, degrees);
            var rating = RateTurn(turn);
            if (rating >= least)
                continue;
            best = turn;
            least = rating;
        }

        return best;
    }

    private Quaternion TurnTowards(Vector2 direction)
    {
        var radians = MathF.Atan2(-direction.Y, -direction.X) - MathF.Atan2(TapDirection.Y, TapDirection.X);
        return Quaternion.Inverse(Rotation) * Rotations.FromEuler(0, 0, float.RadiansToDegrees(radians));
    }

    private int RateTurn(Quaternion turn) =>
        (IsCutOff(turn) ? CutOffRating : 0) + (_isOverWorld ? RateHidden?.Invoke(PointOfHand(PalmCentre, turn), PalmRadius) ?? 0 : 0);

    /// <summary>Whether an edge of the canvas or a control hides a part of the hand.</summary>
    private bool IsCutOff(Quaternion turn)
    {
        foreach (var extreme in TapExtremes)
        {
            if (!GameCanvas.CanvasRectTransform.Rect.Contains(PointOfHand(extreme, turn)))
                return true;
        }

        return _isOverWorld && CommonUI.HasControlNear(PointOfHand(PalmCentre, turn), PalmRadius);
    }

    /// <summary>Finds the place on the canvas of a point of the turned hand.</summary>
    /// <param name="point">The point relative to the target of a hand that is not turned.</param>
    private Vector2 PointOfHand(Vector3 point, Quaternion turn)
    {
        var target = GameCanvas.Canvas.Transform.PointToLocal(Position);
        return (target + Vector3.Transform(point + TapDirection * _tapDistance, Rotation * turn)).AsVector2();
    }
}
