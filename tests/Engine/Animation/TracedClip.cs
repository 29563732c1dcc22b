using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Animation;

/// <summary>A clip of a timeline that notes what it is told.</summary>
internal sealed class TracedClip(string name, List<string> trace) : ClipAsset
{
    /// <summary>Runs inside each call, with its name and the root of the graph.</summary>
    public Action<string, Playable>? Then { get; set; }

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new Behaviour { Name = name, Trace = trace, Then = Then });

    private sealed class Behaviour : TimelineBehaviour
    {
        public string Name = "";
        public List<string> Trace = [];
        public Action<string, Playable>? Then;

        public override void Created(Playable playable) => Note("created", playable);

        public override void GraphStarted(Playable playable) => Note("started", playable);

        public override void OnBehaviourPlay(Playable playable, FrameInfo info) => Note(info.Resumed ? "resumed" : "play", playable);

        public override void OnBehaviourPause(Playable playable, FrameInfo info) => Note("pause", playable);

        public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData) => Note("frame", playable);

        public override void Removed(Playable playable) => Note("removed", playable);

        private void Note(string call, Playable playable)
        {
            // Frames are noted once in a row.
            var text = $"{Name} {call}";
            if (call != "frame" || Trace.Count == 0 || Trace[^1] != text)
                Trace.Add(text);
            Then?.Invoke(call, playable.Graph.Root);
        }
    }
}
