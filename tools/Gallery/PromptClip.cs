using System;
using System.Collections;
using GameEngine;

namespace Gallery;

/// <summary>A clip that pauses its timeline until a simulated answer one second later, and once more soon after it.</summary>
/// <param name="report">Receives the names of the events.</param>
internal sealed class PromptClip(Action<string> report) : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new Behaviour { Report = report });

    /// <summary>Runs the routine that gives the answer.</summary>
    private sealed class Answerer : ScriptComponent;

    private sealed class Behaviour : TimelineBehaviour
    {
        public Action<string> Report = null!;

        public override void OnBehaviourPlay(Playable playable, FrameInfo info)
        {
            // The prompt must not repeat when a paused timeline continues in the middle of the clip.
            if (info.Resumed)
                return;
            Report("prompt");
            playable.Graph.Root.IsPaused = true;
            playable.Graph.Director.SceneObject.Add<Answerer>().StartRoutine(Answer(playable));
        }

        private IEnumerator Answer(Playable playable)
        {
            yield return new Seconds(1);
            Report("answer");
            playable.Graph.Root.IsPaused = false;
            // Another pause soon after the answer must not repeat the prompt either.
            yield return new Seconds(0.2f);
            playable.Graph.Director.Pause();
            yield return new Seconds(0.3f);
            playable.Graph.Director.Resume();
        }
    }
}
