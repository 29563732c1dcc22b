using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Storybook;

/// <summary>Owns the speech of one page, and stops it when it is deleted.</summary>
public sealed class StorybookPageAudio : Service
{
    private Transient? _playback;

    public StorybookPageAudio(Scope scope, ScriptPart script)
    {
        ScriptPart = script;
        Scope = scope;
        Loading = NewCoroutine(() => script.LoadAudio(scope));
        Deleted += _ => script.StopAllCurrentlyPlayingAudio();
        DependsOn(scope);
    }

    public ScriptPart ScriptPart { get; }

    /// <summary>Not used at present.</summary>
    public Scope Scope { get; }

    /// <summary>Ends when the speech has been loaded.</summary>
    public Transient Loading { get; }

    /// <summary>A routine that plays the whole speech.</summary>
    public IEnumerator Play(Scope scope)
    {
        _playback = NewTransient();
        return ScriptPart.PlayAudio(scope, _playback);
    }

    /// <summary>Stops the speech at once, including the parts that have not started yet.</summary>
    public void Silence()
    {
        _playback?.Delete();
        ScriptPart.StopAllCurrentlyPlayingAudio();
    }
}
