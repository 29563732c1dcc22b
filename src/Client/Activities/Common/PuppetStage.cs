using GameEngine;

namespace Client.Activities.Common;

/// <summary>Tells the puppets below its object the current bar of the object's timeline.</summary>
public sealed class PuppetStage : ScriptComponent
{
    /// <summary>The length of a bar. Stories have no music, and count seconds instead.</summary>
    public float SecondsPerBar = 1;

    private TimelineDirector? _director;

    /// <summary>The position of the timeline in bars. It keeps its last value after the timeline has stopped.</summary>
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
