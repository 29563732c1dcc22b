using System.Collections.Generic;
using System.Numerics;

namespace Client.Activities.Monster.Inputs.Swipe;

/// <summary>Measures the velocity of a drag, averaged over its last frames.</summary>
public sealed class VelocitySampler
{
    private readonly List<Vector3> _samples = [];
    private Vector3? _oldPos;

    public Vector3 SmoothedVelocity { get; private set; }

    public void AddPosition(Vector3 position, float deltaSeconds)
    {
        if (_oldPos is { } previous)
            AddDeltaPosition(position - previous, deltaSeconds);

        _oldPos = position;
    }

    /// <summary>Adds one sample. A frame of zero length is ignored.</summary>
    public void AddDeltaPosition(Vector3 displacement, float deltaSeconds)
    {
        if (deltaSeconds <= 0)
            return;

        _samples.Add(displacement / deltaSeconds);
        while (_samples.Count > MonsterActivitySettings.SwipleDragSmoothingFrames)
            _samples.RemoveAt(0);

        var sum = Vector3.Zero;
        foreach (var sample in _samples)
            sum += sample;

        SmoothedVelocity = sum / _samples.Count;
    }
}
