using System;
using System.Numerics;
using Client.Physicals;
using GameEngine;

namespace Gallery;

/// <summary>A child that is moved by a navmesh agent, and reports its footsteps.</summary>
internal sealed class Walker : ScriptComponent
{
    /// <summary>The speed that the walk animation is made for, in metres per second.</summary>
    private const float WalkSpeed = 1.25f;

    /// <summary>The value of the animator's parameter "WalkSpeed" at which a child walks, and does not run.</summary>
    private const float WalkParameter = 0.5f;

    private const float DegreesPerSecond = 600;

    private NavAgent _agent = null!;
    private Animator _animator = null!;
    private Transform _leftFoot = null!;
    private Transform _rightFoot = null!;

    /// <summary>Raised when a foot touches the ground, with the position of the foot and the yaw of the child.</summary>
    public event Action<Vector3, float>? Stepped;

    public static Walker Make(Vector3 place, string shirt, string hair, string skin)
    {
        var rig = AnimationSources.Library.Rig("Kid");
        var child = SoftFigure.Kid(rig, shirt, "#4A5DA8", hair, skin).Place("Child", place);
        Toys.AddShadow(child.Transform, 0.8f);
        var walker = child.Add<Walker>();
        walker._animator = child.Add<Animator>();
        walker._animator.Controller = ContentPack.Load<AnimatorAsset>("World/Physicals/Actors/Player/StudentAnimController");
        walker._agent = child.Add<NavAgent>();
        walker._agent.Radius = 0.3f;
        walker._agent.Speed = WalkSpeed;
        walker._agent.Acceleration = 4;
        foreach (var joint in rig.Joints)
        {
            if (joint.Name == "footL")
                walker._leftFoot = child.Find(joint.Path)!.Transform;
            else if (joint.Name == "footR")
                walker._rightFoot = child.Find(joint.Path)!.Transform;
        }

        return walker;
    }

    /// <summary>Receives the animation events, which call this method by its name.</summary>
    public void AnimationTriggerEvent(string text)
    {
        if (text is "left_footstep" or "right_footstep")
            Stepped?.Invoke((text[0] == 'l' ? _leftFoot : _rightFoot).Position, Transform.Euler.Y);
    }

    protected override void EachFrame()
    {
        var velocity = _agent.Velocity;
        _animator.SetFloat("WalkSpeed", velocity.Length() / _agent.Speed * WalkParameter);
        if (velocity.LengthSquared() < 0.01f)
            return;
        var turn = Yaw.Between(Transform.Euler.Y, Yaw.Of(velocity));
        var maxTurn = DegreesPerSecond * Clock.Delta;
        Transform.LocalEuler = new Vector3(0, Transform.Euler.Y + Math.Clamp(turn, -maxTurn, maxTurn), 0);
    }
}
