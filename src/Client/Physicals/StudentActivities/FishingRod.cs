using System;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>The rod of a classmate. Its line hangs slack, and is taut while the child pulls.</summary>
public sealed class FishingRod(Scope scope) : StudentToy(scope)
{
    private const int LinePoints = 12;
    private const float Sag = 0.35f;

    /// <summary>Where the float swims, as the holder sees it.</summary>
    private static readonly Vector3 Cast = new(0.15f, 0.02f, 2.4f);

    private LineRenderer _string = null!;
    private Transform _tip = null!;
    private Transform _float = null!;
    private bool _isPulled;
    private float _tautness;

    public override object PrefabKey => "World/Physicals/Actors/Toys/FishingRod";

    public void AddString() => _string.Enabled = _float.SceneObject.Active = true;

    public void Pull() => Hold(true, StudentFishingAnimControllerAnimations.FishingPull);

    public void Idle() => Hold(false, StudentFishingAnimControllerAnimations.FishingIdle);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _tip = SceneObject.Find("Tip")!.Transform;
        _float = SceneObject.Find("Float")!.Transform;
        _string = SceneObject.Get<LineRenderer>()!;
        _string.Points = new Vector3[LinePoints];
    }

    protected override void Pose(StateInfo state)
    {
        _tautness = float.Lerp(_tautness, _isPulled ? 1 : 0, Math.Min(1, Clock.Delta * 8));
        Rotation = Student.Rotation * Rotations.FromEuler(-28 - 26 * _tautness, 0, 0);
        var bob = (float)Math.Sin(Clock.Game * (_isPulled ? 16 : 2.5)) * 0.02f - 0.05f * _tautness;
        _float.Position = Student.Transform.PointToWorld(Cast + new Vector3(0, bob, 0));
        _float.Rotation = Quaternion.Identity;
        for (var i = 0; i < LinePoints; i++)
        {
            var share = i / (LinePoints - 1f);
            _string.Points[i] = Vector3.Lerp(_tip.Position, _float.Position, share) - Vector3.UnitY * (Sag * (1 - _tautness) * 2 * share * (1 - share));
        }
    }

    private void Hold(bool pulls, Animation animation)
    {
        _isPulled = pulls;
        Student.PlayAnimation(animation, crossfadeDuration: Actor.DialogueCrossfadeDuration);
    }
}
