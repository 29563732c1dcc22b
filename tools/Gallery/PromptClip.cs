using System;
using System.Collections;
using GameEngine;

namespace Gallery;

/// <summary>Stops a timeline until somebody answers, as after one second.</summary>
internal sealed class PromptClip(Action<string> tell) : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new Behaviour { Tell = tell, Owner = owner.Get<TimelineDirector>()! });

    /// <summary>Somebody who answers.</summary>
    private sealed class Child : ScriptComponent;

    private sealed class Behaviour : TimelineBehaviour
    {
        public Action<string> Tell = null!;
        public TimelineDirector Owner = null!;

        public override void OnBehaviourPlay(Playable playable, FrameInfo info)
        {
            // An answered prompt keeps quiet when the timeline goes on inside it.
            if (info.Resumed)
                return;
            Tell("prompt");
            playable.Graph.Root.IsPaused = true;
            Owner.SceneObject.Add<Child>().StartRoutine(Answer(playable));
        }

        private IEnumerator Answer(Playable playable)
        {
            yield return new Seconds(1);
            Tell("answer");
            playable.Graph.Root.IsPaused = false;
            // A break right behind the answer must not ask again.
            yield return new Seconds(0.2f);
            Owner.Pause();
            yield return new Seconds(0.3f);
            Owner.Resume();
        }
    }
}
