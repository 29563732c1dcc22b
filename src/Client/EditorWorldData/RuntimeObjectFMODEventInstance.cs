using Tech.Engine;
using Tech.FMOD;

namespace Client.EditorWorldData;

/// <summary>A sound emitter, which plays while the player is in its area.</summary>
/// <remarks>The attenuation, <see cref="FadeOutWhenStopping"/> and <see cref="TriggerOnce"/> have no effect at present.</remarks>
public sealed class RuntimeObjectFMODEventInstance : RuntimeObject
{
    /// <summary>A member of one of the enumerations below <c>Client.FMOD.Banks</c>.</summary>
    public object? FMODEventKey { get; set; }

    public bool OverrideAttenuation { get; set; }

    public float MinAttenuation { get; set; }

    public float MaxAttenuation { get; set; }

    public bool FadeOutWhenStopping { get; set; }

    public bool TriggerOnce { get; set; }

    /// <summary>The sound that is playing, or null.</summary>
    public FMODEvent? Event { get; private set; }

    public void StartIfNotAlready(Scope scope)
    {
        if (Event != null)
            return;
        Event = new FMODEvent(FMODEventKey!, scope, playOnLoad: true, fadeOutOnStop: FadeOutWhenStopping, setParamFunc: sound => sound.GeTransform = Transform);
        Event.Deleted += _ => Event = null;
        // An event that is not a one-shot outlives the end of its sound.
        Event.OnStopped += Event.Delete;
    }

    public void Stop() => Event?.Delete();
}
