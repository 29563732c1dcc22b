using System;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Flow;

namespace Client.InteractiveWorld;

/// <summary>Lets somebody hop from the ground onto a seat, stay on it however it moves, and hop back.</summary>
public sealed class Ride(Actor rider, Transform seat) : Service("Ride")
{
    private const float SecondsOfHop = 0.45f;
    private const float HeightOfHop = 0.25f;

    private readonly Vector3 _ground = rider.Position;
    private Quaternion _standing = rider.Rotation;
    private Vector3 _last = rider.Position;
    private float _share;
    private int _direction = 1;

    public void GetOff()
    {
        _direction = -1;
        _standing = Rotations.FromEuler(0, Yaw.Of(seat.Forward), 0);
    }

    protected override void Step()
    {
        // Whoever has put the rider elsewhere knows better.
        if (rider.IsDeleted || rider.Position != _last)
        {
            Delete();
            return;
        }

        _share = Math.Clamp(_share + _direction * DeltaTimeSeconds / SecondsOfHop, 0, 1);
        rider.Position = Vector3.Lerp(_ground, seat.Position, _share) + Vector3.UnitY * (HeightOfHop * 4 * _share * (1 - _share));
        rider.Rotation = Quaternion.Slerp(_standing, seat.Rotation, _share);
        _last = rider.Position;
        if (_share == 0 && _direction < 0)
            Delete();
    }
}
