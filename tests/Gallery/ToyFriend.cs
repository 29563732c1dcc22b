/*
 * Builds a walking figure from balls and moves its limbs by code, without clips. Make puts the
 * parts together and adds a NavAgent, which carries the figure about. In each frame the distance
 * really covered is added to _way, and feet, body and arms all take their phase from it, so they
 * stop when the figure does. _effort scales the movements down to a quiet stand, in which only the
 * breath is left.
 */
using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A small round child that sets its feet by the way it has gone, so that none of them slides.</summary>
internal sealed class ToyFriend : ScriptComponent
{
    /// <summary>How far one goes with a left and a right step, in metres.</summary>
    private const float Stride = 0.9f;

    private const float HipHeight = 0.3f;

    private Transform _body = null!;
    private Transform[] _feet = [];
    private Transform[] _hands = [];
    private NavAgent _agent = null!;
    private Vector3 _last;
    /// <summary>
    /// Counted in strides, so a whole number is a full round of both feet.
    /// </summary>
    private float _way;
    /// <summary>
    /// From 0 when standing to 1 at full speed, following the agent's speed with a short delay.
    /// </summary>
    private float _effort;

    /// <summary>Called with the place of each foot as it comes down.</summary>
    public event Action<Vector3, float>? Stepped;

    public static ToyFriend Make(Vector3 place, string shirt, string hair, string skin = "#F2C6A0")
    {
        var friend = Toys.Group("Friend", place);
        var root = friend.Transform;
        Toys.AddShadow(root, 0.95f);
        var body = Toys.Group("Body", Vector3.Zero, 0, root).Transform;
        Toys.AddBall(body, new Vector3(0, 0.42f, 0), new Vector3(0.44f, 0.5f, 0.4f), shirt);
        Toys.AddBall(body, new Vector3(0, 0.27f, 0), new Vector3(0.4f, 0.28f, 0.37f), "#4A5DA8");
        Toys.AddBall(body, new Vector3(0, 0.9f, 0), new Vector3(0.66f, 0.62f, 0.6f), skin);
        Toys.AddBall(body, new Vector3(0, 1.03f, -0.05f), new Vector3(0.72f, 0.5f, 0.62f), hair);
        Toys.AddBall(body, new Vector3(0.04f, 1.29f, -0.03f), new Vector3(0.14f, 0.16f, 0.14f), hair);
        Toys.AddBall(body, new Vector3(0, 0.84f, 0.3f), new Vector3(0.07f, 0.05f, 0.05f), "#E3A27C");
        foreach (var side in new[] { -1, 1 })
        {
            Toys.AddBall(body, new Vector3(0.13f * side, 0.89f, 0.265f), new Vector3(0.075f, 0.115f, 0.05f), "#33263A");
            Toys.AddBall(body, new Vector3(0.13f * side + 0.015f, 0.915f, 0.287f), new Vector3(0.025f, 0.03f, 0.02f), "#FFFFFF");
            Toys.AddBall(body, new Vector3(0.215f * side, 0.8f, 0.225f), new Vector3(0.1f, 0.06f, 0.05f), "#F49A8C");
        }

        var walker = friend.Add<ToyFriend>();
        walker._body = body;
        // The feet hang on the root and the hands on the body, so the bobbing and leaning of the
        // body moves the arms but not the feet.
        walker._feet = [Foot(root, -1), Foot(root, 1)];
        walker._hands = [Hand(body, -1, shirt, skin), Hand(body, 1, shirt, skin)];
        var agent = friend.Add<NavAgent>();
        agent.Radius = 0.3f;
        agent.Speed = 1.7f;
        agent.Acceleration = 5;
        walker._agent = agent;
        // Without this the first frame would count the way from the origin to here as walked.
        walker._last = place;
        return walker;
    }

    protected override void EachFrame()
    {
        var moved = Vector3.Distance(Transform.Position, _last);
        _last = Transform.Position;
        var before = _way;
        _way += moved / Stride;
        // Closes a part of the gap in each frame: 0.2 of it at 0.02 seconds. The limit of 1 stops
        // a frame longer than 0.1 seconds from overshooting.
        _effort += (MathF.Min(_agent.Velocity.Length() / _agent.Speed, 1) - _effort) * MathF.Min(1, Clock.Delta * 10);
        for (var i = 0; i < 2; i++)
            SetFoot(i, before, _way);
        // Two beats to a stride, with the body lowest as either foot comes down.
        var beat = MathF.Cos(_way * 2 * MathF.Tau) * 0.025f * _effort;
        var breath = MathF.Sin((float)Clock.Game * 2.4f) * 0.008f * (1 - _effort);
        _body.LocalPosition = new Vector3(0, 0.02f - beat, 0);
        // The body gets narrower as it gets taller, and the reverse.
        _body.LocalScale = new Vector3(1 - breath, 1 + breath, 1 - breath);
        _body.LocalEuler = new Vector3(6 * _effort, 0, MathF.Sin(_way * MathF.Tau) * 4 * _effort);
        for (var i = 0; i < 2; i++)
            _hands[i].LocalEuler = new Vector3(MathF.Sin((_way + i * 0.5f) * MathF.Tau) * 42 * _effort, 0, (i * 2 - 1) * 14);
    }

    private void SetFoot(int i, float before, float now)
    {
        // On the ground for the first half of its round: it then moves back exactly as fast as the body moves on.
        var phase = Fraction(now + i * 0.5f);
        // Goes from 0.25 to -0.25 in a straight line, then back along a cosine that starts and
        // ends at the same values, so the foot doesn't jump. Times Stride, it reaches 0.225 metres
        // either way.
        var ahead = phase < 0.5f ? 0.25f - phase : MathF.Cos((phase - 0.5f) * MathF.Tau) * -0.25f;
        // Highest at phase 0.75 with 0.13 metres, and zero at both ends of the swing.
        var lift = phase < 0.5f ? 0 : MathF.Sin((phase - 0.5f) * MathF.Tau) * 0.13f;
        var side = (i * 2 - 1) * 0.115f;
        _feet[i].LocalPosition = new Vector3(side, 0.06f + lift * _effort, ahead * Stride * _effort + 0.02f);
        _feet[i].LocalEuler = new Vector3(lift * 160 * _effort, 0, 0);
        // The phase only falls when it wraps past 1, as from 0.98 to 0.03, which is when the foot
        // lands. Standing still leaves both equal and calls nothing.
        if (phase < Fraction(before + i * 0.5f))
            Stepped?.Invoke(Transform.PointToWorld(new Vector3(side, 0, 0.25f * Stride)), Transform.Euler.Y);
    }

    private static float Fraction(float value) => value - MathF.Floor(value);

    private static Transform Foot(Transform parent, int side)
    {
        var foot = Toys.Group("Foot", new Vector3(0.115f * side, 0.06f, 0), 0, parent).Transform;
        Toys.AddBall(foot, new Vector3(0, 0, 0.03f), new Vector3(0.17f, 0.13f, 0.26f), "#FFFFFF");
        Toys.AddBall(foot, new Vector3(0, 0.1f, -0.01f), new Vector3(0.13f, HipHeight * 0.7f, 0.13f), "#4A5DA8");
        return foot;
    }

    /// <summary>
    /// The group sits at the shoulder and the balls hang below it, so turning the group swings the
    /// whole arm.
    /// </summary>
    private static Transform Hand(Transform parent, int side, string shirt, string skin)
    {
        var shoulder = Toys.Group("Arm", new Vector3(0.19f * side, 0.58f, 0), 0, parent).Transform;
        Toys.AddBall(shoulder, new Vector3(0, -0.1f, 0), new Vector3(0.13f, 0.27f, 0.13f), shirt);
        Toys.AddBall(shoulder, new Vector3(0, -0.25f, 0), new Vector3(0.13f, 0.14f, 0.13f), skin);
        return shoulder;
    }
}
