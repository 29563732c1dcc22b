using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Storybook;

/// <summary>Owns the speech of one page, and silences it when it is deleted.</summary>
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

    public Scope Scope { get; }

    /// <summary>Ends when the speech can be played.</summary>
    public Transient Loading { get; }

    /// <summary>A routine that says everything.</summary>
    public IEnumerator Play(Scope scope)
    {
        _playback = NewTransient();
        return ScriptPart.PlayAudio(scope, _playback);
    }

    /// <summary>Ends the speech at once, with what has not been said yet.</summary>
    public void Silence()
    {
        _playback?.Delete();
        ScriptPart.StopAllCurrentlyPlayingAudio();
    }
}
