using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.Common;

/// <summary>Reads cards aloud, one at a time: a new reading cuts the one before short. What is being read swells.</summary>
public sealed class Narration(Scope scope)
{
    private const float SwollenScale = 1.25f;
    private const float SwellTime = 0.25f;

    private Transient? _reading;
    private Transient? _voice;
    private SceneObject? _swollen;

    public bool IsReading => Transient.IsNotNullAndNotDeleted(_reading);

    public void Start(Func<IEnumerator> reading)
    {
        Stop();
        _reading = scope.NewCoroutine(reading);
    }

    public void Stop()
    {
        _reading?.Delete();
        _voice?.Delete();
        if (!_swollen.Exists())
            return;
        Glidex.Stop(_swollen);
        _swollen.Transform.LocalScale = Vector3.One;
    }

    /// <summary>A step of a reading: says some clips, while a text is larger.</summary>
    public IEnumerator Say(SceneObject text, params IEnumerable<AudioClip?> clips)
    {
        var swelling = Glidex.ScaleTo(_swollen = text, new Vector3(SwollenScale), SwellTime, Glidex.EaseType.easeOutBack);
        foreach (var clip in clips)
            yield return _voice = scope.Say(clip);
        yield return swelling;
        yield return Glidex.ScaleTo(text, Vector3.One, SwellTime, Glidex.EaseType.easeOutCubic);
    }
}
