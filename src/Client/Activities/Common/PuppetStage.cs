using GameEngine;

namespace Client.Activities.Common;

/// <summary>Tells the puppets below it how far the timeline of its object has come.</summary>
public sealed class PuppetStage : ScriptComponent
{
    /// <summary>Songs count in bars, stories in seconds.</summary>
    public float SecondsPerBar = 1;

    private TimelineDirector? _director;

    /// <summary>Stays at the end when the timeline is over.</summary>
    public float Bar
    {
        get
        {
            _director ??= SceneObject.Get<TimelineDirector>()!;
            if (_director.State != DirectorState.Stopped)
                field = (float)_director.Time / SecondsPerBar;
            return field;
        }
    }
}
