using System.Collections;
using Tech.Engine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>A sound with its own scene object, whose position it follows while it plays. Instantiate it before playing it. Not used at present.</summary>
public sealed class FMODEventInstance : Physical
{
    /// <param name="fmodEventKey">A member of one of the enumerations below <c>Client.FMOD.Banks</c>.</param>
    /// <param name="scope">The scope that owns the sound.</param>
    /// <param name="isOneShot">Whether the sound deletes itself after it has played once.</param>
    public FMODEventInstance(object fmodEventKey, Scope scope, bool isOneShot) : base(scope)
    {
        FMODEvent = new FMODEvent(fmodEventKey, scope, isOneShot, fadeOutOnStop: true);
        if (isOneShot)
            FMODEvent.OnStopped += Delete;
        // Otherwise a looping sound would go on until its scope ends.
        Deleted += _ => FMODEvent.Delete();
    }

    public FMODEvent FMODEvent { get; }

    public override object? PrefabKey => null;

    public void Play() => FMODEvent.Play();

    public void Stop(bool fadeOut) => FMODEvent.StopEvent(fadeOut);

    protected override IEnumerator LoadInternal()
    {
        yield return FMODEvent.Loading;
    }

    protected override void Step()
    {
        base.Step();
        if (FMODEvent.IsPlaying)
            FMODEvent.Update3DAttributes(Transform, null);
    }
}
