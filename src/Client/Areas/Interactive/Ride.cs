using System;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Flow;

namespace Client.InteractiveWorld;

/// <summary>Makes an actor hop onto a moving seat, stay on it, and hop back.</summary>
public sealed class Ride(Actor rider, Transform seat) : Service("Ride")
{
    private const float HopSeconds = 0.45f;
    private const float HopMetres = 0.25f;

    /// <summary>
    /// The greatest distance by which a rider who is getting on may be moved in a frame, in metres. She may still be braking, and is then also put back on the
    /// ground in the middle of her hop.
    /// </summary>
    private const float BrakingMetres = 0.5f;

    private readonly Vector3 _ground = rider.Position;
    private Quaternion _standing = rider.Rotation;
    private Vector3 _last = rider.Position;
    private float _progress;
    private int _direction = 1;

    public void GetOff()
    {
        _direction = -1;
        _standing = Rotations.FromEuler(0, Yaw.Of(seat.Forward), 0);
    }

    protected override void Step()
    {
        // If other code has moved the rider, the ride is over.
        var mostMetres = _direction > 0 && _progress < 1 ? BrakingMetres : 0;
        if (rider.IsDeleted || Vector3.Distance(rider.Position, _last) > mostMetres)
        {
            Delete();
            return;
        }

        _progress = Math.Clamp(_progress + _direction * DeltaTimeSeconds / HopSeconds, 0, 1);
        // A parabola that reaches 1 halfway.
        var hop = 4 * _progress * (1 - _progress);
        rider.Position = Vector3.Lerp(_ground, seat.Position, _progress) + Vector3.UnitY * (HopMetres * hop);
        rider.Rotation = Quaternion.Slerp(_standing, seat.Rotation, _progress);
        _last = rider.Position;
        if (_progress == 0 && _direction < 0)
            Delete();
    }
}
