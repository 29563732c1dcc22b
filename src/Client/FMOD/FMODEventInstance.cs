using System.Collections;
using Tech.Engine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>A sound with a scene object of its own, which it follows while it plays. Instantiate it before it plays.</summary>
public sealed class FMODEventInstance : Physical
{
    /// <param name="fmodEventKey">A member of one of the enumerations below <c>Client.FMOD.Banks</c>.</param>
    /// <param name="scope">With whose end it ends.</param>
    /// <param name="isOneShot">Deletes itself when it has been heard.</param>
    public FMODEventInstance(object fmodEventKey, Scope scope, bool isOneShot) : base(scope)
    {
        FMODEvent = new FMODEvent(fmodEventKey, scope, isOneShot, fadeOutOnStop: true);
        if (isOneShot)
            FMODEvent.OnStopped += Delete;
        // A loop would go on with nobody left to stop it.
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
